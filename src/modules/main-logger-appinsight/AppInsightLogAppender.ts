import type { LogAppender, LogRecord } from "@/framework/log/types";
import { appenderLogQueue } from "./LogQueue";

export class AppInsightLogAppender implements LogAppender {
  push(records: readonly LogRecord[]): void {
    for (const record of records) appenderLogQueue.push(record);
  }

  flush(): void {
    appenderLogQueue.flushLog();
  }
}
