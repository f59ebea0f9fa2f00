// Biome reports files that import each other in a circle. Whole features, and the folders of `src/shared/`, must not do
// that either: nobody could understand or change one without the others.
import { readdirSync } from "node:fs";
import { join } from "node:path";
import { importsOf } from "./importsOf";

const FOR_TESTS = /\.test\.tsx?$|\/test[A-Z]\w*\.tsx?$/;

/** For each folder, the folders that it imports from, with an example of such an import. */
type Needs = Map<string, Map<string, string>>;

function needsIn(root: string): Needs {
  const needs: Needs = new Map();
  const folderOf = (path: string) => path.slice(root.length + 1).split("/")[0] ?? "";
  const files = readdirSync(root, { recursive: true }).map((path) => join(root, String(path)));
  for (const path of files.filter((path) => /\.tsx?$/.test(path) && !FOR_TESTS.test(path))) {
    const needed = needs.get(folderOf(path)) ?? new Map();
    needs.set(folderOf(path), needed);
    for (const target of importsOf(path)) {
      if (target.startsWith(`${root}/`)) needed.set(folderOf(target), `${path} imports ${target}`);
    }
  }
  return needs;
}

/** Returns all folders that a folder needs, directly or not. */
function reachedFrom(folder: string, needs: Needs): Set<string> {
  const reached = new Set(needs.get(folder)?.keys());
  // This loop also visits the entries that it adds.
  for (const next of reached) for (const further of needs.get(next)?.keys() ?? []) reached.add(further);
  return reached;
}

test.each(["src/shared", "src/modules"])("no two folders in %s need each other", (root) => {
  const needs = needsIn(root);
  expect(needs.size).toBeGreaterThan(10);
  const circles = [...needs].flatMap(([folder, needed]) =>
    [...needed].flatMap(([other, example]) =>
      other !== folder && reachedFrom(other, needs).has(folder) ? example : [],
    ),
  );
  expect(circles).toEqual([]);
});
