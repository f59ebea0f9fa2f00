import { withLosses } from "@/framework/loadModules";
import { store } from "@/framework/store/storeIndex";
import { getIsSigningOut } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { alert } from "@/platform/dialogs";
import { signOut } from "./tokenActions";

let isShown = false;

/** Tells the customer that the session has ended, and signs out when that was read. */
export async function refreshTokenFailure(): Promise<void> {
  // Every request that needs a token ends here, also those that a sign-out makes.
  if (isShown || getIsSigningOut(store.getState())) return;
  isShown = true;
  const onPress = () => store.dispatch(signOut(true));
  try {
    await alert({
      title: t("VIMO_APP_TITLE"),
      message: withLosses(t("UI_ERROR_REFRESH_TOKEN_FAILED")),
      buttons: [{ text: t("UI_OK"), onPress }],
    });
  } finally {
    isShown = false;
  }
}
