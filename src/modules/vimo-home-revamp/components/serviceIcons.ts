// The customer's services as icons, in the order in which his record names them.
import { createSelector } from "@reduxjs/toolkit";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { policyListLink } from "@/src/modules/vimo-insurance/policyListLink";
import { getDeepLinkAddressByFeatureId, getFeatures, getNumberOfIcons } from "@/src/modules/vimo-insurance/selectors";
import type { InsuranceFeature } from "@/src/modules/vimo-insurance/types";
import { getSections } from "@/src/modules/vimo-partners/selectors";
import type { PartnerFeature, PartnersSection } from "@/src/modules/vimo-partners/types";
import { getWebinarFeatureId, getWebinarRedDotFlag } from "@/src/modules/vimo-webinar/selectors";
import { isShowRedDot } from "@/src/utils/redDots";
import { getCustomerFeatures, getReadState, getReadStateIsLoaded } from "../selectors";

export interface ServiceIcon {
  id: string;
  title: string;
  iconKey?: string;
  link: string;
  isNew: boolean;
}

export interface Surroundings {
  /** The ids of the customer's services. */
  owned: readonly string[];
  language: string;
  /** Where the list of policies is. */
  policyList: string;
  /** Whether the customer hasn't opened the service yet. */
  isNew(id: string): boolean;
  /** The service that has a webinar to show which the customer hasn't seen. */
  newWebinarId?: string;
}

const ownedOf = <Feature extends { id: string }>(features: readonly Feature[], owned: readonly string[]) =>
  owned.flatMap((id) => features.filter((feature) => feature.id === id));

const titleOf = ({ label }: InsuranceFeature | PartnerFeature, language: string) =>
  resolveMultiLangStringByLang(label, language);

export function insuranceIcons(features: readonly InsuranceFeature[], count: number, around: Surroundings) {
  const { owned, language, policyList, isNew, newWebinarId } = around;
  return ownedOf(features, owned)
    .filter(
      ({ visible, isHidden, isHiddenFromHomeInsuranceFeaturesList }) =>
        visible !== false && isHidden !== true && isHiddenFromHomeInsuranceFeaturesList !== true,
    )
    .slice(0, count)
    .map((feature): ServiceIcon => {
      const { id, iconKey, deepLink, enableNewFeatureDot, enableMuleNewFeatureDot } = feature;
      const title = titleOf(feature, language);
      return {
        id,
        title,
        iconKey,
        link: deepLink ? deepLinkFormat(deepLink, language) : policyListLink(policyList, id, title),
        isNew: Boolean((enableNewFeatureDot && isNew(id)) || (enableMuleNewFeatureDot && id === newWebinarId)),
      };
    });
}

export function partnerIcons({ features = [], numberOfIcons }: PartnersSection, around: Surroundings) {
  const { owned, language, isNew } = around;
  return ownedOf(features, owned)
    .filter(({ visible, groupIds }) => visible !== false && groupIds?.includes("root"))
    .slice(0, numberOfIcons)
    .map((feature): ServiceIcon => {
      const { id, iconKey, label, deepLink, enableNewFeatureDot } = feature;
      const hub = { host: "vimo-e-hub", pathname: "list", query: { label } };
      return {
        id,
        title: titleOf(feature, language),
        iconKey,
        link: deepLinkFormat(deepLink || hub, language),
        isNew: Boolean(enableNewFeatureDot && isNew(id)),
      };
    });
}

const getSurroundings = createSelector(
  [
    getCustomerFeatures,
    getLanguage,
    (state) => getDeepLinkAddressByFeatureId(state, "policyList"),
    getReadStateIsLoaded,
    (state) => (getWebinarRedDotFlag(state) ? getWebinarFeatureId(state) : undefined),
    // The red dots read it themselves.
    getReadState,
  ],
  (owned, language, policyList, isLoaded, newWebinarId): Surroundings => ({
    owned,
    language,
    policyList,
    isNew: (id) => isLoaded && isShowRedDot(id) === true,
    newWebinarId,
  }),
);

export const getInsuranceIcons = createSelector([getFeatures, getNumberOfIcons, getSurroundings], insuranceIcons);
export const getPartnerIcons = createSelector([getSections, getSurroundings], ([section = {}], around) =>
  partnerIcons(section, around),
);
