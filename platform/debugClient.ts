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

/** Not for customers: development and LOCAL builds. */
export const isForDevelopers = (): boolean => __DEV__ || buildSetting("APP_VERSION_ENV") === "LOCAL";

export function registerCommand({ command, handler, ...help }: DebugCommand): void {
  if (!isForDevelopers()) return;
  globalThis.commands ??= Object.create(null) as Record<string, Command>;
  const run = handler as Command;
  // The help shows when the console prints the command.
  globalThis.commands[command] = Object.assign((...args: unknown[]) => run(...args), help);
}

/** `console.log` is silent once the app has started. */
export function log(message: string): void {
  if (isForDevelopers()) console.warn(message);
}
