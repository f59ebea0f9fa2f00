// Decides which targets a guarded link may open. That depends on its queue, and on its `mode`: whether it asks for the
// sign-in or the PIN. Such links come from content, campaigns and other apps.
import { buildSetting } from "@/platform/device/buildSettings";

/**
 * Matches targets with a scheme. The rules only check how a target begins, but the part after the scheme decides what
 * opens.
 */
const HAS_SCHEME = /^[^?#]*:\/\//;

type Rule = (target: string) => boolean;

const beginsWith =
  (...starts: string[]): Rule =>
  (target) =>
    starts.some((start) => target.startsWith(start));

/**
 * Returns true for the insurer's own pages. Campaign links with the mode "passcode" must not open them, because that
 * would bypass the service queue.
 */
function isOwnPage(target: string): boolean {
  const domain = buildSetting("CORPORATE_WEB_DOMAIN").toLowerCase();
  return domain !== "" && target.toLowerCase().includes(domain);
}

const campaigns = new Map<string, Rule>([
  ["guest", beginsWith("vimo-webview")],
  ["login", beginsWith("vimo-webview", "cms-webview", "vimo-webinar")],
  [
    "passcode",
    (target) =>
      (target.startsWith("vimo-webview") && !isOwnPage(target)) ||
      beginsWith("cms-webview", "vimo-webinar")(target) ||
      /^vimo-banner-routing.*aio/s.test(target),
  ],
]);

export function deepLinkWhiteListValidate(target: string, queue: string, mode: string): boolean {
  if (!target) return false;
  if (queue === "service") return mode === "passcode";
  if (HAS_SCHEME.test(target)) return false;
  if (queue === "campaign") return campaigns.get(mode)?.(target) ?? false;
  return beginsWith("vimo-webview", "cms-webview")(target);
}
