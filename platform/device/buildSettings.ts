// The settings that a build was made with (see scripts/buildSettings.js for their names).
import Constants from "expo-constants";

/** The setting's text, "" when the build has none of that name. */
export function buildSetting(name: string): string {
  const extra: Record<string, unknown> = Constants.expoConfig?.extra ?? {};
  const value = Object.hasOwn(extra, name) ? extra[name] : undefined;
  return typeof value === "string" ? value : "";
}
