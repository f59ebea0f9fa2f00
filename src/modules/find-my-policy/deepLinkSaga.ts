import { call, select } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import type { FollowedLink } from "@/framework/withLink";
import { configuredOrigin } from "@/net/linkOrigins";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { showWebView } from "@/src/shared/webPages/showWebView";
import { commonOptions, fillPageAddress, webViewProps } from "@/src/shared/webPages/webViewProps";
import { linkHandler } from "@/src/utils/createLinkActions";
import { latest } from "@/src/utils/guarded";
import { searchLink } from "./deepLinkActions";
import { getFeatureList } from "./selectors";
import { webViewScreen } from "./webViewScreen";

/** The screen is always pushed. With `isModal`, its buttons would try to close a modal instead. */
const options = commonOptions.filter((option) => option !== "isModal");

function readLink(url: string, state: RootState) {
  const { host = "", query } = deepLinkParse(url);
  const page = getFeatureList(state).find(({ id }) => id === host.replaceAll("-", ""));
  if (!page?.url) throw new Error("No page is configured for this link");
  const language = getLanguage(state);
  const { label, ...props } = webViewProps(query, options);
  return {
    ...props,
    webViewUrl: fillPageAddress(page.url.replace(/\$\{language\}/gi, language), state),
    label: label || resolveMultiLangStringByLang(page.label, language),
  };
}

function* openSearch({ componentId, url, origin }: FollowedLink) {
  const props = readLink(url, yield* select((state: RootState) => state));
  yield* call(showWebView, componentId, webViewScreen, props, configuredOrigin(url, origin));
}

export function* deepLinkSaga() {
  yield* latest(searchLink.request, linkHandler(searchLink, openSearch));
}
