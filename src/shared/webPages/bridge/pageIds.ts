// Under which name the rest of the app knows a web page: speech bubbles go by it.
import { buildSetting } from "@/platform/device/buildSettings";

const ADDRESS = /^(?:([a-z][a-z0-9+.-]*):(?:\/\/(?:[^/?#]*@)?([^/?#:]*)[^/?#]*)?)?([^?#]*)/i;

/** These have bubbles of their own, or none. */
function isLeftOut(host: string): boolean {
  const corporate = buildSetting("CORPORATE_WEB_DOMAIN").toLowerCase();
  return (corporate !== "" && host.endsWith(corporate)) || host.startsWith("vimo-chatbot");
}

/** The path without its language, so that a page has one name in both. "" for a page without a name. */
export function getPageId(url: string): string {
  const [, scheme = "", host = "", path = ""] = ADDRESS.exec(url) ?? [];
  if (isLeftOut(host.toLowerCase())) return "";
  if (!path && /^https?$/i.test(scheme)) return "/";
  return path.toLowerCase().replace(/\/(en|zh)\//g, "/");
}

/** Places within one page don't count as different. */
export function checkIfGoingToDiffUrl(next: string | undefined, current: string | undefined): boolean {
  if (!next || !current) return Boolean(next || current);
  return next.split("#")[0] !== current.split("#")[0];
}
