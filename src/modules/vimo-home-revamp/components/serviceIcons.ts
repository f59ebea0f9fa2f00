// The icons of the customer's services, in the order of the customer's record.
import { createSelector } from "@reduxjs/toolkit";
import type { RootState } from "@/framework/state";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { getSections } from "@/src/modules/vimo-partners/selectors";
import type { PartnersSection } from "@/src/modules/vimo-partners/types";
import { getFeatures, getNumberOfIcons } from "@/src/shared/policies/selectors";
import type { InsuranceFeature } from "@/src/shared/policies/types";
import {
  filterOwned,
  getServiceIconContext,
  type ServiceIcon,
  type ServiceIconContext,
  serviceIcon,
} from "@/src/shared/services/serviceIcon";

export function insuranceIcons(features: readonly InsuranceFeature[], count: number, around: ServiceIconContext) {
  return filterOwned(features, around.owned)
    .filter(
      ({ visible, isHidden, isHiddenFromHomeInsuranceFeaturesList }) =>
        visible !== false && isHidden !== true && isHiddenFromHomeInsuranceFeaturesList !== true,
    )
    .slice(0, count)
    .map((feature) => serviceIcon(feature, around));
}

export function partnerIcons({ features = [], numberOfIcons }: PartnersSection, around: ServiceIconContext) {
  const { owned, language, isNew } = around;
  return filterOwned(features, owned)
    .filter(({ visible, groupIds }) => visible !== false && groupIds?.includes("root"))
    .slice(0, numberOfIcons)
    .map((feature): ServiceIcon => {
      const { id, iconKey, label, deepLink, enableNewFeatureDot } = feature;
      const hub = { host: "vimo-e-hub", pathname: "list", query: { label } };
      return {
        id,
        title: resolveMultiLangStringByLang(label, language),
        iconKey,
        link: deepLinkFormat(deepLink || hub, language),
        isNew: Boolean(enableNewFeatureDot && isNew(id)),
      };
    });
}

export const getInsuranceIcons = createSelector([getFeatures, getNumberOfIcons, getServiceIconContext], insuranceIcons);
export const getPartnerIcons = createSelector([getSections, getServiceIconContext], ([section = {}], around) =>
  partnerIcons(section, around),
);

export const getIconCount = (state: RootState): number =>
  getInsuranceIcons(state).length + getPartnerIcons(state).length;
