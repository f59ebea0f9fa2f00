// Lets the caller handle the errors of modules that fail to load.

/** React Native's error handler. The browser has none. */
interface ErrorReporter {
  reportFatalError(error: unknown): void;
}

/**
 * Runs `load`, which loads modules, and throws the errors of their code. Otherwise the bundler on phones would report
 * them as fatal, which ends the app.
 */
export function loadOrThrow<T>(load: () => T): T {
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
    // Later errors follow from the first one, so the first one is thrown.
    throw errors[0] ?? error;
  } finally {
    reporter.reportFatalError = reportFatalError;
  }
}
