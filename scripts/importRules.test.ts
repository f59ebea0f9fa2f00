// Checks that `biome.json` forbids the same imports for all folders that must not use the phone's APIs. The file has
// to repeat the list for each folder, since Biome doesn't merge overrides.
import { readFileSync } from "node:fs";

interface Rules {
  paths?: Record<string, { message?: string }>;
  patterns: { message: string }[];
}

interface Override {
  linter: { rules: { style: { noRestrictedImports?: { options?: Rules } } } };
}

test("all folders that must not use the phone's APIs have the same forbidden imports", () => {
  const { overrides }: { overrides: Override[] } = JSON.parse(readFileSync("biome.json", "utf8"));
  const lists = overrides.flatMap(({ linter }) => {
    const { paths, patterns = [] } = linter.rules.style.noRestrictedImports?.options ?? {};
    return paths
      ? { paths, packages: patterns.filter(({ message }) => message === paths["react-native"]?.message) }
      : [];
  });
  expect(lists.length).toBeGreaterThan(1);
  for (const list of lists) expect(list).toEqual(lists[0]);
});
