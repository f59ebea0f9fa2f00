// Code that is evaluated while the app runs, not at its start.

/** React Native's. The browser has none. */
interface ErrorReporter {
  reportFatalError(error: unknown): void;
}

/**
 * Runs code that evaluates modules so that their errors reach the caller. On phones the bundler keeps them to itself
 * and reports them as fatal, which ends the app.
 */
export function loadLazily<T>(load: () => T): T {
  const { ErrorUtils: reporter } = globalThis as { ErrorUtils?: ErrorReporter };
  if (!reporter) return load();

  const { reportFatalError } = reporter;
  const errors: unknown[] = [];
  reporter.reportFatalError = (error) => errors.push(error);
  try {
    const loaded = load();
    if (errors.length > 0) throw errors[0];
    return loaded;
  } catch (error) {
    // What failed later failed for want of the first.
    throw errors[0] ?? error;
  } finally {
    reporter.reportFatalError = reportFatalError;
  }
}
