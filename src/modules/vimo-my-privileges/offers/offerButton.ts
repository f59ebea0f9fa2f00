// The button of an offer, and the note below it that says why it's grey.
import { deepLinkFormat } from "@/net/deepLinkFormat";
import type { OfferDetails } from "@/src/shared/offers/privilegesTypes";
import type { ReferralEnrollmentEntry } from "@/src/shared/offers/types";

interface OfferButton {
  label: string;
  link: string;
  isEnabled: boolean;
  /** It shares the customer's code with friends. */
  isSharing: boolean;
  /** Nobody could say whether the customer has a code. */
  isUnknown: boolean;
}

/** Leads to the campaign's form, once. */
function formButton({ privileges = {} }: OfferDetails, isFormSubmitted: boolean, language: string): OfferButton {
  return {
    label: privileges.ctaBtnText?.[language] ?? "",
    link: deepLinkFormat(privileges.ctaDeepLink, language),
    isEnabled: Boolean(privileges.isCtaEnabled) && !isFormSubmitted,
    isSharing: false,
    isUnknown: false,
  };
}

/** Who has taken part shares his code, who hasn't is led to the campaign. */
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
    // Who has a code keeps it, whatever is asked meanwhile.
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
