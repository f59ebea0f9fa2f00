// The system dialogs of the PIN screens.
import { addSignOutWarnings } from "@/framework/loadModules";
import { t } from "@/framework/texts";
import { alert } from "@/platform/dialogs/dialogs";

/**
 * Note the order: the message comes first, since the title is optional.
 */
export const showMessage = (message: string, title?: string) =>
  alert({ title, message, buttons: [{ text: t("UI_OK") }] });

/**
 * The warnings are added when the dialog opens, not when the module loads.
 */
export const showTooManyEntries = () =>
  showMessage(addSignOutWarnings(t("UI_LOCAL_AUTH_PASSCODE_PASSCODE_FAILED_TOO_MANY_TIMES_MESSAGE")));

/**
 * `onConfirm` belongs to the OK button alone, so cancelling runs nothing of the caller's.
 */
export const confirmForgottenPin = (onConfirm: () => void) =>
  alert({
    message: addSignOutWarnings(t("UI_LOCAL_AUTH_PASSCODE_CONFIRM_FORGOT_MESSAGE")),
    buttons: [
      { text: t("UI_OK"), onPress: onConfirm },
      { text: t("UI_CANCEL"), style: "cancel" },
    ],
    cancelable: true,
  });
