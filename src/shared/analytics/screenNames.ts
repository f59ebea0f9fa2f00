// Finds the names of screens for analytics, in a table from the settings.
import { matchesAny } from "@/framework/patterns";
import type { ScreenNameMapping } from "./types";

const devices = { APP: "M" };

/** Returns the module name of a group, which is in parentheses. */
const moduleOf = (group: string) => /\(([^)]*)\)/.exec(group)?.[1];

/**
 * Resolves with the screen's name, or with its path if the table has no name for it. Callers must replace `${language}`
 * in it.
 */
export async function getScreenNameAsync(
  screenPath: string,
  platform: keyof typeof devices,
  screenNameMapping: ScreenNameMapping,
): Promise<string> {
  const [moduleName] = screenPath.split("/");
  const entry = Object.entries(screenNameMapping)
    .filter(([group]) => moduleOf(group) === moduleName)
    .flatMap(([, names]) => names ?? [])
    .find(({ screenPathRegex }) => matchesAny([screenPathRegex], screenPath));
  return (entry?.screenName ?? screenPath).replace("${device}", devices[platform]);
}
