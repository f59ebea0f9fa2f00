import { delay } from "es-toolkit/promise/delay";
import { addSignOutWarnings } from "@/framework/loadModules";
import { store } from "@/framework/store/storeIndex";
import { getIsSigningOut } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { alert } from "@/platform/dialogs/dialogs";
import { whenNoQuestionIsOpen } from "@/platform/dialogs/questions";
import { getIsLogin } from "./authSelectors";
import { signOut } from "./tokenActions";

/** Messages about the failed request appear within this time. */
const DELAY_MS = 300;

let isShown = false;

/** Tells the customer that the session has ended, and signs out when they press "OK". */
export async function refreshTokenFailure(): Promise<void> {
  // Many requests can fail at once, even some that the sign-out itself sends.
  if (isShown || getIsSigningOut(store.getState())) return;
  isShown = true;
  const onPress = () => store.dispatch(signOut(true));
  try {
    // Android: a new dialog replaces the open one. So this dialog waits until the others are closed.
    await delay(DELAY_MS);
    await whenNoQuestionIsOpen();
    const state = store.getState();
    if (getIsSigningOut(state) || !getIsLogin(state)) return;
    await alert({
      title: t("VIMO_APP_TITLE"),
      message: addSignOutWarnings(t("UI_ERROR_REFRESH_TOKEN_FAILED")),
      buttons: [{ text: t("UI_OK"), onPress }],
    });
  } finally {
    isShown = false;
  }
}
