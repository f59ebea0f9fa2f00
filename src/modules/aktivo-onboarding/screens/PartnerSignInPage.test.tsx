import { act, render } from "@testing-library/react";
import { actionRegistry } from "@/framework/registries";
import { WindowProvider } from "@/platform/device/os";
import * as navigation from "@/platform/navigation/navigation";
import { calls, simulate } from "@/platform/simulator";
import type { WebViewProps } from "@/platform/webView/WebView";
import { AktivoWebViewScreen } from "./PartnerSignInPage";

const mockView = { props: {} as WebViewProps };

jest.mock("@/platform/webView/WebView", () => ({
  WebView(props: WebViewProps) {
    mockView.props = props;
    return null;
  },
}));

const CONNECTED = "https://tracker.example/connected";
const REFUSED = "https://tracker.example/not-connected";
const SIGN_IN = `https://partner.example/sign-in?redirect_uri=${CONNECTED}`;

/** The screen's actions, in order: it closes itself, changes the tab, or reports the connection. */
let events: string[];
let screen: AktivoWebViewScreen | null;

function open(more: object = {}): void {
  const props = {
    ...AktivoWebViewScreen.mapStateToProps({}),
    ...AktivoWebViewScreen.mapDispatchToProps((() => undefined) as never),
    componentId: "Component1",
    mergeTopNavBarOptions: jest.fn(),
    topNavBarState: { visible: false } as never,
    webViewUrl: SIGN_IN,
    device: "Fitbit",
    redirectURLSuccess: CONNECTED,
    redirectURLError: REFUSED,
    redirectInNewTabRegex: [],
    selectPrevTab: () => events.push("other tab"),
    connectDeviceSuccess: (device?: string) => events.push(`${device} connected`),
    connectDeviceFail: (device?: string) => events.push(`${device} not connected`),
    ...more,
  };
  render(
    <AktivoWebViewScreen
      {...props}
      ref={(mounted) => {
        screen = mounted;
      }}
    />,
    { wrapper: WindowProvider },
  );
}

/** Reports the address twice, as web views do: when it begins to load, and when it has loaded. */
const visit = (url: string) =>
  act(async () => {
    for (let time = 0; time < 2; time += 1) mockView.props.onNavigationState?.({ url, canGoBack: false });
  });

const leaving = (what: string) => async () => {
  await Promise.resolve();
  events.push(what);
};

beforeEach(() => {
  events = [];
  jest.spyOn(navigation, "pop").mockImplementation(leaving("pop"));
  jest.spyOn(navigation, "dismissModal").mockImplementation(leaving("dismiss"));
  jest.spyOn(window, "open").mockReturnValue(null);
  jest.spyOn(console, "warn").mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test.each<[string, string[], object, string[]]>([
  ["signs in", [SIGN_IN, `${CONNECTED}?state=1`], {}, ["pop", "Fitbit connected"]],
  ["refuses", [SIGN_IN, `${REFUSED}?state=1`], {}, ["pop", "Fitbit not connected"]],
  [
    "signs in, and the page ends at 'https:' instead of the agreed 'http:'",
    [SIGN_IN, `${CONNECTED}?state=1`],
    { redirectURLSuccess: CONNECTED.replace("https:", "http:") },
    ["pop", "Fitbit connected"],
  ],
  ["signs in on a modal", [CONNECTED], { isModal: true }, ["dismiss", "Fitbit connected"]],
  ["is still signing in", [SIGN_IN, "https://partner.example/password"], {}, []],
  ["can't finish without an end address", [SIGN_IN, CONNECTED], { redirectURLSuccess: "", redirectURLError: "" }, []],
])("the customer %s", async (_what, addresses, props, expected) => {
  open(props);
  for (const address of addresses) await visit(address);
  expect(events).toEqual(expected);
});

const openedTabs = () => calls("links").map(({ args }) => args[0]);

test.each<[string, readonly string[], missingApps: string[], tabs: string[], string[]]>([
  ["opens in the phone's browser", ["(", "partner\\.example"], [], [SIGN_IN], ["pop"]],
  ["stays in the app if there is no browser", ["partner\\.example"], ["https"], [], []],
])("a sign-in that doesn't allow web views %s", async (_what, redirectInNewTabRegex, missingApps, tabs, expected) => {
  simulate({ links: { missingApps } });
  open({ redirectInNewTabRegex });
  await visit(SIGN_IN);
  expect([openedTabs(), events]).toEqual([tabs, expected]);
});

test.each<[string, () => unknown, selected: number, unselected: number, object, string[]]>([
  ["the close button", () => screen?.handleClosePress(), 0, 1, {}, ["pop", "Fitbit not connected"]],
  ["the back key", () => screen?.handleBackPress(), 0, 1, {}, ["other tab"]],
  ["the back key with no other tab", () => screen?.handleBackPress(), 0, 0, {}, ["pop", "Fitbit not connected"]],
  [
    "the back key over the tabs",
    () => screen?.handleBackPress(),
    0,
    1,
    { isModal: true },
    ["dismiss", "Fitbit not connected"],
  ],
])("%s leaves the partner's page", async (_what, press, selected, unselected, props, expected) => {
  actionRegistry.register(null, "getSelectedTabIndex", () => selected);
  actionRegistry.register(null, "getUnselectedTabIndex", () => unselected);
  open(props);
  await act(async () => void press());
  expect(events).toEqual(expected);
});

test("the partner's page doesn't close a screen above it, and can be closed afterwards", async () => {
  const isCovered = jest.spyOn(navigation, "isCovered").mockReturnValue(true);
  open();
  await act(async () => screen?.handleClosePress());
  expect(events).toEqual([]);
  isCovered.mockReturnValue(false);
  await act(async () => screen?.handleClosePress());
  expect(events).toEqual(["pop", "Fitbit not connected"]);
});
