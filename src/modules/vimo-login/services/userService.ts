// Requests to the service with the customer's configuration, and to the one that records logins.
import { store } from "@/framework/store/storeIndex";
import type { UserConfig } from "@/framework/system/types";
import { getLocalAuthConfig, getUserConfigApiUrl } from "@/net/auth/loginConfigSelectors";
import { logger, PASSCODE, POST_LOGIN } from "@/net/auth/loginLog";
import { configHeaders } from "@/net/configHeaders";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { isRefusal } from "@/net/isRefusal";
import { readConfiguration, readCustomer, readFeatureList } from "@/net/readConfiguration";
import { MAX_WAIT_MS } from "@/net/withRetries";
import type { Reply } from "@/platform/http/http";

/** Rejects with the response if its status isn't 200. */
export async function fetchUserConfig(configVersion: string, fetchTime: string | null): Promise<UserConfig> {
  const url = getUserConfigApiUrl(store.getState());
  logger.info(`Fetch start, url: ${url}`, POST_LOGIN);
  const options = { method: "GET", headers: configHeaders(configVersion, fetchTime), within: MAX_WAIT_MS };
  const reply = await duVirFetchWithToken(`${url}?d=${Date.now()}`, options, undefined, isRefusal);
  const duration = logger.measure(POST_LOGIN);
  logger.info(`Fetch finish, url: ${url}, statusCode: ${reply.status}, duration: ${duration}ms`, POST_LOGIN);
  if (reply.status !== 200) throw reply;
  const config = readConfiguration<UserConfig>(await reply.json());
  const { consumerLogin, featureList } = config;
  return { ...config, consumerLogin: readCustomer(consumerLogin), featureList: readFeatureList(featureList) };
}

/** Resolves with the reason why the service has refused the customer, or with "" if it didn't say. */
export async function readReasonCode(failure: unknown): Promise<string> {
  try {
    const body = (await (failure as Reply).json()) as { response?: { reasonCode?: unknown } } | null;
    return String(body?.response?.reasonCode ?? "");
  } catch {
    // `failure` isn't a response, or its body can't be read.
    return "";
  }
}

/** Resolves with null if no service for it is configured. */
export async function postLocalAuthLog(sourceSystem: string): Promise<Reply | null> {
  const { loginLogApiUrl = "", loginLogApiKey = "" } = getLocalAuthConfig(store.getState());
  logger.info(`Fetch postLocalAuthLog start, url: ${loginLogApiUrl}`, PASSCODE);
  if (!loginLogApiUrl) return null;
  const options = {
    method: "POST",
    headers: { apikey: loginLogApiKey },
    body: { recordCustomerLoginLogRequest: { sourceSystem } },
  };
  const reply = await duVirFetchWithToken(loginLogApiUrl, options);
  const duration = logger.measure(PASSCODE);
  const outcome = `statusCode: ${reply.status}, duration: ${duration}ms`;
  logger.info(`Fetch postLocalAuthLog finish, url: ${loginLogApiUrl}, ${outcome}`, PASSCODE);
  return reply;
}
