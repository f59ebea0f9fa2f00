import { addSignOutWarnings } from "@/framework/loadModules";
import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { signOut } from "@/net/auth/tokenActions";
import { alert } from "@/platform/dialogs/dialogs";
import "./texts";

const LEAVE = 0;

async function leave(): Promise<boolean> {
  const question = t("UI_USER_PROFILE_SIGN_OUT_ALERT_MESSAGE");
  const message = addSignOutWarnings(question);
  const buttons = [{ text: t("UI_OK") }, { text: t("UI_CANCEL") }];
  if (message !== question && (await alert({ message, buttons })) !== LEAVE) return false;
  store.dispatch(signOut());
  return true;
}

/** While he's asked. People tap twice, and web pages hear both. */
let leaving: Promise<boolean> | undefined;

/** For what signs out at a touch. Who would lose something by it is asked first. True when he has gone. */
export function confirmSignOut(): Promise<boolean> {
  leaving ??= leave().finally(() => {
    leaving = undefined;
  });
  return leaving;
}
