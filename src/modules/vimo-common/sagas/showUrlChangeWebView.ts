import { difference } from "es-toolkit/array/difference";
import { call } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { showWebView } from "@/src/shared/webPages/showWebView";
import { commonOptions, type WebViewOption, webViewProps } from "@/src/shared/webPages/webViewProps";
import type { LinkRequest } from "../actions/deepLinkActions";
import { urlChangeWebView } from "../screens/urlChangeWebView";
import { readMonitor } from "../urlChangeMonitor";

/** The options that the link can set: all common ones, apart from scripts, styles and the policy number. */
const options = difference<WebViewOption>(commonOptions, ["injectCss", "injectJs", "policyNumber"]);

export function* showUrlChangeWebView({ payload: { componentId, url, origin } }: LinkRequest) {
  const props = { ...webViewProps(deepLinkParse(url).query, options), urlChangeMonitor: readMonitor(url, origin) };
  yield* call(showWebView, componentId, urlChangeWebView, props, origin);
}
