// A feature's index is evaluated with all its imports. Lazy components that it creates itself would therefore load
// early, and slow down the start unnoticed.
import { existsSync, readdirSync } from "node:fs";
import { importsOf } from "./importsOf";

test("features create lazy components outside their index", () => {
  const indexes = readdirSync("src/modules")
    .map((feature) => `src/modules/${feature}/index.ts`)
    .filter(existsSync);
  expect(indexes.length).toBeGreaterThan(10);
  expect(indexes.filter((index) => importsOf(index).includes("src/utils/lazyComponent"))).toEqual([]);
});
