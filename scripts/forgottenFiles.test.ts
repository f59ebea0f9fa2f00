// Finds files that nothing imports. If such a file registers a text, a saved reducer or a saga, the feature lacks it
// without an error.
import { readdirSync } from "node:fs";
import { join } from "node:path";
import { importsOf } from "./importsOf";

const ENTRIES = ["index.ts", "scripts/start.ts"];

/** Files that the app doesn't use yet. */
const UNUSED = [
  "src/modules/vimo-gi/RenewTestSection.tsx",
  "src/modules/vimo-life/fetchLifePolicies.ts",
  "src/modules/vimo-tenholt/cards.tsx",
  "src/modules/vimo-tenholt/services/fetchTenholtPolicies.ts",
];

/** Matches tests, their helpers, and type declarations, which work without an import. */
const NEEDS_NO_IMPORT = /(\.test\.tsx?|\/types\.ts|\/test[A-Z]\w*\.tsx?)$/;

const files = new Set(
  ["platform", "vimo-mobile-stylesheet", "framework", "net", "src", "sandbox"].flatMap((folder) =>
    readdirSync(folder, { recursive: true }).map((path) => join(folder, String(path))),
  ),
);

const ENDINGS = [".ts", ".tsx", ".web.ts", ".web.tsx", "/index.ts"];

test("the start imports every file of the features and the sandbox, directly or not", () => {
  const reached = new Set(ENTRIES);
  // This loop also visits the files that it adds.
  for (const path of reached) {
    for (const target of importsOf(path).flatMap((name) => ENDINGS.map((ending) => name + ending))) {
      if (files.has(target)) reached.add(target);
    }
  }
  const forgotten = [...files].filter(
    (path) => /^(src\/modules|sandbox)\/.*\.tsx?$/.test(path) && !NEEDS_NO_IMPORT.test(path) && !reached.has(path),
  );
  expect(forgotten.sort()).toEqual(UNUSED);
});
