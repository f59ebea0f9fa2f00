// The button of an offer that customers share with friends.
import { deepLinkFormat } from "@/net/deepLinkFormat";
import type { OfferDetails } from "../privilegesTypes";
import type { ReferralEnrollmentEntry } from "../types";

/** Who has taken part shares his code, who hasn't is led to the campaign. Grey unless he may, and it's still on. */
export function getOfferButton(offer: OfferDetails, referral: ReferralEnrollmentEntry, language: string) {
  const { featureId, campaignKey, privileges = {} } = offer;
  const isEnrolled = referral.campaignStatus === "Enrolled";
  const share = {
    host: "vimo-common/shareTemplate",
    query: {
      templateId: privileges.shareMessageId,
      passProps: JSON.stringify({ referralCode: referral.referralCode }),
    },
  };
  return {
    isEnrolled,
    isEnabled: Boolean(privileges.isCtaEnabled) && referral.eligible === "Y" && !referral.loading,
    label: (isEnrolled ? privileges.shareBtnText : privileges.ctaBtnText)?.[language] ?? "",
    link: isEnrolled
      ? deepLinkFormat(share)
      : deepLinkFormat(privileges.ctaDeepLink, language, { campaignKey: campaignKey ?? "", featureId }),
  };
}
