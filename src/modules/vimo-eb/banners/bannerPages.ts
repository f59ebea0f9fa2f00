// The pages that have banners, and how each reads its banners from the service's reply.
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import type { BannerItem } from "@/src/shared/policies/group/filterBanner";
import * as actions from "@/src/shared/policies/group/policyBannerActions";
import type {
  ClaimHistoryBanner,
  EbBannerState,
  FloatingBanner,
  SpeechBanner,
  StaticBanner,
} from "@/src/shared/policies/group/types";

/** The name under which `bannerStatus.ts` records that the customer has closed the banner of a policy's details. */
export const POLICY_DETAILS_BANNER = "policy-detail-slide-banner";

interface BannerSlot {
  /** The banner's key in the state. */
  key: Exclude<keyof EbBannerState, "error" | "owners">;
  /** The service's name for this slot. */
  featureId: string;
  read(item: BannerItem): object;
  /** Action types. */
  success: string;
  notFound: string;
}

export interface BannerPage {
  /** The type of the action that requests the banners. The saga adds "_STARTED", "_SUCCESS" or "_FAILED" to it. */
  request: string;
  featureName: string;
  /**
   * The name under which `bannerStatus.ts` records that the customer has closed the banner. Closed banners aren't
   * fetched.
   */
  closedAs?: string;
  slots: readonly BannerSlot[];
}

const text = (value: unknown): string | undefined => (typeof value === "string" ? value : undefined);
const landingUrl = ({ deeplink }: BannerItem): string => `${globalAppConfigs().urlScheme}://${deeplink}`;
const picture = ({ uploadIcon }: BannerItem): string | undefined => text(Object(Object(uploadIcon).desktop).src);

const readFloating = (item: BannerItem): FloatingBanner => ({
  text: text(item.text),
  landingUrl: landingUrl(item),
  backgroundColor: item.backgroundColor === "OceanBlue" ? "#40c1d4" : text(item.backgroundColor),
});

const readSpeech = (item: BannerItem): SpeechBanner => ({
  text: text(item.description),
  ctaButtonText: text(item.ctaButtonText),
  closeText: text(item.closeText),
  landingUrl: landingUrl(item),
});

const readPanel = (item: BannerItem): ClaimHistoryBanner => ({
  title: text(item.title),
  content: text(item.description),
  landingUrl: landingUrl(item),
  ctaButtonText: text(item.ctaButtonText),
  icon: picture(item),
});

function readStatic(item: BannerItem): StaticBanner {
  const image = picture(item);
  if (!image) throw new Error("The banner has no picture");
  return { text: text(item.text), image, landingUrl: landingUrl(item), ctaButtonText: text(item.ctaButtonText) };
}

/** Returns the usual action types of a page with one banner. */
const outcomes = (request: string) => ({ success: `${request}_SUCCESS`, notFound: `${request}_FAILED` });

const SPEECH = actions.bannerActionType("FETCH_CLAIM_HISTORY_SPEECH_POPUP");

export const bannerPages: readonly BannerPage[] = [
  {
    request: actions.FETCH_POLICY_DETAIL_BANNER,
    featureName: "policyDetails",
    closedAs: POLICY_DETAILS_BANNER,
    slots: [
      {
        key: "policyDetails",
        featureId: "policyDetails-floating",
        read: readFloating,
        ...outcomes(actions.FETCH_POLICY_DETAIL_BANNER),
      },
    ],
  },
  {
    request: actions.FETCH_COVERAGE_BANNER,
    featureName: "checkCoverage",
    slots: [
      {
        key: "checkCoverage",
        featureId: "checkCoverage-floating",
        read: readFloating,
        ...outcomes(actions.FETCH_COVERAGE_BANNER),
      },
    ],
  },
  {
    request: actions.FETCH_CLAIM_HISTORY_BANNER,
    featureName: "claimHistory",
    slots: [
      {
        key: "claimHistoryBanner",
        featureId: "claimHistory-overlay",
        read: readPanel,
        success: `${actions.FETCH_CLAIM_HISTORY_BANNER}_SUCCESS`,
        notFound: `${actions.FETCH_CLAIM_HISTORY_BANNER}_NOT_FOUND`,
      },
      {
        key: "claimHistorySpeechPopup",
        featureId: "claimHistory-speech",
        read: readSpeech,
        success: `${SPEECH}_SUCCESS`,
        notFound: `${SPEECH}_NOT_FOUND`,
      },
    ],
  },
  {
    request: actions.FETCH_CLAIM_SUBMISSION_BANNER,
    featureName: "claimSubmission",
    slots: [
      {
        key: "claimSubmission",
        featureId: "claimSubmission-static",
        read: readStatic,
        ...outcomes(actions.FETCH_CLAIM_SUBMISSION_BANNER),
      },
    ],
  },
  {
    request: actions.FETCH_WEBINAR_BANNER,
    featureName: "webinar",
    slots: [{ key: "webinar", featureId: "webinar", read: readSpeech, ...outcomes(actions.FETCH_WEBINAR_BANNER) }],
  },
];
