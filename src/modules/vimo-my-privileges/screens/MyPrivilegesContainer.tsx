import { useEffect } from "react";
import { View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { emptyList } from "@/framework/empty";
import { t } from "@/framework/texts";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { RefreshControl } from "@/platform/input/RefreshControl";
import { Unavailable } from "@/src/components/Unavailable";
import { withGaClickBanner } from "@/src/shared/analytics/actions/withGaClickBanner";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { setTabState } from "@/src/shared/offers/actions/myPrivilegesActions";
import { EmptyOfferList } from "@/src/shared/offers/EmptyOfferList";
import { getTabState } from "@/src/shared/offers/selectors";
import { type PromoList, usePromoLists, useRefresh } from "@/src/shared/offers/usePromoLists";
import { useTabTopBar } from "@/src/utils/useTabTopBar";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { MyPrivilegesList } from "@/vimo-mobile-stylesheet/MyPrivilegesList";
import type { PromoCardCompactProps } from "@/vimo-mobile-stylesheet/PromoCardCompact";
import "@/src/shared/services/homeTexts";

type Cards = readonly PromoCardCompactProps[];

const placeholders: Cards = Array.from({ length: 4 }, () => ({ title: "loading", loading: true }));

function listOf({ cards = emptyList, isLoading, isError, refetch }: PromoList) {
  const content: Cards = isLoading ? placeholders : cards;
  return { content, emptyView: isError ? <Unavailable onReload={refetch} /> : <EmptyOfferList /> };
}

interface Props extends TopBarProps {
  componentId: string;
}

export function MyPrivilegesContainer(props: Props) {
  const dispatch = useDispatch();
  const tabState = useSelector(getTabState);
  const promoLists = usePromoLists(props.componentId);
  const { events, offers, cmsProfile } = promoLists;
  const refresh = useRefresh(promoLists);
  useTabTopBar(props);

  const lists = {
    events: { label: t("UI_PROMOTION_TAB_EVENTS_TITLE"), ...listOf(events) },
    offers: { label: t("UI_PROMOTION_TAB_OFFERS_TITLE"), ...listOf(offers) },
  };
  const shown = tabState ? lists[tabState].content : emptyList;

  useEffect(() => {
    for (const { title, loading } of shown) {
      if (loading) continue;
      const banner = { title: `${tabState} - ${title ?? ""}`, cmsProfile, action: "display" };
      withGaClickBanner({ ...banner, isGaScreenIdWithoutOverlay: true });
    }
  }, [tabState, shown, cmsProfile]);

  const select = (key: string) => {
    const gaText = lists[key as keyof typeof lists].label;
    withGaClickCtaBtn({ gaText, onPress: () => dispatch(setTabState({ tabState: key })) });
  };

  return (
    <View style={styles.page}>
      <MyPrivilegesList
        myPrivilegesOffer={lists}
        selectedTab={tabState}
        setSelectedTab={select}
        refreshControl={<RefreshControl {...refresh} title={t("UI_REFRESHING_TITLE")} titleColor="#666666" />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, paddingHorizontal: 16, backgroundColor: "$white" } });
