/** Lets callers go on without waiting: a failure that nobody listens to isn't reported as an unhandled one. */
export function markHandled<T>(promise: Promise<T>): Promise<T> {
  promise.catch(() => undefined);
  return promise;
}
