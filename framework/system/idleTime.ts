// How long the customer has left the app alone, whatever screen is in view.

/** The date can be set back. The other clock can't, but stands still while an Android phone sleeps. */
const now = () => ({ date: Date.now(), uptime: performance.now() });

let lastAccess = now();

/** For everything that the customer does, and for what he waits for. */
export function renewLastAccess(): void {
  lastAccess = now();
}

/** In ms, by the clock that has counted more. */
export function idleTime(): number {
  const { date, uptime } = now();
  return Math.max(date - lastAccess.date, uptime - lastAccess.uptime);
}
