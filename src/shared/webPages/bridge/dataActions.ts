// Page requests for data about the app and the customer. Only trusted pages get tokens and customers' data.
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { store } from "@/framework/store/storeIndex";
import { getToken } from "@/net/auth/authSelectors";
import { refreshToken, whenRenewalEnds } from "@/net/auth/refreshToken";
import { os } from "@/platform/device/os";
import { markHandled } from "@/platform/markHandled";
import { getPreviousScreeName } from "@/src/shared/analytics/actions/analyticsEvents";
import { hasCustomer } from "./hostProps";
import { type Fields, type PageActions, type PageRequest, text, withPayload } from "./pageRequest";
import type { HostProps } from "./types";

function aboutTheApp({ host, isTrusted, trackerRecord }: PageRequest) {
  // A script from the link could send the tokens elsewhere.
  const mayHaveTokens = isTrusted && !host.injectJs;
  return {
    auth: {
      token: mayHaveTokens && !host.skipToken ? host.token : "",
      expiresIn: host.tokenExpireIn,
      fetchTime: host.tokenFetchTime,
      refreshToken: mayHaveTokens ? host.refreshToken : "",
    },
    deviceInfo: { platformOS: os(), userAgent: host.userAgent, timezone: "" },
    env: { urlScheme: `${globalAppConfigs().urlScheme}://`, version: host.version, build: host.buildNumber },
    ...(isTrusted && { customer: host.customer, aktivoConfig: trackerRecord }),
  };
}

function webUserConfig({ host, isTrusted }: PageRequest) {
  const moduleConfig = host.preloadWebModuleConfig as Fields;
  return {
    moduleConfig,
    deepLinkMapping: moduleConfig["vimo-deeplink-mapping"],
    customerProfile: isTrusted ? host.customerProfile : {},
  };
}

/**
 * Renews the customer's token, and replies if there is a new one. Waits for `whenRenewalEnds`, too: `refreshToken`
 * resolves at once if another renewal is running.
 */
async function renewToken({ reply }: PageRequest): Promise<void> {
  const before = getToken(store.getState());
  await refreshToken();
  await whenRenewalEnds();
  const token = getToken(store.getState());
  if (token && token !== before) reply();
}

/** Returns the body and headers that a lead form's page has to send with its request. */
function fetchOptions({ leadFormOptionsMap = [] }: HostProps, { method, url }: Fields) {
  const found = leadFormOptionsMap.find((entry) => entry.method === method && text(url).includes(entry.url));
  return { body: found?.body ?? {}, headers: found?.headers ?? {} };
}

export const dataActions: PageActions = {
  "@VIMO_JS/READY": (request) => request.reply(aboutTheApp(request)),
  "@VIMO_JS/REFRESH_TOKEN": (request) => {
    if (hasCustomer(request.host)) markHandled(renewToken(request));
  },
  "@VIMO_JS/GET_WEB_USER_CONFIG": (request) => request.reply(webUserConfig(request)),
  "@VIMO_JS/GET_CUSTOMER_LOGIN": ({ host, isTrusted, reply }) => reply(isTrusted ? host.customerLogin : {}),
  "@VIMO_JS/GET_NETINFO": ({ host, reply }) => reply(host.connectionType),
  "@VIMO_JS/GET_FIREBASE_REMOTE_CONFIG": ({ host, reply }) => reply(host.remoteConfigs),
  "@VIMO_JS/GET_INFO": ({ host, reply }) => reply(host.info),
  "@VIMO_JS/GET_PREVIOUS_SCREEN": ({ reply }) => markHandled(getPreviousScreeName().then(reply)),
  "@VIMO_JS/GET_OVERRIDE_FETCH_OPTIONS": withPayload(({ host, payload, reply }) => reply(fetchOptions(host, payload))),
};
