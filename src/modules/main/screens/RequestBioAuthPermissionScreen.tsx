// Offers the sign-in by face or finger, before the system asks whether the app may use them.
import { useDispatch } from "react-redux";
import { setRequestBiometricPermissionTimestamp } from "@/framework/system/appActions";
import { setIsUserRespondedBiometricPermission } from "@/framework/system/systemActions";
import { t } from "@/framework/texts";
import { withGaClickCtaBtn } from "@/src/modules/google-analytics/actions/withGaClickCtaBtn";
import { setIsRequestedOSBioAuth } from "@/src/modules/vimo-login/actions/authActions";
import { LocalAuthenticationUtil, type SupportMode } from "@/src/modules/vimo-login/LocalAuthenticationUtil";
import { RequestPermissionScreen } from "@/vimo-mobile-stylesheet/RequestPermissionScreen";
import { type PromptProps, usePromptPage } from "./usePromptPage";

const reasons: Partial<Record<SupportMode, string>> = {
  TOUCH_ID: "UI_LOCAL_AUTH_PASSCODE_FINGERPRINT_LOGIN",
  FACE_ID: "UI_LOCAL_AUTH_PASSCODE_FACE_ID_LOGIN",
};

type Outcome = "Allow" | "Don't Allow" | "open";

/** A prompt that the customer cancels leaves the question open. */
async function askSystem(): Promise<Outcome> {
  const reason = reasons[await LocalAuthenticationUtil.supportMode()];
  if (!reason) return "open";
  try {
    return (await LocalAuthenticationUtil.authenicate(t(reason))) ? "Allow" : "open";
  } catch (error) {
    return (error as Error).name === "LAErrorTouchIDNotAvailable" ? "Don't Allow" : "open";
  }
}

export function RequestBioAuthPermissionScreen(props: PromptProps) {
  const dispatch = useDispatch();
  const close = usePromptPage(props);
  const later = t("UI_REQUEST_BIOMETRIC_TOP_RIGHT_CTA_LABEL");
  const enable = t("UI_REQUEST_BIOMETRIC_BOTTOM_CTA_LABEL");

  const finish = () => {
    dispatch(setIsUserRespondedBiometricPermission(true));
    close();
  };
  const snooze = () => {
    dispatch(setRequestBiometricPermissionTimestamp(new Date().toISOString()));
    finish();
  };
  const ask = async () => {
    const outcome = await askSystem();
    if (outcome === "open") return;
    withGaClickCtaBtn({ gaText: outcome });
    dispatch(setIsRequestedOSBioAuth(true));
    finish();
  };
  return (
    <RequestPermissionScreen
      topRightBtnLabel={later}
      onPressTopRightBtn={() => withGaClickCtaBtn({ gaText: later, onPress: snooze })}
      topIllustrationKey="illustration/general-enable-faceid"
      title={t("UI_REQUEST_BIOMETRIC_TITLE")}
      description={t("UI_REQUEST_BIOMETRIC_DESCRIPTION")}
      bottomCtaBtnLabel={enable}
      onPressBottomBtn={() => withGaClickCtaBtn({ gaText: enable, onPress: ask })}
    />
  );
}
