// The rules for a new PIN.
import type { TextKey } from "@/framework/texts";

export const PASSCODE_LENGTH = 6;
const MAX_ALIKE = 4;

/** All sequences of digits are parts of these, including those that continue after 9 or 0. */
const SEQUENCES = ["123456789012345", "098765432109876"];

interface PasscodeError {
  /** The key of the message to the customer. */
  error: TextKey;
  /** The reason for analytics. */
  reason: string;
}

const isSequence = (passcode: string) => SEQUENCES.some((sequence) => sequence.includes(passcode));
const hasTooManyAlike = (passcode: string) =>
  [...passcode].some((digit) => passcode.split(digit).length - 1 > MAX_ALIKE);

/** Returns undefined if the PIN is allowed. */
export function findPasscodeError(passcode: string): PasscodeError | undefined {
  if (isSequence(passcode)) {
    return {
      error: "UI_LOCAL_AUTH_PASSCODE_PIN_ERROR_RULE_SECUENTIAL_DIGITS",
      reason: "sequential digit passcode",
    };
  }
  if (hasTooManyAlike(passcode)) {
    return {
      error: "UI_LOCAL_AUTH_PASSCODE_PIN_ERROR_RULE_FOUR_DIGITS",
      reason: "passcode should not contain 4 identical digits",
    };
  }
}
