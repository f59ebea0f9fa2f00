import { readFileSync } from "node:fs";
import { dirname, join } from "node:path";

const IMPORT = /\b(?:from|import|require\(|import\()\s*"([@.][^"]*)"/g;

/**
 * Returns our own files that a file imports, including types. Their paths begin at the root, mostly without an
 * extension. Packages with a scope ("@a/b") are in the list, too, with paths that don't exist.
 */
export const importsOf = (path: string): string[] =>
  [...readFileSync(path, "utf8").matchAll(IMPORT)].map(([, name = ""]) =>
    name.startsWith("@/") ? name.slice(2) : join(dirname(path), name),
  );
