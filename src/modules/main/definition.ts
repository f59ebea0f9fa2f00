import { defineFeature } from "@/framework/defineFeature";
import type { SystemConfig } from "@/framework/system/types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } = defineFeature<SystemConfig>(
  "system",
  { outlivesCustomer: true },
);

/** The overlay that blocks the whole app while it opens something. */
export const GLOBAL_LOADING_OVERLAY_ID = `${definition.moduleName}/loading`;

/** The pages over the home screen that ask for permissions. */
export const NOTIFICATION_PROMPT = { screenId: `${definition.moduleName}/requestNotiPermissionScreen` };
export const BIOMETRIC_PROMPT = { screenId: `${definition.moduleName}/requestBioAuthPermissionScreen` };

/** The first screen after a launch and after a sign-out. */
export const BEFORE_LOGIN_SCREEN_NAME = `${definition.moduleName}/beforeLogin`;
