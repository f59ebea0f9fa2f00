// Decides which targets a guarded link may open. This depends on its queue (the waiting room) and its `mode` (guest,
// login or passcode). Guarded links come from content, campaigns and other apps.
import { buildSetting } from "@/platform/device/buildSettings";

/**
 * Matches targets with a scheme, which only links with the service queue may have. The other rules check how a target
 * begins, but here the part after the scheme decides what opens.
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
