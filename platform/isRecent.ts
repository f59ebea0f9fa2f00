/**
 * Whether a moment, in ms, lies less than `ms` back. One that lies ahead counts as long ago: the phone's clock was set
 * back since, and what waits for it to catch up could wait for years.
 */
export function isRecent(time: number, ms: number): boolean {
  const age = Date.now() - time;
  return age >= 0 && age < ms;
}
