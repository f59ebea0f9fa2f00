// A section with the insurer's offers for the home screen, which doesn't show it today.
import { isEqual } from "es-toolkit/predicate/isEqual";
import { useEffect, useEffectEvent, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { fillDeepLink } from "@/net/fillDeepLink";
import { CardSection, type HomeSectionProps } from "@/src/components/CardSection";
import { trackClickBanner } from "@/src/shared/analytics/actions/analyticsEvents";
import { getProfileLob } from "@/src/shared/analytics/getProfileLob";
import { HOME_SCREEN_ID } from "@/src/utils/homeScreenId";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { definition } from "../definition";
import * as selectors from "../selectors";
import type { PromoOffer } from "../types";
import { PromotionalOfferSwiper } from "./PromotionalOfferSwiper";
import "../texts";

const MAX_OFFERS = 5;
/** Customers with these profiles have no page with all offers. */
const PROFILES_WITHOUT_LIST = ["EB-Whitelist", "EB-General"];

export function PromotionalOfferSection({ updateHomeComponent }: HomeSectionProps) {
  const dispatch = useDispatch();
  const language = useSelector(getLanguage);
  const profile = useSelector(selectors.getPromoProfile);
  const listing = useSelector(selectors.getListingDeepLink);
  // With `isEqual`, offers that are loaded again without a change aren't reported again.
  const offers = useSelector(selectors.getOffers, isEqual).slice(0, MAX_OFFERS);
  const [index, setIndex] = useState(0);

  function report(action: "click" | "display", { description = "" }: PromoOffer): void {
    const lob = getProfileLob(profile);
    const event = { event: "clickBanner", eventCategory: `banner - ${lob}` };
    const eventAction = `${action} - ${lob} - ${description}`;
    const payload = { ...event, eventAction, eventLabel: ScreenIdStack.getCurrentScreenId() };
    dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
    trackClickBanner(lob, action, lob, description);
  }
  const shown = offers[index];
  const reportShown = useEffectEvent((offer: PromoOffer) => report("display", offer));
  useEffect(() => {
    if (shown) reportShown(shown);
  }, [shown]);

  function open(offer: PromoOffer): void {
    report("click", offer);
    openIfPossible(offer.landingUrl ?? "");
  }
  const title = t("UI_HOME_JOV_PROMOTIONAL_OFFER_TITLE");
  return (
    <CardSection
      updateHomeComponent={updateHomeComponent}
      moduleName={definition.moduleName}
      priority={useSelector(selectors.getHomeComponentPriority)}
      hasCurve={useSelector(selectors.getHomeComponentCurveBg) || offers.length === 0}
      title={title}
      more={PROFILES_WITHOUT_LIST.includes(profile) ? "" : t("UI_HOME_JOV_PROMOTIONAL_OFFER_SEEMORE")}
      onPressSeeMore={() => openIfPossible(fillDeepLink(listing, language, { title }))}
      placeholders={1}
      isEmpty={offers.length === 0}
    >
      <PromotionalOfferSwiper
        offers={offers}
        stopAutoplay={ScreenIdStack.getCurrentScreenId() !== HOME_SCREEN_ID}
        onPressCard={open}
        onIndexChanged={setIndex}
      />
    </CardSection>
  );
}
