// Checks that no feature creates lazy components in its `index.ts`. That file is evaluated with all its imports, so the
// components would load early and slow down the start.
import { existsSync, readdirSync } from "node:fs";
import { importsOf } from "./importsOf";

test("features create lazy components outside their index", () => {
  const indexes = readdirSync("src/modules")
    .map((feature) => `src/modules/${feature}/index.ts`)
    .filter(existsSync);
  expect(indexes.length).toBeGreaterThan(10);
  expect(indexes.filter((index) => importsOf(index).includes("src/utils/lazyComponent"))).toEqual([]);
});
