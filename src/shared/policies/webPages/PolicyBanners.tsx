// Banners that the app shows over the pages of a customer's group policy.
import { useEffect, useMemo } from "react";
import { shallowEqual, useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import type { SpeechBubbleItem } from "@/framework/system/types";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { openUrl } from "@/platform/links/links";
import { SlideStickyBanner } from "@/src/components/SlideStickyBanner";
import { SpeechPopUp } from "@/src/shared/speechBubble/SpeechPopUp";
import { getCustomersState } from "@/src/shared/webPages/selectors";
import * as eb from "../group/selectors";
import type { SpeechBanner } from "../group/types";
import type { BannerState } from "./bannerState";
import { closeBanner, hasAllNumbers, mayShowBanner } from "./policyPages";

function fromService(state: RootState) {
  const customers = getCustomersState(state);
  return {
    /** For the check-coverage page. */
    bannerContent: eb.getCoverageBanner(customers),
    claimHistoryBanner: eb.getClaimHistoryBanner(customers),
    claimHistorySpeechPopup: eb.getClaimHistorySpeechPopup(customers),
    webinarBanner: eb.getWebinarBanner(customers),
  };
}

interface OwnProps {
  language: string;
  state: BannerState;
  onChange(patch: Partial<BannerState>): void;
}

const bubbleOf = ({ text, ctaButtonText, closeText, landingUrl }: SpeechBanner): SpeechBubbleItem => ({
  content: text,
  buttonText: ctaButtonText,
  closeText,
  landingUrl,
});

const claimHistoryPanel = ({ policyNumber, certificateNumber, dependentNumber }: BannerState) =>
  deepLinkFormat({
    host: "vimo-eb",
    pathname: "/claim-history-modal",
    query: { policyNumber, certificateNumber, dependentNumber },
  });

type Props = OwnProps & ReturnType<typeof fromService>;

export function PolicyBanners(props: Props) {
  const { state, onChange, language, bannerContent, claimHistoryBanner } = props;
  const historyBubble = useMemo(() => bubbleOf(props.claimHistorySpeechPopup), [props.claimHistorySpeechPopup]);
  const webinarBubble = useMemo(() => bubbleOf(props.webinarBanner), [props.webinarBanner]);

  const isOnHistory = state.isOnEbClaimHistoryWebView && hasAllNumbers(state);
  const isPanelDue =
    isOnHistory &&
    !state.isEbClaimHistoryBannerShown &&
    Boolean(claimHistoryBanner.title) &&
    mayShowBanner(state, "claim-history") &&
    mayShowBanner(state, "claim-history-modal");
  // biome-ignore lint/correctness/useExhaustiveDependencies: opens once, when it comes due
  useEffect(() => {
    if (!isPanelDue) return;
    openUrl(claimHistoryPanel(state));
    onChange({ isEbClaimHistoryBannerShown: true });
  }, [isPanelDue]);

  const isHistoryBubbleDue =
    isOnHistory &&
    !state.isEbClaimHistoryScreenClosedByWeb &&
    Boolean(historyBubble.content) &&
    mayShowBanner(state, "claim-history-speech-popup");
  return (
    <>
      {state.isBenefitCoverage && !state.coverageBannerIsClose && Boolean(bannerContent.text) && (
        <SlideStickyBanner
          {...bannerContent}
          language={language}
          delayTime={9000}
          screenName={`${language}/duvir/eb/vimo/check-coverage`}
          onClose={() => {
            closeBanner(state, "benefit-coverage-slide-banner");
            onChange({ coverageBannerIsClose: true });
          }}
        />
      )}
      {isHistoryBubbleDue && (
        <SpeechPopUp
          bannerContent={historyBubble}
          language={language}
          onClose={() => {
            closeBanner(state, "claim-history-speech-popup");
            onChange({ isEbClaimHistoryScreenClosedByWeb: true });
          }}
        />
      )}
      {state.isEbWebinarConfirmationScreen && Boolean(webinarBubble.content) && (
        <SpeechPopUp
          bannerContent={webinarBubble}
          language={language}
          onClose={() => onChange({ isEbWebinarConfirmationScreen: false })}
        />
      )}
    </>
  );
}

/**
 * Connects `PolicyBanners` to the store. Don't memoize it: another screen may have closed the same banner, and only a
 * new render notices that.
 */
export const PolicyBannersOfCustomer = (props: OwnProps) => (
  <PolicyBanners {...props} {...useSelector(fromService, shallowEqual)} />
);
