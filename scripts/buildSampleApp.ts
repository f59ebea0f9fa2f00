// Builds the web app with the sample screens. Only builds it again if a source or a build setting has changed.
import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { rename, rm } from "node:fs/promises";
import { join } from "node:path";
import { buildSettings } from "./buildSettings";
import { exportApp, root } from "./expo";

const SETTINGS = { SAMPLES: "1" };

const SOURCES = [
  "app.config.ts",
  "babel.config.js",
  "e2e",
  "framework",
  "index.ts",
  "metro.config.js",
  "net",
  "package-lock.json",
  "platform",
  "src",
  "vimo-mobile-stylesheet",
];

export const sampleAppFolder = join(root, "dist/samples");
const stamp = join(sampleAppFolder, "sources.txt");

function filesIn(path: string): string[] {
  if (!existsSync(path)) return [];
  if (statSync(path).isFile()) return /\.(test|spec)\.tsx?$/.test(path) ? [] : [path];
  return readdirSync(path)
    .sort()
    .flatMap((name) => filesIn(join(path, name)));
}

function fingerprint(): string {
  const hash = createHash("sha256").update(JSON.stringify(buildSettings({ ...process.env, ...SETTINGS })));
  for (const file of SOURCES.flatMap((source) => filesIn(join(root, source)))) {
    const { size, mtimeMs } = statSync(file);
    hash.update(`${file} ${size} ${mtimeMs}\n`);
  }
  return hash.digest("hex");
}

/** Resolves with the folder of the built app. */
export async function buildSampleApp(): Promise<string> {
  const wanted = fingerprint();
  if (existsSync(stamp) && readFileSync(stamp, "utf8") === wanted) return sampleAppFolder;
  console.log("Building the web app …");
  // Builds into another folder first, so that a failed build replaces nothing.
  const fresh = `${sampleAppFolder}.${process.pid}`;
  try {
    await exportApp(fresh, ["--platform", "web"], { settings: SETTINGS });
    writeFileSync(join(fresh, "sources.txt"), wanted);
    await rm(sampleAppFolder, { recursive: true, force: true });
    await rename(fresh, sampleAppFolder);
  } finally {
    await rm(fresh, { recursive: true, force: true });
  }
  return sampleAppFolder;
}
