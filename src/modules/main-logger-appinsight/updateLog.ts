import type { LogRecord } from "@/framework/log/types";
import type { SendResult } from "./types";

export interface SentLogs {
  flushLogResult: SendResult;
  postLogRetryLimit: number;
  sentLogs: readonly LogRecord[];
}

/**
 * Returns the queue after an attempt to send `sentLogs`. Removes records that were sent, and those that have failed too
 * often.
 */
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
