// Selectors that all lines have in common. Web pages use them before any list is shown, so don't import components
// here.
import { emptyList, emptyRecord } from "@/framework/empty";
import type { FeatureConfig, RootState } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { SerializedError } from "@/net/serializeError";
import type { Patterns } from "./policyLine";
import type { Policy, PolicyListMap } from "./policyTypes";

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

/** The settings that all lines of business have in common. */
export interface LineConfig extends FeatureConfig {
  features?: readonly LineFeature[];
  /** The parts that the links of all features have in common. */
  featureDeepLinkBase?: LinkTemplate;
  /** The host of the links to the features. */
  featuresDeepLinkHook?: string;
  screensDeepLink?: Readonly<Record<string, string>>;
  /** The groups of cards. */
  policyCategory?: readonly PolicyCategory[];
  /** Selects the line's policies. Without it, all policies belong to the line. */
  filterPolicyListByRegex?: Patterns;
  /** Parts of addresses by which links to documents are recognised. */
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

/**
 * Returns undefined if the list hasn't loaded. Keys come from links, so they could also be names like "constructor".
 */
export const findList = (lists: PolicyListMap, key: string): readonly Policy[] | undefined =>
  Object.hasOwn(lists, key) ? lists[key] : undefined;
