// Adds records to the log queues in the saved state.
import { emptyList } from "../empty";
import type { KeptLogs, LogRecord } from "./types";

export interface PushedLogs {
  logs: readonly LogRecord[];
  /** The maximum number of records in the queue. */
  logQueueSize: number;
}

export const noLogs: KeptLogs = { logs: emptyList };

/** Adds records. A full queue drops new ones. */
export function withPushed(state: KeptLogs, { logs, logQueueSize }: PushedLogs): KeptLogs {
  const room = logQueueSize - state.logs.length;
  return room > 0 && logs.length > 0 ? { logs: [...state.logs, ...logs.slice(0, room)] } : state;
}
