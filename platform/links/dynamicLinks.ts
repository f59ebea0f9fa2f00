// Dynamic links: web addresses on the insurer's domain that open the app. The operating system delivers them.
import { Linking } from "react-native";
import { onceInFront } from "../device/onceInFront";
import { markHandled } from "../markHandled";
import { isDynamicLink } from "./linkRules";

export interface DynamicLink {
  url: string;
}

async function initial(): Promise<DynamicLink | null> {
  const url = await Linking.getInitialURL();
  return url && isDynamicLink(url) ? { url } : null;
}

/**
 * Resolves with the dynamic link that launched the app, or with null. The result stays the same until the next launch.
 */
export const initialDynamicLink = (): Promise<DynamicLink | null> => markHandled(initial());

/**
 * Listens to dynamic links that arrive while the app runs. Anybody may have made them: treat them as links from
 * outside.
 */
export function onDynamicLink(handler: (link: DynamicLink) => void): () => void {
  const subscription = Linking.addEventListener("url", ({ url }) => {
    if (isDynamicLink(url)) onceInFront(() => handler({ url }));
  });
  return () => subscription.remove();
}
