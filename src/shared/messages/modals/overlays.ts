/** The names of the overlays that the `vimo-modal` feature registers. Links name them in `screenName`. */
export const ACTION_MODAL = "vimo-modal-action-modal";
export const TRACKER_SETUP_MODAL = "vimo-modal-tracker-setup-modal";
export const FULL_SCREEN_MODAL = "vimo-modal-fullscreen-modal";

export const overlayId = (screenName: string): string => `vimo-modal/${screenName}`;
