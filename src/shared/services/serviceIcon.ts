// Builds the icons of the customer's services: their titles, pictures, links and red dots.
import { createSelector } from "@reduxjs/toolkit";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { isShowRedDot } from "@/src/shared/customer/newMarks";
import { getCustomerFeatures, getReadState, getReadStateIsLoaded } from "@/src/shared/customer/selectors";
import { policyListLink } from "@/src/shared/policies/policyListLink";
import { getDeepLinkAddressByFeatureId } from "@/src/shared/policies/selectors";
import type { InsuranceFeature } from "@/src/shared/policies/types";
import { getWebinarFeatureId, getWebinarRedDotFlag } from "./webinarSelectors";

export interface ServiceIcon {
  id: string;
  title: string;
  iconKey?: string;
  link: string;
  isNew: boolean;
}

export interface ServiceIconContext {
  /** The ids of the customer's services. */
  owned: readonly string[];
  language: string;
  /** The configured link address of the list of policies. */
  policyList: string;
  /** Returns true if the customer hasn't opened the service yet. */
  isNew(id: string): boolean;
  /** The id of the webinar service, if it has a webinar that the customer hasn't seen. */
  newWebinarId?: string;
}

/** Returns the features whose ids are in `owned`, in that order. */
export const filterOwned = <Feature extends { id: string }>(features: readonly Feature[], owned: readonly string[]) =>
  owned.flatMap((id) => features.filter((feature) => feature.id === id));

export function serviceIcon(feature: InsuranceFeature, context: ServiceIconContext): ServiceIcon {
  const { language, policyList, isNew, newWebinarId } = context;
  const { id, iconKey, deepLink, enableNewFeatureDot, enableMuleNewFeatureDot } = feature;
  const title = resolveMultiLangStringByLang(feature.label, language);
  return {
    id,
    title,
    iconKey,
    link: deepLink ? deepLinkFormat(deepLink, language) : policyListLink(policyList, id, title),
    isNew: Boolean((enableNewFeatureDot && isNew(id)) || (enableMuleNewFeatureDot && id === newWebinarId)),
  };
}

export const getServiceIconContext = createSelector(
  [
    getCustomerFeatures,
    getLanguage,
    (state) => getDeepLinkAddressByFeatureId(state, "policyList"),
    getReadStateIsLoaded,
    (state) => (getWebinarRedDotFlag(state) ? getWebinarFeatureId(state) : undefined),
    // `isShowRedDot` reads this itself. It's listed so that the selector runs again when it changes.
    getReadState,
  ],
  (owned, language, policyList, isLoaded, newWebinarId): ServiceIconContext => ({
    owned,
    language,
    policyList,
    isNew: (id) => isLoaded && isShowRedDot(id),
    newWebinarId,
  }),
);
