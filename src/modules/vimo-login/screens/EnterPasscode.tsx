// A customer who has a passcode comes back: he enters it, or shows his face or finger.
import { useEffect, useRef, useState } from "react";
import { useSelector } from "react-redux";
import { localAuthComponentRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { logger } from "@/net/auth/loginLog";
import { os } from "@/platform/os";
import { LoadingView } from "@/src/components/LoadingView";
import { recordPreviousScreen } from "@/src/modules/google-analytics/actions/configActions";
import { localAuthLog } from "../actions/authActions";
import { BiometricAuth } from "../components/BiometricAuth";
import { ForgottenLink } from "../components/ForgottenLink";
import { PasscodePage } from "../components/PasscodePage";
import { type LoginMethod, reportFailedLogin, reportLogin } from "../passcode/loginEvents";
import type { Biometrics } from "../passcode/useBiometrics";
import { useHandOver } from "../passcode/useHandOver";
import { useIdentityCheck } from "../passcode/useIdentityCheck";
import { getIsRequestedOSBioAuth } from "../selectors";

interface Props {
  componentId: string;
  appUpdate?: boolean;
  /** How often the screen came into view. */
  appearances: number;
}

/**
 * Starts the phone's prompt by itself, once: as soon as it is known what the phone has, and a section of the screen
 * has reported that nothing else is to be asked first. Gives the function that looks whether that is so.
 */
function useAutomaticPrompt(
  { mode, detect, check }: Biometrics,
  { appUpdate, appearances }: Props,
  isAllowed: boolean,
) {
  const isStarted = useRef(false);
  // The customer has just agreed to it on the page above this one.
  const [wasAllowed] = useState(isAllowed);

  // biome-ignore lint/correctness/useExhaustiveDependencies: asks once, when nothing covers the screen
  useEffect(() => {
    if (!appUpdate && !mode) detect();
  }, [appUpdate]);

  const startIfReady = () => {
    if (isStarted.current || appUpdate || appearances === 0 || !isAllowed || !mode || mode === "PASSCODE") return;
    if (wasAllowed && !localAuthComponentRegistry.isAllComponentLoaded()) return;
    isStarted.current = true;
    check();
  };
  useEffect(startIfReady);
  return startIfReady;
}

export function EnterPasscode(props: Props) {
  const handOver = useHandOver();
  const isRequested = useSelector(getIsRequestedOSBioAuth);
  // iOS asks the customer once whether the app may know his face. A page of ours comes before that.
  const isAllowed = os() === "android" || isRequested;

  const { entry, errors, phase, biometrics, enter, forget } = useIdentityCheck({
    logger,
    wrongText: "UI_LOCAL_AUTH_PASSCODE_ERROR_MESSAGE",
    onWrong: () => reportFailedLogin("incorrect passcode"),
    onPassed(method: LoginMethod) {
      reportLogin(method);
      store.dispatch(localAuthLog());
      store.dispatch(recordPreviousScreen({ label: "", screenId: "vimo-login/passcode" }));
      handOver();
    },
  });
  const startIfReady = useAutomaticPrompt(biometrics, props, isAllowed);

  if (phase === "leaving") return <LoadingView />;
  return (
    <>
      {/* Nothing more is asked of a customer whom the app is letting in. */}
      {phase !== "passed" && localAuthComponentRegistry.render(props, startIfReady)}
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
        <ForgottenLink onPress={forget} />
        {isAllowed && biometrics.isOffered && (
          <BiometricAuth mode={biometrics.mode} onPressBiometricButton={biometrics.check} />
        )}
      </PasscodePage>
    </>
  );
}
