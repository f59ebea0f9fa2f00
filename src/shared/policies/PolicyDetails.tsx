// The page of one policy: its services, its details and the people it insures. Each line fills in its own data.
import type { ReactNode } from "react";
import { ScrollView, type ScrollViewProps, View } from "react-native";
import { LoadingView } from "@/src/components/LoadingView";
import { Unavailable } from "@/src/components/Unavailable";
import { servicePicture } from "@/src/utils/assets/servicePictures";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { IconButton } from "./IconButton";

export interface PolicyService {
  /**
   * Serves as the React key and selects the tile's picture, so it must be unique among the
   * services.
   */
  id: string;
  label: string;
}

/**
 * The two scroll props go to the ScrollView unchanged, so the parent can follow the scrolling of a
 * list that it doesn't render itself.
 */
interface Props extends Pick<ScrollViewProps, "onScroll" | "scrollEventThrottle"> {
  servicesTitle: string;
  services: readonly PolicyService[];
  onPressService(service: PolicyService): void;
  /**
   * The heading of the block with the facts, not of the whole page.
   */
  title: string;
  /** Rows without a value are left out. */
  facts: readonly (readonly [label: string, value: string | undefined])[];
  insuredTitle: string;
  /** The names of the insured people. */
  insured: readonly string[];
  /**
   * The content stays mounted below the loading view, so the scroll position isn't lost during a
   * reload.
   */
  isLoading: boolean;
  /** Shown below the services. */
  tip?: ReactNode;
  /** Adds a retry button in place of the services. Only for details that couldn't be loaded. */
  onReload?(): void;
}

/**
 * The heading stays even without services, so the retry button still has a title above it. Tiles
 * and retry button are checked separately: `onReload` doesn't hide the tiles, so the parent must
 * also pass an empty `services` to show the button in their place.
 */
function Services({ servicesTitle, services, onPressService, onReload }: Props) {
  return (
    <View style={styles.services}>
      <JovText role="heading" style={styles.servicesTitle}>
        {servicesTitle}
      </JovText>
      {services.length > 0 && (
        <View style={styles.tiles}>
          {services.map((service) => (
            <JovTouchableOpacity
              key={service.id}
              gaEnabled
              gaText={service.label}
              onPress={() => onPressService(service)}
              style={styles.tile}
            >
              <IconButton icon={servicePicture(service.id)} label={service.label} />
            </JovTouchableOpacity>
          ))}
        </View>
      )}
      {onReload && <Unavailable onReload={onReload} />}
    </View>
  );
}

/**
 * Gives the facts and the insured people the same heading and spacing. The heading role lets
 * screen readers announce the title as one.
 */
const Block = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.block}>
    <JovText role="heading" style={styles.title}>
      {title}
    </JovText>
    {children}
  </View>
);

/**
 * The block of facts is drawn even if all its values are missing, while the block of insured
 * people disappears with its heading if the list is empty. An empty string counts as a missing
 * value: a plan "Saver" and a start date "" give one row. Labels are the React keys of the rows,
 * so two facts with a value must not share a label.
 */
export function PolicyDetails(props: Props) {
  const { title, facts, insuredTitle, insured, tip, isLoading, onScroll, scrollEventThrottle } = props;
  return (
    <View style={styles.screen}>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        onScroll={onScroll}
        scrollEventThrottle={scrollEventThrottle}
        contentContainerStyle={styles.content}
      >
        <Services {...props} />
        {tip}
        <Block title={title}>
          {facts.map(([label, value]) =>
            value ? (
              <View key={label} style={styles.row}>
                <JovText style={styles.label}>{label}</JovText>
                <JovText style={[styles.value, styles.atEnd]}>{value}</JovText>
              </View>
            ) : null,
          )}
        </Block>
        {insured.length > 0 && (
          <Block title={insuredTitle}>
            {insured.map((name, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two members of a family can have the same name
              <View key={index} style={styles.row}>
                <JovText style={styles.value}>{name}</JovText>
              </View>
            ))}
          </Block>
        )}
      </ScrollView>
      {isLoading && <LoadingView />}
    </View>
  );
}

/**
 * A tile's width of 25% includes its padding, so four fit in a row, and six services take a row of
 * four and a row of two. `flexShrink` on both label and value lets long texts wrap within the row
 * instead of running past its edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "$white" },
  content: { paddingBottom: 32 },
  services: { paddingTop: 24, paddingBottom: 16, borderBottomWidth: 2, borderBottomColor: "#e5e5e5" },
  servicesTitle: { color: "#494df4", fontSize: 14, fontWeight: "600", textAlign: "center", marginHorizontal: 16 },
  tiles: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: 8 },
  tile: { width: "25%", paddingHorizontal: 2, marginTop: 20 },
  block: { paddingHorizontal: 16, paddingTop: 24 },
  title: { color: "#333", fontSize: 16, fontWeight: "600", marginBottom: 4 },
  row: {
    flexDirection: "row",
    justifyContent: "space-between",
    gap: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: "#e5e5e5",
  },
  label: { flexShrink: 1, color: "#5f5f5f", fontSize: 14 },
  value: { flexShrink: 1, color: "#333", fontSize: 14 },
  atEnd: { textAlign: "right" },
});
