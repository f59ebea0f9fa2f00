// Tabs over one list of offers each. The hidden lists stay, so that each keeps its place. It fills a view that is as
// high as the rest of the screen, 16 from its sides. The grid's containers aren't: they grow with what they hold.
import { type ReactElement, useEffect, useRef } from "react";
import { FlatList, type RefreshControlProps, StyleSheet, View } from "react-native";
import { PromoCardCompact, type PromoCardCompactProps } from "./PromoCardCompact";
import { Tabs } from "./Tabs";
import { VimoSpace } from "./VimoSpace";
import { VimoTheme } from "./VimoTheme";

interface OfferList {
  label: string;
  content: readonly PromoCardCompactProps[];
  /** Stands in the place of a list without offers. */
  instead?: ReactElement;
}

interface MyPrivilegesListProps {
  /** The lists by the keys of their tabs. */
  myPrivilegesOffer: Readonly<Record<string, OfferList>>;
  selectedTab?: string;
  setSelectedTab: (key: string) => void;
  refreshControl?: ReactElement<RefreshControlProps>;
}

const toTop = (list?: FlatList | null) => list?.scrollToOffset({ offset: 0, animated: false });

export function MyPrivilegesList(props: MyPrivilegesListProps) {
  const { myPrivilegesOffer, selectedTab, setSelectedTab, refreshControl } = props;
  const lists = useRef(new Map<string, FlatList | null>());
  const pressedTab = useRef<string>(undefined);
  const entries = Object.entries(myPrivilegesOffer);

  // A hidden list can't be scrolled, so this comes after it shows.
  useEffect(() => {
    if (selectedTab && selectedTab === pressedTab.current) toTop(lists.current.get(selectedTab));
    pressedTab.current = undefined;
  }, [selectedTab]);

  return (
    <>
      <Tabs
        tabs={entries.map(([key, { label }]) => ({ key, label }))}
        value={selectedTab}
        onChange={(key) => {
          pressedTab.current = key;
          setSelectedTab(key);
          toTop(lists.current.get(key));
        }}
        disableScroll
        divider
        color={VimoTheme.primary}
      />
      {entries.map(([key, { content, instead }]) => (
        <View key={key} style={key === selectedTab ? styles.shown : styles.hidden}>
          <FlatList
            ref={(list) => {
              lists.current.set(key, list);
            }}
            data={content}
            renderItem={({ item, index }) => (
              <PromoCardCompact {...item} testIdKey={`promo-card-compact-${key}-${index}`} style={VimoSpace.mb16} />
            )}
            keyExtractor={(_offer, index) => String(index)}
            ListEmptyComponent={instead}
            showsVerticalScrollIndicator={false}
            refreshControl={refreshControl}
            contentContainerStyle={styles.offers}
          />
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  shown: { flex: 1, marginHorizontal: -16 },
  hidden: { display: "none" },
  offers: { flexGrow: 1, paddingTop: 16, paddingHorizontal: 16, paddingBottom: 32 },
});
