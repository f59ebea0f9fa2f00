// For browsers: the action sheet of iOS.
import { ScrollView, StyleSheet, View } from "react-native";
import { ScaledText } from "../accessibility/ScaledText";
import { initialInsets } from "../device/os";
import type { ChooseOptions } from "../dialogs/dialogs";
import { DialogButton } from "./DialogButton";
import { colours, FONT_CAP, fonts } from "./dialogStyles";
import { Overlay } from "./Overlay";

interface ActionSheetProps extends ChooseOptions {
  onChoose(id: string | null): void;
}

export function ActionSheet({ title, items, cancel, onChoose }: ActionSheetProps) {
  const bottom = Math.max(initialInsets().bottom - 10, 8);
  return (
    <Overlay
      label={title || items.map((item) => item.label).join(", ")}
      position="bottom"
      onDismiss={() => onChoose(null)}
    >
      <View style={[styles.sheet, { paddingBottom: bottom }]} pointerEvents="box-none">
        <View style={[styles.group, styles.items]}>
          {title ? (
            <ScaledText role="heading" maxFontSizeMultiplier={FONT_CAP} style={[fonts.regular, styles.title]}>
              {title}
            </ScaledText>
          ) : null}
          <ScrollView style={styles.list}>
            {items.map(({ id, label }, index) => (
              <DialogButton
                key={id}
                text={label}
                style={[styles.item, (index > 0 || title) && styles.divided]}
                textStyle={styles.text}
                onPress={() => onChoose(id)}
              />
            ))}
          </ScrollView>
        </View>
        <View style={styles.group}>
          <DialogButton
            isStrong
            text={cancel}
            style={styles.item}
            textStyle={styles.text}
            onPress={() => onChoose(null)}
          />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: { width: "100%", maxWidth: 480, flexShrink: 1, paddingHorizontal: 8, gap: 8 },
  group: { borderRadius: 14, overflow: "hidden", backgroundColor: "#fbfbfd" },
  items: { flexShrink: 1 },
  list: { flexGrow: 0 },
  title: { padding: 14, fontSize: 14, lineHeight: 19, textAlign: "center", color: colours.softText },
  item: { minHeight: 56, paddingHorizontal: 16, paddingVertical: 8, alignItems: "center" },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colours.line },
  text: { fontSize: 19, lineHeight: 24, textAlign: "center" },
});
