// The events and offers in the sheet.
import { useEffect, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { t } from "@/framework/texts";
import { Unavailable } from "@/src/components/Unavailable";
import { withGaClickBanner } from "@/src/shared/analytics/actions/withGaClickBanner";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { PROMO_TAB_STATE_EVENTS, PROMO_TAB_STATE_OFFERS, type PromoTabState } from "@/src/shared/customer/types";
import { setTabState } from "@/src/shared/offers/actions/myPrivilegesActions";
import { EmptyOfferList } from "@/src/shared/offers/EmptyOfferList";
import type { PromoLists } from "@/src/shared/offers/usePromoLists";
import { goToTab } from "@/src/utils/goToTab";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { PromoCardBanner, sortBySequence } from "@/vimo-mobile-stylesheet/PromoCardBanner";
import { Tabs } from "@/vimo-mobile-stylesheet/Tabs";
import { VimoTheme } from "@/vimo-mobile-stylesheet/VimoTheme";
import { setPromoTabState } from "../actions/homePageActions";
import { getPromoTabState } from "../selectors";

const AUTOPLAY_INTERVAL = 8000;
const cardStyle = { width: 254 };

interface Props {
  lists: PromoLists;
  autoplay: boolean;
}

function PromoRow({ lists, autoplay, tab, label }: Props & { tab: PromoTabState; label: string }) {
  const dispatch = useDispatch();
  const { events, offers, cmsProfile } = lists;
  const { cards } = lists[tab];
  const [index, setIndex] = useState(0);
  const seeAll = t("UI_PROMOTION_TAB_SEE_ALL_TITLE");

  const isFilled = Boolean(events.cards?.length && offers.cards?.length);
  const title = isFilled ? sortBySequence(cards)[index]?.title : undefined;
  useEffect(() => {
    if (!title) return;
    const banner = { title: `${tab} - ${title}`, cmsProfile, action: "display" };
    withGaClickBanner({ ...banner, isGaScreenIdWithoutOverlay: true });
  }, [tab, title, cmsProfile]);

  const openPrivileges = () => {
    dispatch(setTabState({ tabState: tab }));
    goToTab("vimo-my-privileges");
  };
  return (
    <PromoCardBanner
      promoCards={cards}
      cardStyle={cardStyle}
      seeAllTitle={seeAll}
      viewAllOnPress={() => withGaClickCtaBtn({ gaText: `${label} - ${seeAll}`, onPress: openPrivileges })}
      defaultAutoplayInterval={AUTOPLAY_INTERVAL}
      autoplay={autoplay}
      currentIndex={index}
      onSwipe={setIndex}
    />
  );
}

export function Promotions(props: Props) {
  const dispatch = useDispatch();
  const { events, offers } = props.lists;
  const tab = useSelector(getPromoTabState) || PROMO_TAB_STATE_EVENTS;
  const labels: Record<PromoTabState, string> = {
    [PROMO_TAB_STATE_EVENTS]: t("UI_PROMOTION_TAB_EVENTS_TITLE"),
    [PROMO_TAB_STATE_OFFERS]: t("UI_PROMOTION_TAB_OFFERS_TITLE"),
  };
  const select = (key: string) => {
    const promoTabState = key as PromoTabState;
    withGaClickCtaBtn({ gaText: labels[promoTabState], onPress: () => dispatch(setPromoTabState({ promoTabState })) });
  };
  const { isError, refetch } = props.lists[tab];
  const isNothingOn = events.cards && offers.cards && props.lists[tab].cards?.length === 0;
  return (
    <>
      <Tabs
        varient="underline"
        disableScroll
        color={VimoTheme.white}
        tabs={Object.entries(labels).map(([key, label]) => ({ key, label }))}
        value={tab}
        onChange={select}
      />
      {/* The `key` of `PromoRow` makes each list begin with its first card. */}
      {isError && <Unavailable isOnColour onReload={refetch} style={styles.failed} />}
      {isNothingOn && <EmptyOfferList isOnDark style={styles.empty} />}
      {!isError && !isNothingOn && <PromoRow key={tab} {...props} tab={tab} label={labels[tab]} />}
    </>
  );
}

const styles = StyleSheet.create({
  // The same height as the cards, so that the articles below don't move when this replaces the loading cards.
  empty: { minHeight: 294 },
  failed: { minHeight: 262, margin: 16 },
});
