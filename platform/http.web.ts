import type { Reply, RequestOptions } from "./http";
import { perform } from "./httpReply";
import { isOffline } from "./network.web";
import { answers, record } from "./simulator";

declare module "./simulator" {
  interface PhoneAnswers {
    /** Tests put the sandbox here, which then needs no port. */
    http: { fetch: typeof fetch };
  }
}

/** The browser's `fetch`, or the one that tests play. Without network it fails as on a phone. */
export const send: typeof fetch = async (input, init) => {
  if (isOffline()) throw new Error("Network request failed");
  const url = new URL(input instanceof Request ? input.url : input, window.location.href);
  const played = answers("http", { fetch: (...args) => window.fetch(...args) });
  return played.fetch(input instanceof Request ? input : url.href, init);
};

export function request(url: string, options: RequestOptions = {}): Promise<Reply> {
  return perform(
    async (input, init) => {
      record("http", "request", options.method ?? "GET", url);
      return send(input, init);
    },
    url,
    options,
  );
}
