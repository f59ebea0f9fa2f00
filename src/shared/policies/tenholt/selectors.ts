import { emptyList, emptyRecord } from "@/framework/empty";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import type { RootState } from "@/framework/state";
import { lineSelectors } from "../lineSelectors";
import type { RiderDetails } from "../types";
import type { PolicyDetail, PolicyEntry, TenholtFeature } from "./types";

export const {
  getPolicyListMap,
  getFetchPolicyErrorMap,
  getPolicyError,
  getIsNoPolicyFound,
  getFeatureDeepLinkBase,
  getFeaturesDeepLinkHook,
  getFilterPolicyListByRegex,
} = lineSelectors((state) => state["vimo-tenholt"]);

export const getFeatures = (state: RootState): readonly TenholtFeature[] =>
  state["vimo-tenholt"]?.config?.features ?? emptyList;
export const getApiUrl = (state: RootState): string | undefined => state["vimo-tenholt"]?.config?.apiUrl;
export const getEligibleDependentNumbers = (state: RootState): readonly string[] =>
  state["vimo-tenholt"]?.config?.eligibleDependentNumbers ?? emptyList;
export const getRiderDetails = (state: RootState): RiderDetails => state["vimo-tenholt"]?.config?.rider ?? emptyRecord;

/** The start of all links to the services, up to the service's id. */
export const getTenholtDeepLink = (state: RootState): string =>
  `${globalAppConfigs().urlScheme}://${getFeaturesDeepLinkHook(state)}`;

export const getPolicyData = (state: RootState): object | undefined => state["vimo-tenholt"]?.policy?.data?.tenholt;

// ---- one policy's details ----

export const getPolicyDetail = (state: RootState): PolicyDetail =>
  state["vimo-tenholt"]?.policy?.data?.detail ?? emptyRecord;
/** The policy that `getPolicyDetail` is about. */
export const getPolicyDetailOwner = (state: RootState): PolicyEntry | undefined =>
  state["vimo-tenholt"]?.policy?.data?.policy;
export const getIsDetailLoading = (state: RootState): boolean => state["vimo-tenholt"]?.policy?.isLoading ?? false;
