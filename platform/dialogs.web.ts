import { createElement } from "react";
import type { AlertButton, AlertOptions, ChooseOptions } from "./dialogs";
import { ActionSheet } from "./host/ActionSheet";
import { AlertDialog } from "./host/AlertDialog";
import { ListDialog } from "./host/ListDialog";
import { showPanel } from "./host/panels";
import { os } from "./os";
import { quiet } from "./quiet";
import { answers, record } from "./simulator";

declare module "./simulator" {
  interface PhoneAnswers {
    /** Answer every dialog at once, without drawing it: a button's index, an item's id, null for dismissal. */
    dialogs: { alert: number | null | undefined; choose: string | null | undefined };
  }
}

const played = () => answers("dialogs", { alert: undefined, choose: undefined });

function drawAlert(options: AlertOptions, buttons: readonly AlertButton[]): Promise<number | null> {
  const { title = "", message = "", cancelable = false } = options;
  return new Promise((resolve) => {
    const onAnswer = (index: number | null) => {
      close();
      if (index !== null) buttons[index]?.onPress?.();
      resolve(index);
    };
    const close = showPanel(createElement(AlertDialog, { title, message, buttons, cancelable, onAnswer }));
  });
}

async function askAlert(options: AlertOptions): Promise<number | null> {
  record("dialogs", "alert", options);
  const buttons = options.buttons?.length ? options.buttons : [{ text: "OK" }];
  const index = played().alert;
  if (index === undefined) return drawAlert(options, buttons);
  if (index !== null) buttons[index]?.onPress?.();
  return index;
}

async function askChoice(options: ChooseOptions): Promise<string | null> {
  record("dialogs", "choose", options);
  const id = played().choose;
  if (id !== undefined) return id;
  return new Promise((resolve) => {
    const onChoose = (chosen: string | null) => {
      close();
      resolve(chosen);
    };
    const close = showPanel(createElement(os() === "ios" ? ActionSheet : ListDialog, { ...options, onChoose }));
  });
}

export const alert = (options: AlertOptions): Promise<number | null> => quiet(askAlert(options));
export const choose = (options: ChooseOptions): Promise<string | null> => quiet(askChoice(options));
