const told = new Set<string>();

/** Tells a mistake in the code once, on the console: the log has no reader there, and no stack. Releases stay silent. */
export function warnDevelopers(mistake: string): void {
  if (!__DEV__ || told.has(mistake)) return;
  told.add(mistake);
  console.warn(mistake);
}
