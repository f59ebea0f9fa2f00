import { getProfileLob } from "../getProfileLob";
import { trackClickBanner, trackClickCtaButton } from "./analyticsEvents";

interface BannerPress {
  title?: string;
  ctaButtonText?: string | null;
  /** The tags of those whom the banner is for. */
  cmsProfile?: readonly string[];
  /** "display" or "click". */
  action: string;
  onPress?: () => void;
  gaEnabled?: boolean;
  /** Names the screen under an overlay. */
  isGaScreenIdWithoutOverlay?: boolean;
}

const MAX_TITLE_LENGTH = 50;

function track({ title, ctaButtonText, cmsProfile = [], action, isGaScreenIdWithoutOverlay }: BannerPress): void {
  if (!title) return;
  const bannerTitle = title.slice(0, MAX_TITLE_LENGTH);
  const lines = cmsProfile.map(getProfileLob).join(",");
  trackClickBanner(lines, action, lines, bannerTitle, null, isGaScreenIdWithoutOverlay);
  if (action === "click") trackClickCtaButton(ctaButtonText ?? bannerTitle);
}

/** Reports a banner that shows or was pressed, and then does what the press is there for. */
export function withGaClickBanner(press: BannerPress): void {
  try {
    if (press.gaEnabled ?? true) track(press);
  } catch {
    // A press does its work with or without analytics.
  }
  press.onPress?.();
}
