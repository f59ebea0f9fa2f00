import { isForDevelopers } from "@/platform/debugClient";

const told = new Set<string>();

/** Reports a mistake in the code or the settings once, on the console. Developers don't read the log. */
export function warnDevelopers(mistake: string): void {
  if (!isForDevelopers() || told.has(mistake)) return;
  told.add(mistake);
  console.warn(mistake);
}
