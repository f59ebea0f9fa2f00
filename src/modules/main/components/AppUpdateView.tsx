// Asks the customer to install the latest version of the app. Only an advised upgrade can be postponed.
import { View } from "react-native";
import type { UpgradeInfo } from "@/framework/system/types";
import { type TextKey, t } from "@/framework/texts";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { os } from "@/platform/device/os";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { isAdvisedUpgrade } from "../isShowUpgrade";
import { type ScreenProps, SystemPage } from "./SystemPage";

/**
 * The view keeps no state and opens nothing itself: both decisions go back to the caller through
 * the callbacks.
 */
interface AppUpdateViewProps {
  screen: ScreenProps;
  appVersion: UpgradeInfo;
  language: string;
  /** `url` is the app's page in the store, or "" if that's unknown. */
  onPressConfirm(url: string): void;
  /**
   * Can be called only for an advised upgrade, because otherwise its button isn't rendered.
   */
  onPressCancel(): void;
}

/**
 * The first link that isn't empty wins: the common `url`, then the one for the platform. `||` also
 * skips empty strings, which `??` would keep. With `url` "" on Android the result is
 * `androidAppLink`, and "" if that is missing as well.
 */
const storePage = ({ url, androidAppLink, iosAppLink }: UpgradeInfo): string =>
  url || (os() === "android" ? androidAppLink : iosAppLink) || "";

/**
 * The upgrade button is there in every case, and resolves the store page only when it's pressed.
 * The second button depends on `isAdvisedUpgrade`, so a customer who must upgrade gets no way to
 * postpone it here.
 */
export function AppUpdateView({ screen, appVersion, language, onPressConfirm, onPressCancel }: AppUpdateViewProps) {
  // Passes the language explicitly, so that these texts match the title and message resolved for
  // the same language.
  const text = (key: TextKey) => t(key, { locale: language });
  // An empty text falls back to the built-in one, just like a missing one. Title and message do so
  // independently, so one can come from the upgrade info and the other from the app.
  const title = resolveMultiLangStringByLang(appVersion.title, language) || text("UI_APP_VERSION_TITLE");
  const message = resolveMultiLangStringByLang(appVersion.message, language) || text("UI_APP_VERSION_DESCRIPTION");
  // Serves as the label and as `gaText`, so the text given to analytics depends on the language.
  const upgrade = text("UI_APP_VERSION_UPGRADE_BUTTON");
  const later = text("UI_APP_UPDATE_CANCEL");
  return (
    <SystemPage screen={screen} title={title} message={message}>
      <View style={styles.buttons}>
        <JovTouchableOpacity
          gaEnabled
          gaText={upgrade}
          onPress={() => onPressConfirm(storePage(appVersion))}
          style={[styles.button, styles.filled]}
        >
          <JovText style={[styles.label, styles.onFilled]}>{upgrade}</JovText>
        </JovTouchableOpacity>
        {isAdvisedUpgrade(appVersion) && (
          <JovTouchableOpacity gaEnabled gaText={later} onPress={onPressCancel} style={styles.button}>
            <JovText style={styles.label}>{later}</JovText>
          </JovTouchableOpacity>
        )}
      </View>
    </SystemPage>
  );
}

/**
 * `minHeight` instead of a fixed height lets a button grow with large or wrapped texts. The radius
 * of 24 is half of 48, which makes the ends of a button of minimum height round.
 */
const styles = StyleSheet.create({
  buttons: { width: "100%", maxWidth: 288, marginTop: 32, gap: 16 },
  button: {
    minHeight: 48,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 16,
    borderWidth: 2,
    borderColor: "$vimoAppColor",
    borderRadius: 24,
  },
  filled: { backgroundColor: "$vimoAppColor" },
  label: { color: "$vimoAppColor", fontWeight: "600", lineHeight: 20, textAlign: "center" },
  onFilled: { color: "$white" },
});
