// Opens the teleconsultation site. It gets the customer's tokens, and the policy from whose page they opened it.
import { call, put, select, spawn, takeLatest } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { screenRegistry } from "@/framework/registries";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { configuredOrigin, isUntrusted } from "@/net/linkOrigins";
import { showCommonError } from "@/src/shared/messages/showCommonError";
import { exchangeRefreshToken } from "@/src/shared/partners/exchangeToken";
import { showWebView } from "@/src/shared/webPages/showWebView";
import { commonFlags, webViewProps } from "@/src/shared/webPages/webViewProps";
import { latest, whileOnPage } from "@/src/utils/guarded";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { readLinkTexts } from "@/src/utils/overlayLinks";
import * as actions from "./actions";
import { definition, getHealsEntry, getSelectedPolicy } from "./definition";
import { entryForm, type HealsTokens } from "./entryForm";

async function fetchTokens(url: string, apiKey: string): Promise<HealsTokens> {
  const { data } = Object(await exchangeRefreshToken(url, { apiKey, "Cache-Control": "no-store" })) as {
    data?: HealsTokens;
  };
  if (!data?.accessToken || !data.idToken || !data.refreshToken) throw new Error("The partner's tokens are missing");
  return data;
}

function* openEntry({ payload: { componentId, url, origin } }: actions.PartnerLink) {
  if (isUntrusted(origin)) throw new Error("Untrusted links can't request tokens");
  const { url: page, screenName = "", httpMethod } = readLinkTexts(url, ["url", "screenName", "httpMethod"]);
  const screen = screenRegistry.getScreenByModuleScreen(definition.moduleName, screenName)?.component;
  const state = yield* select();
  const { tokenApiUrl, homeUrl, entryApiKey = "" } = getHealsEntry(state);
  if (!page || !screen || !tokenApiUrl || !homeUrl) throw new Error("The partner's entry isn't configured");

  const tokens = yield* call(fetchTokens, tokenApiUrl, entryApiKey);
  const props = {
    ...webViewProps(deepLinkParse(url).query, ["label", ...commonFlags]),
    webViewUrl: homeUrl,
    httpMethod,
    requestBody: entryForm(tokens, page, getSelectedPolicy(state), getLanguage(state)),
    headers: { "Content-Type": "application/x-www-form-urlencoded" },
  };
  yield* call(showWebView, componentId, screen, props, origin);
}

function* openHeals(link: actions.PartnerLink) {
  try {
    yield* openEntry(link);
  } catch {
    yield* spawn(showCommonError);
  }
}

type Open = (values: Record<string, string | undefined>, link: actions.PartnerLink["payload"]) => void;

/** Runs `open` if the link names a policy. The number may be "<policy>-<certificate>". */
const withPolicy = (open: Open) =>
  function* ({ payload }: actions.PartnerLink) {
    const keys = ["policyNumber", "certificateNumber", "dependentNo", "host", "moduleName"];
    const values = readLinkTexts(payload.url, [...keys, "redirectTarget", "doctorId", "clinicId"]);
    const { policyNumber, certificateNumber, dependentNo } = values;
    if (!policyNumber) return;
    yield* put(actions.selectPolicy({ policyNumber: policyNumber.split("-")[0], certificateNumber, dependentNo }));
    open(values, payload);
  };

/** Opens what the link names. Passes the origin on: an untrusted link mustn't sign the customer out. */
const openPrivilege = withPolicy(({ host, moduleName }, { origin }) =>
  openIfPossible(deepLinkFormat({ host, query: { moduleName } }), origin),
);

const openDisclaimer = withPolicy(({ redirectTarget = "", doctorId = "", clinicId = "" }, { url, origin }) => {
  const query = { disclaimer: "teleconsultationRedirect", redirectTarget, doctorId, clinicId };
  openIfPossible(deepLinkFormat({ host: "vimo-common", query }), configuredOrigin(url, origin));
});

export function* deeplinkSaga() {
  yield* takeLatest(actions.deepLinkToHealsEntry, whileOnPage(openHeals));
  yield* latest(actions.deepLinkToPrivilege, openPrivilege);
  yield* latest(actions.deepLinkToFindADoctorEntry, openDisclaimer);
}
