import { act, fireEvent, render, screen } from "@testing-library/react";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { initialTopBar } from "@/framework/wrappers/topBarOptions";
import { WindowProvider } from "@/platform/device/os";
import { mergeOptions, onNavigationEvent, registerScreen, setRoot } from "@/platform/navigation/navigation";
import { calls, simulate } from "@/platform/simulator";
import type { WebViewEvent, WebViewProps } from "@/platform/webView/WebView";
import type { ChatMessage } from "../types";
import { ChatbotWebViewScreen } from "./ChatbotPage";

/** The web view that the screen renders. `props` is undefined while there is none. */
const mockView = { props: undefined as WebViewProps | undefined, scripts: [] as string[], reload: jest.fn() };

jest.mock("@/platform/webView/WebView", () => ({
  WebView(props: WebViewProps) {
    const React = jest.requireActual("react");
    mockView.props = props;
    React.useImperativeHandle(props.ref, () => ({
      run: (script: string) => mockView.scripts.push(script),
      reload: mockView.reload,
      isFromForm: () => false,
      hasUnsentForm: () => false,
      hideError: () => false,
    }));
    React.useEffect(() => () => (mockView.props = undefined), []);
    return null;
  },
}));

const CHAT = "https://vimo-chatbot.jov.example/en?b=7&page_id=aG9tZQ";
const selectPrevTab = jest.fn();
const passed = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

function open(more: object = {}) {
  const onSent = jest.fn();
  ScreenIdStack.screenAppear("home");
  ScreenIdStack.screenAppear("live-chat-button/webView");
  const props = {
    ...ChatbotWebViewScreen.mapStateToProps({}),
    ...ChatbotWebViewScreen.mapDispatchToProps((() => undefined) as never),
    componentId: "Component1",
    mergeTopNavBarOptions: jest.fn(),
    topNavBarState: initialTopBar({ visible: false }),
    chatbotUrl: "https://vimo-chatbot.jov.example/en?b=${buildNumber}",
    buildNumber: "7",
    onResetSendChatbotInjectMessageToChatbotWebView: onSent,
    selectPrevTab,
    ...more,
  };
  const { rerender } = render(<ChatbotWebViewScreen {...props} />, { wrapper: WindowProvider });
  const change = (changed: object) => rerender(<ChatbotWebViewScreen {...Object.assign(props, changed)} />);
  const setQuestion = (message: ChatMessage | null) => change({ sendingChatbotInjectMessage: message });
  onSent.mockImplementation(() => setQuestion(null));
  return { change, setQuestion, onSent };
}

const event = (url = CHAT): WebViewEvent => ({ url, canGoBack: false });
function mayLoad(url: string): boolean | undefined {
  let isLoaded: boolean | undefined;
  act(() => {
    isLoaded = mockView.props?.onShouldStart?.({ ...event(url), navigationType: "click" });
  });
  return isLoaded;
}
const begin = () =>
  act(() => {
    mockView.props?.onLoadStart?.(event());
    mockView.props?.onNavigationState?.(event());
  });
async function load(): Promise<void> {
  begin();
  act(() => mockView.props?.onLoadEnd?.(event()));
  await passed(500);
}
async function postFromPage(action: string, payload?: unknown, more?: object): Promise<void> {
  act(() => mockView.props?.onMessage?.({ ...event(), data: JSON.stringify({ action, payload, ...more }) }));
  await passed(0);
}
const countPosted = (action: string) => mockView.scripts.filter((script) => script.includes(action)).length;
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockView.scripts = [];
  simulate({ buildSettings: { TRUSTED_HOSTS: "jov.example" } });
});
afterEach(() => jest.useRealTimers());

test("the chat stays open, and other pages open above it", async () => {
  simulate({ device: { os: "android" } });
  open();
  expect(mockView.props?.source.uri).toContain(CHAT);
  begin();
  const steps: [url: string, isLoaded: boolean, opened?: string][] = [
    [CHAT, true],
    ["https://vimo-chatbot.jov.example/other", false],
    ["https://vimo-chatbot.jov.example/part?source=chatbotFrame", true],
    ["https://www.jov.example/survey?source=chatbotFrame", true],
    ["https://evil.example/pin?source=chatbotFrame", false, "page"],
    ["about:blank", true],
    [`${CHAT}#end`, true],
    ["https://www.jov.example/a?b=c&d", false, "page"],
    ["https://vimo-chatbot.jov.example/news?srcvimobot=1", false, "page"],
    ["https://vimo-chatbot.jov.example/guide?vimofileext=pdf", false],
    ["http://[", false],
  ];
  for (const [url, isLoaded, origin] of steps) {
    const before = calls("links").length;
    expect([url, mayLoad(url)]).toEqual([url, isLoaded]);
    await passed(0);
    const links = calls("links").slice(before);
    expect(links.map(({ args }) => args[1])).toEqual(origin ? [origin] : []);
    for (const { args } of links) expect(new URL(String(args[0])).searchParams.get("url")).toBe(url);
  }

  press("Close");
  expect([selectPrevTab.mock.calls.length, mockView.props]).toEqual([1, undefined]);
  await passed(1000);
  expect(mayLoad(CHAT)).toBe(true);
  render(mockView.props?.renderError?.() ?? null, { wrapper: WindowProvider });
  press("RELOAD");
  expect(mockView.reload).toHaveBeenCalledTimes(1);
  expect([mayLoad(CHAT), mayLoad("https://vimo-chatbot.jov.example/other")]).toEqual([true, false]);
});

test.each<[end: string, endPage: () => unknown]>([
  ["loads again", begin],
  ["fails", () => act(() => mockView.props?.onError?.(event()))],
  ["crashes", () => act(() => mockView.props?.onTerminated?.(event()))],
])("back and close work again when a page that handles them %s", async (_end, endPage) => {
  open();
  await load();
  await postFromPage("@CUST/WEB_VIEW_MIDDLE_FRAME_HANDLING_BACK_AND_CLOSE_APPLY");
  await postFromPage("@CUST/SHOW_BACK_BUTTON");
  await postFromPage("@VIMO_JS/SET_NAV_TITLE", { title: "Claims" });
  expect(screen.getByRole("heading").textContent).toBe("Claims");
  press("Close");
  press("Back");
  expect([countPosted("CLOSE_WEBVIEW"), countPosted("BACK_WEBVIEW"), selectPrevTab.mock.calls.length]).toEqual([
    1, 1, 0,
  ]);

  endPage();
  await passed(1000);
  expect(screen.getByRole("heading").textContent).toBe("Ask Vimo");
  expect(screen.queryByRole("button", { name: "Back" })).toBeNull();
  press("Close");
  expect(selectPrevTab).toHaveBeenCalledTimes(1);
});

test("back and close work without a network, even if the page handles them", async () => {
  const { change } = open();
  await load();
  await postFromPage("@CUST/WEB_VIEW_MIDDLE_FRAME_HANDLING_BACK_AND_CLOSE_APPLY");
  change({ isOffline: true });
  press("Close");
  expect(selectPrevTab).toHaveBeenCalledTimes(1);
});

test("a chat that opened without a network loads once there is one, but not again after the next interruption", async () => {
  const { change } = open({ isOffline: true });
  begin();
  act(() => mockView.props?.onError?.(event()));
  change({ isOffline: false });
  expect(mockView.reload).toHaveBeenCalledTimes(1);
  await load();
  act(() => mockView.props?.onLoad?.(event()));
  change({ isOffline: true });
  change({ isOffline: false });
  expect(mockView.reload).toHaveBeenCalledTimes(1);
});

/** Opens the chat in the first of two tabs. Resolves with a function that selects a tab. */
async function openTab(): Promise<(index: number) => Promise<void>> {
  const componentIds: string[] = [];
  onNavigationEvent("componentDidAppear", ({ componentId }) => componentIds.push(componentId));
  registerScreen("chat", () => () => null);
  const stack = { children: [{ name: "chat" }] };
  setRoot({ bottomTabs: { id: "BottomTabs", children: [stack, stack] } });
  await passed(0);
  open({ componentId: componentIds[0] });
  await load();
  return async (currentTabIndex) => {
    mergeOptions("BottomTabs", { bottomTabs: { currentTabIndex } });
    await passed(0);
  };
}

test.each<[what: string, fail: () => void, isReplaced: boolean]>([
  ["returned an error", () => mockView.props?.onHttpError?.({ ...event(), status: 503 }), true],
  ["lost its connection", () => mockView.props?.onError?.(event()), false],
])("a page that %s has a reload button, and reloads by itself when the customer returns", async (...row) => {
  const [, fail, isReplaced] = row;
  const select = await openTab();
  const isShown = () => mockView.props !== undefined;
  const failAgain = () => {
    begin();
    act(fail);
    expect(isShown()).toBe(!isReplaced);
  };
  failAgain();
  if (!isReplaced) render(mockView.props?.renderError?.() ?? null, { wrapper: WindowProvider });
  press("RELOAD");
  expect([isShown(), mockView.reload.mock.calls.length]).toEqual([true, isReplaced ? 0 : 1]);
  failAgain();
  await select(1);
  await select(0);
  expect([isShown(), mockView.reload.mock.calls.length]).toEqual([true, isReplaced ? 0 : 2]);
});

test("a page that crashed in another tab reloads when the customer returns", async () => {
  const select = await openTab();
  await select(1);
  const place = ScreenIdStack.getCurrentScreenId();
  begin();
  // The customer is still in the other tab.
  expect(ScreenIdStack.getCurrentScreenId()).toBe(place);
  act(() => mockView.props?.onTerminated?.(event()));
  await passed(5000);
  expect(mockView.reload).not.toHaveBeenCalled();
  await select(0);
  expect(mockView.reload).toHaveBeenCalledTimes(1);
});

test("an untrusted chat can't dial a number from another tab", async () => {
  simulate({ buildSettings: { TRUSTED_HOSTS: "" } });
  const select = await openTab();
  begin();
  const dialled = async () => {
    const before = calls("links").length;
    mayLoad("tel:90001234");
    await passed(0);
    return calls("links").length > before;
  };
  await select(1);
  expect(await dialled()).toBe(false);
  await select(0);
  expect(await dialled()).toBe(true);
});

type Step = "load" | "ready" | "message" | "busy" | "idle";

test.each<[Step, Step, Step, ...Step[]]>([
  ["message", "ready", "load"],
  ["message", "load", "ready"],
  ["load", "ready", "message"],
  ["load", "ready", "busy", "message", "idle"],
])("a question reaches the page once, a second after %s, %s, %s", async (...steps) => {
  const { setQuestion, onSent } = open();
  const question = { text: "Sunday?", value: "sunday", other: 1 };
  const showBusy = (show: boolean) => postFromPage("vimo-loading-widget-update", undefined, { detail: { show } });
  const take: Record<Step, () => unknown> = {
    load: async () => {
      act(() => mockView.props?.onLoadEnd?.(event()));
      await passed(500);
    },
    ready: () => postFromPage("@CUST/BOT_CONNECTION_READY", true),
    message: () => act(() => setQuestion(question)),
    busy: () => showBusy(true),
    idle: () => showBusy(false),
  };
  begin();
  for (const step of steps) {
    await passed(2000);
    expect(countPosted("INJECT_MESSAGE")).toBe(0);
    await take[step]();
  }
  await passed(999);
  expect(countPosted("INJECT_MESSAGE")).toBe(0);
  await passed(5000);
  expect([countPosted("INJECT_MESSAGE"), onSent.mock.calls.length]).toEqual([1, 1]);
  expect(countPosted("other")).toBe(0);
});
