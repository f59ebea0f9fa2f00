import { delay } from "es-toolkit/promise/delay";
import { addSignOutWarnings } from "@/framework/loadModules";
import { store } from "@/framework/store/storeIndex";
import { getIsSigningOut } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { alert } from "@/platform/dialogs/dialogs";
import { whenAnswered } from "@/platform/dialogs/questions";
import { getIsLogin } from "./authSelectors";
import { signOut } from "./tokenActions";

/** In ms. What has failed with the session is told by then. */
const OTHERS_FIRST = 300;

let isShown = false;

/** Tells the customer that the session has ended, and signs out when that was read. */
export async function refreshTokenFailure(): Promise<void> {
  // Every request that needs a token ends here, also those that a sign-out makes.
  if (isShown || getIsSigningOut(store.getState())) return;
  isShown = true;
  const onPress = () => store.dispatch(signOut(true));
  try {
    // On Android the word of a failure would take the place of this one.
    await delay(OTHERS_FIRST);
    await whenAnswered();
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
