// Android's list of choices. React Native doesn't provide one, so phones use this, too.
import { ScrollView, StyleSheet, View } from "react-native";
import { hiddenFromReadersProps } from "../accessibility/DialogView";
import { ScaledText } from "../accessibility/ScaledText";
import type { ChooseOptions } from "../dialogs/dialogs";
import { DialogButton } from "./DialogButton";
import { colours, FONT_CAP, fonts } from "./dialogStyles";
import { Overlay } from "./Overlay";

interface ListDialogProps extends ChooseOptions {
  /**
   * Gets the `id` of the chosen item, or null for the cancel button, the back button and a touch
   * outside.
   */
  onChoose(id: string | null): void;
}

/**
 * A choice is reported at once, without a confirming step, and the caller then has to remove the
 * dialog. The `id`s serve as React keys, so they must be unique within `items`.
 */
export function ListDialog({ title, items, cancel, onChoose }: ListDialogProps) {
  // A dialog needs a name even without a title, so the labels stand in: items "Camera" and
  // "Gallery" give "Camera, Gallery". An empty title also leaves out the heading.
  return (
    <Overlay label={title || items.map((item) => item.label).join(", ")} onDismiss={() => onChoose(null)}>
      <View style={styles.card}>
        {title ? (
          <ScaledText {...hiddenFromReadersProps} maxFontSizeMultiplier={FONT_CAP} style={[fonts.strong, styles.title]}>
            {title}
          </ScaledText>
        ) : null}
        <ScrollView style={styles.list}>
          {items.map(({ id, label }) => (
            <DialogButton
              key={id}
              text={label}
              style={styles.item}
              textStyle={styles.itemText}
              onPress={() => onChoose(id)}
            />
          ))}
        </ScrollView>
        <DialogButton isStrong text={cancel} style={styles.cancel} onPress={() => onChoose(null)} />
      </View>
    </Overlay>
  );
}

/**
 * The card is 312 wide, or 88% of narrower screens: 281.6 on a screen of 320. `flexShrink` on the
 * card and `flexGrow: 0` on the list belong together: a short list is as high as its items, and a
 * long one scrolls, while the cancel button stays visible.
 */
const styles = StyleSheet.create({
  card: {
    width: 312,
    maxWidth: "88%",
    flexShrink: 1,
    paddingTop: 16,
    paddingBottom: 12,
    borderRadius: 28,
    overflow: "hidden",
    backgroundColor: "#ffffff",
  },
  title: { paddingHorizontal: 24, paddingTop: 8, paddingBottom: 12, fontSize: 21, lineHeight: 28 },
  list: { flexGrow: 0 },
  item: { minHeight: 52, paddingHorizontal: 24, paddingVertical: 8 },
  itemText: { color: colours.text },
  cancel: { alignSelf: "flex-end", marginTop: 4, marginRight: 12, paddingHorizontal: 16, borderRadius: 24 },
});
