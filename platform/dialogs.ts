// The system's dialogs.
import { createElement } from "react";
// biome-ignore lint/correctness/useReactNativePlatformComponents: asked for on iOS only
import { ActionSheetIOS, Alert } from "react-native";
import { ListDialog } from "./host/ListDialog";
import { showPanel } from "./host/panels";
import { os } from "./os";
import { quiet } from "./quiet";

export interface AlertButton {
  text: string;
  style?: "cancel";
  onPress?(): void;
}

export interface AlertOptions {
  title?: string;
  message?: string;
  /** Without any there is one "OK". Android shows three at most. */
  buttons?: readonly AlertButton[];
  /** Whether the back key and, on Android, a touch beside the alert dismiss it. */
  cancelable?: boolean;
}

export interface Choice {
  id: string;
  label: string;
}

export interface ChooseOptions {
  title?: string;
  items: readonly Choice[];
  /** The way out, which is always there. Not one of the items. */
  cancel: string;
}

/** Runs the pressed button's `onPress`, then resolves with its index. Null when the alert was dismissed. */
export function alert({ title = "", message, buttons, cancelable = false }: AlertOptions): Promise<number | null> {
  const shown = buttons?.length ? buttons : [{ text: "OK" }];
  const answer = new Promise<number | null>((resolve) => {
    const native = shown.map((button: AlertButton, index) => ({
      text: button.text,
      style: button.style,
      onPress: () => {
        button.onPress?.();
        resolve(index);
      },
    }));
    Alert.alert(title, message, native, { cancelable, onDismiss: () => resolve(null) });
  });
  return quiet(answer);
}

function chooseFromSheet({ title, items, cancel }: ChooseOptions): Promise<string | null> {
  return new Promise((resolve) => {
    const options = [...items.map((item) => item.label), cancel];
    ActionSheetIOS.showActionSheetWithOptions(
      { title: title || undefined, options, cancelButtonIndex: items.length },
      (index) => resolve(items[index]?.id ?? null),
    );
  });
}

function chooseFromList(options: ChooseOptions): Promise<string | null> {
  return new Promise((resolve) => {
    const close = showPanel(
      createElement(ListDialog, {
        ...options,
        onChoose: (id) => {
          close();
          resolve(id);
        },
      }),
    );
  });
}

/** The chosen item's id, null when the customer chose none. */
export const choose = (options: ChooseOptions): Promise<string | null> =>
  quiet(os() === "android" ? chooseFromList(options) : chooseFromSheet(options));
