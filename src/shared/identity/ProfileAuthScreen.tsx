// The PIN screen that opens before something sensitive. The signed-in customer confirms once more who they are.
import { delay } from "es-toolkit/promise/delay";
import { useEffect, useRef } from "react";
import { useSelector } from "react-redux";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { store } from "@/framework/store/storeIndex";
import { logger } from "@/framework/system/logger";
import { openUnavailableOverlay } from "@/framework/system/requests";
import { endPasscode, startPasscode } from "@/framework/system/systemActions";
import { t } from "@/framework/texts";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { type Origin, openUrl } from "@/platform/links/links";
import { closeScreen } from "@/src/utils/closeScreen";
import { useBackKey } from "@/src/utils/useBackKey";
import { useNoTopBar } from "@/src/utils/useNoTopBar";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { BiometricAuth } from "./components/BiometricAuth";
import { CloseButton } from "./components/CloseButton";
import { CloseWhenSignedOut } from "./components/CloseWhenSignedOut";
import { ForgotPinLink } from "./components/ForgotPinLink";
import { PasscodePage } from "./components/PasscodePage";
import { useEarlyTaps } from "./passcode/useEarlyTaps";
import { useIdentityCheck } from "./passcode/useIdentityCheck";
import { getIsPasscodeSet } from "./selectors";
import "./texts";

interface Props extends Pick<TopBarProps, "mergeTopNavBarOptions"> {
  componentId: string;
  /** The link that opens after the PIN. Its parameters `label` and `hideClose` are for this screen. */
  url?: string;
  origin?: Origin;
}

const OPENING_MS = 500;

async function open(url: string, origin: Origin = "outside"): Promise<void> {
  try {
    await openUrl(url, origin);
    await delay(OPENING_MS);
  } catch {
    store.dispatch(openUnavailableOverlay());
  }
}

/**
 * Makes the screens below ignore taps while this PIN screen is open. Pass the work that follows the right PIN to the
 * returned function: the screens then ignore taps until that work has ended, too.
 */
function useAuthorizingFlag() {
  const isKept = useRef(false);
  useEffect(() => {
    store.dispatch(startPasscode());
    return () => {
      if (!isKept.current) store.dispatch(endPasscode());
    };
  }, []);
  return async (work: () => Promise<void>) => {
    isKept.current = true;
    await work();
    store.dispatch(endPasscode());
  };
}

function IdentityCheck({ componentId, url, origin }: Props) {
  const { label = "", hideClose } = deepLinkParse(url).query;
  const keepFlagDuring = useAuthorizingFlag();
  const { entry, errors, phase, biometrics, enter, forget } = useIdentityCheck({
    logger,
    wrongText: "UI_LOCAL_AUTH_PASSCODE_MISMATCH_MESSAGE",
    onPassed: () =>
      keepFlagDuring(async () => {
        await closeScreen(componentId);
        if (url) await open(url, origin);
      }),
    onLeave: () => store.dispatch(endPasscode()),
  });
  const { mode, isOffered, detect, check } = biometrics;

  // biome-ignore lint/correctness/useExhaustiveDependencies: first finds `mode`, and runs again when it's known
  useEffect(() => {
    if (!mode) detect();
    else check();
  }, [mode]);

  useBackKey(() => undefined, Boolean(hideClose));

  const isDisabled = phase === "passed" || phase === "leaving";
  return (
    <PasscodePage
      corner={!hideClose && <CloseButton onPress={() => closeScreen(componentId)} />}
      title={String(label)}
      subtitle={t("UI_LOCAL_VIMO_AUTH_PASSCODE_ENTER_PASSCODE_TITLE")}
      errors={errors}
      entry={entry}
      isBusy={phase === "passed"}
      isDisabled={isDisabled}
      isPaused={phase === "checking"}
      onEntry={enter}
    >
      <ForgotPinLink disabled={isDisabled} onPress={forget} />
      {isOffered && <BiometricAuth mode={mode} onPressBiometricButton={check} />}
    </PasscodePage>
  );
}

export function ProfileAuthScreen(props: Props) {
  const { componentId, mergeTopNavBarOptions } = props;
  useStatusBar(componentId, "light");
  useEarlyTaps(componentId);
  useNoTopBar(componentId, mergeTopNavBarOptions);
  return useSelector(getIsPasscodeSet) ? <IdentityCheck {...props} /> : <CloseWhenSignedOut {...props} />;
}
ProfileAuthScreen.displayName = "ProfileAuthScreen";
