// Shows the system's alerts and lists.
import { createElement } from "react";
// biome-ignore lint/correctness/useReactNativePlatformComponents: only used on iOS
import { ActionSheetIOS, Alert } from "react-native";
import { onceInFront } from "../device/onceInFront";
import { os } from "../device/os";
import { ListDialog } from "../host/ListDialog";
import { markHandled } from "../markHandled";
import { askInPanel, askQuestion } from "./questions";

export interface AlertButton {
  text: string;
  style?: "cancel";
  onPress?(): void;
}

export interface AlertOptions {
  title?: string;
  message?: string;
  /** The default is one "OK" button. Android shows three buttons at most. */
  buttons?: readonly AlertButton[];
  /** Android: true if the back button, or a touch outside the alert, dismisses it. */
  cancelable?: boolean;
}

interface Choice {
  id: string;
  label: string;
}

export interface ChooseOptions {
  title?: string;
  items: readonly Choice[];
  /** The label of the cancel button, which is always there and isn't one of the items. */
  cancel: string;
}

/** Calls the pressed button's `onPress`, then resolves with its index, or with null if the alert was dismissed. */
export function alert({ title = "", message, buttons, cancelable = false }: AlertOptions): Promise<number | null> {
  const shown: readonly AlertButton[] = buttons?.length ? buttons : [{ text: "OK" }];
  const answer = askQuestion<number>(
    (give) => {
      const native = shown.map(({ text, style }, index) => ({ text, style, onPress: () => give(index) }));
      const show = () => Alert.alert(title, message, native, { cancelable, onDismiss: () => give(null) });
      // Android loses alerts that open while a document, a call or another app is in front.
      if (os() === "android") return onceInFront(show);
      show();
      return undefined;
    },
    (index) => shown[index]?.onPress?.(),
  );
  return markHandled(answer);
}

const chooseFromSheet = ({ title, items, cancel }: ChooseOptions): Promise<string | null> =>
  askQuestion((give) => {
    const options = [...items.map((item) => item.label), cancel];
    ActionSheetIOS.showActionSheetWithOptions(
      { title: title || undefined, options, cancelButtonIndex: items.length },
      (index) => give(items[index]?.id ?? null),
    );
    return ActionSheetIOS.dismissActionSheet;
  });

const chooseFromList = (options: ChooseOptions): Promise<string | null> =>
  askInPanel((onChoose) => createElement(ListDialog, { ...options, onChoose }));

/** Resolves with the id of the chosen item, or with null. */
export const choose = (options: ChooseOptions): Promise<string | null> =>
  markHandled(os() === "android" ? chooseFromList(options) : chooseFromSheet(options));
