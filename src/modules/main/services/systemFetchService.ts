// The system's requests: the public configuration, the system status, and content of the insurer's own service.
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { logger, PRE_LOGIN, SYSTEM_STATUS } from "@/framework/system/logger";
import { configHeaders } from "@/net/configHeaders";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { uuid } from "@/platform/crypto/uuid";
import { type Reply, request } from "@/platform/http/http";

const MAX_WAIT_MS = 10_000;

/** Rejects with "timeout" if the response takes too long, and aborts the request. */
async function requestWithTimeout(url: string, headers: Record<string, string>): Promise<Reply> {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new Error("timeout"));
      controller.abort();
    }, MAX_WAIT_MS);
  });
  try {
    return await Promise.race([request(url, { headers, signal: controller.signal }), timeout]);
  } finally {
    clearTimeout(timer);
  }
}

/** Resolves with the response, whatever its status. Logs the steps under `processName`. */
async function fetchConfiguration(url: string, headers: Record<string, string>, processName: string): Promise<Reply> {
  logger.mark(processName);
  logger.info(`Fetch start, url: ${url}`, processName);
  // The time makes each address new, so that no cache responds.
  const reply = await requestWithTimeout(`${url}?d=${Date.now()}`, headers);
  const duration = logger.measure(processName);
  logger.info(`Fetch finish, url: ${url}, statusCode: ${reply.status}, duration: ${duration}ms`, processName);
  return reply;
}

export const fetchAppConfig = (configVersion: string, fetchTime?: string): Promise<Reply> =>
  fetchConfiguration(globalAppConfigs().appInfoApiUrl, configHeaders(configVersion, fetchTime), PRE_LOGIN);

export const fetchSystemStatus = (configVersion: string, fetchTime?: string): Promise<Reply> =>
  fetchConfiguration(globalAppConfigs().appSystemStatusUrl, configHeaders(configVersion, fetchTime), SYSTEM_STATUS);

export const fetchPagoraAvators = (url: string): Promise<Reply> => duVirFetchWithToken(url, { method: "GET" });

/** Resolves with undefined if the request fails. */
export async function fetchSpeechBubbleFromPagora(url: string): Promise<Reply | undefined> {
  const options = { method: "GET", headers: { "x-jovhk-msgid": uuid() } };
  // An error message would be too much: without its content, the bubble just isn't shown.
  return duVirFetchWithToken(`${url}&device=APP`, options).catch(() => undefined);
}
