import { defineFeature } from "@/framework/defineFeature";
import type { MyPrivilegesConfig } from "@/src/shared/offers/types";

export const { definition, APPEND_SERVER_CONFIG, appendServerConfig, configReducer } =
  defineFeature<MyPrivilegesConfig>("vimo-my-privileges");

export const MY_PRIVILEDGES_MODULE_NAME = definition.moduleName;

/** Identifies the offer over the home screen: as an overlay, as a pop-up, and in the customer's read state. */
export const OFFER_OVERLAY_ID = `${definition.moduleName}-overlay-revamp`;
