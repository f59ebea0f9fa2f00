// The base of the dialogs in this folder: dims the app, handles the back button, and moves the focus into the dialog.
import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { Animated, Pressable, StyleSheet, View } from "react-native";
import { DialogView } from "../accessibility/DialogView";
import { canUseNativeDriver } from "../device/os";
import { onBack } from "../input/back";
import { useFocusInside } from "./useFocusInside";

interface OverlayProps {
  /** The dialog's name for screen readers. */
  label: string;
  role?: "dialog" | "alertdialog";
  position?: "center" | "bottom";
  /**
   * Called by the back button, by VoiceOver's gesture for going back, and by a touch outside the dialog. Without it,
   * they do nothing.
   */
  onDismiss?(): void;
  children: ReactNode;
}

const FADE_MS = 150;
/**
 * The opacity at the beginning. It isn't 0, because TalkBack focuses the dialog at once, and ignores views that are
 * fully transparent.
 */
const FAINT = 0.01;

export function Overlay({ label, role = "dialog", position = "center", onDismiss, children }: OverlayProps) {
  const dialog = useFocusInside();
  const [opacity] = useState(() => new Animated.Value(FAINT));
  const back = useEffectEvent(() => {
    onDismiss?.();
    return true;
  });

  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: FADE_MS, useNativeDriver: canUseNativeDriver() }).start();
  }, [opacity]);
  useEffect(() => onBack(() => back()), []);

  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
      <Pressable style={[StyleSheet.absoluteFill, styles.shade]} onPress={onDismiss} focusable={false} aria-hidden />
      <View style={[StyleSheet.absoluteFill, styles[position]]} pointerEvents="box-none">
        <DialogView ref={dialog} role={role} aria-label={label} style={styles.dialog} pointerEvents="box-none">
          {children}
        </DialogView>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  shade: { backgroundColor: "rgba(10, 12, 40, 0.45)" },
  center: { justifyContent: "center", paddingVertical: 48 },
  bottom: { justifyContent: "flex-end", paddingTop: 48 },
  dialog: { maxHeight: "100%", alignItems: "center" },
});
