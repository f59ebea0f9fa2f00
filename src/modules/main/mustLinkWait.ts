import { deepLinkParse } from "@/framework/deepLinkParse";
import { DEEPLINK_LINK, QUEUE_IT_LINK } from "@/framework/system/deepLinkActions";
import { isFromOutside } from "@/net/linkOrigins";
import type { Origin } from "@/platform/links/links";
import { isScreenOpen } from "@/platform/navigation/navigation";

/** The screens on which the customer signs in, enters the PIN, or retries a failed start. */
const SIGN_IN_SCREENS = [
  "app-start-failure/home",
  "vimo-login/home",
  "vimo-login/login",
  "vimo-login/passcode",
  "vimo-profile/profilePasscode",
  "vimo-customer-profile/profilePasscode",
  "system/passcodeScreen",
];

/** Returns true for links that ask for the sign-in or the PIN themselves, if they need it. */
export const isGuarded = (linkKey: string): boolean => [DEEPLINK_LINK, QUEUE_IT_LINK].includes(linkKey);

/** Returns true if the link has to wait. Links from outside must not interrupt a sign-in or a PIN entry. */
export function mustLinkWait(url: string, origin?: Origin): boolean {
  const { host, pathname } = deepLinkParse(url);
  return isFromOutside(origin) && !isGuarded(host + pathname) && SIGN_IN_SCREENS.some(isScreenOpen);
}
