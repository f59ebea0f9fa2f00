import { call, select, takeLatest } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { screenRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import type { FollowedLink } from "@/framework/withLink";
import { showWebView } from "@/src/shared/webPages/showWebView";
import { allOptions, fillPageAddress, webViewProps } from "@/src/shared/webPages/webViewProps";
import { linkHandler } from "@/src/utils/createLinkActions";
import { pageLink } from "../actions/deepLinkActions";

function* openPage({ componentId, url, origin }: FollowedLink) {
  const props = webViewProps(deepLinkParse(url).query, allOptions);
  const webViewUrl = fillPageAddress(props.webViewUrl, yield* select((state: RootState) => state));
  const screen = screenRegistry.getVimoWebViewScreen()?.component;
  yield* call(showWebView, componentId, screen, { ...props, webViewUrl }, origin);
}

export function* deepLinkSaga() {
  yield* takeLatest(pageLink.request, linkHandler(pageLink, openPage));
}
