import { defineFeature } from "@/framework/defineFeature";
import type { ModalConfig } from "./types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } = defineFeature<ModalConfig>(
  "vimo-modal",
  { resetOnSignOut: true },
);

/** The names of the feature's overlays. A link gives them as `screenName`. */
export const ACTION_MODAL = "vimo-modal-action-modal";
export const TRACKER_SETUP_MODAL = "vimo-modal-tracker-setup-modal";
export const FULL_SCREEN_MODAL = "vimo-modal-fullscreen-modal";

export const overlayId = (screenName: string): string => `${definition.moduleName}/${screenName}`;
