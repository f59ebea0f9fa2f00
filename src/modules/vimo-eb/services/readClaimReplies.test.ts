/*
 * Checks how the claim limit is read from numbers, numeric strings, strings with commas and
 * unusable values.
 */
import { readConsultationTypes } from "./readClaimReplies";

test.each([
  [3000.5, 3000.5],
  ["3000.50", 3000.5],
  ["3,000.50", 3000.5],
  ["HKD 3000", undefined],
  [null, undefined],
])("a limit of %j is read as %j", (maxClaimAmount, expected) => {
  expect(readConsultationTypes({ maxClaimAmount }).maxClaimAmount).toBe(expected);
});
