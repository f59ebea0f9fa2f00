// Plain requests. Neither a time-out nor a token: both belong to the callers.

import { markHandled } from "../markHandled";
import { viewable } from "../storage/files";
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

/** A text, or one of the app's own files. */
export type UploadPart =
  { name: string; text: string } | { name: string; fileName: string; type: string; path: string };

export interface UploadOptions {
  /** Without `Content-Type`: only the phone knows what separates the parts. */
  headers?: Record<string, string>;
  parts: readonly UploadPart[];
  signal?: AbortSignal;
}

/** Of the headers there may be the content's type alone. */
export type UploadReply = Pick<Reply, "status" | "headers" | "text">;

/** In ms. Without a limit of ours, iOS gives up on a server that says nothing for a minute. */
const ONE_DAY = 86_400_000;

async function formOf(parts: readonly UploadPart[]): Promise<FormData> {
  const form = new FormData();
  for (const part of parts) {
    if ("text" in part) form.append(part.name, part.text);
    // The phone reads the file itself, while it sends.
    else form.append(part.name, { uri: await viewable(part.path), name: part.fileName, type: part.type } as never);
  }
  return form;
}

/**
 * Not by `fetch`, which takes no files of the phone's. Once the answer begins, the server has the form: what it says
 * besides may break off.
 */
async function send(url: string, { headers = {}, parts, signal }: UploadOptions): Promise<UploadReply> {
  const form = await formOf(parts);
  if (signal?.aborted) throw new Error("Aborted");
  const exchange = new XMLHttpRequest();
  exchange.open("POST", url);
  for (const [name, value] of Object.entries(headers)) exchange.setRequestHeader(name, value);
  exchange.timeout = ONE_DAY;
  const text = new Promise<string>((resolve, reject) => {
    const fail = (reason: string) => () => reject(new Error(reason));
    exchange.onload = () => resolve(exchange.responseText);
    exchange.onerror = fail("Network request failed");
    exchange.ontimeout = fail("Network request timed out");
    exchange.onabort = fail("Aborted");
  });
  const begun = new Promise<UploadReply>((resolve) => {
    exchange.onreadystatechange = () => {
      if (exchange.readyState !== exchange.HEADERS_RECEIVED) return;
      const type = exchange.getResponseHeader("content-type") ?? "";
      resolve({ status: exchange.status, headers: { "content-type": type }, text: () => text });
    };
  });
  signal?.addEventListener("abort", () => exchange.abort());
  exchange.send(form);
  return Promise.race([begun, text.then(() => begun)]);
}

/** A form with files. Resolves for every status as soon as the reply begins, and rejects without one. */
export const upload = (url: string, options: UploadOptions): Promise<UploadReply> => markHandled(send(url, options));
