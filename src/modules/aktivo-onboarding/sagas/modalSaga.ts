// Opens the tracker's pop-ups. Most of them are templates in the settings of `vimo-modal`.
import { call, select } from "typed-redux-saga";
import { pop, showModal } from "@/framework/navigation/navigationService";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { openUrl } from "@/platform/links/links";
import { getModalTemplate } from "@/src/modules/vimo-modal/selectors";
import { latest } from "@/src/utils/guarded";
import * as actions from "../actions/modalAction";
import { introModalScreen } from "../screens";

/** Opens the template's link, with `more` added to its query. */
function* openTemplate(name: string, more?: object) {
  const template = yield* select(getModalTemplate, name);
  if (!template) return;
  const link = deepLinkFormat({ ...template, query: { ...template.query, ...more } }, yield* select(getLanguage));
  yield* call(() => openUrl(link, "app"));
}

function* showThirdPartyPopupSaga({ payload }: ReturnType<typeof actions.showThirdPartyPopup>) {
  if (!(yield* select(getModalTemplate, "thirdPartyConfirmation"))) return;
  if (payload.componentId) yield* call(pop, payload.componentId);
  const blueButtonDeeplink = deepLinkFormat({ host: "aktivo-onboarding/tracker/connect", query: { ...payload } });
  yield* openTemplate("thirdPartyConfirmation", { blueButtonDeeplink });
}

function* showTrackerConnectionFailPopupSaga() {
  yield* openTemplate("trackerConnectionFailed");
}

function* showTrackerConnectionSuccessPopupSaga() {
  yield* openTemplate("trackerConnectionSuccess");
}

function* showIntroModalSaga({ payload }: ReturnType<typeof actions.showIntroModal>) {
  const { modalConfig } = payload;
  if (modalConfig) yield* call(showModal, introModalScreen, { modalConfig });
}

export function* modalSaga() {
  yield* latest(actions.showThirdPartyPopup, showThirdPartyPopupSaga);
  yield* latest(actions.showTrackerConnectionFailPopup, showTrackerConnectionFailPopupSaga);
  yield* latest(actions.showTrackerConnectionSuccessPopup, showTrackerConnectionSuccessPopupSaga);
  yield* latest(actions.showIntroModal, showIntroModalSaga);
}
