import { alert } from "@/platform/dialogs/dialogs";

interface FrontendAlert {
  title?: string;
  message?: string;
  buttons: readonly { buttonTitle: string; buttonIndex: number }[];
  /** True if the customer can close the alert without a button. */
  isCancellable?: boolean;
}

/**
 * Shows an alert. Resolves with the pressed button's `buttonIndex`, or with undefined if the customer has dismissed the
 * alert. Never rejects.
 */
export async function frontendAlert(options: FrontendAlert): Promise<number | undefined> {
  const { title, message, buttons, isCancellable } = options;
  const pressed = await alert({
    title,
    message,
    buttons: buttons.map(({ buttonTitle }) => ({ text: buttonTitle })),
    cancelable: isCancellable,
  }).catch(() => null);
  return pressed === null ? undefined : buttons[pressed]?.buttonIndex;
}
