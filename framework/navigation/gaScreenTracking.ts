// Which screens send no screen view.
import { emptyList } from "../empty";
import type { RootState } from "../state";

declare module "@/framework/state" {
  interface RootState {
    "google-analytics"?: { config?: { excludedScreenView?: readonly string[] } };
  }
}

/** These report their views themselves. */
const disabled = [
  "vimo-my-privileges/home",
  "vimo-my-privileges/vimo-my-privileges-offer-details-container",
  "vimo-home-revamp-tutorial-popup",
];

export const isGaScreenTrackDisabled = (path: string): boolean => disabled.includes(path);

/** Patterns of further screens, from the analytics settings. */
export const getExcludedScreenView = (state: RootState): readonly string[] =>
  state["google-analytics"]?.config?.excludedScreenView ?? emptyList;
