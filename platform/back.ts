// The Android back key, and the way out of the app.
import { BackHandler } from "react-native";

/**
 * The newest handler is asked first, until one consumes the press by giving true. When none does, the app is left.
 * The navigation host subscribes before everyone else, so it is asked last.
 */
export function onBack(handler: () => boolean): () => void {
  // React Native knows each function only once, and ends it for all who have handed it in.
  const subscription = BackHandler.addEventListener("hardwareBackPress", () => handler());
  return () => subscription.remove();
}

/**
 * On Android the app stays behind the others, with all its screens. Where a link had launched it, newer ones end it:
 * opened again, it launches anew in the same process. Apps of iOS don't end themselves.
 */
export const exitApp = (): void => BackHandler.exitApp();
