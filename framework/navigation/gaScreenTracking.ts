// Lists the screens whose views the navigation doesn't report to analytics.
import { emptyList } from "../empty";
import type { RootState } from "../state";

declare module "@/framework/state" {
  interface RootState {
    "google-analytics"?: { config?: { excludedScreenView?: readonly string[] } };
  }
}

/** These screens report their views themselves. */
const disabled = [
  "vimo-my-privileges/home",
  "vimo-my-privileges/vimo-my-privileges-offer-details-container",
  "vimo-home-revamp-tutorial-popup",
];

export const isGaScreenTrackDisabled = (path: string): boolean => disabled.includes(path);

/** Returns patterns from the analytics settings. Views of screens that match one aren't reported. */
export const getExcludedScreenView = (state: RootState): readonly string[] =>
  state["google-analytics"]?.config?.excludedScreenView ?? emptyList;
