// A back button for screens without a top bar. It's visible on any background.
import type { StyleProp, ViewStyle } from "react-native";
import { t } from "@/framework/texts";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import "@/framework/spokenTexts";

export const RoundBackButton = ({ onPress, style }: { onPress(): void; style?: StyleProp<ViewStyle> }) => (
  <JovTouchableOpacity aria-label={t("UI_SPOKEN_BACK")} hitSlop={12} onPress={onPress} style={[styles.button, style]}>
    <VimoIcon iconKey="functional/arrow-left" width={20} height={20} color="#ffffff" />
  </JovTouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    zIndex: 2,
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    backgroundColor: "rgba(0, 0, 0, 0.55)",
  },
});
