// Commands for developers, in the console: `commands["Vimo Webview"]("https://…", true)`.
// Only development and LOCAL builds have them.
import { buildSetting } from "./device/buildSettings";

export interface DebugCommand {
  command: string;
  title?: string;
  description?: string;
  args?: readonly { name: string; type: string }[];
  handler: (...args: never[]) => unknown;
}

type Command = (...args: unknown[]) => unknown;

declare global {
  var commands: Record<string, Command> | undefined;
}

/** Returns true in development and in LOCAL builds, which customers never get. */
export const isDeveloperBuild = (): boolean => __DEV__ || buildSetting("APP_VERSION_ENV") === "LOCAL";

export function registerCommand({ command, handler, ...help }: DebugCommand): void {
  if (!isDeveloperBuild()) return;
  globalThis.commands ??= Object.create(null) as Record<string, Command>;
  const run = handler as Command;
  // The console shows the help when it prints the command.
  globalThis.commands[command] = Object.assign((...args: unknown[]) => run(...args), help);
}

/** Uses `console.warn`, since `index.ts` silences `console.log` in release builds. */
export function logForDevelopers(message: string): void {
  if (isDeveloperBuild()) console.warn(message);
}
