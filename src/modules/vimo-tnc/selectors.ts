import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { Term, TncConfig, TncRecord, TncState } from "./types";

/** Used in place of the fetch time if the record hasn't been read since the last sign-in or lock. */
export const NEVER = "2001-01-01T01:01:01Z";

const config = (state: RootState): TncConfig => state["vimo-tnc"]?.config ?? emptyRecord;
const saved = (state: RootState): Partial<TncState> => state.persistedReducer?.["vimo-tnc"] ?? emptyRecord;

export const getGetCustomerStateUrl = (state: RootState): string => config(state).getCustomerStateUrl ?? "";
export const getSetCustomerStateUrl = (state: RootState): string => config(state).setCustomerStateUrl ?? "";
export const getChannel = (state: RootState): string => config(state).channel ?? "";
export const getCustKey = (state: RootState): string => config(state).custKey ?? "";
export const getTitle = (state: RootState): MultiLanguageText => config(state).title ?? "";
export const getButtonLabel = (state: RootState): MultiLanguageText => config(state).buttonLabel ?? "";
export const getTerms = (state: RootState): readonly Term[] => config(state).terms ?? emptyList;

/** The key under which the saved record was read or written. */
export const getTncKey = (state: RootState): string => saved(state).tncKey ?? "";
export const getTncState = (state: RootState): TncRecord => saved(state).tncState ?? emptyRecord;
export const getTncStateFetchTime = (state: RootState): string => saved(state).tncStateFetchTime ?? NEVER;
/** Returns true if the record was fetched or saved since the app was last locked. */
export const getIsRecordFresh = (state: RootState): boolean => getTncStateFetchTime(state) !== NEVER;
/** Returns a new object after each failure. */
export const getTncError = (state: RootState): unknown => saved(state).error;
