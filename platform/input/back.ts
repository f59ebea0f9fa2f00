// The Android back key, and the way out of the app. For VoiceOver, two fingers that draw a Z go back in the same way.
import { BackHandler, Platform } from "react-native";

type Handler = () => boolean;

/** React Native knows none on iPhones. The newest comes first. */
let handlers: readonly { handler: Handler }[] = [];

/**
 * The newest handler is asked first, until one consumes the press by giving true. When none does, the app is left.
 * The navigation host subscribes before everyone else, so it is asked last.
 */
export function onBack(handler: Handler): () => void {
  if (Platform.OS === "ios") {
    const entry = { handler };
    handlers = [entry, ...handlers];
    return () => {
      handlers = handlers.filter((other) => other !== entry);
    };
  }
  // React Native knows each function only once, and ends it for all who have handed it in.
  const subscription = BackHandler.addEventListener("hardwareBackPress", () => handler());
  return () => subscription.remove();
}

/** For the views inside which VoiceOver can go back. Without it, the system may take away a screen that we still count. */
export const escapeGestureProps = {
  collapsable: false,
  onAccessibilityEscape: () => void handlers.some(({ handler }) => handler()),
};

/**
 * On Android the app stays behind the others, with all its screens. Where a link had launched it, newer ones end it:
 * opened again, it launches anew in the same process. Apps of iOS don't end themselves.
 */
export const exitApp = (): void => BackHandler.exitApp();
