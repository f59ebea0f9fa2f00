// Ends the app's process in tests: stops its timers, and lets the next process load all code again.
type Timer = NodeJS.Timeout | NodeJS.Immediate;

const timers = new Set<Timer>();

/** Records the timers that start from now on. Those of Jest have started before. */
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

/** Ends the app's process. The data stored on the phone remains. */
export function endProcess(): void {
  for (const timer of timers) {
    clearTimeout(timer as NodeJS.Timeout);
    clearImmediate(timer as NodeJS.Immediate);
  }
  timers.clear();
  jest.resetModules();
}
