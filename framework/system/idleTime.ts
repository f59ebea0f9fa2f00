// How long the customer has left the app alone, whatever screen is in view.

/** The date can be set back. The other clock can't, but stands still while an Android phone sleeps. */
const now = () => ({ date: Date.now(), uptime: performance.now() });

/** In ms, by the clock that has counted more. */
function since(moment: ReturnType<typeof now>): number {
  const { date, uptime } = now();
  return Math.max(date - moment.date, uptime - moment.uptime);
}

let lastTouch = now();
let lastAccess = lastTouch;

/** For everything that the customer does. */
export function renewLastAccess(): void {
  lastTouch = now();
  lastAccess = lastTouch;
}

/** For what he is busy with, as far as the app can tell: a film, a letter in a web page. */
export function extendAccess(): void {
  lastAccess = now();
}

export const idleTime = (): number => since(lastAccess);
export const untouchedTime = (): number => since(lastTouch);
