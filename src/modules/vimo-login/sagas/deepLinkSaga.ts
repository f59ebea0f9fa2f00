// Opens the login feature's own links: the settings before the sign-in, and the page that explains why the customer was
// refused.
import { call, select, takeLatest } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { navigate } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { isUntrusted } from "@/net/linkOrigins";
import { showWebView } from "@/src/shared/webPages/showWebView";
import { commonOptions, fillPageAddress, webViewProps } from "@/src/shared/webPages/webViewProps";
import { guarded } from "@/src/utils/guarded";
import { deepLinkToLoginFailureWebview, deepLinkToPreLoginProfile } from "../actions/deepLinkActions";
import { loginFailureWebViewBinding } from "../screens/loginFailureWebView";

function* openPreLoginProfile({ payload }: ReturnType<typeof deepLinkToPreLoginProfile>) {
  const screen = screenRegistry.getScreenByModuleScreen("vimo-profile", "preLoginProfile");
  yield* call(navigate, payload.componentId, screen?.component, "", { isHideBottomTabs: true });
}

function* openLoginFailurePage({ payload }: ReturnType<typeof deepLinkToLoginFailureWebview>) {
  const { componentId, url, origin } = payload;
  // On the page for refused customers, the back button signs them out. Untrusted links open an ordinary page instead.
  const screen = isUntrusted(origin) ? screenRegistry.getVimoWebViewScreen()?.component : loginFailureWebViewBinding;
  const props = webViewProps(deepLinkParse(url).query, commonOptions);
  const webViewUrl = fillPageAddress(props.webViewUrl, yield* select((state: RootState) => state));
  yield* call(showWebView, componentId, screen, { ...props, webViewUrl }, origin);
}

export function* deepLinkSaga() {
  yield* takeLatest(deepLinkToPreLoginProfile, guarded(openPreLoginProfile));
  yield* takeLatest(deepLinkToLoginFailureWebview, guarded(openLoginFailurePage));
}
