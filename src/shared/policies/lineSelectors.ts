// What is read of every line. Web pages ask for it before any list is drawn, so nothing in here draws.
import { emptyList, emptyRecord } from "@/framework/empty";
import type { FeatureConfig, RootState } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { SerializedError } from "@/net/serializeError";
import type { Patterns } from "./policyLine";
import type { Policy, PolicyListMap } from "./policyLists";

/** One of the line's services. */
export interface LineFeature {
  id: string;
  label?: MultiLanguageText;
  deepLink?: LinkTemplate;
}

/** A group of cards. */
export interface PolicyCategory {
  category: string;
  label?: MultiLanguageText;
  icon?: string;
  order?: number;
}

/** The settings that the lines have in common. */
export interface LineConfig extends FeatureConfig {
  features?: readonly LineFeature[];
  /** Lies under the links of the features. */
  featureDeepLinkBase?: LinkTemplate;
  /** The host of the links to the features. */
  featuresDeepLinkHook?: string;
  screensDeepLink?: Readonly<Record<string, string>>;
  /** In the order of the groups. */
  policyCategory?: readonly PolicyCategory[];
  /** Which policies are the line's. Without it, all are. */
  filterPolicyListByRegex?: Patterns;
  /** Parts of addresses that lead to documents. */
  documentAPI?: readonly string[];
}

interface LineBranch {
  config?: LineConfig;
  policy?: {
    policyListMap?: PolicyListMap;
    fetchPolicyErrorMap?: Readonly<Record<string, SerializedError>>;
    error?: object;
    data?: { isNoPolicyFound?: boolean; life?: object };
  };
}

export function lineSelectors(read: (state: RootState) => LineBranch | undefined) {
  const config = (state: RootState): LineConfig => read(state)?.config ?? emptyRecord;
  return {
    getPolicyListMap: (state: RootState): PolicyListMap => read(state)?.policy?.policyListMap ?? emptyRecord,
    getFetchPolicyErrorMap: (state: RootState) => read(state)?.policy?.fetchPolicyErrorMap ?? emptyRecord,
    getPolicyError: (state: RootState): object | "" => read(state)?.policy?.error ?? "",
    getPolicyData: (state: RootState): object | undefined => read(state)?.policy?.data?.life,
    getIsNoPolicyFound: (state: RootState): boolean => read(state)?.policy?.data?.isNoPolicyFound ?? false,

    getFeatures: (state: RootState): readonly LineFeature[] => config(state).features ?? emptyList,
    getFeatureDeepLinkBase: (state: RootState): LinkTemplate => config(state).featureDeepLinkBase ?? emptyRecord,
    getFeaturesDeepLinkHook: (state: RootState): string => config(state).featuresDeepLinkHook ?? "",
    getDeepLinkAddressByScreenName: (state: RootState, screenName: string): string =>
      config(state).screensDeepLink?.[screenName] ?? "",
    getPolicyCategory: (state: RootState): readonly PolicyCategory[] => config(state).policyCategory ?? emptyList,
    getFilterPolicyListByRegex: (state: RootState): Patterns => config(state).filterPolicyListByRegex ?? emptyRecord,
    getDocumentAPI: (state: RootState): readonly string[] => config(state).documentAPI ?? emptyList,
  };
}

/** Keys come from links. Nothing while the list is on its way. */
export const findList = (lists: PolicyListMap, key: string): readonly Policy[] | undefined =>
  Object.hasOwn(lists, key) ? lists[key] : undefined;
