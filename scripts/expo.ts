// Runs Expo's command line without network and questions.
import { type ChildProcess, type SpawnOptions, spawn } from "node:child_process";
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
  spawnExpo(args, options, ["ignore", "inherit", "inherit"]);

/** Speaks only when it fails: an export lists every picture. */
export function exportApp(output: string, args: string[], options: Options = {}): Promise<void> {
  return new Promise((resolve, reject) => {
    const settings = { CI: "1", ...options.settings };
    const child = spawnExpo(["export", "--output-dir", output, ...args], { ...options, settings }, "pipe");
    let said = "";
    for (const stream of [child.stdout, child.stderr]) {
      stream?.on("data", (text) => {
        said += text;
      });
    }
    child.once("error", reject);
    child.once("close", (code) => (code === 0 ? resolve() : reject(new Error(`${said}\nThe app wasn't built.`))));
  });
}
