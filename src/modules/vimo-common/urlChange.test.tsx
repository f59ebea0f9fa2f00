// Tests a page that asks the customer questions, from the link that opens it to the link that its answers open.

import { act, cleanup, screen } from "@testing-library/react";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { sagaRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import type { Origin } from "@/platform/links/links";
import { frontScreenId } from "@/platform/navigation/navigation";
import { calls, simulate } from "@/platform/simulator";
import type { WebViewProps } from "@/platform/webView/WebView";
import { play, prepare, show } from "@/src/modules/main/testPhone";
import { screen as emptyScreen } from "@/src/modules/main/testScreens";
import { deepLinkToUrlChangeWebView } from "./actions/deepLinkActions";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { urlChangeWebView } from "./screens/urlChangeWebView";

const mockView = { props: {} as WebViewProps };
jest.mock("@/platform/webView/WebView", () => ({
  WebView(props: WebViewProps) {
    mockView.props = props;
    return "the page";
  },
}));

const PAGE = "https://www.jov.example/questions";
const monitor = {
  "urlChangeMonitor.monitorQuery": "dob;gender",
  "urlChangeMonitor.isCloseWhenHitQuery": "true",
  "urlChangeMonitor.deepLink":
    "other://vimo-banner-routing?a=${dob}&b=${gender}&label=${label}&url=https://jov.hk/${dob}&c=${x}",
};

async function open(query: object, origin: Origin = "app"): Promise<void> {
  prepare();
  simulate({ buildSettings: { TRUSTED_HOSTS: "www.jov.example" } });
  sagaRegistry.register("vimo-common", "deepLink", deepLinkSaga);
  await show(emptyScreen("sample", "home"), urlChangeWebView);
  const url = `vivuzizersit://vimo-webview/urlChange?${new URLSearchParams({ url: PAGE, label: "Plan", isModal: "true", ...query })}`;
  await play(() => store.dispatch(deepLinkToUrlChangeWebView(frontScreenId(), url, origin)));
  act(() => mockView.props.onNavigationState?.({ url: PAGE, canGoBack: false }));
}
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

/** Resolves with true if the page may load this address. */
async function go(address: string): Promise<boolean | undefined> {
  let mayGo: boolean | undefined;
  await play(() => {
    mayGo = mockView.props.onShouldStart?.({ url: address, canGoBack: false, navigationType: "other" });
  });
  return mayGo;
}
const opened = () => calls("links").map(({ args: [url, origin] }) => ({ ...deepLinkParse(String(url)), origin }));
const isOpen = () => screen.queryByText("the page") !== null;

test("the first address with all answers closes the page and opens the link, once", async () => {
  await open(monitor);
  for (const query of ["", "?dob=1", "?dob=1&gender=", "#dob=1&gender=M"]) expect(await go(PAGE + query)).toBe(true);
  expect(opened()).toEqual([]);

  expect(await go(`${PAGE}?dob=1%262&gender=M&label=Trap`)).toBe(false);
  const query = { a: "1&2", b: "M", label: "Plan", url: "https://jov.hk/1%262", c: "${x}" };
  expect(opened()).toEqual([{ host: "vimo-banner-routing", pathname: "", query, origin: "page" }]);
  expect(isOpen()).toBe(false);
});

test("an untrusted link stays untrusted, even if its answers come from a trusted page", async () => {
  await open(monitor, "outside");
  await go(`${PAGE}?dob=1&gender=M`);
  expect(opened()).toMatchObject([{ host: "vimo-banner-routing", origin: "foreign" }]);
});

test("without a monitor, and for the app's own links, it works like any other web page", async () => {
  await open({ "urlChangeMonitor.monitorQuery": "" });
  expect(await go(`${PAGE}?dob=1&gender=M`)).toBe(true);
  expect(await go("vivuzizersit://vimo-home?dob=1&gender=M")).toBe(false);
  expect([opened(), isOpen()]).toEqual([[], true]);
});
