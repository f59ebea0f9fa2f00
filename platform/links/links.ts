// The way out to other apps and pages, and the way in for links of the app's own scheme.
import { Linking } from "react-native";
import { onceInFront } from "../device/onceInFront";
import { markHandled } from "../markHandled";
import { addLinkListener, deliver, isDynamicLink, isOpenable, isOwnLink, launchedBy } from "./linkRules";

/** Who made a link. The last three are strangers, whose links are trusted less. */
export type Origin =
  /** The app itself, its configuration or its content service. */
  | "app"
  /** A page of a trusted host. */
  | "page"
  /** A page of any other host that is open in the app. */
  | "foreign"
  /** A push message. Only the insurer can send one, but it comes at any time, and leads to whatever it names. */
  | "push"
  /** Another app, a web link: anybody, at any time. */
  | "outside";

export interface Link {
  url: string;
  origin: Origin;
}

async function open(url: string, origin: Origin): Promise<void> {
  if (!isOpenable(url)) throw new Error(`This link can't be opened: ${url}`);
  // Own links can carry tokens. They never reach the operating system, where other apps could take them.
  if (isOwnLink(url)) deliver({ url, origin });
  else await Linking.openURL(url);
}

/** Resolves when the link was accepted. Links of the app's own scheme come back through `onLink`. */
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
      if (!isDynamicLink(url)) onceInFront(() => deliver({ url, origin: "outside" }));
    });
  }
  return addLinkListener(handler);
}

/** Runs at each launch. On Android the app can launch several times in one process, each time by another link. */
export function readLaunchingLink(): void {
  Linking.getInitialURL().then(
    (url) => {
      if (url && !isDynamicLink(url)) launchedBy(url);
    },
    // No link then: the app has started all the same.
    () => undefined,
  );
}

/** The app's page in the system settings. */
export const openSettings = (): Promise<void> => markHandled(Linking.openSettings());
