import { defineFeature } from "@/framework/defineFeature";
import type { CommonConfig } from "@/src/shared/messages/commonTypes";
import { telListExt, tncExt } from "@/src/utils/overlayNames";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<CommonConfig>("vimo-common");

/** The overlays' ids. Their pop-ups on the home screen have the same names. */
export const TNC_MODAL_ID = definition.moduleName + tncExt;
export const TEL_LIST_MODAL_ID = definition.moduleName + telListExt;
