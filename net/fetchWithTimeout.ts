// A plain request that doesn't wait for ever. It carries no token: `duVirFetchWithToken` does.
import { store } from "@/framework/store/storeIndex";
import { type Reply, type RequestOptions, request } from "@/platform/http/http";
import { getConnectionTimeout } from "./requestSettings";

export interface TimedOptions extends RequestOptions {
  /** Seconds, in place of the configured ones. */
  timeout?: number;
}

const TIMEOUT = "request timeout: fetchConnectionTimeout=";

export const isTimeout = (failure: unknown): boolean => typeof failure === "string" && failure.includes(TIMEOUT);

/** Resolves for every status. Rejects with a text when the reply is late, and drops it then. */
export async function fetchWithTimeout(url: string, { timeout, ...options }: TimedOptions = {}): Promise<Reply> {
  const seconds = timeout || getConnectionTimeout(store.getState());
  // A phone has few connections to one host: those that nobody waits for any more must not block the others.
  const late = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(`${TIMEOUT}${seconds}`);
      late.abort();
    }, seconds * 1000);
  });
  try {
    return await Promise.race([request(url, { signal: late.signal, ...options }), tooLate]);
  } finally {
    clearTimeout(timer);
  }
}
