// Asks the customer whether they want to log in by face or fingerprint. Only asks while the app is unlocked, because
// the phone may know other people's faces, too.
import { useEffect, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { pop } from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import { setIsUserRespondedBiometricPermission } from "@/framework/system/systemActions";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { isOpenScreen } from "@/platform/navigation/navigation";
import { withGaClickCtaBtn } from "@/src/shared/analytics/actions/withGaClickCtaBtn";
import { setLocalAuthMode, setRequestBiometricPermissionTimestamp } from "@/src/shared/identity/actions/authActions";
import { LocalAuthenticationUtil, type SupportMode } from "@/src/shared/identity/LocalAuthenticationUtil";
import { RequestPermissionScreen } from "@/vimo-mobile-stylesheet/RequestPermissionScreen";
import { type PromptProps, usePromptPage } from "./usePromptPage";

type Sensor = Exclude<SupportMode, "PASSCODE">;

const looks = {
  FACE_ID: {
    picture: "illustration/general-enable-faceid",
    description: "UI_REQUEST_BIOMETRIC_DESCRIPTION",
    enable: "UI_REQUEST_BIOMETRIC_BOTTOM_CTA_LABEL",
    reason: "UI_LOCAL_AUTH_PASSCODE_FACE_ID_LOGIN",
  },
  TOUCH_ID: {
    picture: "illustration/general-enable-fingerprint",
    description: "UI_REQUEST_FINGERPRINT_DESCRIPTION",
    enable: "UI_LOCAL_AUTH_PASSCODE_ENABLE_FINGERPRINT_LOGIN",
    reason: "UI_LOCAL_AUTH_PASSCODE_FINGERPRINT_LOGIN",
  },
} as const;

/** Resolves with "open" if the customer cancels the system's prompt: the question then stays open. */
async function askSystem(sensor: Sensor): Promise<"Allow" | "Don't Allow" | "open"> {
  try {
    return (await LocalAuthenticationUtil.authenicate(t(looks[sensor].reason))) ? "Allow" : "open";
  } catch (error) {
    return (error as Error).name === "LAErrorTouchIDNotAvailable" ? "Don't Allow" : "open";
  }
}

function Question({ sensor, ...props }: PromptProps & { sensor: Sensor }) {
  const dispatch = useDispatch();
  const later = t("UI_REQUEST_BIOMETRIC_TOP_RIGHT_CTA_LABEL");
  const enable = t(looks[sensor].enable);

  const finish = () => {
    dispatch(setIsUserRespondedBiometricPermission(true));
    close();
  };
  const snooze = () => {
    dispatch(setRequestBiometricPermissionTimestamp(new Date().toISOString()));
    finish();
  };
  const postpone = () => withGaClickCtaBtn({ gaText: later, onPress: snooze });
  const close = usePromptPage(props, postpone);

  const ask = async () => {
    const outcome = await askSystem(sensor);
    // The app may have locked itself meanwhile. Then anybody could have answered the system's prompt.
    if (outcome === "open" || !isOpenScreen(props.componentId) || !getIsUnlocked(store.getState())) return;
    withGaClickCtaBtn({ gaText: outcome });
    dispatch(setLocalAuthMode(outcome === "Allow" ? sensor : "PASSCODE"));
    finish();
  };
  return (
    <RequestPermissionScreen
      topRightBtnLabel={later}
      onPressTopRightBtn={postpone}
      topIllustrationKey={looks[sensor].picture}
      title={t("UI_REQUEST_BIOMETRIC_TITLE")}
      description={t(looks[sensor].description)}
      bottomCtaBtnLabel={enable}
      onPressBottomBtn={() => withGaClickCtaBtn({ gaText: enable, onPress: ask })}
    />
  );
}

export function RequestBioAuthPermissionScreen(props: PromptProps) {
  const { componentId } = props;
  const dispatch = useDispatch();
  const isUnlocked = useSelector(getIsUnlocked);
  const [mode, setMode] = useState<SupportMode>();
  useEffect(() => {
    LocalAuthenticationUtil.supportMode().then(setMode);
  }, []);

  // A link can open this page while the app is locked, or on a phone without a sensor.
  const isPointless = !isUnlocked || mode === "PASSCODE";
  useEffect(() => {
    if (!isPointless) return;
    if (isUnlocked) dispatch(setIsUserRespondedBiometricPermission(true));
    pop(componentId);
  }, [isPointless, isUnlocked, dispatch, componentId]);

  if (!isUnlocked || !mode || mode === "PASSCODE") return null;
  return <Question {...props} sensor={mode} />;
}
