// Checks that each file's texts are loaded with the file. A text exists only once the file that defines it has been
// evaluated. If only another screen imports that file, the text is missing until the customer opens that screen.
import { readdirSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";

const sources = new Map(
  ["framework", "net", "src"].flatMap((folder) =>
    readdirSync(folder, { recursive: true })
      .map((path) => join(folder, String(path)))
      .filter((path) => /(?<!\.test)\.tsx?$/.test(path))
      .map((path) => [path, readFileSync(path, "utf8")] as const),
  ),
);

/** Returns the code that is evaluated together with these files: their imports without a name. */
function evaluatedWith(...paths: string[]): string {
  const all = new Set(paths);
  // This loop also visits the files that it adds.
  for (const path of all) {
    for (const [, name = ""] of (sources.get(path) ?? "").matchAll(/^import "([@.].*)";$/gm)) {
      all.add(`${name.startsWith("@/") ? name.slice(2) : join(dirname(path), name)}.ts`);
    }
  }
  return [...all].map((path) => sources.get(path)).join("\n");
}

test("each file's texts are loaded with the file, its feature or the system", () => {
  const missing = [...sources].flatMap(([path, source]) => {
    const keys = [...source.matchAll(/\bt\(\s*"(\w+)"/g)].map(([, key = ""]) => key);
    if (keys.length === 0) return [];
    const [feature] = /^src\/modules\/[^/]+/.exec(path) ?? [];
    const texts = evaluatedWith(path, `${feature}/index.ts`, "src/modules/main/index.ts");
    return keys.filter((key) => !new RegExp(`\\b${key}:`).test(texts)).map((key) => `${path}: ${key}`);
  });
  expect(missing).toEqual([]);
});
