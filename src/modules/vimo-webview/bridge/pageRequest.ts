// One request of a page, as the functions that carry it out see it.
import type { Bridge, HostProps, SetHostState } from "./types";

export type Fields = Readonly<Record<string, unknown>>;

export interface PageRequest {
  /** The whole message. Some requests have their arguments beside the action. */
  message: Fields;
  /** Empty when the page sent none. */
  payload: Fields;
  /** Whether the page that asks may have tokens and customers' data. */
  isTrusted: boolean;
  trackerRecord?: object;
  /** The screen around the page. */
  host: HostProps;
  setState: SetHostState;
  bridge: Bridge;
  reply(body?: unknown): void;
}

/** Throws when it can't even begin: the request then counts as not taken. */
export type PageAction = (request: PageRequest) => void;
export type PageActions = Readonly<Record<string, PageAction>>;

export const isRecord = (value: unknown): value is Fields => typeof value === "object" && value !== null;

/** Pages may send anything, and what isn't a text can break whoever draws it. */
export const text = (value: unknown): string => (typeof value === "string" ? value : "");

/** For actions that mean nothing without a payload. */
export const withPayload =
  (act: PageAction): PageAction =>
  (request) => {
    if (!isRecord(request.message.payload)) throw new Error("The request has no payload");
    act(request);
  };

/** Answers once the work is done, and not at all when it fails. */
export function replyAfter({ reply }: PageRequest, work: Promise<unknown> | undefined): void {
  work?.then(reply, () => undefined);
}
