import { alert } from "@/platform/dialogs/dialogs";

interface FrontendAlert {
  title?: string;
  message?: string;
  buttons: readonly { buttonTitle: string; buttonIndex: number }[];
  /** Whether the customer may dismiss it without a button. */
  isCancellable?: boolean;
}

/** Gives the pressed button's `buttonIndex`, and nothing when the customer dismissed the alert. Never rejects. */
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
