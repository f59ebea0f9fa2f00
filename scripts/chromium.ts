// Finds the browser for browser tests and measurements. On Linux with an x64 processor, an npm package contains it,
// with the libraries that a bare machine lacks, so `npm ci` is the whole set-up. Other machines use an installed
// Chrome. `CHROMIUM_PATH` overrides both.
import { execFileSync } from "node:child_process";
import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import type { LaunchOptions } from "@playwright/test";
import { root } from "./expo";

const folder = join(root, "node_modules/.cache/chromium");
const executablePath = join(folder, "chromium");
const modules = join(root, "node_modules");

/**
 * The only fonts that the browser finds, so that pages look the same on every machine. Two of them have Chinese
 * letters.
 */
const fontFolders = [
  join(folder, "fonts"),
  join(modules, "@expo-google-fonts/noto-sans-hk/400Regular"),
  join(modules, "@expo-google-fonts/noto-sans-hk/700Bold"),
];

const fontSettings = `<?xml version="1.0"?>
<!DOCTYPE fontconfig SYSTEM "fonts.dtd">
<fontconfig>
  ${fontFolders.map((path) => `<dir>${path}</dir>`).join("\n  ")}
  <cachedir>${join(folder, "font-cache")}</cachedir>
</fontconfig>
`;

/** Unpacks into another folder and renames it at the end, so that no other process finds an incomplete browser. */
function unpack(): void {
  const fresh = `${folder}.${process.pid}`;
  mkdirSync(fresh, { recursive: true });
  // The package unpacks into the temporary folder. It adds the libraries only if the machine looks like a cloud server.
  const env = { ...process.env, TMPDIR: fresh, AWS_EXECUTION_ENV: "AWS_Lambda_nodejs20.x" };
  const script = 'import chromium from "@sparticuz/chromium"; await chromium.executablePath();';
  execFileSync(process.execPath, ["--input-type=module", "--eval", script], { cwd: root, env, stdio: "inherit" });
  try {
    // The folder may exist without a browser: one that ran during `npm ci` may have written its font cache there.
    if (!existsSync(executablePath)) rmSync(folder, { recursive: true, force: true });
    renameSync(fresh, folder);
  } catch (error) {
    // Another process was faster.
    rmSync(fresh, { recursive: true, force: true });
    if (!existsSync(executablePath)) throw error;
  }
}

/**
 * Writes the font settings. They contain absolute paths, so they have to change when the project moves. Otherwise the
 * browser would draw no text.
 */
function writeFontSettings(): string {
  const file = join(folder, "fonts.conf");
  if (existsSync(file) && readFileSync(file, "utf8") === fontSettings) return file;
  const fresh = `${file}.${process.pid}`;
  writeFileSync(fresh, fontSettings);
  renameSync(fresh, file);
  return file;
}

export function chromium(): LaunchOptions {
  const path = process.env.CHROMIUM_PATH;
  if (path) return { executablePath: path };
  if (process.platform !== "linux" || process.arch !== "x64") return { channel: "chrome" };
  if (!existsSync(executablePath)) unpack();
  return {
    executablePath,
    // Otherwise letters are placed on whole pixels, with uneven gaps.
    args: ["--font-render-hinting=none"],
    env: {
      ...(process.env as Record<string, string>),
      FONTCONFIG_FILE: writeFontSettings(),
      LD_LIBRARY_PATH: join(folder, "al2023/lib"),
    },
  };
}
