import { matchesAny } from "./patterns";

test.each<[patterns: string, finds: boolean]>([
  ['["^home", "claims"]', true],
  ['["[", "home"]', false],
  ['"claims"', true],
  ["{}", false],
  ["[null, 7]", false],
  ["null", false],
])("of a page for claims, %s as patterns finds %j", (patterns, finds) => {
  expect(matchesAny(JSON.parse(patterns), "vimo-eb/claims")).toBe(finds);
});
