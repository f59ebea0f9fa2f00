import { act, render, screen } from "@testing-library/react";
import type { RootState } from "@/framework/state";
import { initialTopBar, type TopBarState } from "@/framework/wrappers/topBarOptions";
import { WindowProvider } from "@/platform/device/os";
import { currentTree, push, registerScreen, setRoot } from "@/platform/navigation/navigation";
import { simulate } from "@/platform/simulator";
import type { WebViewProps } from "@/platform/webView/WebView";
import { setMessageToCmsWebview } from "./actions";
import { CMSWebView, mapDispatchToProps, mapStateToProps } from "./CMSWebView";
import { webviewReducer } from "./webviewReducer";

/** The web view that the screen renders: its props, and the scripts that the screen has run in it. */
const mockView = { props: {} as WebViewProps, scripts: [] as string[] };

jest.mock("@/platform/webView/WebView", () => ({
  WebView(props: WebViewProps) {
    mockView.props = props;
    const run = (script: string) => mockView.scripts.push(script);
    jest.requireActual("react").useImperativeHandle(props.ref, () => ({ run, hideError: () => false }));
    return null;
  },
}));

const PAGE = "https://content.jov.example/en/stairs";
const bar = initialTopBar();
const event = (url = PAGE) => ({ url, canGoBack: true });

let state: RootState;
let dispatched: string[];

const webview = (...actions: { type: string }[]) =>
  actions.reduce(webviewReducer, state["vimo-cms"]?.webview ?? webviewReducer(undefined, { type: "" }));

function open(topNavBarState: TopBarState = bar) {
  const link = { componentId: "Page", webViewUrl: "/stairs", mergeTopNavBarOptions: jest.fn(), topNavBarState };
  const dispatch = ({ type }: { type: string }) => dispatched.push(type);
  const element = (more: object) => {
    const props = {
      ...link,
      ...mapStateToProps(state),
      ...mapDispatchToProps(dispatch as never),
    };
    return <CMSWebView {...(props as never as CMSWebView["props"])} {...more} />;
  };
  const { rerender } = render(element({}), { wrapper: WindowProvider });
  return (changes: RootState, more = {}) => {
    state = { ...state, ...changes };
    rerender(element(more));
  };
}

const backButton = () => screen.queryByLabelText("Back");

beforeEach(() => {
  simulate({ buildSettings: { TRUSTED_HOSTS: "jov.example" } });
  mockView.scripts = [];
  dispatched = [];
  const config = { baseUrl: "https://content.jov.example/${language}", initHideTopBarRegex: "/news" };
  state = { "vimo-cms": { config } } as RootState;
});

test("a new token doesn't load the page again", () => {
  const change = open();
  const { source } = mockView.props;
  change({}, { token: "renewed" });
  expect(mockView.props.source).toBe(source);
});

test("the page only gets messages that were sent while it's open, and each once", () => {
  const withMessage = (type: string) => ({
    "vimo-cms": { ...state["vimo-cms"], webview: webview(setMessageToCmsWebview({ type })) },
  });
  state = { ...state, ...withMessage("EARLIER") };
  const change = open();
  change(withMessage("CAMPAIGN_ENROLLED"));
  change({}, { token: "renewed" });
  expect(mockView.scripts).toEqual([expect.stringContaining("CAMPAIGN_ENROLLED")]);
  expect(dispatched).toEqual([expect.stringContaining("UNSET_MESSAGE")]);
});

test.each([
  ["a bar with a back button", bar, false],
  ["a bar without buttons", { ...bar, leftButtons: [] }, true],
  ["a bar with only SKIP", { ...bar, leftButtons: [], rightButtons: [{ id: "skipBtn", text: "Skip" }] }, true],
  ["a white bar", { ...bar, safeAreaOnly: true }, true],
  ["a hidden bar", { ...bar, visible: false }, true],
])("a page that fails has its own back button if the top bar has none: %s", (_what, topBar, hasButton) => {
  open(topBar);
  expect(backButton()).toBeNull();
  act(() => mockView.props.onError?.(event()));
  expect(backButton() !== null).toBe(hasButton);
  act(() => mockView.props.onLoad?.(event(`${PAGE}/before`)));
  expect(backButton()).toBeNull();
});

test("a page under another screen closes itself, not that screen", async () => {
  registerScreen("page", () => () => null);
  await setRoot({ stack: { children: [{ name: "page" }] } });
  const stack = () => currentTree().tabs[0] ?? [];
  const componentId = await push(stack()[0]?.id ?? "", { name: "page" });
  open()({}, { componentId });
  const close = () =>
    act(() => mockView.props.onMessage?.({ ...event(), data: JSON.stringify({ action: "@VIMO_JS/NAV_CLOSE" }) }));
  const above = await push(componentId, { name: "page" });
  close();
  expect(stack().map(({ id }) => id)).toEqual([stack()[0]?.id, above]);
});
