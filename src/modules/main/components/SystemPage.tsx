// The layout of pages that replace a screen, for maintenance and upgrades: logo, message and language button.
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useSelector } from "react-redux";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { useAnnouncement } from "@/platform/accessibility/useAnnouncement";
import { LanguageButtonWithPicker } from "@/src/components/LanguageButtonWithPicker";
import { useTemporaryStatusBar } from "@/src/utils/useStatusBar";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { Logo } from "@/vimo-mobile-stylesheet/Logo";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";

/** The props of the replaced screen that the page uses. */
export interface ScreenProps extends Partial<TopBarProps> {
  componentId: string;
}

interface Props {
  screen: ScreenProps;
  title?: string;
  message?: string;
  children?: ReactNode;
}

export function SystemPage({ screen: { componentId, topNavBarState }, title, message, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const isUnlocked = useSelector(getIsUnlocked);
  const hasTopBar = topNavBarState?.visible;
  useAnnouncement(title || message || "");
  useTemporaryStatusBar(componentId, hasTopBar ? "light" : "dark");
  return (
    <View style={[styles.page, { paddingTop: hasTopBar ? 0 : top, paddingBottom: bottom }]}>
      <LanguageButtonWithPicker theme="dark" isPrelogin={!isUnlocked} style={styles.language} />
      <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
        <Logo type="dark" containerStyle={styles.logo} />
        {title ? (
          <VimoText name="SmallModuleTitle/LooseContent/Center/MineShaft" role="heading" wrapperStyle={styles.title}>
            {title}
          </VimoText>
        ) : null}
        {message ? <VimoText name="BodyTextS/short-paragraph-15em/Center/MineShaft">{message}</VimoText> : null}
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$white" },
  language: { alignSelf: "flex-end", paddingVertical: 10, paddingHorizontal: 16 },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 24, paddingBottom: 24 },
  logo: { marginBottom: 32 },
  title: { marginBottom: 8 },
});
