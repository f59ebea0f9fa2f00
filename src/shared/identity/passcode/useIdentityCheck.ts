// Checks who the customer is, by PIN, face or fingerprint. The screen that uses it decides what happens next.
import { useEffect, useRef, useState } from "react";
import type { Logger } from "@/framework/log/getLogger";
import { store } from "@/framework/store/storeIndex";
import type { TextKey } from "@/framework/texts";
import { PASSCODE } from "@/net/auth/loginLog";
import { signOut } from "@/net/auth/tokenActions";
import { getIsPasscodeSet, getLocalAuth } from "../selectors";
import { confirmForgottenPin, showTooManyEntries } from "./alerts";
import type { LoginMethod } from "./loginEvents";
import { isPasscodeRight } from "./passcodeHash";
import { PASSCODE_LENGTH } from "./passcodeRules";
import { useBiometrics } from "./useBiometrics";
import { isLimitReached, saveWrongEntry } from "./wrongEntries";

type Phase = "entering" | "checking" | "passed" | "leaving";

interface Options {
  logger: Logger;
  /** The key of the message for a wrong PIN. */
  wrongText: TextKey;
  onPassed(method: LoginMethod): void;
  onWrong?(): void;
  /** Called before the sign-out. */
  onLeave?(): void;
}

/**
 * Returns the phase to render, and `is`, which checks the current one. Presses and results can come before the next
 * render.
 */
function usePhase() {
  const [phase, draw] = useState<Phase>("entering");
  const current = useRef(phase);
  const go = (next: Phase) => {
    current.current = next;
    draw(next);
  };
  return { phase, is: (...phases: Phase[]) => phases.includes(current.current), go };
}

function useIsGone() {
  const isGone = useRef(false);
  useEffect(
    () => () => {
      isGone.current = true;
    },
    [],
  );
  return isGone;
}

export function useIdentityCheck({ logger, wrongText, onPassed, onWrong, onLeave }: Options) {
  const [entry, setEntry] = useState("");
  const [errors, setErrors] = useState<readonly TextKey[]>([]);
  const { phase, is, go } = usePhase();
  const isGone = useIsGone();
  const biometrics = useBiometrics(logger, () => pass("biometric"));

  function pass(method: LoginMethod) {
    // A late result must not open anything.
    if (isGone.current || is("passed", "leaving")) return;
    logger.info("User authenticated passed - PASSCODE", PASSCODE);
    logger.clearMarks(PASSCODE);
    go("passed");
    onPassed(method);
  }

  function leave() {
    if (is("leaving")) return;
    go("leaving");
    logger.info("User confirmed sign out", PASSCODE);
    logger.clearMarks(PASSCODE);
    onLeave?.();
    store.dispatch(signOut());
  }

  function leaveAfterTooManyEntries() {
    leave();
    showTooManyEntries();
  }

  async function verify(passcode: string) {
    go("checking");
    if (await isPasscodeRight(passcode, getLocalAuth(store.getState()))) return pass("passcode");
    // The wrong entry counts even if the screen has closed by now.
    await saveWrongEntry();
    if (is("passed", "leaving")) return;
    logger.info(`User authenticated failed - ${biometrics.mode}`, PASSCODE);
    onWrong?.();
    setEntry("");
    setErrors([wrongText]);
    if (isLimitReached(store.getState())) leaveAfterTooManyEntries();
    else go("entering");
  }

  function enter(next: string) {
    if (!is("entering")) return;
    setEntry(next);
    if (next) setErrors([]);
    if (next.length === PASSCODE_LENGTH) verify(next);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, to complete an interrupted sign-out
  useEffect(() => {
    const state = store.getState();
    if (getIsPasscodeSet(state) && isLimitReached(state)) leaveAfterTooManyEntries();
  }, []);

  const check = async () => {
    if (is("entering")) await biometrics.check();
  };
  return {
    entry,
    errors,
    phase,
    biometrics: { ...biometrics, check },
    enter,
    forget: () => confirmForgottenPin(leave),
  };
}
