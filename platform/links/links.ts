// Opens other apps and web pages, and delivers links of the app's own scheme.
import { Linking } from "react-native";
import { onceInFront } from "../device/onceInFront";
import { markHandled } from "../markHandled";
import { addLinkListener, deliverLink, isDynamicLink, isOpenable, isOwnLink, storeLaunchLink } from "./linkRules";

/** Says who made a link, and so what it may do. Links of the last three are trusted less. */
export type Origin =
  /** The app itself, its configuration or its content service. */
  | "app"
  /** A web page on a trusted host. */
  | "page"
  /** A web page on any other host, opened in the app. */
  | "foreign"
  /** A push message. Only the insurer can send one, but it can arrive at any time and open anything. */
  | "push"
  /** Another app or a web link. Anybody can make one, and it can arrive at any time. */
  | "outside";

export interface Link {
  url: string;
  origin: Origin;
}

async function open(url: string, origin: Origin): Promise<void> {
  if (!isOpenable(url)) throw new Error(`This link can't be opened: ${url}`);
  // Own links can carry tokens. Never pass them to the operating system: another app could receive them.
  if (isOwnLink(url)) deliverLink({ url, origin });
  else await Linking.openURL(url);
}

/** Rejects if the link can't be opened. Links of the app's own scheme arrive at the listeners of `onLink`. */
export const openUrl = (url: string, origin: Origin = "app"): Promise<void> => markHandled(open(url, origin));

export async function canOpenUrl(url: string): Promise<boolean> {
  if (!isOpenable(url)) return false;
  return isOwnLink(url) || Linking.canOpenURL(url).catch(() => false);
}

let listening = false;

/** The link that launched the app waits for the first listener. Other links without a listener are dropped. */
export function onLink(handler: (link: Link) => void): () => void {
  if (!listening) {
    listening = true;
    Linking.addEventListener("url", ({ url }) => {
      if (!isDynamicLink(url)) onceInFront(() => deliverLink({ url, origin: "outside" }));
    });
  }
  return addLinkListener(handler);
}

/** Called at each launch. Android: the app can launch several times in one process, each time with another link. */
export function readLaunchingLink(): void {
  Linking.getInitialURL().then(
    (url) => {
      if (url && !isDynamicLink(url)) storeLaunchLink(url);
    },
    // If this fails, the app starts without a link.
    () => undefined,
  );
}

/** Opens the app's page in the system settings. */
export const openSettings = (): Promise<void> => markHandled(Linking.openSettings());
