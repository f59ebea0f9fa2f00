// Makes the customer sign in again after they have changed their login details on a web page. The page sets a flag
// through a link. When the customer leaves the page, the app asks them to sign in again. If they haven't done so by the
// next start, it signs them out.
import { call, put, select } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { addSignOutWarnings } from "@/framework/loadModules";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { signOut } from "@/net/auth/tokenActions";
import { isUntrusted } from "@/net/linkOrigins";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { serializeError } from "@/net/serializeError";
import { jovAlert } from "@/src/components/jovAlert";
import { checkForceLogout } from "@/src/shared/customer/actions/permissionActions";
import type { ProfileModal } from "@/src/shared/customer/profileTypes";
import { updateForceLogoutFlag, updateIsNoAlertFlag } from "@/src/shared/identity/actions/authActions";
import * as actions from "../actions/deepLinkActions";
import { getCustomerProfileModal } from "../selectors";

const isTrue = (url: string, key: string): boolean => deepLinkParse(url).query[key] === "true";

/** Ignores untrusted links. They must not sign the customer out, or cancel a sign-out that is due. */
export function* storeForceLogoutFlag({ payload: { url, origin } }: actions.LinkRequest) {
  if (isUntrusted(origin)) return;
  try {
    yield* put(updateForceLogoutFlag(isTrue(url, "isForceLogout")));
    yield* put(actions.deepLinkToUpdateForceLogoutFlagSuccess());
  } catch (error) {
    yield* put(actions.deepLinkToUpdateForceLogoutFlagFailure(serializeError(error)));
  }
}

/** Asks the customer to sign in again if the flag is set. Only trusted links may sign them out without a question. */
export function* followForceLogoutLink({ payload: { url, origin } }: actions.LinkRequest) {
  yield* put(updateIsNoAlertFlag(!isUntrusted(origin) && isTrue(url, "isNoAlert")));
  yield* put(checkForceLogout());
}

/** Resolves when the customer presses the dialog's only button. Rejects if the dialog's texts aren't configured. */
function showForceLogoutDialog(profileModal: ProfileModal | null, language: string): Promise<void> {
  if (!profileModal) return Promise.reject(new Error("The dialog for a new login has no texts"));
  const { logoutPopupTitle, logoutPopupText, logoutPopupBtn } = profileModal;
  const text = (value: typeof logoutPopupText) => resolveMultiLangStringByLang(value, language);
  return new Promise((resolve) => {
    const button = { text: text(logoutPopupBtn) || t("UI_OK"), onPress: () => resolve() };
    jovAlert(text(logoutPopupTitle), addSignOutWarnings(text(logoutPopupText)), [button], { cancelable: false }, false);
  });
}

/** The number of open dialogs that ask for a new sign-in. Their button signs out, so other links needn't do it. */
let openDialogs = 0;

function* askForNewLogin() {
  openDialogs += 1;
  try {
    yield* call(showForceLogoutDialog, yield* select(getCustomerProfileModal), yield* select(getLanguage));
  } finally {
    openDialogs -= 1;
  }
}

export function* forceNewSignIn({ payload: { url, origin } }: actions.LinkRequest) {
  if (isUntrusted(origin)) return;
  try {
    const isNoAlert = isTrue(url, "isNoAlert");
    if (isNoAlert && openDialogs > 0) return;
    // Always asks if the customer would lose something by the sign-out, and the dialog has texts.
    const mustWarn = addSignOutWarnings("") && (yield* select(getCustomerProfileModal));
    if (!isNoAlert || mustWarn) yield* askForNewLogin();
    yield* put(actions.deepLinkToReLoginDialogSuccess());
    yield* put(signOut());
  } catch (error) {
    yield* put(actions.deepLinkToReLoginDialogFailure(serializeError(error)));
  }
}
