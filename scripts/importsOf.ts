import { readFileSync } from "node:fs";
import { dirname, join } from "node:path";

const IMPORT = /\b(?:from|import|require\(|import\()\s*"([@.][^"]*)"/g;

/** The app's own files that a file imports, types included: their paths from the root, mostly without endings. */
export const importsOf = (path: string): string[] =>
  [...readFileSync(path, "utf8").matchAll(IMPORT)].map(([, name = ""]) =>
    name.startsWith("@/") ? name.slice(2) : join(dirname(path), name),
  );
