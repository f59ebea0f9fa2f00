// Unlocks the app from a PIN screen.
import { useEffect, useState } from "react";
import { persistor, store } from "@/framework/store/storeIndex";
import { localAuthPasscodeSuccess, type PasscodeRecord } from "@/src/shared/identity/actions/authActions";
import { reportLoginWithId } from "@/src/shared/identity/passcode/loginEvents";

/** Returns the function that unlocks the app, with the PIN if it was just created. Only its first call counts. */
export function useUnlock(): (newPasscode?: PasscodeRecord) => void {
  const [request, setRequest] = useState<{ newPasscode?: PasscodeRecord }>();

  useEffect(() => {
    if (!request) return;
    // Waits until the customer sees that the PIN was right, because the app is busy while their features load. If
    // another screen replaces this one first, for example after a sign-out, the app stays locked.
    const timer = setTimeout(() => {
      store.dispatch(localAuthPasscodeSuccess(request.newPasscode));
      if (request.newPasscode) persistor()?.flush();
      reportLoginWithId();
    }, 0);
    return () => clearTimeout(timer);
  }, [request]);

  return (newPasscode) => setRequest((earlier) => earlier ?? { newPasscode });
}
