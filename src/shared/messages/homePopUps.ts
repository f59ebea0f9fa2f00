import { emptyList } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { HomeBanner } from "@/src/shared/customer/types";

const popUps = (state: RootState) => state["vimo-home-revamp"]?.banner;

export const getHomeBanners = (state: RootState): readonly HomeBanner[] => popUps(state)?.home ?? emptyList;
/** Returns the name of the journey whose pop-up is shown now, or "". */
export const getActiveOverlayName = (state: RootState): string => popUps(state)?.activeOverlayName ?? "";
