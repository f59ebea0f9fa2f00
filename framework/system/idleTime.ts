// Measures the time since the customer last used the app, on any screen.

/**
 * Two clocks, because both can fail: the customer can set the date back, and the uptime stops while an Android phone
 * sleeps.
 */
const now = () => ({ date: Date.now(), uptime: performance.now() });

/** Returns the larger difference of the two clocks, in ms. */
function since(moment: ReturnType<typeof now>): number {
  const { date, uptime } = now();
  return Math.max(date - moment.date, uptime - moment.uptime);
}

let lastTouch = now();
let lastAccess = lastTouch;

/** Called for everything that the customer does. */
export function recordActivity(): void {
  lastTouch = now();
  lastAccess = lastTouch;
}

/** Called while the customer is probably busy without touching the app, for example with a video or a text. */
export function restartIdleTime(): void {
  lastAccess = now();
}

export const idleTime = (): number => since(lastAccess);
export const timeSinceTouch = (): number => since(lastTouch);
