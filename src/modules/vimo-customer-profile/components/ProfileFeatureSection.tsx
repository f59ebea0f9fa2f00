import dayjs from "dayjs";
import { useState } from "react";
import { View } from "react-native";
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { resolveMultiLangStringByState } from "@/net/multiLanguage";
import { stringFormatter } from "@/net/stringFormatter";
import { SnapList } from "@/platform/input/SnapList";
import { LoadingView } from "@/src/components/LoadingView";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { openProfileFeature } from "../openEntry";
import { getLastUpdateDate, getPermissionsState, getProfileLabels, getShownProfileFeatures } from "../selectors";
import { ProfileFeatureButton } from "./EntryButton";

const GAP = 16;

/** Returns "" if there is no valid date. */
function getLastUpdatedText(state: RootState): string {
  const date = dayjs(getLastUpdateDate(state).split(" ")[0] || null);
  if (!date.isValid()) return "";
  const text = resolveMultiLangStringByState((root) => getProfileLabels(root).lastUpdated, state);
  return stringFormatter(text, { lastUpdatedDate: date.format("YYYY/MM/DD") });
}

function Carousel({ width }: { width: number }) {
  const entries = useSelector(getShownProfileFeatures);
  const isAwaited = useSelector(getPermissionsState) === "awaited";
  // The space keeps the line's height while the permissions load.
  const lastUpdated = useSelector(getLastUpdatedText) || (isAwaited ? "\u00a0" : "");
  const [activeDotIndex, setActiveDotIndex] = useState(0);
  const pitch = 0.56 * (width + GAP);
  return (
    <>
      {entries.length > 0 && (
        <SnapList
          horizontal
          pitch={pitch}
          onRest={setActiveDotIndex}
          style={styles.list}
          contentStyle={styles.listContent}
        >
          {entries.map((entry, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the settings may list an entry twice
            <View key={`${entry.id} ${index}`} style={[styles.card, { height: (pitch - GAP) / 0.9 }]}>
              <ProfileFeatureButton entry={entry} isAwaited={isAwaited} onPress={() => openProfileFeature(entry)} />
            </View>
          ))}
        </SnapList>
      )}
      {lastUpdated !== "" && <JovText style={styles.lastUpdated}>{lastUpdated}</JovText>}
      {isAwaited && <LoadingView style={styles.cover} />}
      {entries.length > 0 && (
        <View aria-hidden style={styles.dots}>
          {entries.map(({ id }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            <View key={`${id} ${index}`} style={[styles.dot, index === activeDotIndex && styles.activeDot]} />
          ))}
        </View>
      )}
    </>
  );
}

/** A carousel of cards, as wide as the screen. */
export function ProfileFeatureSection() {
  const [width, setWidth] = useState(0);
  return (
    // In the browser, a hidden tab has width 0. The cards keep their last width.
    <View onLayout={({ nativeEvent }) => setWidth((last) => nativeEvent.layout.width || last)} style={styles.section}>
      {width > 0 && <Carousel width={width} />}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: 24 },
  // The padding makes room for the cards' glow. The negative margin takes that space back.
  list: { marginHorizontal: -GAP, marginVertical: -8 },
  listContent: { paddingVertical: 8, paddingRight: GAP },
  cover: { backgroundColor: "transparent" },
  card: { marginLeft: GAP },
  lastUpdated: { marginTop: 8, color: "$white", fontSize: 14, lineHeight: 20 },
  dots: { flexDirection: "row", justifyContent: "center", gap: 6, marginTop: 24 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: "rgba(0, 0, 0, 0.2)" },
  activeDot: { backgroundColor: "#494df4" },
});
