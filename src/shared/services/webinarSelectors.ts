import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { WebinarConfig } from "./webinarTypes";

const config = (state: RootState): WebinarConfig => state["vimo-webinar"]?.config ?? emptyRecord;

export const getWebinarFeatureId = (state: RootState): string => config(state).featureId ?? "webinar";
export const getWebinarListApi = (state: RootState): string => config(state).webinarListApi ?? "";
export const getWebinarListCacheTime = (state: RootState): number => config(state).webinarListCacheTime ?? 0;
export const getWebinarDeeplink = (state: RootState) => config(state).deepLink ?? "";

export const getWebinarList = (state: RootState) =>
  state["vimo-webinar"]?.webinar?.data.retrieveWebinarResponse ?? emptyList;
export const getWebinarRedDotFlag = (state: RootState): boolean => state["vimo-webinar"]?.webinar?.redDot ?? false;
