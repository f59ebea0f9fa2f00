import { type AlertButton, alert } from "@/platform/dialogs/dialogs";
import { tagPress } from "@/vimo-mobile-stylesheet/app/tagPress";

export interface JovAlertButton extends Omit<AlertButton, "text"> {
  text?: string;
}

/**
 * Shows the system's alert. With `gaEnabled`, each button reports its press before its action runs. `_gaScreen` is
 * ignored, since reports contain the current screen.
 */
export function jovAlert(
  title?: string,
  message?: string,
  buttons?: readonly JovAlertButton[],
  options?: { cancelable?: boolean },
  gaEnabled?: boolean,
  _gaScreen?: string,
): void {
  const tagged = buttons?.map(({ text = "", onPress, ...rest }) => ({
    ...rest,
    text,
    onPress: () => {
      tagPress({ gaEnabled, gaText: text });
      onPress?.();
    },
  }));
  alert({ title, message, buttons: tagged, ...options });
}
