import { addSignOutWarnings } from "@/framework/loadModules";
import { store } from "@/framework/store/storeIndex";
import { t } from "@/framework/texts";
import { signOut } from "@/net/auth/tokenActions";
import { alert } from "@/platform/dialogs/dialogs";
import "./texts";

const OK_BUTTON = 0;

async function askAndSignOut(): Promise<boolean> {
  const question = t("UI_USER_PROFILE_SIGN_OUT_ALERT_MESSAGE");
  const message = addSignOutWarnings(question);
  const buttons = [{ text: t("UI_OK") }, { text: t("UI_CANCEL") }];
  if (message !== question && (await alert({ message, buttons })) !== OK_BUTTON) return false;
  store.dispatch(signOut());
  return true;
}

/** The question that is open. A second tap must not open another one. */
let openQuestion: Promise<boolean> | undefined;

/**
 * Signs the customer out. If they would lose something, it asks them first. Resolves with true if the sign-out has
 * begun.
 */
export function confirmSignOut(): Promise<boolean> {
  openQuestion ??= askAndSignOut().finally(() => {
    openQuestion = undefined;
  });
  return openQuestion;
}
