import type { LogRecord } from "@/framework/log/types";
import type { SendResult } from "./types";

export interface SentLogs {
  flushLogResult: SendResult;
  postLogRetryLimit: number;
  sentLogs: readonly LogRecord[];
}

/** What remains of a queue after an attempt to send some of its records. Those that failed too often are given up. */
export function updateLog(
  logs: readonly LogRecord[],
  { flushLogResult, postLogRetryLimit, sentLogs }: SentLogs,
): readonly LogRecord[] {
  const sent = new Set(sentLogs.map(({ messageId }) => messageId));
  return logs.flatMap((record) => {
    if (!sent.has(record.messageId)) return record;
    const { retryCount = 0 } = record;
    const isGivenUp = flushLogResult.code === "200" || retryCount >= postLogRetryLimit;
    return isGivenUp ? [] : { ...record, retryCount: retryCount + 1 };
  });
}
