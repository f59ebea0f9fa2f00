import { deepLinkParse } from "@/framework/deepLinkParse";
import { DEEPLINK_LINK, QUEUE_IT_LINK } from "@/framework/system/deepLinkActions";
import { isFromOutside } from "@/net/linkOrigins";
import type { Origin } from "@/platform/links/links";
import { isOpen } from "@/platform/navigation/navigation";

/** Where the customer shows who he is, or has to try again. */
const WAY_IN = [
  "app-start-failure/home",
  "vimo-login/home",
  "vimo-login/login",
  "vimo-login/passcode",
  "vimo-profile/profilePasscode",
  "vimo-customer-profile/profilePasscode",
  "system/passcodeScreen",
];

/** Whether a link asks itself who he is, as far as it has to. */
export const isGuarded = (linkKey: string): boolean => [DEEPLINK_LINK, QUEUE_IT_LINK].includes(linkKey);

/** What comes from outside doesn't get between the customer and his way in. */
export function mustLinkWait(url: string, origin?: Origin): boolean {
  const { host, pathname } = deepLinkParse(url);
  return isFromOutside(origin) && !isGuarded(host + pathname) && WAY_IN.some(isOpen);
}
