// Links to partners' pages. Each opens a screen of its module with the options that it names.
import { createAction } from "@reduxjs/toolkit";
import { call, put, takeLatest } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import type { ScreenComponent } from "@/framework/navigation/screenInfo";
import { deepLinkActionRegistry, sagaRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { withLink } from "@/framework/withLink";
import { plainFailure } from "@/net/plainFailure";
import { showWebView } from "@/src/shared/webPages/showWebView";
import { commonOptions, fillPageAddress, webViewProps } from "@/src/shared/webPages/webViewProps";
import { whilePresent } from "@/src/utils/guarded";

/** The action of a link of this module, and the types of its outcomes. */
export function partnerLink(moduleName: string, name: string) {
  const type = `app/${moduleName}/actions/deepLinkActions/${name}`;
  const request = createAction(type, withLink);
  return {
    request,
    success: createAction(`${type}_SUCCESS`),
    failure: createAction(`${type}_FAILURE`, (error: unknown) => ({ payload: plainFailure(error) })),
  };
}

export type PartnerRequest = ReturnType<ReturnType<typeof partnerLink>["request"]>;

interface PageLink {
  moduleName: string;
  /** Behind the module's name. */
  path: string;
  /** Of its action. */
  name: string;
  screen: ScreenComponent;
}

export function registerPageLink({ moduleName, path, name, screen }: PageLink): void {
  const { request, success, failure } = partnerLink(moduleName, name);

  function* openPage({ payload: { componentId, url, origin } }: PartnerRequest) {
    try {
      const props = webViewProps(deepLinkParse(url).query, commonOptions);
      const webViewUrl = fillPageAddress(props.webViewUrl, store.getState());
      if (!webViewUrl) throw new Error("The link names no page");
      yield* call(showWebView, componentId, screen, { ...props, webViewUrl }, origin);
      yield* put(success());
    } catch (error) {
      yield* put(failure(error));
    }
  }

  sagaRegistry.register(moduleName, "deeplinkSaga", function* deeplinkSaga() {
    yield* takeLatest(request, whilePresent(openPage));
  });
  deepLinkActionRegistry.register(null, `${moduleName}/${path}`, request);
}
