import type { OptionPopup } from "@/src/shared/offers/privilegesTypes";

/** Opens a pop-up that explains a service in detail. */
export const TRIGGER_DISEASE_PREVENTION_POPUP =
  "app/vimo-my-privileges/actions/popupActions/TRIGGER_DISEASE_PREVENTION_POPUP";
export const triggerDiseasePreventionPopup = (popup: OptionPopup) => ({
  type: TRIGGER_DISEASE_PREVENTION_POPUP,
  popup,
});
