/*
 * Runs matchesAny on parsed JSON, so an invalid expression or a value of the wrong type must give
 * false, not throw.
 */
import { matchesAny } from "./patterns";

test.each<[patterns: string, finds: boolean]>([
  ['["^home", "claims"]', true],
  ['["[", "home"]', false],
  ['"claims"', true],
  ["{}", false],
  ["[null, 7]", false],
  ["null", false],
])("the patterns %s match a page for claims: %j", (patterns, finds) => {
  expect(matchesAny(JSON.parse(patterns), "vimo-eb/claims")).toBe(finds);
});
