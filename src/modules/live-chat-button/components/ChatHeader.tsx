import { View } from "react-native";
import { t } from "@/framework/texts";
import { VimoHeader } from "@/src/components/VimoHeader";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { getIcon } from "@/vimo-mobile-stylesheet/app/getIcon";
import { getStatusBarHeight } from "@/vimo-mobile-stylesheet/app/getStatusBarHeight";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import "@/framework/spokenTexts";
import "../texts";

const icons = {
  Back: { iosName: "chevron-back", androidName: "arrow-back-ios" },
  Close: "close",
};

interface ButtonProps {
  /** Chooses the icon, and names the button in analytics. */
  tag: keyof typeof icons;
  label: string;
  onPress(): void;
}

function HeaderButton({ tag, label, onPress }: ButtonProps) {
  const { component: Icon, config } = getIcon({ name: icons[tag], size: 32 });
  return (
    <JovTouchableOpacity gaEnabled gaText={tag} accessibilityLabel={label} style={styles.button} onPress={onPress}>
      <Icon {...config} />
    </JovTouchableOpacity>
  );
}

interface Props {
  componentId: string;
  title: string;
  /** Each button only appears if its callback is set. */
  onBack?(): void;
  onClose?(): void;
}

export function ChatHeader({ componentId, title, onBack, onClose }: Props) {
  useStatusBar(componentId, "light");
  return (
    <VimoHeader curve={false} offset={-96}>
      <View style={[styles.row, { paddingTop: getStatusBarHeight() }]}>
        <View style={styles.side}>
          {onBack && <HeaderButton tag="Back" label={t("UI_SPOKEN_BACK")} onPress={onBack} />}
        </View>
        <JovText role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </JovText>
        <View style={styles.side}>
          {onClose && <HeaderButton tag="Close" label={t("UI_CHATBOT_CLOSE")} onPress={onClose} />}
        </View>
      </View>
    </VimoHeader>
  );
}

const styles = StyleSheet.create({
  // `VimoHeader` keeps a margin around its content, but these buttons belong at the edges.
  row: { flex: 1, flexDirection: "row", alignItems: "center", marginHorizontal: -32 },
  side: { width: 56, alignItems: "center" },
  button: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  title: { flex: 1, color: "$white", fontFamily: "$fontFamilyBold", fontSize: 17, textAlign: "center" },
});
