// Stores the log's records until `getAndRemoveLogs` takes them. A full queue drops new records.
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

  /** Called by the store, which can't be imported here because it writes logs itself. */
  setStateReader(getState: () => RootState): void {
    this.getState = getState;
  }

  /** Sets the user id of all further records. */
  setJovId(jovId: string): void {
    this.jovId = jovId;
  }

  /** Returns true if records of this level are stored. */
  checkLogLevel(level: string): boolean {
    // Settings may have the wrong type. Logging must never throw, since everything logs.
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

  /** Returns the first `count` records, or all. */
  getLogs(count?: number): LogRecord[] {
    return this.logs.slice(0, count);
  }

  /** Removes and returns the first `count` records, or all. */
  getAndRemoveLogs(count?: number): LogRecord[] {
    const taken = this.getLogs(count || undefined);
    this.logs = this.logs.slice(taken.length);
    return taken;
  }
}

export const logQueue = new LogQueue({ getLogLevel, getLogQueueSize });
