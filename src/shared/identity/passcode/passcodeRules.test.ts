/*
 * Runs the rules for new PINs on examples and compares the reason meant for analytics, where
 * undefined means allowed.
 */
import { findPasscodeError } from "./passcodeRules";

// Sequences may wrap in both directions: 901234 runs past 9, and 109876 runs past 0.
test.each([
  ["123456", "sequential digit passcode"],
  ["789012", "sequential digit passcode"],
  ["901234", "sequential digit passcode"],
  ["654321", "sequential digit passcode"],
  ["321098", "sequential digit passcode"],
  ["109876", "sequential digit passcode"],
  ["111111", "passcode should not contain 4 identical digits"],
  ["775777", "passcode should not contain 4 identical digits"],
  ["717177", undefined],
  ["123457", undefined],
  ["135790", undefined],
])("the PIN %s has the error: %s", (passcode, reason) => {
  expect(findPasscodeError(passcode)?.reason).toBe(reason);
});
