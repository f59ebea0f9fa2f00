// The layout of the before-login screen: a picture above, and a sheet with the login button below.
// `BeforeLoginSkeleton` renders it while the app's code loads, so it must not need the store or any saga.
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/framework/texts";
import { getGreetingMessageKey, useGreetingUpdates } from "@/src/shared/customer/greeting";
import { maxFontSizeMultiplier, StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoButton, type VimoButtonProps } from "@/vimo-mobile-stylesheet/VimoButton";
import { VimoTestId } from "@/vimo-mobile-stylesheet/VimoTestId";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";
import "@/src/shared/customer/texts";
import "./texts";

/** The radius of the sheet's upper corners. The picture continues behind them. */
export const SHEET_RADIUS = 30;

export const loginLabel = (isLogin: boolean, language: string): string =>
  t(isLogin ? "UI_BEFORE_LOGIN_UNLOCK" : "UI_BEFORE_LOGIN_LOGIN_OR_REGISTER", { locale: language });

interface Props extends Pick<VimoButtonProps, "onPress" | "onPressIn"> {
  language: string;
  isLogin: boolean;
  campaigns?: ReactNode;
  quickLinks?: ReactNode;
}

export function BeforeLoginLayout({
  language,
  isLogin,
  campaigns = placeholders.campaigns,
  quickLinks = placeholders.quickLinks,
  ...button
}: Props) {
  const { bottom } = useSafeAreaInsets();
  useGreetingUpdates();
  return (
    <View style={styles.screen}>
      <LinearGradient colors={["#ededfe", "#e2f3eb"]} style={StyleSheet.absoluteFill} />
      {campaigns}
      <View style={[styles.sheet, { paddingBottom: Math.max(bottom, 16) }]}>
        <VimoText name="AppMobilePageTitle/Left/MineShaft" maxFontSizeMultiplier={maxFontSizeMultiplier} role="heading">
          {t(getGreetingMessageKey(), { locale: language })}
        </VimoText>
        {quickLinks}
        <VimoButton testID={VimoTestId.BUTTON_LOGIN} fullWidth label={loginLabel(isLogin, language)} {...button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  campaigns: { flex: 1 },
  quickLinks: { height: 198 },
  sheet: {
    flexShrink: 1,
    paddingTop: 20,
    paddingHorizontal: 16,
    borderTopLeftRadius: SHEET_RADIUS,
    borderTopRightRadius: SHEET_RADIUS,
    backgroundColor: "$white",
    gap: 8,
  },
});

/** Placeholders for missing content. They keep everything else in its place. */
export const placeholders = {
  campaigns: <View style={styles.campaigns} />,
  quickLinks: <View style={styles.quickLinks} />,
};
