import { defineFeature } from "@/framework/defineFeature";
import type { AktivoConfig } from "@/src/shared/tracker/types";

/** Empty until the server sends them. */
const initial: AktivoConfig = {
  googleFitIniOS: false,
  kesto: { baseUrl: "", tivaraUrl: "", tokenApiUrl: "", appVersion: "" },
  validic: { baseUrl: "", appsApiUrl: "", supportedSubnames: [] },
};

export const { definition, appendServerConfig, configReducer } = defineFeature<AktivoConfig>("aktivo-onboarding", {
  initial,
});
