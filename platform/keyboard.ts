// How much of the window the on-screen keyboard takes.
import { Keyboard, Platform } from "react-native";

/** Called with the keyboard's height, 0 when it goes. Before it moves on iOS, after it has moved on Android. */
export function onKeyboard(handler: (height: number) => void): () => void {
  const moment = Platform.OS === "ios" ? "Will" : "Did";
  const shown = Keyboard.addListener(`keyboard${moment}Show`, (event) => handler(event.endCoordinates.height));
  const hidden = Keyboard.addListener(`keyboard${moment}Hide`, () => handler(0));
  return () => {
    shown.remove();
    hidden.remove();
  };
}
