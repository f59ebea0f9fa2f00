// Sends the leads of both forms, and thanks the customer when a lead has arrived. If the customer has left the form or
// locked the app before that, the home screen shows the result. Otherwise they might wait for a call that never comes.
import { call, cancelled, fork, put, select, spawn, take, takeLatest } from "typed-redux-saga";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { getJovId } from "@/net/auth/authSelectors";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { fetchWithTimeout, type TimedOptions } from "@/net/fetchWithTimeout";
import { isWebPage } from "@/net/isWebPage";
import { serializeError } from "@/net/serializeError";
import { uuid } from "@/platform/crypto/uuid";
import { withBackgroundTime } from "@/platform/device/backgroundTime";
import { rememberPage } from "@/platform/navigation/rememberPage";
import * as terms from "@/src/modules/vimo-tnc/actions/tncActions";
import { getCustKey, getTncKey, getTncState } from "@/src/modules/vimo-tnc/selectors";
import { getAppId, getClientId } from "@/src/shared/analytics/selectors";
import { showCommonError } from "@/src/shared/messages/showCommonError";
import { showOnHome } from "@/src/shared/messages/showOnHome";
import { getLeadFormConfig, type LeadForm } from "@/src/shared/offers/selectors";
import { guarded, whileUnlocked } from "@/src/utils/guarded";
import { openIfPossible } from "@/src/utils/openIfPossible";
import type { Lead } from "../actions/meetOurConsultantActions";
import { getThanksText, leadForms } from "../leads/leadForms";
import { addPendingLead, getLostLeadMessage, type RemovePendingLead } from "../leads/pendingLeads";

function* requestBody(campaign: string, lead: Lead) {
  const { countryCode = "" } = lead;
  return JSON.stringify({
    campaign,
    isipro: true,
    leadChannel: "HK_Vimo",
    iscustomer: "1",
    leadAutoConvert: "1",
    language: yield* select(getLanguage),
    name: lead.name ?? "",
    telephone: lead.mobile ?? "",
    email: lead.email ?? "",
    prefertime: lead.preferredContactTime ?? "",
    prefix: countryCode === "+852" ? "" : countryCode,
    GACLIENTID: yield* select(getClientId),
    GATRACKID: yield* select(getAppId),
    transactionid: lead.transactionId ?? uuid(),
  });
}

const areConsentsLoaded = (state: RootState) => getTncKey(state) === getCustKey(state);

/**
 * Stores the consent to direct marketing, which customers give when they ask for a call. The request replaces all their
 * stored consents, so the app first loads the others if necessary.
 */
function* storeConsent() {
  if (!(yield* select(areConsentsLoaded))) {
    yield* put(terms.fetchTncStateRequest());
    yield* take([terms.FETCH_TNC_STATE_SUCCESS, terms.FETCH_TNC_STATE_FAILURE]);
    if (!(yield* select(areConsentsLoaded))) return;
  }
  yield* put(terms.putTncStateRequest({ ...(yield* select(getTncState)), DM: "Y" }));
}

const getThanksMessage = (form: LeadForm, lead: Lead) => () => ({
  title: t("UI_MEET_OUR_CONSULTANT_SUCCESS_TITLE"),
  message: getThanksText(form, lead),
});

function* showThanks(form: LeadForm, { name = "", preferredContactTime = "" }: Lead) {
  const { successPage } = getLeadFormConfig(yield* select(), form);
  const query = { name, preferredContactTime };
  openIfPossible(deepLinkFormat({ host: successPage?.deepLink?.host, query }), "app");
}

/** Sends the lead even if the customer leaves the app right after the press. */
const deliver = (url: string, options: TimedOptions, settle: RemovePendingLead) =>
  withBackgroundTime(async () => {
    const reply = await fetchWithTimeout(url, options);
    const isAccepted = reply.status === 200 && !(await isWebPage(reply));
    // The customer will get their call. If the app is killed before it thanks them, the next start needn't warn them.
    if (isAccepted) await settle();
    return { reply, isAccepted };
  });

function* send(form: LeadForm, lead: Lead, settle: RemovePendingLead) {
  const { submissionUrl = "" } = getLeadFormConfig(yield* select(), form);
  const headers = { "Content-Type": "application/json", Accept: "application/json" };
  const body = yield* requestBody(leadForms[form].campaign, lead);
  const { reply, isAccepted } = yield* call(deliver, submissionUrl, { method: "POST", headers, body }, settle);
  // `fork`, so that the customer needn't wait for this.
  if (yield* select(getIsUnlocked)) yield* fork(whileUnlocked(storeConsent));
  if (!isAccepted) throw reply;
}

/**
 * Shows the failure at once if the customer is still on the form, or else on the home screen. If the app locks while
 * the alert is open, the alert closes, and the home screen shows the failure again.
 */
function* showFailure(isHere: () => boolean, settle: RemovePendingLead) {
  if (isHere() && (yield* select(getIsUnlocked))) {
    yield* call(showCommonError);
    if (yield* select(getIsUnlocked)) return yield* call(settle);
  }
  yield* call(showOnHome, getLostLeadMessage, settle);
}

const submit = (form: LeadForm) =>
  guarded(function* ({ payload: lead }: { payload: Lead }) {
    const { started, success, failure } = leadForms[form];
    const isHere = rememberPage();
    const customer = yield* select(getJovId);
    const settle = yield* call(addPendingLead);
    yield* put({ type: started });
    let error: unknown;
    try {
      yield* send(form, lead, settle);
    } catch (reason) {
      error = reason ?? {};
    } finally {
      // Cancelled because the customer has sent the form again. They'll only see the result of the new lead.
      if (yield* cancelled()) yield* call(settle);
    }
    // Another customer may have signed in meanwhile. These actions would end the loading state of their form.
    if ((yield* select(getJovId)) !== customer) return;
    yield* put(error ? { type: failure, payload: serializeError(error) } : { type: success });
    if (error) return yield* spawn(showFailure, isHere, settle);
    if (isHere() && (yield* select(getIsUnlocked))) yield* showThanks(form, lead);
    else yield* call(showOnHome, getThanksMessage(form, lead));
  });

export function* meetOurConsultantSaga() {
  yield* takeLatest(leadForms.meetOurConsultant.submit, submit("meetOurConsultant"));
  yield* takeLatest(leadForms.leadGeneration.submit, submit("leadGeneration"));
}
