// Opens the tutorial over the home screen. It's an overlay, because a view in the screen wouldn't cover the tab bar.
import { useEffect } from "react";
import { useSelector } from "react-redux";
import { dismissCustomOverlay, showCustomOverlay } from "@/framework/navigation/navigationService";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getIsLogin } from "@/net/auth/authSelectors";
import { useIsInFront } from "@/platform/navigation/screenId";
import { getPersistServicingProfile } from "@/src/shared/identity/selectors";
import { TUTORIAL_OVERLAY_NAME } from "@/src/shared/messages/journeyNames";
import { CWP_PROFILES } from "../contentProfiles";
import type { TutorialOverlayProps } from "./TutorialOverlay";
import { useTutorialCards } from "./useTutorialCards";

/** Used for signed-in customers whose profile isn't known. No tutorial has this tag. */
const NO_PROFILE: readonly string[] = ["placeholder"];

const getProfile = (state: RootState): readonly string[] =>
  getPersistServicingProfile(state) ?? (getIsLogin(state) ? NO_PROFILE : CWP_PROFILES);

export function TutorialModal({ componentId }: { componentId: string }) {
  const cmsProfile = useSelector(getProfile);
  const language = useSelector(getLanguage);
  const tutorial = useTutorialCards(language, cmsProfile, componentId);
  const { data: cards, delayPopup, isPopupEnabled, dismissTutorialPopUp: onDismiss } = tutorial;
  const isDue = useIsInFront() && isPopupEnabled;

  useEffect(() => {
    if (!isDue) return;
    const show = () => {
      try {
        showCustomOverlay(TUTORIAL_OVERLAY_NAME, { cards, cmsProfile, onDismiss } satisfies TutorialOverlayProps);
      } catch {
        onDismiss();
      }
    };
    const timer = setTimeout(show, delayPopup > 0 ? delayPopup * 1000 : 0);
    return () => {
      clearTimeout(timer);
      // Overlays stay open when the navigation gets a new root.
      dismissCustomOverlay(TUTORIAL_OVERLAY_NAME);
    };
  }, [isDue, cards, cmsProfile, delayPopup, onDismiss]);
  return null;
}
