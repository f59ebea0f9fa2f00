// The system's requests: the configuration before login, and content that the insurer's own service holds.
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { logger, PRE_LOGIN, SYSTEM_STATUS } from "@/framework/system/logger";
import { configHeaders } from "@/net/configHeaders";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { uuid } from "@/platform/crypto/uuid";
import { type Reply, request } from "@/platform/http/http";

const TIME_LIMIT = 10_000;

/** Rejects with "timeout" when the reply isn't there in time. It's dropped then. */
async function requestInTime(url: string, headers: Record<string, string>): Promise<Reply> {
  const late = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new Error("timeout"));
      late.abort();
    }, TIME_LIMIT);
  });
  try {
    return await Promise.race([request(url, { headers, signal: late.signal }), timeout]);
  } finally {
    clearTimeout(timer);
  }
}

/** The reply as it came, whatever its status. Steps are logged as part of the named process. */
async function fetchConfiguration(url: string, headers: Record<string, string>, processName: string): Promise<Reply> {
  logger.mark(processName);
  logger.info(`Fetch start, url: ${url}`, processName);
  // No cache on the way may answer.
  const reply = await requestInTime(`${url}?d=${Date.now()}`, headers);
  const duration = logger.measure(processName);
  logger.info(`Fetch finish, url: ${url}, statusCode: ${reply.status}, duration: ${duration}ms`, processName);
  return reply;
}

export const fetchAppConfig = (configVersion: string, fetchTime?: string): Promise<Reply> =>
  fetchConfiguration(globalAppConfigs().appInfoApiUrl, configHeaders(configVersion, fetchTime), PRE_LOGIN);

export const fetchSystemStatus = (configVersion: string, fetchTime?: string): Promise<Reply> =>
  fetchConfiguration(globalAppConfigs().appSystemStatusUrl, configHeaders(configVersion, fetchTime), SYSTEM_STATUS);

export const fetchPagoraAvators = (url: string): Promise<Reply> => duVirFetchWithToken(url, { method: "GET" });

/** Nothing when the call failed. */
export async function fetchSpeechBubbleFromPagora(url: string): Promise<Reply | undefined> {
  const options = { method: "GET", headers: { "x-jovhk-msgid": uuid() } };
  // The bubble is a trifle: without its content there is none.
  return duVirFetchWithToken(`${url}&device=APP`, options).catch(() => undefined);
}
