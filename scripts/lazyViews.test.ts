// All that a feature's index imports is evaluated with it. A component that it made late would come early all the same,
// and nobody would notice but who waits for the app.
import { existsSync, readdirSync } from "node:fs";
import { importsOf } from "./importsOf";

test("features make their late components outside their index", () => {
  const indexes = readdirSync("src/modules")
    .map((feature) => `src/modules/${feature}/index.ts`)
    .filter(existsSync);
  expect(indexes.length).toBeGreaterThan(10);
  expect(indexes.filter((index) => importsOf(index).includes("src/utils/lazyComponent"))).toEqual([]);
});
