// Runs Expo's command line without network access and without questions.
import { type ChildProcess, type SpawnOptions, spawn } from "node:child_process";
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";

export const root = join(__dirname, "..");

interface Options {
  folder?: string;
  settings?: Record<string, string>;
}

function spawnExpo(args: string[], { folder = root, settings }: Options, stdio: SpawnOptions["stdio"]): ChildProcess {
  const env = { ...process.env, EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", EXPO_NO_TYPESCRIPT_SETUP: "1", ...settings };
  return spawn(process.execPath, [require.resolve("expo/bin/cli"), ...args], { cwd: folder, env, stdio });
}

export const startExpo = (args: string[], options: Options = {}): ChildProcess =>
  spawnExpo(args, options, ["ignore", "pipe", "inherit"]);

/**
 * Speeds up the web app's start: tells browsers to compile all functions of the page's first scripts while they load,
 * and not one by one when they are called.
 */
function compileInOneGo(folder: string): void {
  const page = join(folder, "index.html");
  if (!existsSync(page)) return;
  for (const [, script = ""] of readFileSync(page, "utf8").matchAll(/<script src="([^"]+)"/g)) {
    const file = join(folder, script);
    writeFileSync(file, `//# allFunctionsCalledOnLoad\n${readFileSync(file, "utf8")}`);
    // The script has a new first line, so its source map needs one, too. There, ";" ends a line.
    const map = `${file}.map`;
    if (existsSync(map)) writeFileSync(map, readFileSync(map, "utf8").replace('"mappings":"', "$&;"));
  }
}

export async function exportApp(output: string, args: string[], options: Options = {}): Promise<void> {
  await runExport(output, args, options);
  compileInOneGo(output);
}

/**
 * Runs Expo's export without showing its output, which lists every picture. If it fails, the error contains the output.
 */
function runExport(output: string, args: string[], options: Options): Promise<void> {
  return new Promise((resolve, reject) => {
    const settings = { CI: "1", ...options.settings };
    const child = spawnExpo(["export", "--output-dir", output, ...args], { ...options, settings }, "pipe");
    let log = "";
    for (const stream of [child.stdout, child.stderr]) {
      stream?.on("data", (text) => {
        log += text;
      });
    }
    child.once("error", reject);
    child.once("close", (code) => (code === 0 ? resolve() : reject(new Error(`${log}\nThe app wasn't built.`))));
  });
}
