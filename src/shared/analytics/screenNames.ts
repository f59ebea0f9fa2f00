// The names under which analytics knows the screens, out of the settings' table.
import { matchesAny } from "@/framework/patterns";
import type { ScreenNameMapping } from "./types";

const devices = { APP: "M" };

/** The module that a group is for stands in parentheses. */
const moduleOf = (group: string) => /\(([^)]*)\)/.exec(group)?.[1];

/** A screen without a name keeps its path. The language is left for the caller to fill in. */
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
