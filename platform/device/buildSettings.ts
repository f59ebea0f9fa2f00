// Returns the build's settings. `scripts/buildSettings.js` lists their names.
import Constants from "expo-constants";

/** Returns "" if the build doesn't have the setting. */
export function buildSetting(name: string): string {
  const extra: Record<string, unknown> = Constants.expoConfig?.extra ?? {};
  const value = Object.hasOwn(extra, name) ? extra[name] : undefined;
  return typeof value === "string" ? value : "";
}
