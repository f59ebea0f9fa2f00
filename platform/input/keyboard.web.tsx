// Simulates the on-screen keyboard, which desktops don't have.
import { Listeners } from "../listeners";
import { onPhoneEvent, onReset } from "../simulator";

declare module "../simulator" {
  interface PhoneEvents {
    /** 0 when the keyboard closes. */
    keyboard: { height: number };
  }
}

const listeners = new Listeners<number>();
onPhoneEvent("keyboard", ({ height }) => listeners.call(height));
onReset(() => listeners.clear());

export const onKeyboard = (handler: (height: number) => void): (() => void) => listeners.add(handler);

export { Fragment as AboveKeyboard } from "react";
export { ScrollView as KeyboardScrollView } from "react-native";
