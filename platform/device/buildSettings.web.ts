// In the browser an address without a host lies on the page's own origin, so one build runs on any port.
import Constants from "expo-constants";
import { answers } from "../simulator";

declare module "../simulator" {
  interface PhoneAnswers {
    /** Replaces single build settings, for tests. */
    buildSettings: Record<string, string>;
  }
}

export function buildSetting(name: string): string {
  const played = answers("buildSettings", {});
  const extra: Record<string, unknown> = { ...Constants.expoConfig?.extra, ...played };
  const value = Object.hasOwn(extra, name) ? extra[name] : undefined;
  if (typeof value !== "string") return "";
  return value.startsWith("/") ? `${window.location.origin}${value}` : value;
}
