// Code that is evaluated while the app runs, not at its start.

/** `ErrorUtils` is React Native's; the browser has none. */
const environment = globalThis as { ErrorUtils?: unknown };

/**
 * Runs a late `require` so that its errors reach the caller. On phones the bundler reports them to `ErrorUtils` as
 * fatal instead, which ends the app.
 */
export function loadLate<T>(load: () => T): T {
  const reporter = environment.ErrorUtils;
  environment.ErrorUtils = undefined;
  try {
    return load();
  } finally {
    environment.ErrorUtils = reporter;
  }
}
