import { call, put, select, takeLatest } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { screenRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { plainFailure } from "@/net/plainFailure";
import { showWebView } from "@/src/shared/webPages/showWebView";
import { allOptions, fillPageAddress, type WebViewProps, webViewProps } from "@/src/shared/webPages/webViewProps";
import * as link from "../actions/deepLinkActions";

type Request = ReturnType<typeof link.deepLinkToVimoWebView>;

function* getWebViewProps({ payload }: Request) {
  const props = webViewProps(deepLinkParse(payload.url).query, allOptions);
  const state = yield* select((root: RootState) => root);
  return { ...props, webViewUrl: fillPageAddress(props.webViewUrl, state) } satisfies WebViewProps;
}

function* deepLinkToVimoWebViewSaga(request: Request) {
  try {
    const props = yield* call(getWebViewProps, request);
    const screen = screenRegistry.getVimoWebViewScreen();
    const { componentId, origin } = request.payload;
    yield* call(showWebView, componentId, screen?.component, props, origin);
    yield* put(link.deepLinkVimoWebViewSuccess());
  } catch (error) {
    yield* put(link.deepLinkVimoWebViewFailure(plainFailure(error)));
  }
}

export function* deepLinkSaga() {
  yield* takeLatest(link.deepLinkToVimoWebView, deepLinkToVimoWebViewSaga);
}
