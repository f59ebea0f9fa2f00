import { defineFeature } from "@/framework/defineFeature";
import type { MyPrivilegesConfig } from "@/src/shared/offers/types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<MyPrivilegesConfig>("vimo-my-privileges");

export const MY_PRIVILEDGES_MODULE_NAME = definition.moduleName;

/** The offer's id as an overlay, in the customer's read state and among the home screen's pop-ups. */
export const OFFER_OVERLAY_ID = `${definition.moduleName}-overlay-revamp`;
