import { loadOrThrow } from "./loadOrThrow";

test("errors that the bundler would report as fatal reach the caller", () => {
  const environment = globalThis as { ErrorUtils?: { reportFatalError(error: unknown): void } };
  const reportFatalError = jest.fn();
  const reporter = { reportFatalError };
  environment.ErrorUtils = reporter;
  // On phones, the bundler's `require` fails like this.
  const load = () => reporter.reportFatalError(new Error("broken feature"));
  expect(() => loadOrThrow(load)).toThrow("broken feature");
  const goOnWithout = () => {
    load();
    throw new TypeError("undefined is not a function");
  };
  expect(() => loadOrThrow(goOnWithout)).toThrow("broken feature");
  expect(loadOrThrow(() => "feature")).toBe("feature");
  expect(reportFatalError).not.toHaveBeenCalled();
  expect(reporter.reportFatalError).toBe(reportFatalError);
  delete environment.ErrorUtils;
});
