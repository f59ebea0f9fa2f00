import { defineFeature } from "@/framework/defineFeature";
import type { EbConfig } from "@/src/shared/policies/group/types";

export const { definition, appendServerConfig, configReducer } = defineFeature<EbConfig>("vimo-eb", {
  initial: { welcomeMessage: "" },
});

/** The overlay that covers the app while a claim is being sent. */
export const SENDING_OVERLAY_ID = `${definition.moduleName}-sending`;

/** The banner panel over the claim history. */
export const CLAIM_HISTORY_OVERLAY_ID = `${definition.moduleName}-claim-history-modal`;
