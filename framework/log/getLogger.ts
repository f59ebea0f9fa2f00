// Features write their log through a logger of their own. Lines of one process (a sign-in, a fetch) share an id
// and count up, and its mark tells how long it took.
import dayjs from "dayjs";
import { logRegistry } from "../registries";
import { logQueue } from "./LogQueue";
import type { LogLevel } from "./types";
import { withoutSecrets } from "./withoutSecrets";

let isOnConsole = false;

/** Lines leave the phone only once a configuration has come. Whoever connects the services needs them before. */
export function showLogOnConsole(): void {
  isOnConsole = true;
}

/** How often each process has run. */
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

  /** Milliseconds since the latest mark. Marks count whole seconds, so it may be up to a second too long. */
  measure(processName: string): number {
    const mark = logRegistry.getMarkEntry(processName);
    return mark ? dayjs().diff(mark.startTime) : 0;
  }

  /** Ends the process. The next line of its name starts a new one. */
  clearMarks(processName: string): void {
    logRegistry.clearMarkEntries(processName);
  }

  /** Runs a process under a name with a number, so that the lines of several at once can be told apart. */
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
    // Ahead of the prefix, in which "PASSCODE: 1." looks like one.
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
