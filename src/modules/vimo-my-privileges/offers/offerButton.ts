// The button of an offer, and the note below it that explains why it's disabled.
import { deepLinkFormat } from "@/net/deepLinkFormat";
import type { OfferDetails } from "@/src/shared/offers/privilegesTypes";
import type { ReferralEnrollmentEntry } from "@/src/shared/offers/types";

interface OfferButton {
  label: string;
  link: string;
  isEnabled: boolean;
  /** True if the button shares the customer's referral code. */
  isSharing: boolean;
  /** True if the service couldn't say whether the customer has a referral code. */
  isUnknown: boolean;
}

/** Opens the campaign's form. Disabled after the end of the campaign, and after the customer has sent the form. */
function formButton({ privileges = {} }: OfferDetails, isFormSubmitted: boolean, language: string): OfferButton {
  return {
    label: privileges.ctaBtnText?.[language] ?? "",
    link: deepLinkFormat(privileges.ctaDeepLink, language),
    isEnabled: Boolean(privileges.isCtaEnabled) && !isFormSubmitted,
    isSharing: false,
    isUnknown: false,
  };
}

/** Shares the referral code if the customer has taken part. Otherwise opens the campaign. */
function referralButton(offer: OfferDetails, referral: ReferralEnrollmentEntry, language: string): OfferButton {
  const { featureId, campaignKey = "", privileges = {} } = offer;
  const isSharing = referral.campaignStatus === "Enrolled";
  const share = {
    host: "vimo-common/shareTemplate",
    query: {
      templateId: privileges.shareMessageId,
      passProps: JSON.stringify({ referralCode: referral.referralCode }),
    },
  };
  return {
    label: (isSharing ? privileges.shareBtnText : privileges.ctaBtnText)?.[language] ?? "",
    link: isSharing
      ? deepLinkFormat(share)
      : deepLinkFormat(privileges.ctaDeepLink, language, { campaignKey, featureId }),
    // Customers with a referral code can share it even while their status is loading again.
    isEnabled: Boolean(privileges.isCtaEnabled) && referral.eligible === "Y" && (isSharing || !referral.loading),
    isSharing,
    isUnknown: Boolean(privileges.isCtaEnabled) && referral.loading === false && referral.eligible === undefined,
  };
}

export function getOfferButton(
  offer: OfferDetails,
  isFormSubmitted: boolean,
  referral: ReferralEnrollmentEntry,
  language: string,
): OfferButton & { note: string } {
  const { isReferralBtn, isCtaEnabled, alreadyEnrolled, promotionEnded } = offer.privileges ?? {};
  const hasTakenPart = isFormSubmitted && !isReferralBtn;
  const hasEnded = !isCtaEnabled && !isFormSubmitted;
  const note = (hasTakenPart && alreadyEnrolled) || (hasEnded && promotionEnded) || undefined;
  const button = isReferralBtn
    ? referralButton(offer, referral, language)
    : formButton(offer, isFormSubmitted, language);
  return { ...button, note: note?.[language] ?? "" };
}
