// Sends HTTP requests without a timeout and without a token. Callers add both.

import { markHandled } from "../markHandled";
import { getViewableAddress } from "../storage/files";
import { perform } from "./httpReply";

export interface RequestOptions {
  method?: string;
  headers?: Record<string, string>;
  body?: string;
  signal?: AbortSignal;
}

/** A plain object, so that errors can contain it. The body can be read several times. */
export interface Reply {
  status: number;
  /** The address after all redirects. */
  url: string;
  /** The names are in lower case. */
  headers: Record<string, string>;
  text(): Promise<string>;
  json(): Promise<unknown>;
}

/** Resolves for every HTTP status. Without a complete response, it rejects with an `Error` without extra fields. */
export const request = (url: string, options: RequestOptions = {}): Promise<Reply> => perform(fetch, url, options);

/** A text, or a file of the app. */
export type UploadPart =
  { name: string; text: string } | { name: string; fileName: string; type: string; path: string };

export interface UploadOptions {
  /** Without `Content-Type`, since the phone creates the boundary between the parts. */
  headers?: Record<string, string>;
  parts: readonly UploadPart[];
  signal?: AbortSignal;
}

/** Phones only return the header `content-type`. */
export type UploadReply = Pick<Reply, "status" | "headers" | "text">;

/** In ms. Without a timeout of its own, a request on iOS fails after a minute without data. */
const ONE_DAY = 86_400_000;

async function formOf(parts: readonly UploadPart[]): Promise<FormData> {
  const form = new FormData();
  for (const part of parts) {
    if ("text" in part) form.append(part.name, part.text);
    // The phone reads the file while it sends the request.
    else
      form.append(part.name, {
        uri: await getViewableAddress(part.path),
        name: part.fileName,
        type: part.type,
      } as never);
  }
  return form;
}

/**
 * Uses `XMLHttpRequest`, because `fetch` can't send the phone's files. Resolves when the response begins: the server
 * has the form then, even if the rest of the response is lost.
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

/** Sends a form with files. Resolves for every HTTP status as soon as the response begins. */
export const upload = (url: string, options: UploadOptions): Promise<UploadReply> => markHandled(send(url, options));
