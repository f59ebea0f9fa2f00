// Creates a feature's logger. Records of one process, such as a sign-in, share an id and have numbers. `measure`
// returns how long the process has taken.
import dayjs from "dayjs";
import { logRegistry } from "../registries";
import { logQueue } from "./LogQueue";
import type { LogLevel } from "./types";
import { withoutSecrets } from "./withoutSecrets";

let isOnConsole = false;

/**
 * Prints the log on the console, too. Otherwise, developers who connect services would see no records from before the
 * first configuration has loaded.
 */
export function showLogOnConsole(): void {
  isOnConsole = true;
}

/** The number of runs of each process. */
const counts = new Map<string, number>();

export class Logger {
  constructor(readonly moduleName: string) {}

  error(message: string, processName?: string): void {
    this.write("ERROR", message, processName);
  }

  warn(message: string, processName?: string): void {
    this.write("WARN", message, processName);
  }

  info(message: string, processName?: string): void {
    this.write("INFO", message, processName);
  }

  debug(message: string, processName?: string): void {
    this.write("DEBUG", message, processName);
  }

  mark(processName: string): void {
    logRegistry.pushMarkEntry(processName, { name: processName, startTime: dayjs().format() });
  }

  /**
   * Returns the ms since the last mark. Marks have no fractions of a second, so the result can be up to a second too
   * large.
   */
  measure(processName: string): number {
    const mark = logRegistry.getMarkEntry(processName);
    return mark ? dayjs().diff(mark.startTime) : 0;
  }

  /** Ends the process. The next record with its name starts a new one. */
  clearMarks(processName: string): void {
    logRegistry.clearMarkEntries(processName);
  }

  /** Runs a process with a numbered name, so that simultaneous runs can be distinguished. */
  async inProcess<T>(name: string, run: (processName: string) => Promise<T>): Promise<T> {
    const count = (counts.get(name) ?? 0) + 1;
    counts.set(name, count);
    const processName = `${name} (${count})`;
    this.mark(processName);
    try {
      return await run(processName);
    } finally {
      this.clearMarks(processName);
    }
  }

  private write(level: LogLevel, message: string, processName?: string): void {
    const isKept = logQueue.checkLogLevel(level);
    if (!isKept && !isOnConsole) return;
    // Removes secrets before `numbered` adds its prefix: "PASSCODE: 1." looks like a secret.
    const clean = withoutSecrets(message);
    const isTrouble = level === "ERROR" || level === "WARN";
    if (isOnConsole) console[isTrouble ? "warn" : "info"](`${this.moduleName}: ${clean}`);
    if (!isKept) return;
    logQueue.push({
      level,
      module: this.moduleName,
      deviceDateTime: dayjs().format("YYYY-MM-DDTHH:mm:ss.SSSZ"),
      message: processName ? this.numbered(clean, processName) : clean,
    });
  }

  private numbered(message: string, processName: string): string {
    if (!logRegistry.getProcessUuid(processName)) this.mark(processName);
    return `[${logRegistry.getProcessUuid(processName)}] ${processName}: ${logRegistry.getStep(processName)}. ${message}`;
  }
}

export const getLogger = (moduleName: string): Logger => new Logger(moduleName);
