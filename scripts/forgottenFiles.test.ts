// A feature is put together by registrations. Nothing breaks when nobody imports its texts, its saved slice or a
// workflow, but the feature lacks them.
import { readdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";

const ENTRIES = ["index.ts", "scripts/start.ts"];

/** Nothing in the app uses them yet. */
const UNUSED = [
  "src/modules/vimo-gi/RenewTestSection.tsx",
  "src/modules/vimo-life/fetchLifePolicies.ts",
  "src/modules/vimo-tenholt/cards.tsx",
  "src/modules/vimo-tenholt/services/fetchTenholtPolicies.ts",
];

/** Types hold without an import. The others serve tests. */
const NEEDS_NO_IMPORT = /(\.test\.tsx?|\/types\.ts|\/test[A-Z]\w*\.tsx?)$/;
const IMPORT = /\b(?:from|import|require\(|import\()\s*"([@.][^"]*)"/g;

const files = new Set(
  ["platform", "vimo-mobile-stylesheet", "framework", "net", "src", "sandbox"].flatMap((folder) =>
    readdirSync(folder, { recursive: true }).map((path) => join(folder, String(path))),
  ),
);

function importsOf(path: string): string[] {
  return [...readFileSync(path, "utf8").matchAll(IMPORT)].flatMap(([, name = ""]) => {
    const target = name.startsWith("@/") ? name.slice(2) : join(dirname(path), name);
    return [".ts", ".tsx", ".web.ts", ".web.tsx", "/index.ts"].map((end) => target + end);
  });
}

test("every file of a feature and of the sandbox is imported, directly or not, where the app starts", () => {
  const reached = new Set(ENTRIES);
  // Grows while it's read.
  for (const path of reached) {
    for (const target of importsOf(path)) if (files.has(target)) reached.add(target);
  }
  const forgotten = [...files].filter(
    (path) => /^(src\/modules|sandbox)\/.*\.tsx?$/.test(path) && !NEEDS_NO_IMPORT.test(path) && !reached.has(path),
  );
  expect(forgotten.sort()).toEqual(UNUSED);
});
