// Turns responses into `Reply` objects, for phones and for browsers.

import { markHandled } from "../markHandled";
import type { Reply, RequestOptions } from "./http";

/** Returns the headers with their names in lower case. */
export function headersOf(response: Response): Record<string, string> {
  const headers: Record<string, string> = {};
  response.headers.forEach((value, name) => {
    headers[name.toLowerCase()] = value;
  });
  return headers;
}

async function exchange(send: typeof fetch, url: string, options: RequestOptions): Promise<Reply> {
  const response = await send(url, options);
  const body = await response.text();
  return {
    status: response.status,
    url: response.url || url,
    headers: headersOf(response),
    text: async () => body,
    json: async () => JSON.parse(body) as unknown,
  };
}

/**
 * Removes the extra fields of errors, which differ between JavaScript engines. Callers store errors with their fields.
 */
export const withPlainErrors = <T>(reply: Promise<T>): Promise<T> =>
  markHandled(
    reply.catch((error: unknown) => {
      throw new Error(error instanceof Error ? error.message : String(error));
    }),
  );

export const perform = (send: typeof fetch, url: string, options: RequestOptions): Promise<Reply> =>
  withPlainErrors(exchange(send, url, options));
