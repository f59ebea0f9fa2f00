const told = new Set<string>();

/** Tells a mistake in the code, once. On the console, since nobody who develops reads the log. Releases stay silent. */
export function warnDevelopers(mistake: string): void {
  if (!__DEV__ || told.has(mistake)) return;
  told.add(mistake);
  console.warn(mistake);
}
