import { memo } from "react";
import { View } from "react-native";
import { useRequestPermissions } from "@/src/modules/main/useRequestPermissions";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { HOME_SCREEN_ID } from "../homeScreenId";
import { TutorialModal } from "../popups/TutorialModal";
import { useHomePageInit } from "./useHomePageInit";

const permissions = ["pushNotification", "biometric"] as const;

interface Props {
  componentId: string;
  /** Opens the chat. */
  onPressOverlayButton(): void;
}

function HomeScreen1_5({ componentId }: Props) {
  useHomePageInit(componentId);
  useStatusBar(componentId, "dark");
  useRequestPermissions(permissions, HOME_SCREEN_ID, true, false);
  return (
    <View style={styles.page}>
      <TutorialModal componentId={componentId} />
    </View>
  );
}

export const HomeScreen1_5WithSafeArea = memo(HomeScreen1_5);

const styles = StyleSheet.create({ page: { flex: 1 } });
