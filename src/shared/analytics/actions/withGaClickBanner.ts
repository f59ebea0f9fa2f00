import { getProfileLob } from "../getProfileLob";
import { trackClickBanner, trackClickCtaButton } from "./analyticsEvents";

interface BannerPress {
  title?: string;
  ctaButtonText?: string | null;
  /** The banner is for customers with these profile tags. */
  cmsProfile?: readonly string[];
  /** "display" or "click". */
  action: string;
  onPress?: () => void;
  gaEnabled?: boolean;
  /** Reports the screen below an overlay, not the overlay itself. */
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

/** Reports that a banner was shown or pressed, and then calls `onPress`. */
export function withGaClickBanner(press: BannerPress): void {
  try {
    if (press.gaEnabled ?? true) track(press);
  } catch {
    // Ignored: the press must work even if the report fails.
  }
  press.onPress?.();
}
