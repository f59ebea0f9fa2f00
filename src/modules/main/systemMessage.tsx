// A message over whatever screen is in view, which stays usable below it.
import { useEffect } from "react";
import { View } from "react-native";
import {
  dismissCustomOverlay,
  registerCustomOverlayWithRedux,
  showCustomOverlay,
} from "@/framework/navigation/navigationService";
import { t } from "@/framework/texts";
import { systemMessage } from "@/src/utils/overlayNames";
import { getStatusBarHeight } from "@/vimo-mobile-stylesheet/app/getStatusBarHeight";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";

const OVERLAY_ID = `system/${systemMessage}`;
const SHOWN_MS = 10_000;

interface Props {
  title?: string;
  description?: string;
  iconKey?: string;
}

const close = () => dismissCustomOverlay(OVERLAY_ID);

function SystemMessageOverlay({ title = "", description = "", iconKey }: Props) {
  useEffect(() => {
    const timer = setTimeout(close, SHOWN_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View role="alert" style={[styles.banner, { paddingTop: getStatusBarHeight() + 16 }]}>
      <VimoIcon iconKey={iconKey} width={24} height={24} color="#fff" />
      <View style={styles.texts}>
        <JovText style={styles.title}>{title}</JovText>
        {description !== "" && <JovText style={styles.description}>{description}</JovText>}
      </View>
      <JovTouchableOpacity accessibilityLabel={t("UI_CLOSE")} hitSlop={12} onPress={close}>
        <VimoIcon iconKey="functional/close" width={24} height={24} color="#fff" />
      </JovTouchableOpacity>
    </View>
  );
}

export function showSystemMessageOverlay(title?: string, description?: string, iconKey?: string): void {
  registerCustomOverlayWithRedux(OVERLAY_ID, SystemMessageOverlay);
  const options = { overlay: { interceptTouchOutside: false }, layout: { componentBackgroundColor: "transparent" } };
  showCustomOverlay(OVERLAY_ID, { title, description, iconKey }, options);
}

const styles = StyleSheet.create({
  banner: { flexDirection: "row", padding: 16, backgroundColor: "#333" },
  texts: { flex: 1, marginHorizontal: 16 },
  title: { color: "$white", fontSize: 16, fontWeight: "600", lineHeight: 24 },
  description: { marginTop: 4, color: "$white", fontSize: 14, lineHeight: 20 },
});
