import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/framework/texts";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import "@/framework/spokenTexts";

const TOP = 48;
const ICON = 21;
/** Padding that makes the icon large enough to tap. */
const PADDING = 12;

export function ProfileHeader({ onPressBackBtn }: { onPressBackBtn(): void }) {
  const top = Math.max(TOP, useSafeAreaInsets().top);
  return (
    <View style={{ height: top + ICON + 20, paddingTop: top - PADDING }}>
      <JovTouchableOpacity
        gaEnabled
        gaText="backBtn"
        aria-label={t("UI_SPOKEN_BACK")}
        onPress={onPressBackBtn}
        style={styles.button}
      >
        <VimoIcon iconKey="functional/arrow-bigger-left" width={ICON} height={ICON} color="#ffffff" />
      </JovTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: "flex-start", marginLeft: 16 - PADDING, padding: PADDING } });
