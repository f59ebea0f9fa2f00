import { defineFeature } from "@/framework/defineFeature";
import type { SystemConfig } from "@/framework/system/types";
import { systemMessage } from "@/src/utils/overlayNames";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<SystemConfig>("system");

/** The overlay that covers everything while the app leads the customer somewhere. */
export const GLOBAL_LOADING_OVERLAY_ID = `${definition.moduleName}/loading`;

export const SYSTEM_MESSAGE_ID = `${definition.moduleName}/${systemMessage}`;

/** Where customers land after a launch and after a sign-out. */
export const BEFORE_LOGIN_SCREEN_NAME = `${definition.moduleName}/beforeLogin`;
