// The moment at which a passcode screen opens the app.
import { useEffect, useState } from "react";
import { persistor, store } from "@/framework/store/storeIndex";
import { localAuthPasscodeSuccess, type PasscodeRecord } from "@/src/shared/identity/actions/authActions";
import { reportCustomer } from "@/src/shared/identity/passcode/loginEvents";

/** Gives the function that hands over, with the passcode that was just set. It happens once. */
export function useUnlock(): (newPasscode?: PasscodeRecord) => void {
  const [handOver, setHandOver] = useState<{ newPasscode?: PasscodeRecord }>();

  useEffect(() => {
    if (!handOver) return;
    // First the customer sees that it was right: loading his features keeps the app busy. A screen that goes before
    // that was replaced, by a sign-out for example, and opens nothing.
    const timer = setTimeout(() => {
      store.dispatch(localAuthPasscodeSuccess(handOver.newPasscode));
      if (handOver.newPasscode) persistor()?.flush();
      reportCustomer();
    }, 0);
    return () => clearTimeout(timer);
  }, [handOver]);

  return (newPasscode) => setHandOver((earlier) => earlier ?? { newPasscode });
}
