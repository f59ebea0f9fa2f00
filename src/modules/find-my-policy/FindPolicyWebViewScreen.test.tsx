// Tests how the app checks for a new policy after a visit to the page.

import { cleanup } from "@testing-library/react";
import { FETCH_USER_CONFIG_FROM_SERVER_REQUEST, POLICY_FOUND } from "@/framework/actionTypes";
import { navigate, pop } from "@/framework/navigation/navigationService";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { frontScreenId } from "@/platform/navigation/navigation";
import type { WebViewProps } from "@/platform/webView/WebView";
import { lockReducer } from "@/src/modules/main/reducers/lockReducer";
import { countSent, play, prepare, show } from "@/src/modules/main/testPhone";
import { screen } from "@/src/modules/main/testScreens";
import { localAuthPasscodeSuccess } from "@/src/shared/identity/actions/authActions";
import { webViewScreen } from "./webViewScreen";

const mockView = { props: {} as WebViewProps };
jest.mock("@/platform/webView/WebView", () => ({
  WebView(props: WebViewProps) {
    mockView.props = props;
    return null;
  },
}));

afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

const PAGE = "https://www.jov.example/find";

test.each<[what: string, visited: string[], found: number, fetched: number]>([
  ["has ended (phones report that twice)", [PAGE, "about:blank", "about:blank"], 1, 0],
  ["hasn't ended yet", [PAGE], 0, 1],
])("leaving a page that %s fetches the configuration once", async (_what, visited, found, fetched) => {
  prepare();
  reducerRegistry.register("system", "lock", lockReducer);
  reducerRegistry.replaceReducers();
  await show(screen("sample", "home"), webViewScreen);
  store.dispatch(localAuthPasscodeSuccess());
  await play(() => navigate(frontScreenId(), webViewScreen, "", { webViewUrl: PAGE }));
  for (const url of visited) await play(() => mockView.props.onNavigationState?.({ url, canGoBack: false }));
  await play(() => pop(frontScreenId()));
  expect([countSent(POLICY_FOUND), countSent(FETCH_USER_CONFIG_FROM_SERVER_REQUEST)]).toEqual([found, fetched]);
});
