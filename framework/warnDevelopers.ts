import { isForDevelopers } from "@/platform/debugClient";

const told = new Set<string>();

/** Tells a mistake in the code or the settings, once. On the console, since nobody who develops reads the log. */
export function warnDevelopers(mistake: string): void {
  if (!isForDevelopers() || told.has(mistake)) return;
  told.add(mistake);
  console.warn(mistake);
}
