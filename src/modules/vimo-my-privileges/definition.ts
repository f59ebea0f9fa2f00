import { defineFeature } from "@/framework/defineFeature";
import type { MyPrivilegesConfig } from "@/src/shared/offers/types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<MyPrivilegesConfig>("vimo-my-privileges");

export const MY_PRIVILEDGES_MODULE_NAME = definition.moduleName;

/** Also the name of its journey among the home screen's pop-ups. */
export const OFFER_OVERLAY_ID = `${definition.moduleName}-overlay-revamp`;
