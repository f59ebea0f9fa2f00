// Sends the leads of both forms, and thanks the customer once one has arrived. He may leave the form before.
import { call, fork, put, select, spawn, take, takeLatest } from "typed-redux-saga";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { fetchWithTimeout } from "@/net/fetchWithTimeout";
import { plainFailure } from "@/net/plainFailure";
import { rememberPlace } from "@/platform/navigation/place";
import { uuid } from "@/platform/uuid";
import * as terms from "@/src/modules/vimo-tnc/actions/tncActions";
import { getCustKey, getTncKey, getTncState } from "@/src/modules/vimo-tnc/selectors";
import { getAppId, getClientId } from "@/src/shared/analytics/selectors";
import { showCommonError } from "@/src/shared/messages/showCommonError";
import { getLeadFormConfig, type LeadForm } from "@/src/shared/offers/selectors";
import { whilePresent } from "@/src/utils/guarded";
import { openIfPossible } from "@/src/utils/openIfPossible";
import type { Lead } from "../actions/meetOurConsultantActions";
import { leadForms } from "../leads/leadForms";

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

const hasReadTerms = (state: RootState) => getTncKey(state) === getCustKey(state);

/** Who asks for a call agrees to be advised. Written over a record that was never read, it would wipe all other terms. */
function* storeConsent() {
  if (!(yield* select(hasReadTerms))) {
    yield* put(terms.fetchTncStateRequest());
    yield* take([terms.FETCH_TNC_STATE_SUCCESS, terms.FETCH_TNC_STATE_FAILURE]);
    if (!(yield* select(hasReadTerms))) return;
  }
  yield* put(terms.putTncStateRequest({ ...(yield* select(getTncState)), DM: "Y" }));
}

function* showThanks(form: LeadForm, { name = "", preferredContactTime = "" }: Lead) {
  const { successPage } = getLeadFormConfig(yield* select(), form);
  const query = { name, preferredContactTime };
  openIfPossible(deepLinkFormat({ host: successPage?.deepLink?.host, query }), "app");
}

const submit = (form: LeadForm) =>
  function* ({ payload: lead }: { payload: Lead }) {
    const { campaign, started, success, failure } = leadForms[form];
    const isHere = rememberPlace();
    yield* put({ type: started });
    try {
      const { submissionUrl = "" } = getLeadFormConfig(yield* select(), form);
      const headers = { "Content-Type": "application/json", Accept: "application/json" };
      const body = yield* requestBody(campaign, lead);
      const reply = yield* call(fetchWithTimeout, submissionUrl, { method: "POST", headers, body });
      // The thanks needn't wait while the terms are read.
      yield* fork(storeConsent);
      if (reply.status !== 200) throw reply;
      yield* put({ type: success });
    } catch (error) {
      yield* put({ type: failure, payload: plainFailure(error) });
      if (isHere()) yield* spawn(showCommonError);
      return;
    }
    if (isHere()) yield* showThanks(form, lead);
  };

export function* meetOurConsultantSaga() {
  yield* takeLatest(leadForms.meetOurConsultant.submit, whilePresent(submit("meetOurConsultant")));
  yield* takeLatest(leadForms.leadGeneration.submit, whilePresent(submit("leadGeneration")));
}
