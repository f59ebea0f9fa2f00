// Page ids: the names of web pages in the rest of the app. Speech bubbles are chosen by them.
import { buildSetting } from "@/platform/device/buildSettings";

const ADDRESS = /^(?:([a-z][a-z0-9+.-]*):(?:\/\/(?:[^/?#]*@)?([^/?#:]*)[^/?#]*)?)?([^?#]*)/i;

/** Returns true for hosts whose pages have no id: they have their own speech bubbles, or none. */
function isLeftOut(host: string): boolean {
  const corporate = buildSetting("CORPORATE_WEB_DOMAIN").toLowerCase();
  return (corporate !== "" && host.endsWith(corporate)) || host.startsWith("vimo-chatbot");
}

/**
 * Returns the path without its language, so that a page has the same id in English and Chinese. Returns "" if the page
 * has no id.
 */
export function getPageId(url: string): string {
  const [, scheme = "", host = "", path = ""] = ADDRESS.exec(url) ?? [];
  if (isLeftOut(host.toLowerCase())) return "";
  if (!path && /^https?$/i.test(scheme)) return "/";
  return path.toLowerCase().replace(/\/(en|zh)\//g, "/");
}

/** Returns true if the addresses differ, apart from the part after "#". */
export function checkIfGoingToDiffUrl(next: string | undefined, current: string | undefined): boolean {
  if (!next || !current) return Boolean(next || current);
  return next.split("#")[0] !== current.split("#")[0];
}
