// The customer creates a PIN, and enters it twice.
import { useState } from "react";
import { store } from "@/framework/store/storeIndex";
import { newLoginSessionStart } from "@/framework/system/systemActions";
import { type TextKey, t } from "@/framework/texts";
import { logger, PASSCODE } from "@/net/auth/loginLog";
import { PasscodePage } from "@/src/shared/identity/components/PasscodePage";
import { reportFailedLogin, reportLogin } from "@/src/shared/identity/passcode/loginEvents";
import { createPasscodeRecord } from "@/src/shared/identity/passcode/passcodeHash";
import { findPasscodeError, PASSCODE_LENGTH } from "@/src/shared/identity/passcode/passcodeRules";
import { useUnlock } from "../useUnlock";

export function NewPasscode() {
  const [entry, setEntry] = useState("");
  const [first, setFirst] = useState("");
  const [errors, setErrors] = useState<readonly TextKey[]>([]);
  const [isDone, setIsDone] = useState(false);
  const unlock = useUnlock();

  function startAgain(error: TextKey, reason: string) {
    reportFailedLogin(reason);
    setFirst("");
    setErrors([error]);
  }

  function choose(passcode: string) {
    const problem = findPasscodeError(passcode);
    if (problem) startAgain(problem.error, problem.reason);
    else setFirst(passcode);
  }

  async function accept(passcode: string) {
    setIsDone(true);
    const record = await createPasscodeRecord(passcode).catch(() => undefined);
    if (!record) {
      // The secure store has failed, for example because the phone is full.
      setIsDone(false);
      setEntry("");
      return startAgain("UI_ERROR_SIGN_IN_FAILED", "secure store");
    }
    logger.info("User create passcode success", PASSCODE);
    reportLogin("passcode");
    store.dispatch(newLoginSessionStart());
    unlock(record);
  }

  function enter(next: string) {
    if (next) setErrors([]);
    if (next.length < PASSCODE_LENGTH) return setEntry(next);
    if (first === next) {
      setEntry(next);
      accept(next);
      return;
    }
    setEntry("");
    if (first) startAgain("UI_LOCAL_AUTH_PASSCODE_MISMATCH_MESSAGE", "passcode mismatch");
    else choose(next);
  }

  const step = first ? "CONFIRM" : "SET";
  return (
    <PasscodePage
      title={t(`UI_LOCAL_AUTH_VIMO_PASSCODE_${step}_PASSCODE_TITLE`)}
      subtitle={t(`UI_LOCAL_AUTH_VIMO_PASSCODE_${step}_PASSCODE_SUBTITLE`)}
      errors={errors}
      entry={entry}
      isBusy={isDone}
      isDisabled={isDone}
      onEntry={enter}
    />
  );
}
