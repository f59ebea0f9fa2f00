// The app's process. Its end stops the app's timers, and the next one loads all code anew.
type Timer = ReturnType<typeof setTimeout | typeof setImmediate>;

const timers = new Set<Timer>();

/** From now on. Jest's own timers have started before. */
export function watchTimers(): void {
  for (const name of ["setTimeout", "setInterval", "setImmediate"] as const) {
    const start = globalThis[name] as (...args: unknown[]) => Timer;
    const watched = (...args: unknown[]) => {
      const timer = start(...args);
      timers.add(timer);
      return timer;
    };
    Object.assign(globalThis, { [name]: watched });
  }
}

/** What the phone keeps is still there. */
export function endProcess(): void {
  for (const timer of timers) {
    clearTimeout(timer as NodeJS.Timeout);
    clearImmediate(timer as NodeJS.Immediate);
  }
  timers.clear();
  jest.resetModules();
}
