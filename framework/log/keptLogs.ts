// Log queues that survive the end of the app are part of the saved state.
import { emptyList } from "../empty";
import type { KeptLogs, LogRecord } from "./types";

export interface PushedLogs {
  logs: readonly LogRecord[];
  /** How many records the queue may hold. */
  logQueueSize: number;
}

export const noLogs: KeptLogs = { logs: emptyList };

/** What no longer fits is dropped: a full queue keeps its oldest records. */
export function withPushed(state: KeptLogs, { logs, logQueueSize }: PushedLogs): KeptLogs {
  const room = logQueueSize - state.logs.length;
  return room > 0 && logs.length > 0 ? { logs: [...state.logs, ...logs.slice(0, room)] } : state;
}
