import { View } from "react-native";
import { useSelector } from "react-redux";
import { navigate } from "@/framework/navigation/navigationService";
import type { RootState } from "@/framework/state";
import { os } from "@/platform/device/os";
import { hasTracker } from "@/platform/vendors/tracker";
import { styles as settings } from "@/src/shared/settings/styles";
import { getIsAllPoliciesLapsed } from "@/src/shared/stepBonus/selectors";
import { getDisableTrackerList } from "@/src/shared/tracker/configSelectors";
import { getIsTrackerEnabled } from "@/src/shared/tracker/selectors";
import { useTexts } from "@/src/utils/useTexts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { trackerSettingsScreen } from "../screens";

/**
 * The trackers' row in the settings. It's hidden if the configuration disables it, or all policies have lapsed.
 * Customers with a connected source see it anyway, so that they can disconnect the source.
 */
export function TrackerSection({ componentId }: { componentId: string }) {
  const text = useTexts();
  const isOffered = useSelector((state: RootState) => !getDisableTrackerList(state) && !getIsAllPoliciesLapsed(state));
  const isConnected = useSelector((state: RootState) => getIsTrackerEnabled(state, os()));
  if (!hasTracker() || !(isOffered || isConnected)) return null;

  const label = text("UI_USER_SETTINGS_TRACKER");
  const title = text("UI_USER_SETTINGS_CONNECT_TRACKER");
  function open() {
    navigate(componentId, trackerSettingsScreen);
  }
  return (
    <>
      <View style={[settings.headerRow, settings.headerRowSpace]}>
        <JovText role="heading" style={settings.headerText}>
          {title}
        </JovText>
      </View>
      <View style={settings.sectionContentView}>
        <JovTouchableOpacity gaEnabled gaText={label} onPress={open} style={[settings.sectionRow, settings.lastRow]}>
          <JovText style={settings.text}>
            {label}
            {!isConnected && <View style={styles.dot} />}
          </JovText>
          <JovText style={settings.sectionValue}>
            {text(isConnected ? "UI_USER_SETTINGS_CONNECTED" : "UI_USER_SETTINGS_NO_CONNECTION")}
          </JovText>
          <VimoIcon iconKey="functional/arrow-right" width={16} height={16} />
        </JovTouchableOpacity>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  /** Follows the last word. The margin raises it to the middle of the lower-case letters. */
  dot: { width: 6, height: 6, marginLeft: 4, marginBottom: 2, borderRadius: 3, backgroundColor: "$redDotColor" },
});
