// Web addresses of the insurer's that lead into the app, delivered by the operating system.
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

/** The dynamic link that launched the app, the same answer each time. */
export const initialDynamicLink = (): Promise<DynamicLink | null> => markHandled(initial());

/** Those that arrive while the app runs. Nobody knows who made them: treat them as links from outside. */
export function onDynamicLink(handler: (link: DynamicLink) => void): () => void {
  const subscription = Linking.addEventListener("url", ({ url }) => {
    if (isDynamicLink(url)) onceInFront(() => handler({ url }));
  });
  return () => subscription.remove();
}
