// The layout that `SettingsScreen` and `PreLoginSettingsScreen` share.
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { AppVersions } from "@/src/components/AppVersions";
import { styles } from "@/src/shared/settings/styles";
import { useStatusBar } from "@/src/utils/useStatusBar";

export interface SettingsProps {
  componentId: string;
}

interface Props extends SettingsProps {
  deviceId?: string;
  children: ReactNode;
}

export function SettingsPage({ componentId, deviceId, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  useStatusBar(componentId, "light");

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
