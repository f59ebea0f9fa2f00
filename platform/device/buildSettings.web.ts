// Returns the build's settings. An address without a host gets the page's origin, so that one build works on any port.
import Constants from "expo-constants";
import { getSimulatedAnswers } from "../simulator";

declare module "../simulator" {
  interface SimulatedAnswers {
    /** For tests: replaces single build settings. */
    buildSettings: Record<string, string>;
  }
}

export function buildSetting(name: string): string {
  const played = getSimulatedAnswers("buildSettings", {});
  const extra: Record<string, unknown> = { ...Constants.expoConfig?.extra, ...played };
  const value = Object.hasOwn(extra, name) ? extra[name] : undefined;
  if (typeof value !== "string") return "";
  return value.startsWith("/") ? `${window.location.origin}${value}` : value;
}
