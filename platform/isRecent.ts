/**
 * Returns true if `time` is less than `ms` ago. A time in the future returns false: the phone's clock was set back, and
 * could take years to catch up.
 */
export function isRecent(time: number, ms: number): boolean {
  const age = Date.now() - time;
  return age >= 0 && age < ms;
}
