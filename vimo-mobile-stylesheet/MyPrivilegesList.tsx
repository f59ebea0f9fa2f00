// Tabs with a list of offers each. Hidden lists stay mounted, so that each keeps its scroll position. The parent has to
// fill the rest of the screen, 16 points from its sides. `Container` can't be the parent, since it grows with its
// content.
import { type ReactElement, useEffect, useRef } from "react";
import { FlatList, type RefreshControlProps, StyleSheet, View } from "react-native";
import { PromoCardCompact, type PromoCardCompactProps } from "./PromoCardCompact";
import { Tabs } from "./Tabs";
import { VimoSpace } from "./VimoSpace";
import { VimoTheme } from "./VimoTheme";

interface OfferList {
  label: string;
  content: readonly PromoCardCompactProps[];
  /** Shown if the list has no offers. */
  emptyView?: ReactElement;
}

interface MyPrivilegesListProps {
  /** The lists, by the key of their tab. */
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

  // Runs after the list is shown, since a hidden list can't scroll.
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
      {entries.map(([key, { content, emptyView }]) => (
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
            ListEmptyComponent={emptyView}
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
