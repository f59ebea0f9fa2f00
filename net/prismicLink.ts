// Links of the content service. They all go through the system's guarded entry, which knows whether the customer
// has to pass the waiting room or sign in first.
import { deepLinkParse } from "@/framework/deepLinkParse";
import { objToFormUrlEncoded } from "./formUrlEncoded";

export interface PrismicLink {
  link?: string;
  /** The link leads to a document of the content service. */
  document?: unknown;
}

/** The editors' choices, or an empty record when they made none. */
type Choice = string | object | null | undefined;

const DEFAULT_LINK = "system/deeplink";

export const isPrismicLinkObjectEmpty = (prismicLink: PrismicLink | null | undefined): boolean =>
  !prismicLink?.link || prismicLink.link === "#";

/** Editors write app links as "https://vimo-deeplink…/?url=<link>&<more of the link's query>". */
function appTarget(link: string, { url, ...rest }: Record<string, unknown>, cmsId: string): string {
  let inner = String(url);
  for (const [key, value] of Object.entries(rest)) inner += `&${key}=${value}`;
  if (link.includes("vimo-banner-routing")) {
    inner += `&bannerPrismicId=${cmsId}`;
    if (!String(url).includes("label=")) inner += "&label=";
  }
  const { host, pathname, query } = deepLinkParse(inner);
  return `${host}${pathname}?${objToFormUrlEncoded(query)}`;
}

function targetOf(link: string, cmsId: string): string {
  const { host, query } = deepLinkParse(link);
  if (host.startsWith("vimo-deeplink") && query.url) return appTarget(link, query, cmsId);
  return `vimo-webview?${objToFormUrlEncoded({ url: link.split(/[?#]/)[0], ...query })}`;
}

/** One link that an editor has broken must not take the whole list with it. */
export function prismicLinkToDeeplink(
  prismicLink: PrismicLink | null | undefined,
  queue?: Choice,
  mode?: Choice,
  cmsId = "",
): string {
  const { link, document } = prismicLink ?? {};
  if (typeof link !== "string") return DEFAULT_LINK;
  const guarded = (target: string) => `${DEFAULT_LINK}?${objToFormUrlEncoded({ target, queue, mode })}`;
  if (link.startsWith("https://")) return guarded(targetOf(link, cmsId));
  return link && document ? guarded(`cms-webview?${objToFormUrlEncoded({ url: link })}`) : DEFAULT_LINK;
}
