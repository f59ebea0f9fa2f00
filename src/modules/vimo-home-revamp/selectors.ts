import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { ConsumerLogin, CustomerPolicy, CustomerProfile } from "@/framework/system/types";
import { resolveMultiLangStringByState } from "@/net/multiLanguage";
import type { ReadStateEntry } from "@/src/utils/redDots";

export const getStartPageUrl = (state: RootState): string =>
  resolveMultiLangStringByState((root) => root["vimo-home-revamp"]?.config?.startPageUrl, state);

/** Whether the settings show what testers need. */
export const getDebugInSetting = (state: RootState): boolean =>
  state["vimo-home-revamp"]?.config?.debugInSetting ?? false;

export const getReadState = (state: RootState): readonly ReadStateEntry[] =>
  state["vimo-home-revamp"]?.features?.readState?.features ?? emptyList;

export const getReadStateIsLoaded = (state: RootState): boolean =>
  state["vimo-home-revamp"]?.features?.readStateIsLoaded ?? false;

const customer = (state: RootState): ConsumerLogin => state["vimo-home-revamp"]?.customer?.customer ?? emptyRecord;

export const getCustomerProfile = (state: RootState): CustomerProfile => customer(state).profile?.[0] ?? emptyRecord;
export const getCustomerPolicies = (state: RootState): readonly CustomerPolicy[] =>
  customer(state).policies ?? emptyList;

export const getActiveOverlayName = (state: RootState): string =>
  state["vimo-home-revamp"]?.banner?.activeOverlayName ?? "";
