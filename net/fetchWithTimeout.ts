// Sends a request with a time limit and without a token. `duVirFetchWithToken` sends one with the token.
import { store } from "@/framework/store/storeIndex";
import { type Reply, type RequestOptions, request } from "@/platform/http/http";
import { getConnectionTimeout } from "./requestSettings";

export interface TimedOptions extends RequestOptions {
  /** In seconds. Replaces the configured time limit. */
  timeout?: number;
}

const TIMEOUT = "request timeout: fetchConnectionTimeout=";

export const isTimeout = (failure: unknown): boolean => typeof failure === "string" && failure.includes(TIMEOUT);

/** Resolves for every status. After the time limit, cancels the request and rejects with a string. */
export async function fetchWithTimeout(url: string, { timeout, ...options }: TimedOptions = {}): Promise<Reply> {
  const seconds = timeout || getConnectionTimeout(store.getState());
  // Cancels the request after the time limit. Otherwise, it would keep one of the few connections that phones open to
  // each host.
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timedOut = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(`${TIMEOUT}${seconds}`);
      controller.abort();
    }, seconds * 1000);
  });
  try {
    return await Promise.race([request(url, { signal: controller.signal, ...options }), timedOut]);
  } finally {
    clearTimeout(timer);
  }
}
