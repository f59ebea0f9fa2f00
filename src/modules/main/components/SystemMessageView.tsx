// The maintenance page. Says that the services are down, and how to reach the insurer meanwhile.
import { View } from "react-native";
import type { MaintenanceText } from "@/framework/system/types";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";
import { type ScreenProps, SystemPage } from "./SystemPage";

interface SystemMessageViewProps extends MaintenanceText {
  screen: ScreenProps;
}

export function SystemMessageView({ screen, title, content, cs }: SystemMessageViewProps) {
  return (
    <SystemPage screen={screen} title={title} message={content}>
      {Object.entries(cs ?? {}).map(([label, { text, deeplink = "" }]) => (
        <View key={label} style={styles.contact}>
          <VimoText name="BodyTextS/short-paragraph-15em/Center/MineShaft">{label}</VimoText>
          <JovTouchableOpacity
            disabled={!deeplink}
            hitSlop={{ top: 4, bottom: 12 }}
            onPress={() => openIfPossible(deeplink)}
          >
            <VimoText name="BodyTextS/short-paragraph-15em/Center/Indigo">{text}</VimoText>
          </JovTouchableOpacity>
        </View>
      ))}
    </SystemPage>
  );
}

const styles = StyleSheet.create({ contact: { marginTop: 24 } });
