// One request of a page, as the functions that carry it out see it.
import type { Bridge, HostProps, SetHostState } from "./types";

export type Fields = Readonly<Record<string, unknown>>;

export interface PageRequest {
  /** The whole message. Some requests have their arguments beside the action. */
  message: Fields;
  /** Empty when the page sent none. */
  payload: Fields;
  /** Of the page that asks. */
  pageUrl: string;
  /** Whether that page may have tokens and customers' data. */
  isTrusted: boolean;
  /** Whether the customer looks at it: pages live on under other screens. */
  isInView: boolean;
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

/** Nothing for a text that is no JSON. */
export function parse(data: string): unknown {
  try {
    return JSON.parse(data);
  } catch {
    return undefined;
  }
}

/** Pages may send anything, and what isn't a text can break whoever draws it. */
export const text = (value: unknown): string => (typeof value === "string" ? value : "");

/** For actions that mean nothing without a payload. */
export const withPayload =
  <Request extends Pick<PageRequest, "message">, Result>(act: (request: Request) => Result) =>
  (request: Request): Result => {
    if (!isRecord(request.message.payload)) throw new Error("The request has no payload");
    return act(request);
  };
