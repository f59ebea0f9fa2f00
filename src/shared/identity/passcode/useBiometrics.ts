// Face and fingerprint checks on a PIN screen.
import { useRef, useState } from "react";
import { useSelector } from "react-redux";
import type { Logger } from "@/framework/log/getLogger";
import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { PASSCODE } from "@/net/auth/loginLog";
import { LocalAuthenticationUtil, type SupportMode } from "../LocalAuthenticationUtil";
import { getIsBiometricWanted, getLocalAuth } from "../selectors";
import { showMessage } from "./alerts";
import { type BiometricFailure, type Consequence, getConsequence, shouldStopOffering } from "./biometricFailures";

/**
 * A consequence without an entry here skips the log line in `handleFailure`: "nothing" leaves no
 * trace, and "unknown" has a line of its own there.
 */
const logTexts = new Map<Consequence, string>([
  ["not supported", "error alert dialog is shown"],
  ["too many attempts", "Too many attempts alert dialog is shown"],
  ["retry", "user is asked to retry authentication"],
]);

function showNotSupported(): void {
  const isFace = getLocalAuth(store.getState()).mode === "FACE_ID";
  showMessage(
    t(isFace ? "UI_LOCAL_AUTH_PASSCODE_ENABLE_FACE_ID_LOGIN" : "UI_LOCAL_AUTH_PASSCODE_ENABLE_FINGERPRINT_LOGIN"),
    t("UI_LOCAL_AUTH_PASSCODE_BIOMETRIC_NOT_SUPPORT_ERROR_TITLE"),
  );
}

/**
 * Call `detect` first. Until it has set a mode, `isOffered` is false and `check` returns at once.
 */
export interface Biometrics {
  /** Empty until `detect` has finished. */
  mode: SupportMode | "";
  /** True if the phone supports it, the customer wants it, and nothing on this screen has switched it off. */
  isOffered: boolean;
  /** Finds out what the phone supports. */
  detect(): Promise<void>;
  /** Opens the phone's prompt. Does nothing while one is open, or if `isOffered` is false. */
  check(): Promise<void>;
}

export function useBiometrics(logger: Logger, onRecognised: () => void): Biometrics {
  const [mode, setMode] = useState<Biometrics["mode"]>("");
  // Nothing sets this back to false, so it lasts until the screen is mounted anew.
  const [isOff, setIsOff] = useState(false);
  // A ref, because a second call before the next render must already see the change.
  const isAsking = useRef(false);
  const isWanted = useSelector(getIsBiometricWanted);
  const isOffered = isWanted && !isOff && mode !== "" && mode !== "PASSCODE";
  const name = () =>
    t(mode === "FACE_ID" ? "UI_LOCAL_AUTH_PASSCODE_FACE_ID_LOGIN" : "UI_LOCAL_AUTH_PASSCODE_FINGERPRINT_LOGIN");

  const detect = async () => setMode(await LocalAuthenticationUtil.supportMode());

  // Logs the failure, tells the customer and may withdraw the offer. It returns the consequence so
  // that `prompt` can decide whether to ask again.
  function handleFailure(failure: BiometricFailure | null | undefined): Consequence {
    const consequence = getConsequence(failure);
    const text = logTexts.get(consequence);
    if (text) {
      const error = `err: ${failure?.name}, details: ${failure?.details}`;
      logger.info(`User authenticated failed - ${mode}, ${text}, ${error}`, PASSCODE);
    }
    if (consequence === "unknown") logger.debug(`Unknow error, temporary disable biometric - ${mode}`, PASSCODE);
    if (consequence === "not supported") showNotSupported();
    if (consequence === "too many attempts") showMessage(t("UI_LOCAL_AUTH_PASSCODE_TOO_MANY_ATTEMPT"), name());
    if (shouldStopOffering(consequence)) setIsOff(true);
    return consequence;
  }

  // Resolves with false instead of rejecting when the phone reports a failure. A "Touch ID Error"
  // with the details "failed" means "retry", so it calls itself with another reason, until the
  // customer is recognised or a different failure ends it.
  async function prompt(reason: string): Promise<boolean> {
    try {
      return await LocalAuthenticationUtil.authenicate(reason);
    } catch (failure) {
      const isRetry = handleFailure(failure as BiometricFailure | null | undefined) === "retry";
      return isRetry ? prompt(t("UI_LOCAL_AUTH_PASSCODE_TRY_AGAIN")) : false;
    }
  }

  async function check() {
    if (isAsking.current || !isOffered) return;
    isAsking.current = true;
    const isRecognised = await prompt(name());
    // Reached after a failed check, too, since `prompt` has caught the error. Otherwise, one
    // failure would block all later checks on this screen.
    isAsking.current = false;
    // Any message about the failure has been requested by now, so the caller isn't told.
    if (!isRecognised) return;
    logger.info(`User authenticated passed - ${mode}`, PASSCODE);
    onRecognised();
  }

  return { mode, isOffered, detect, check };
}
