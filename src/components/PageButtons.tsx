// The buttons at the bottom of an error page.
import type { ReactNode, Ref } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/framework/texts";
import { initialInsets, os } from "@/platform/device/os";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

export interface PageButton {
  label: string;
  onPress(): void;
  ref?: Ref<View>;
}

export interface OkAndReloadActions {
  onPressOK?(): void;
  /** The second button is only shown if it has both `buttonText` and `onReload`. */
  buttonText?: string;
  onReload?(): void;
}

export const okAndReloadButtons = ({ onPressOK, buttonText, onReload }: OkAndReloadActions): PageButton[] =>
  [
    { label: t("UI_OK"), onPress: onPressOK },
    { label: buttonText, onPress: onReload },
  ].flatMap(({ label, onPress }) => (label && onPress ? [{ label, onPress }] : []));

export function PageButtons({ buttons, children }: { buttons: readonly PageButton[]; children?: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  // iOS: the buttons may be close to the home indicator, which takes no taps. Android: they must not be behind the
  // system's navigation buttons. `bottom` is 0 if the app's tab bar is in between.
  const paddingBottom = os() === "ios" ? Math.min(initialInsets().bottom, 16) : bottom;
  return (
    <View style={[styles.buttons, { paddingBottom }]}>
      {buttons.map(({ label, onPress, ref }) => (
        <JovTouchableOpacity key={label} ref={ref} style={styles.button} onPress={onPress} gaEnabled gaText={label}>
          <JovText style={styles.label}>{label}</JovText>
        </JovTouchableOpacity>
      ))}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { paddingTop: 8, alignItems: "center" },
  button: {
    width: 223,
    height: 50,
    margin: 16,
    padding: 8,
    borderRadius: 25,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "$vimoAppColor",
  },
  label: { color: "$white", fontSize: "$fontSizeBodyText1", fontWeight: "bold", textAlign: "center" },
});
