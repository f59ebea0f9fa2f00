// Writes app links from the records that describe them in configurations.
import { deepLinkParse } from "@/framework/deepLinkParse";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import type { RootState } from "@/framework/state";
import { getUUID } from "@/framework/system/deviceInfoSelectors";
import { asText } from "./readFields";
import { stringFormatter, type Variables } from "./stringFormatter";

/** A link in a configuration. Query values may be lists, texts by language, and texts with placeholders. */
export interface LinkTemplate {
  host?: string;
  pathname?: string;
  query?: Readonly<Record<string, unknown>>;
}

type Query = Record<string, unknown>;

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === "object" && value !== null;

function inLanguage(value: unknown, language: string): unknown {
  if (Array.isArray(value)) return value.join(";");
  if (!isRecord(value)) return value;
  return Object.hasOwn(value, language) ? value[language] : value.en || "";
}

/**
 * Computes the value of a key like `<name>:<operation>`. Returns undefined for other keys. "json" is the only
 * operation, so that links can't run anything else.
 */
function compute(key: string, value: unknown): [name: string, value: unknown] | undefined {
  if (key.indexOf(":") < 1) return undefined;
  const [name = "", operation] = key.split(":");
  return [name, operation === "json" ? JSON.stringify(value) : ""];
}

/** Accepts incomplete records. Screens write links while they render, and an error would break them. */
function write(link: LinkTemplate, query: Query): string {
  const [host = "", pathname = ""] = [link.host, link.pathname].map(asText);
  const path = pathname.replaceAll("?", "%3F").replaceAll("#", "%23");
  const address = `${globalAppConfigs().urlScheme}://${host}${path && !path.startsWith("/") ? "/" : ""}${path}`;
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`);
  return pairs.length > 0 ? `${address}?${pairs.join("&")}` : address;
}

/**
 * Writes a configured link, with its texts in `language` and its placeholders filled in. Returns a string unchanged.
 * Without a `state`, the device's id is "".
 */
export function deepLinkFormat(
  link: string | LinkTemplate | null | undefined,
  language = "en",
  extra: Variables = {},
  state?: RootState,
  redirectTarget = "",
): string {
  if (!link) return "";
  if (typeof link === "string") return link;

  const variables = { language, deviceId: state ? getUUID(state) : "", ...extra };
  const query: Query = {};
  for (const [key, value] of Object.entries(link.query ?? {})) {
    const [name, result] = compute(key, value) ?? [key, inLanguage(value, language)];
    query[name] = typeof result === "string" ? stringFormatter(result, variables) : result;
  }
  if (redirectTarget) query.redirectTarget = redirectTarget;
  return write(link, query);
}

/**
 * Adds the app's own scheme to a link such as "vimo-eb/claim?id=1". Unlike `deepLinkFormat`, it leaves keys like
 * `<name>:<operation>` as they are.
 */
export function simpleDeeplinkToVimoDeeplink(text: string): string {
  const { host, pathname, query } = deepLinkParse(text);
  const variables = { language: "en", deviceId: "" };
  const filled = Object.entries(query).map(([key, value]) => [
    key,
    stringFormatter([value].flat().join(";"), variables),
  ]);
  return write({ host: host + pathname }, Object.fromEntries(filled));
}
