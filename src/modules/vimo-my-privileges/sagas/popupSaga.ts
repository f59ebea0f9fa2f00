import { call, select } from "typed-redux-saga";
import { dismissAllModals, showModal } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import { getLanguage } from "@/framework/system/getLanguage";
import { rememberPage } from "@/platform/navigation/rememberPage";
import { latest } from "@/src/utils/guarded";
import { TRIGGER_DISEASE_PREVENTION_POPUP, type triggerDiseasePreventionPopup } from "../actions/popupActions";
import { definition } from "../definition";
import { makeSimpleMessagePopupProps } from "../popupContent";
import { POPUP_SCREEN_NAME } from "../screens/names";

/** Opens the pop-up. Closes all other modals first, even an earlier pop-up. */
function* showDiseasePreventionPopup({ popup }: ReturnType<typeof triggerDiseasePreventionPopup>) {
  const screen = screenRegistry.getScreenByModuleScreen(definition.moduleName, POPUP_SCREEN_NAME)?.component;
  const props = makeSimpleMessagePopupProps(popup, yield* select(getLanguage));
  const isHere = rememberPage();
  yield* call(dismissAllModals);
  if (isHere()) yield* call(showModal, screen, { ...props, gaFeatureId: popup.optionId });
}

export function* popupSaga() {
  yield* latest(TRIGGER_DISEASE_PREVENTION_POPUP, showDiseasePreventionPopup);
}
