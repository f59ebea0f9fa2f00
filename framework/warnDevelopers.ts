import { isDeveloperBuild } from "@/platform/developerTools";

const reported = new Set<string>();

/**
 * Reports a mistake in the code or the settings once, on the console, if `isDeveloperBuild` returns true. Developers
 * don't read the log.
 */
export function warnDevelopers(mistake: string): void {
  if (!isDeveloperBuild() || reported.has(mistake)) return;
  reported.add(mistake);
  console.warn(mistake);
}
