// Shows the versions of the app and of its configuration, at the bottom of the settings and of the support page.
// Support asks customers for them.
import { Image, View } from "react-native";
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getPostLoginModuleConfigVersion, getPreLoginModuleConfigVersion } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { assetsMapping } from "@/src/utils/assets/assetsMapping";
import { getFullVersion } from "@/src/utils/fullVersion";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";

/**
 * Empty parts are dropped before joining, so no stray separator remains: "5.1", "" and "12" give
 * "5.1 / 12". The result must stay a string. `useSelector` compares results by identity, and a new
 * array on each call would render the component after every store change.
 */
const getVersions = (state: RootState): string =>
  [getFullVersion(state), getPreLoginModuleConfigVersion(state), getPostLoginModuleConfigVersion(state)]
    .filter(Boolean)
    .join(" / ");

const look = { name: "Remarks-L/Center/DustyGrey", maxFontSizeMultiplier: 1.5 } as const;

/**
 * An empty `deviceId` is turned into null, since React Native accepts strings only inside text
 * components.
 */
export function AppVersions({ deviceId }: { deviceId?: string }) {
  const versions = useSelector(getVersions);
  const locale = useSelector(getLanguage);
  const logo = assetsMapping.get("/assets/images/vimoby-jov-logo-blue-rgb.png");
  return (
    <View style={styles.foot}>
      {logo && <Image source={logo} style={styles.logo} accessibilityLabel="Vimo by JOV" />}
      <VimoText {...look}>{`${t("UI_USER_PROFILE_APP_VERSION", { locale })} ${versions}`}</VimoText>
      {deviceId ? <VimoText {...look}>{deviceId}</VimoText> : null}
    </View>
  );
}

/**
 * `flexGrow` with `flex-end` pushes the content to the bottom when the parent has height to spare.
 */
const styles = StyleSheet.create({
  foot: { flexGrow: 1, alignItems: "center", justifyContent: "flex-end", paddingVertical: 24, gap: 8 },
  logo: { width: 128, height: 20 },
});
