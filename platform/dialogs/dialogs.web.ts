import { createElement } from "react";
import { os } from "../device/os";
import { ActionSheet } from "../host/ActionSheet";
import { AlertDialog } from "../host/AlertDialog";
import { ListDialog } from "../host/ListDialog";
import { markHandled } from "../markHandled";
import { getSimulatedAnswers, recordCall } from "../simulator";
import type { AlertButton, AlertOptions, ChooseOptions } from "./dialogs";
import { askInPanel } from "./questions";

declare module "../simulator" {
  interface SimulatedAnswers {
    /**
     * For tests: answers all dialogs without showing them. An alert gets the index of a button, a list the id of an
     * item. Null dismisses them.
     */
    dialogs: { alert: number | null | undefined; choose: string | null | undefined };
  }
}

const simulatedDialogs = () => getSimulatedAnswers("dialogs", { alert: undefined, choose: undefined });

async function askAlert(options: AlertOptions): Promise<number | null> {
  recordCall("dialogs", "alert", options);
  const { title = "", message = "", cancelable = false } = options;
  const buttons: readonly AlertButton[] = options.buttons?.length ? options.buttons : [{ text: "OK" }];
  const press = (index: number) => buttons[index]?.onPress?.();
  const index = simulatedDialogs().alert;
  if (index === undefined) {
    return askInPanel(
      (onAnswer) => createElement(AlertDialog, { title, message, buttons, cancelable, onAnswer }),
      press,
    );
  }
  if (index !== null) press(index);
  return index;
}

async function askChoice(options: ChooseOptions): Promise<string | null> {
  recordCall("dialogs", "choose", options);
  const id = simulatedDialogs().choose;
  if (id !== undefined) return id;
  const Sheet = os() === "ios" ? ActionSheet : ListDialog;
  return askInPanel((onChoose) => createElement(Sheet, { ...options, onChoose }));
}

export const alert = (options: AlertOptions): Promise<number | null> => markHandled(askAlert(options));
export const choose = (options: ChooseOptions): Promise<string | null> => markHandled(askChoice(options));
