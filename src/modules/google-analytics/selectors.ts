import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { AnalyticsConfig } from "./types";

const config = (state: RootState): AnalyticsConfig => state["google-analytics"]?.config ?? emptyRecord;

export const getFirebaseAppId = (state: RootState): string => config(state).firebaseAppId ?? "";
export const getPreviousScreen = (state: RootState) => config(state).gaPreviousScreen ?? emptyRecord;
