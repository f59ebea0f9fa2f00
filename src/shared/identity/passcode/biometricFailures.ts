// What follows when the face or the finger wasn't recognised. The passcode always works, whatever happens here.

export type Consequence =
  /** The customer doesn't want to, or never set it up. */
  | "nothing"
  | "retry"
  | "not supported"
  /** The phone takes no more tries for a while. */
  | "too many attempts"
  | "unknown";

export interface BiometricFailure {
  name?: string;
  details?: string;
}

const byName = new Map<unknown, Consequence>([
  ["RCTTouchIDNotSupported", "not supported"],
  ["LAErrorUserCancel", "nothing"],
  ["LAErrorTouchIDNotEnrolled", "nothing"],
  ["LAErrorAuthenticationFailed", "too many attempts"],
]);

/** Android's sensors have one name for everything. */
const ofTouchId = new Map<unknown, Consequence>([
  ["cancelled", "nothing"],
  ["failed", "retry"],
  ["Too many attempts. Try again later.", "too many attempts"],
  ["Fingerprint operation canceled.", "too many attempts"],
]);

export function consequenceOf(failure: BiometricFailure | null | undefined): Consequence {
  const consequence = failure?.name === "Touch ID Error" ? ofTouchId.get(failure.details) : byName.get(failure?.name);
  return consequence ?? "unknown";
}

/** Whether to offer it again on this screen. */
export const switchesOff = (consequence: Consequence): boolean =>
  consequence === "too many attempts" || consequence === "unknown";
