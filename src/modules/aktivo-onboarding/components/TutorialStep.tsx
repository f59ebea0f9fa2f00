import { View } from "react-native";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

interface Props {
  itemList: readonly { heading: string; content: string }[];
}

const DOT = 32;

/** Numbered steps below each other, connected by lines. */
export function TutorialStep({ itemList }: Props) {
  return (
    <View>
      {itemList.map(({ heading, content }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the steps are texts, and keep their order
        <View key={index} style={styles.step}>
          <View aria-hidden style={styles.dotColumn}>
            <View style={styles.dot}>
              <JovText style={styles.number} maxFontSizeMultiplier={1.2}>
                {index + 1}
              </JovText>
            </View>
            {index + 1 < itemList.length && <View testID="line" style={styles.line} />}
          </View>
          <View style={styles.texts}>
            <JovText role="heading" style={styles.heading}>
              {heading}
            </JovText>
            {content !== "" && <JovText style={styles.content}>{content}</JovText>}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: "row", gap: 12 },
  dotColumn: { width: DOT, alignItems: "center" },
  dot: {
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$vimoAppColor",
  },
  number: { color: "$white", fontWeight: "600", lineHeight: 20 },
  line: { flex: 1, width: 2, backgroundColor: "$vimoAppColor" },
  // `paddingTop` aligns the first line of the heading with the middle of its dot.
  texts: { flex: 1, paddingTop: 5, paddingBottom: 24 },
  heading: { color: "$textColor", fontWeight: "600", lineHeight: 22 },
  content: { marginTop: 4, color: "#666666", lineHeight: 22 },
});
