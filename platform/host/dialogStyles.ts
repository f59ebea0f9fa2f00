// Styles of the dialogs. They can't use the UI kit, which is a layer above them.
import { StyleSheet } from "react-native";

export const colours = {
  text: "#1b1c2e",
  softText: "#4d4f63",
  accent: "#00008f",
  pressed: "rgba(0, 0, 143, 0.08)",
  line: "rgba(27, 28, 46, 0.16)",
};

/** The maximum font scale of texts in dialogs, so that the buttons fit. */
export const FONT_CAP = 1.3;

export const fonts = StyleSheet.create({
  regular: { fontFamily: "SourceSansPro-Regular", color: colours.text },
  strong: { fontFamily: "SourceSansPro-SemiBold", color: colours.text },
});
