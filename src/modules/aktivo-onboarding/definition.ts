import { defineFeature } from "@/framework/defineFeature";
import type { AktivoConfig } from "@/src/shared/tracker/types";

/** Used until the server's settings arrive. */
const initial: AktivoConfig = {
  googleFitIniOS: false,
  kesto: { baseUrl: "", tivaraUrl: "", tokenApiUrl: "", appVersion: "" },
  validic: { baseUrl: "", appsApiUrl: "", supportedSubnames: [] },
};

export const { definition, appendServerConfig, configReducer } = defineFeature<AktivoConfig>("aktivo-onboarding", {
  initial,
});
