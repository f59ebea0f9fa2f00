import { emptyList } from "@/framework/empty";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import type { RootState } from "@/framework/state";
import type { FindMyPolicyPage } from "./types";

export const getFeatureList = (state: RootState): readonly FindMyPolicyPage[] =>
  state["find-my-policy"]?.config?.ui?.featureList ?? emptyList;

export const getFindMyPolicyDeepLink = (state: RootState): string =>
  `${globalAppConfigs().urlScheme}://${state["find-my-policy"]?.config?.findMyPolicyDeepLink ?? ""}`;
