// What a guarded link may lead to, by the queue that it names and by how the customer has to show who he is. Links
// come from content, campaigns and other apps.
import { buildSetting } from "@/platform/device/buildSettings";

/** Such a target leads to what stands behind the scheme, whatever it begins with. */
const HAS_SCHEME = /^[^?#]*:\/\//;

type Rule = (target: string) => boolean;

const beginsWith =
  (...starts: string[]): Rule =>
  (target) =>
    starts.some((start) => target.startsWith(start));

/** Campaigns don't lead around the service queue. */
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
