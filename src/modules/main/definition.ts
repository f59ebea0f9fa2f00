import { defineFeature } from "@/framework/defineFeature";
import type { SystemConfig } from "@/framework/system/types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } = defineFeature<SystemConfig>(
  "system",
  { outlivesCustomer: true },
);

/** The overlay that covers everything while the app leads the customer somewhere. */
export const GLOBAL_LOADING_OVERLAY_ID = `${definition.moduleName}/loading`;

/** The pages that ask for permissions, over the home screen. */
export const NOTIFICATION_QUESTION = { screenId: `${definition.moduleName}/requestNotiPermissionScreen` };
export const BIOMETRIC_QUESTION = { screenId: `${definition.moduleName}/requestBioAuthPermissionScreen` };

/** Where customers land after a launch and after a sign-out. */
export const BEFORE_LOGIN_SCREEN_NAME = `${definition.moduleName}/beforeLogin`;
