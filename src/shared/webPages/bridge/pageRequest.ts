// A page's request, as its handler receives it.
import type { Bridge, HostProps, SetHostState } from "./types";

export type Fields = Readonly<Record<string, unknown>>;

export interface PageRequest {
  /** The whole message. Some requests have their arguments beside `action`, not in `payload`. */
  message: Fields;
  /** Empty if the page sent none. */
  payload: Fields;
  /** The address of the page that sent the request. */
  pageUrl: string;
  /** True if that page may receive tokens and customers' data. */
  isTrusted: boolean;
  /** False for a page under another screen or in another tab, where it keeps running. */
  isInView: boolean;
  trackerRecord?: object;
  /** The props of the page's screen. */
  host: HostProps;
  setState: SetHostState;
  bridge: Bridge;
  reply(body?: unknown): void;
}

/** Handles a page's request. Throws if it can't start: the request then counts as not handled. */
export type PageAction = (request: PageRequest) => void;
export type PageActions = Readonly<Record<string, PageAction>>;

export const isRecord = (value: unknown): value is Fields => typeof value === "object" && value !== null;

/** Returns undefined if the text isn't JSON. */
export function parse(data: string): unknown {
  try {
    return JSON.parse(data);
  } catch {
    return undefined;
  }
}

/** Returns "" for anything but a string. Pages may send any value, and rendering it could crash a screen. */
export const text = (value: unknown): string => (typeof value === "string" ? value : "");

/** Wraps a handler that needs a payload. Throws if the request has none. */
export const withPayload =
  <Request extends Pick<PageRequest, "message">, Result>(act: (request: Request) => Result) =>
  (request: Request): Result => {
    if (!isRecord(request.message.payload)) throw new Error("The request has no payload");
    return act(request);
  };
