// Stores the log's appenders, and numbers the records of each process.
import { uuid } from "@/platform/crypto/uuid";
import type { LogAppender } from "../log/types";

interface MarkEntry {
  name: string;
  /** The local time as ISO 8601 text, without fractions of a second. */
  startTime: string;
}

export class LogRegistry {
  private modules = new Map<string, LogAppender>();
  private appenders: LogAppender[] = [];
  private mark = new Map<string, MarkEntry[]>();
  private process = new Map<string, { step: number; uuid: string | undefined }>();

  register(moduleName: string, appenderName: string, appender: LogAppender): void {
    if (moduleName && appenderName) this.modules.set(moduleName + appenderName, appender);
    this.appenders = [...this.modules.values()];
  }

  getAppenders(): readonly LogAppender[] {
    return this.appenders;
  }

  /** Only clears the active list. The next registration adds all earlier appenders again. */
  clearAll(): void {
    this.appenders = [];
  }

  getProcessUuid(name: string): string | undefined {
    return this.process.get(name)?.uuid;
  }

  /** Returns the number of the process's next record, from 1. Returns -1 without a name. */
  getStep(name: string, id?: string): number {
    if (!name) return -1;
    const process = this.process.get(name);
    if (process) return process.step++;
    this.process.set(name, { step: 1, uuid: id });
    return 1;
  }

  pushMarkEntry(name: string, entry: MarkEntry): void {
    if (!name || !entry) return;
    const marks = this.mark.get(name) ?? [];
    if (marks.length === 0) this.getStep(name, uuid());
    this.mark.set(name, [...marks, entry]);
  }

  getMarkEntry(name: string): MarkEntry | null {
    return this.mark.get(name)?.at(-1) ?? null;
  }

  clearMarkEntries(name: string): void {
    this.mark.delete(name);
    this.process.delete(name);
  }

  /** For tests. */
  forgetAll(): void {
    this.modules.clear();
    this.appenders = [];
    this.mark.clear();
    this.process.clear();
  }
}
