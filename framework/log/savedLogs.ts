// Adds records to the log queues in the saved state.
import { emptyList } from "../empty";
import type { LogRecord, SavedLogs } from "./types";

export interface PushedLogs {
  logs: readonly LogRecord[];
  /** The maximum number of records in the queue. */
  logQueueSize: number;
}

export const emptySavedLogs: SavedLogs = { logs: emptyList };

/** Adds records. A full queue drops new ones. */
export function appendLogs(state: SavedLogs, { logs, logQueueSize }: PushedLogs): SavedLogs {
  const room = logQueueSize - state.logs.length;
  return room > 0 && logs.length > 0 ? { logs: [...state.logs, ...logs.slice(0, room)] } : state;
}
