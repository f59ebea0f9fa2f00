// Decides what happens when the phone hasn't recognised the customer's face or fingerprint. The PIN always works.

export type Consequence =
  /** The customer has cancelled the check, or has never set up face or fingerprint. */
  | "nothing"
  | "retry"
  | "not supported"
  /** The phone allows no more attempts for a while. */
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

/** For errors with the name "Touch ID Error". Only their `details` differ. */
const byTouchIdDetails = new Map<unknown, Consequence>([
  ["cancelled", "nothing"],
  ["failed", "retry"],
  ["Too many attempts. Try again later.", "too many attempts"],
  ["Fingerprint operation canceled.", "too many attempts"],
]);

export function getConsequence(failure: BiometricFailure | null | undefined): Consequence {
  const consequence =
    failure?.name === "Touch ID Error" ? byTouchIdDetails.get(failure.details) : byName.get(failure?.name);
  return consequence ?? "unknown";
}

/** Returns true if the screen must stop offering face and fingerprint. */
export const shouldStopOffering = (consequence: Consequence): boolean =>
  consequence === "too many attempts" || consequence === "unknown";
