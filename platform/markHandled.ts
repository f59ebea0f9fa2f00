/**
 * Lets callers ignore the promise: if it rejects, there is no "unhandled rejection". Callers that wait for it still get
 * the error.
 */
export function markHandled<T>(promise: Promise<T>): Promise<T> {
  promise.catch(() => undefined);
  return promise;
}
