// Shortcuts on the before-login screen, two per row. On the smallest phones they scroll, so that the banner and the
// login button keep their places.
import { useMemo } from "react";
import { ScrollView, View } from "react-native";
import { useSelector } from "react-redux";
import { getIsLogin } from "@/net/auth/authSelectors";
import { getQuickLinks } from "@/platform/vendors/content";
import { APIErrorView } from "@/src/components/APIErrorView";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { getPersistServicingProfile } from "@/src/shared/identity/selectors";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { QUICK_LINK_CARD_HEIGHT, QuickLinkCard } from "@/vimo-mobile-stylesheet/QuickLinkCard";
import { noQuickLinks, toQuickLink, UNKNOWN_CUSTOMER_TAGS } from "./content";

/** Used for signed-in customers whose profile isn't known. */
const SIGNED_IN = ["placeholder"];

interface QuickLinksProps {
  language: string;
  onFollow(deeplink: string): void;
}

export function QuickLinks({ language, onFollow }: QuickLinksProps) {
  const isLogin = useSelector(getIsLogin);
  const tags = useSelector(getPersistServicingProfile) ?? (isLogin ? SIGNED_IN : UNKNOWN_CUSTOMER_TAGS);
  const { data, isError, refetch } = getQuickLinks({ lang: language, tags }).useHook();
  const links = useMemo(() => data?.map(toQuickLink) ?? noQuickLinks, [data]);

  if (isError) return <APIErrorView height={2 * QUICK_LINK_CARD_HEIGHT + 8} onPress={refetch} />;
  return (
    <ScrollView style={styles.list} contentContainerStyle={styles.rows} alwaysBounceVertical={false}>
      {links.map(({ id, deeplink, ...card }) => (
        <View key={id} style={styles.cell}>
          <QuickLinkCard
            {...card}
            onPress={() => withGaClickCtaBtn({ gaText: card.title, onPress: () => onFollow(deeplink) })}
          />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // The padding leaves room for the cards' shadows.
  list: { flexGrow: 0, marginHorizontal: -16 },
  rows: { flexDirection: "row", flexWrap: "wrap", paddingVertical: 8, paddingHorizontal: 12, rowGap: 8 },
  cell: { width: "50%", paddingHorizontal: 4 },
});
