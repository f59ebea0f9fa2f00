// Steps below each other, connected by a line with a dot for each step.
import { View } from "react-native";
import { ConfiguredHtml } from "@/src/components/ConfiguredHtml";
import { followStepLink } from "@/src/shared/partners/htmlTexts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

interface Props {
  itemList?: readonly string[];
  /** True if the steps are HTML, which may contain links. */
  htmlMode?: boolean;
  /** Called with the HTML of the link that the customer has pressed. */
  onGaTag?(label: string): void;
}

const DOT = 9;
const GAP = 45;

export function VimoStep({ itemList = [], htmlMode = false, onGaTag }: Props) {
  const last = itemList.length - 1;
  /** Moves the first text up and the last one down by this distance, so that the dot is beside the middle of a line. */
  const raise = htmlMode ? 6 : 3;
  return (
    <View style={styles.list}>
      {itemList.map((item, index) => {
        const isFirst = index === 0;
        const isLast = !isFirst && index === last;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the steps are texts, and keep their order
          <View key={index} style={styles.row}>
            <View style={styles.line}>
              <View
                style={[
                  styles.place,
                  index < last && styles.besideText,
                  isFirst && styles.atTop,
                  isLast && styles.atEnd,
                ]}
              >
                <View style={styles.dot} />
              </View>
            </View>
            <View
              style={[
                styles.content,
                index < last && styles.gap,
                isFirst && { marginTop: -raise },
                isLast && { marginBottom: -raise },
              ]}
            >
              {htmlMode ? (
                <ConfiguredHtml
                  html={item}
                  textStyle={{ fontWeight: "bold", color: "#333333" }}
                  onLink={(link) => {
                    onGaTag?.(link.innerHtml);
                    return followStepLink(link);
                  }}
                />
              ) : (
                <JovText style={styles.text}>{item}</JovText>
              )}
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: 20, marginLeft: DOT / 2 },
  row: { flexDirection: "row" },
  line: { width: 1, backgroundColor: "#999999" },
  place: { ...StyleSheet.absoluteFill, left: -DOT / 2, width: DOT, justifyContent: "center" },
  besideText: { bottom: GAP },
  atTop: { justifyContent: "flex-start" },
  atEnd: { justifyContent: "flex-end" },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: "#999999" },
  content: { flex: 1, marginLeft: 15 },
  // Padding, not a margin, so that the line continues to the next dot.
  gap: { paddingBottom: GAP },
  text: { fontSize: 14, lineHeight: 21, fontWeight: "bold", color: "#333333" },
});
