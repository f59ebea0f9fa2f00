// Links to a web page in the line's own web view: `<address>?url=…&label=…`.
import { call, select } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import type { ScreenComponent } from "@/framework/navigation/screenInfo";
import type { RootState } from "@/framework/state";
import type { FollowedLink } from "@/framework/withLink";
import { showWebView } from "@/src/shared/webPages/showWebView";
import { commonOptions, fillPageAddress, type WebViewOption, webViewProps } from "@/src/shared/webPages/webViewProps";

/** Without `isModal`: these pages always open like normal screens. */
const usualOptions = commonOptions.filter((option) => option !== "isModal");

/** Throws if the link contains no page. */
export function* openLinePage(
  screen: ScreenComponent,
  { componentId, url, origin }: FollowedLink,
  options: readonly WebViewOption[] = usualOptions,
) {
  const props = webViewProps(deepLinkParse(url).query, options);
  const state: RootState = yield* select();
  const webViewUrl = fillPageAddress(props.webViewUrl, state);
  if (!webViewUrl) throw new Error("The link contains no page address");
  yield* call(showWebView, componentId, screen, { ...props, webViewUrl }, origin);
}
