// What the settings before the sign-in and after it have in common.
import { type ReactNode, useEffect } from "react";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { AppVersions } from "@/src/components/AppVersions";
import { styles } from "@/src/shared/settings/styles";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { useTexts } from "@/src/utils/useTexts";

export interface SettingsProps extends TopBarProps {
  componentId: string;
}

interface Props extends SettingsProps {
  deviceId?: string;
  children: ReactNode;
}

export function SettingsPage({ componentId, mergeTopNavBarOptions, deviceId, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const title = useTexts()("UI_USER_SETTINGS");
  useStatusBar(componentId, "light");

  // The language may change while the page is open.
  useEffect(
    () => mergeTopNavBarOptions(componentId, { topBar: { title: { text: title } } }),
    [componentId, mergeTopNavBarOptions, title],
  );

  return (
    <ScrollView
      bounces={false}
      overScrollMode="never"
      style={styles.rootContainer}
      contentContainerStyle={[styles.scrollViewContent, { paddingBottom: bottom }]}
    >
      {children}
      <AppVersions deviceId={deviceId} />
    </ScrollView>
  );
}
