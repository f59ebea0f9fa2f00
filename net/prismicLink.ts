// Turns links of the content service into app links. They all open through `system/deeplink`, which first takes the
// customer through the waiting room or the sign-in, if the link needs it.
import { deepLinkParse } from "@/framework/deepLinkParse";
import { objToFormUrlEncoded } from "./formUrlEncoded";

export interface PrismicLink {
  link?: string;
  /** Set if the link opens a document of the content service. */
  document?: unknown;
}

/** A choice of the editors, or an empty record if they haven't made one. */
type Choice = string | object | null | undefined;

const DEFAULT_LINK = "system/deeplink";

export const isPrismicLinkObjectEmpty = (prismicLink: PrismicLink | null | undefined): boolean =>
  !prismicLink?.link || prismicLink.link === "#";

/** Reads an app link. Editors write it as "https://vimo-deeplink…/?url=<link>&<more of the link's query>". */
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

/** Returns the default link if an editor has entered a broken one. An error would hide the whole list. */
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
