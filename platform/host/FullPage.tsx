// A panel that fills the screen, with a title and a close button.
import { type ReactNode, useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { DialogView, hiddenFromReadersProps } from "../accessibility/DialogView";
import { ScaledText } from "../accessibility/ScaledText";
import { initialInsets } from "../device/os";
import { onBack } from "../input/back";
import { DialogButton } from "./DialogButton";
import { colours, FONT_CAP, fonts } from "./dialogStyles";
import { StatusBar } from "./StatusBar";
import { useFocusInside } from "./useFocusInside";

interface FullPageProps {
  title: string;
  close: string;
  onClose(): void;
  children: ReactNode;
}

/**
 * The page calls `onClose` for both the close button and the back button, and stays on the screen
 * until the caller removes it.
 */
export function FullPage({ title, close, onClose, children }: FullPageProps) {
  const page = useFocusInside();
  // An effect event sees the `onClose` of the latest render. The effect below can therefore
  // register once and still call the current function.
  const back = useEffectEvent(() => {
    onClose();
    return true;
  });
  // The arrow function returns the result of `onBack`, which React runs as the cleanup when the
  // page goes away. With braces and no `return`, the handler would outlive the page.
  useEffect(() => onBack(() => back()), []);
  // The insets become padding rather than an offset, so the white background still reaches the
  // screen's edges while the content keeps clear of them.
  const { top, bottom } = initialInsets();

  // The visible title is hidden from screen readers because the dialog already carries it as its
  // label. The status bar is rendered last, so that it lies above the page, with dark text for the
  // white background.
  return (
    <DialogView
      ref={page}
      aria-label={title}
      style={[StyleSheet.absoluteFill, styles.page, { paddingTop: top, paddingBottom: bottom }]}
    >
      <View style={styles.bar}>
        <ScaledText
          {...hiddenFromReadersProps}
          numberOfLines={1}
          maxFontSizeMultiplier={FONT_CAP}
          style={[fonts.strong, styles.title]}
        >
          {title}
        </ScaledText>
        <DialogButton isStrong text={close} onPress={onClose} />
      </View>
      {children}
      <StatusBar isDark />
    </DialogView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: "#ffffff" },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    minHeight: 48,
    paddingHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colours.line,
  },
  title: { flex: 1, fontSize: 17, lineHeight: 22 },
});
