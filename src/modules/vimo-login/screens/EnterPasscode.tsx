// Asks a customer who comes back for the PIN, their face or their finger.
import { useEffect, useRef, useSyncExternalStore } from "react";
import { prepareFeatures } from "@/framework/loadModules";
import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { logger } from "@/net/auth/loginLog";
import { appState, onAppState } from "@/platform/device/appState";
import { LoadingView } from "@/src/components/LoadingView";
import { recordPreviousScreen } from "@/src/shared/analytics/actions/configActions";
import { localAuthLog } from "@/src/shared/identity/actions/authActions";
import { BiometricAuth } from "@/src/shared/identity/components/BiometricAuth";
import { ForgotPinLink } from "@/src/shared/identity/components/ForgotPinLink";
import { PasscodePage } from "@/src/shared/identity/components/PasscodePage";
import { type LoginMethod, reportFailedLogin, reportLogin } from "@/src/shared/identity/passcode/loginEvents";
import type { Biometrics } from "@/src/shared/identity/passcode/useBiometrics";
import { useIdentityCheck } from "@/src/shared/identity/passcode/useIdentityCheck";
import { useUnlock } from "../useUnlock";

interface Props {
  appUpdate?: boolean;
  hasAppeared: boolean;
}

/**
 * Opens the system's prompt for face or finger by itself, once, if the customer wants it and nothing covers the screen.
 */
function useAutomaticPrompt({ mode, isOffered, detect, check }: Biometrics, { appUpdate, hasAppeared }: Props): void {
  const isStarted = useRef(false);
  // The system only allows a prompt while the app is in front. While a sound plays, the app runs behind other apps, and
  // can lock itself there.
  const isInFront = useSyncExternalStore(onAppState, appState) === "active";

  // biome-ignore lint/correctness/useExhaustiveDependencies: asks once, when nothing covers the screen
  useEffect(() => {
    if (!appUpdate && !mode) detect();
  }, [appUpdate]);

  useEffect(() => {
    if (isStarted.current || appUpdate || !hasAppeared || !isOffered || !isInFront) return;
    isStarted.current = true;
    check();
  });
}

export function EnterPasscode(props: Props) {
  const unlock = useUnlock();
  const { entry, errors, phase, biometrics, enter, forget } = useIdentityCheck({
    logger,
    wrongText: "UI_LOCAL_AUTH_PASSCODE_ERROR_MESSAGE",
    onWrong: () => reportFailedLogin("incorrect passcode"),
    onPassed(method: LoginMethod) {
      reportLogin(method);
      store.dispatch(localAuthLog());
      store.dispatch(recordPreviousScreen({ label: "", screenId: "vimo-login/passcode" }));
      unlock();
    },
  });
  useAutomaticPrompt(biometrics, props);
  // Prepares the features while the customer types, because everything after the PIN needs them.
  useEffect(prepareFeatures, []);

  if (phase === "leaving") return <LoadingView />;
  return (
    <PasscodePage
      title={t("UI_LOCAL_AUTH_VIMO_PASSCODE_ENTER_PASSCODE_SUBTITLE")}
      subtitle={t("UI_LOCAL_VIMO_AUTH_PASSCODE_ENTER_PASSCODE_TITLE")}
      errors={errors}
      entry={entry}
      isBusy={phase === "passed"}
      isDisabled={phase === "passed"}
      isPaused={phase === "checking"}
      onEntry={enter}
    >
      <ForgotPinLink onPress={forget} />
      {biometrics.isOffered && <BiometricAuth mode={biometrics.mode} onPressBiometricButton={biometrics.check} />}
    </PasscodePage>
  );
}
