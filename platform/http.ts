// Plain requests. Neither a time-out nor a token: both belong to the callers.
import { perform } from "./httpReply";

export interface RequestOptions {
  method?: string;
  headers?: Record<string, string>;
  body?: string;
  signal?: AbortSignal;
}

/** A plain object, so that it can be kept in a failure. The body may be read any number of times. */
export interface Reply {
  status: number;
  /** The last address after redirects. */
  url: string;
  /** Names in lower case. */
  headers: Record<string, string>;
  text(): Promise<string>;
  json(): Promise<unknown>;
}

/** Resolves for every status. Without a complete reply it rejects with an `Error` that has no fields of its own. */
export const request = (url: string, options: RequestOptions = {}): Promise<Reply> => perform(fetch, url, options);
