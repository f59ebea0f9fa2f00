import type { RootState } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";

const detailsDeepLink: LinkTemplate = {
  host: "vimo-webview",
  query: { url: "${url}", label: "${label}", isHideBottomTabs: true },
};

/** The link that opens a web page with a title. */
export const getDetailWebViewDeepLink = (state: RootState): string | LinkTemplate =>
  state["vimo-common"]?.config?.banner?.detailsDeepLink ?? detailsDeepLink;
