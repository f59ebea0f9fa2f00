// Holds the log's records until somebody takes them. A full queue keeps its oldest records.
import type { RootState } from "../state";
import { getLogLevel, getLogQueueSize } from "./logSelectors";
import { LogLevelEnum, type LogRecord } from "./types";

const levelValues = new Map<string, number>(Object.entries(LogLevelEnum));

interface Settings {
  getLogLevel(state: RootState): string;
  getLogQueueSize(state: RootState): number;
}

export class LogQueue {
  protected logs: readonly LogRecord[] = [];
  private jovId = "";
  private getState: () => RootState = () => ({});

  constructor(private readonly settings: Settings) {}

  /** The store hands itself in, since it logs too. */
  setStateReader(getState: () => RootState): void {
    this.getState = getState;
  }

  /** The user id that records carry from now on. */
  setJovId(jovId: string): void {
    this.jovId = jovId;
  }

  /** Whether lines of this level are kept. */
  checkLogLevel(level: string): boolean {
    // Everything logs, so whatever stands in the configuration, no line may fail.
    const wanted = String(this.settings.getLogLevel(this.getState())).toUpperCase();
    const threshold = levelValues.get(wanted) ?? LogLevelEnum.INFO;
    const value = levelValues.get(level.toUpperCase());
    return value !== undefined && value >= threshold;
  }

  push({ level, module, deviceDateTime, message, ...others }: LogRecord): void {
    const user = this.jovId ? { jovId: this.jovId } : {};
    const record = { level, module, deviceDateTime, message: message ?? "", ...user, ...others };
    this.pushLogToMemory(record, this.settings.getLogQueueSize(this.getState()));
  }

  pushLogToMemory(record: LogRecord, maximum: number): void {
    if (this.logs.length < maximum) this.logs = [...this.logs, record];
  }

  /** Copies of the first `count` records, or of all. */
  getLogs(count?: number): LogRecord[] {
    return this.logs.slice(0, count);
  }

  /** Takes the first `count` records out, or all. */
  getAndRemoveLogs(count?: number): LogRecord[] {
    const taken = this.getLogs(count || undefined);
    this.logs = this.logs.slice(taken.length);
    return taken;
  }
}

export const logQueue = new LogQueue({ getLogLevel, getLogQueueSize });
