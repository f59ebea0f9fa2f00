import type { RootState } from "@/framework/state";

export const getWebinarFeatureId = (state: RootState): string => state["vimo-webinar"]?.config?.featureId ?? "webinar";
export const getWebinarRedDotFlag = (state: RootState): boolean => state["vimo-webinar"]?.webinar?.redDot ?? false;
