// Handles Android's back button and VoiceOver's gesture for going back, a "Z" with two fingers. Also leaves the app.
import { BackHandler, Platform } from "react-native";

type Handler = () => boolean;

/** For iOS, where React Native has no back button. The newest handler is first. */
let handlers: readonly { handler: Handler }[] = [];

/**
 * Calls the newest handler first, until one returns true. If none does, Android leaves the app. The navigation host
 * subscribes before all others, so its handler is called last.
 */
export function onBack(handler: Handler): () => void {
  if (Platform.OS === "ios") {
    const entry = { handler };
    handlers = [entry, ...handlers];
    return () => {
      handlers = handlers.filter((other) => other !== entry);
    };
  }
  // React Native stores each function only once, and would remove it for all subscribers.
  const subscription = BackHandler.addEventListener("hardwareBackPress", () => handler());
  return () => subscription.remove();
}

/**
 * Props for views inside which VoiceOver can go back. Without them, the system may close a screen that the navigation
 * still counts as open.
 */
export const escapeGestureProps = {
  collapsable: false,
  onAccessibilityEscape: () => void handlers.some(({ handler }) => handler()),
};

/**
 * Android: moves the app to the background. If a link has launched the app, newer Android versions also close its
 * screens. The next launch is in the same process then. iOS apps can't close themselves.
 */
export const exitApp = (): void => BackHandler.exitApp();
