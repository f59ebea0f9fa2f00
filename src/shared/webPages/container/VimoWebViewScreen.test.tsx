import { act, fireEvent, render, screen } from "@testing-library/react";
import type { PropsWithChildren } from "react";
import { Provider } from "react-redux";
import { cancelWaits } from "@/framework/navigation/waits";
import type { Action, RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { initialTopBar, mergeTopBar } from "@/framework/wrappers/topBarOptions";
import { WindowProvider } from "@/platform/device/os";
import { PanelHost } from "@/platform/host/PanelHost";
import { onNavigationEvent, popTo, push, registerScreen, setRoot } from "@/platform/navigation/navigation";
import { calls, emit, simulate } from "@/platform/simulator";
import type { WebViewProps } from "@/platform/webView/WebView";
import { UserSession } from "@/src/shared/customer/UserSession";
import { SYSTEM_MESSAGE_ID } from "@/src/shared/messages/systemMessage";
import { PagePolicies } from "@/src/shared/policies/webPages/PagePolicies";
import { closeBanner } from "@/src/shared/policies/webPages/policyPages";
import { setPolicyPart } from "./policyPart";
import type { ContainerProps } from "./types";
import { VimoWebViewScreen } from "./VimoWebViewScreen";

/** The mocked web view: the props that it got from the screen, and the calls of its methods. */
const mockView = {
  props: {} as WebViewProps,
  scripts: [] as string[],
  reload: jest.fn(),
  goBack: jest.fn(),
  isFromForm: () => false,
  hasUnsentForm: () => false,
  hideError: jest.fn(() => false),
};

jest.mock("@/platform/webView/WebView", () => ({
  WebView(props: WebViewProps) {
    const { run, ...rest } = { ...mockView, run: (script: string) => mockView.scripts.push(script) };
    mockView.props = props;
    jest.requireActual("react").useImperativeHandle(props.ref, () => ({ ...rest, run }));
    return null;
  },
}));

setPolicyPart((screen) => new PagePolicies(screen));

const TRUSTED = "https://www.jov.example/home";
const FOREIGN = "https://partner.example/";

let actions: string[];
let commands: string[];
let endListening: () => void;

const Surroundings = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <WindowProvider>{children}</WindowProvider>
  </Provider>
);

function open(options: Partial<ContainerProps> = {}, state: RootState = {}) {
  const dispatch = ({ type }: Action) => actions.push(type.split("/").at(-1) ?? "");
  const props = {
    componentId: "Component1",
    webViewUrl: TRUSTED,
    mergeTopNavBarOptions: jest.fn(),
    ...VimoWebViewScreen.mapStateToProps(state),
    ...VimoWebViewScreen.mapDispatchToProps(dispatch as never),
    ...options,
  } as ContainerProps;
  const { rerender, unmount } = render(<VimoWebViewScreen {...props} />, { wrapper: Surroundings });
  return {
    unmount,
    async change(changed: Partial<ContainerProps>) {
      rerender(<VimoWebViewScreen {...Object.assign(props, changed)} />);
      await passed(0);
    },
  };
}

const isLoading = () => screen.queryByRole("progressbar") !== null;
const ran = (part: string) => mockView.scripts.filter((script) => script.includes(part)).length;
const passed = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const event = (url: string, canGoBack = false) => ({ url, canGoBack });

const start = (url = TRUSTED, more: Partial<Parameters<NonNullable<WebViewProps["onLoadStart"]>>[0]> = {}) =>
  act(() => {
    mockView.props.onLoadStart?.({ ...event(url), ...more });
    mockView.props.onNavigationState?.({ ...event(url), ...more });
  });
const end = () => act(() => mockView.props.onLoadEnd?.(event(TRUSTED)));
async function say(message: object, url = TRUSTED): Promise<void> {
  act(() => mockView.props.onMessage?.({ ...event(url), data: JSON.stringify(message) }));
  await passed(0);
}

/** Opens a screen for the page. `cover` opens another one on top. */
async function place() {
  const appeared: string[] = [];
  onNavigationEvent("componentDidAppear", ({ componentId }) => appeared.push(componentId));
  registerScreen("web", () => () => null);
  setRoot({ stack: { children: [{ name: "web" }] } });
  await passed(0);
  const [componentId = ""] = appeared;
  const move = async (command: () => unknown) => {
    command();
    await passed(0);
  };
  return {
    componentId,
    cover: () => move(() => push(componentId, { name: "web" })),
    hideError: () => move(() => popTo(componentId)),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockView.scripts = [];
  actions = [];
  commands = [];
  simulate({ buildSettings: { TRUSTED_HOSTS: "www.jov.example" } });
  endListening = onNavigationEvent("commandIssued", ({ name }) => commands.push(name));
});
afterEach(() => {
  endListening();
  jest.useRealTimers();
});

// ---- loading ----

test("one load has one end, however many the page reports", async () => {
  open();
  start();
  end();
  await passed(400);
  end();
  await passed(499);
  expect([isLoading(), ran("POP_STATE")]).toEqual([true, 0]);
  await passed(1);
  end();
  await passed(1000);
  expect([isLoading(), ran("POP_STATE")]).toEqual([false, 1]);
});

test("a page that never ends shows after a minute, counted from the last load", async () => {
  open();
  start();
  await passed(50_000);
  start();
  await passed(60_499);
  expect(isLoading()).toBe(true);
  await passed(1);
  expect(isLoading()).toBe(false);
});

test("a page that is there shows after 15 s, whatever of it is still missing", async () => {
  open();
  start();
  await passed(20_000);
  act(() => mockView.props.onArrive?.());
  await passed(15_499);
  expect(isLoading()).toBe(true);
  await passed(1);
  expect(isLoading()).toBe(false);
});

test("a form is covered until its answer, though Android tells of no load before its page is there", async () => {
  simulate({ device: { os: "android" } });
  open();
  start();
  act(() => mockView.props.onArrive?.());
  end();
  await passed(500);
  expect(isLoading()).toBe(false);
  act(() => mockView.props.onFormSent?.());
  // The bank has received the form, and redirects to a slow page.
  act(() => void mockView.props.onShouldStart?.({ ...event("https://bank.example/paid"), navigationType: "other" }));
  await passed(50_000);
  expect(isLoading()).toBe(true);
  end();
  await passed(500);
  expect(isLoading()).toBe(false);
});

test("steps in the history show no loading, failures take it away", async () => {
  open();
  start(TRUSTED, { navigationType: "backforward" });
  expect(isLoading()).toBe(false);
  start();
  act(() => mockView.props.onError?.(event(TRUSTED)));
  expect(isLoading()).toBe(false);
});

test("RELOAD loads the page again, and brings its address up to date", async () => {
  UserSession.initUserSession();
  const webViewUrl = "https://www.jov.example/eb/policy/e-health-card?id=P1-C1&dn=01";
  const { change } = open({ webViewUrl, policyNumber: "P1-C1" });
  const { uri } = mockView.props.source;
  start(uri);
  render(mockView.props.renderError?.() ?? null, { wrapper: WindowProvider });
  const reload = async () => {
    fireEvent.click(screen.getByRole("button", { name: "RELOAD" }));
    // Two presses in a shorter time count as one.
    await passed(1000);
  };
  await reload();
  expect(mockView.reload).toHaveBeenCalledTimes(1);

  closeBanner({ policyNumber: "P1-C1", certificateNumber: "C1", dependentNumber: "01" }, "e-health-card");
  await change({ language: "en" });
  expect(mockView.props.source.uri).toBe(uri);
  await reload();
  expect(mockView.props.source.uri).toBe(uri.replace("showStatus=true", "showStatus=false"));
  expect(mockView.reload).toHaveBeenCalledTimes(1);
});

test("a new token that comes with the end of a load doesn't keep the loading sign", async () => {
  const { change } = open();
  start();
  await act(async () => {
    mockView.props.onError?.(event(TRUSTED));
    await change({ token: "new" });
  });
  expect(isLoading()).toBe(false);
});

test("without a web address nothing loads, and without a top bar the network page leads back", () => {
  open({ webViewUrl: undefined });
  for (const name of ["RELOAD", "Back"]) screen.getByRole("button", { name });
});

// ---- back and close ----

test.each<[name: string, canGoBack: boolean, isModal: boolean, next: string | undefined, left: string[]]>([
  ["goes back in the page", true, false, FOREIGN, []],
  ["leaves when that led nowhere", true, false, `${TRUSTED}#end`, ["pop"]],
  ["leaves a first page", false, false, undefined, ["pop"]],
  ["leaves a first page over everything", false, true, undefined, ["dismissModal"]],
])("back %s", async (_name, canGoBack, isModal, next, left) => {
  open({ isModal });
  start(TRUSTED, { canGoBack });
  commands = [];
  await say({ action: "@VIMO_JS/NAV_BACK" });
  if (next) act(() => mockView.props.onNavigationState?.(event(next)));
  await passed(0);
  expect(mockView.goBack).toHaveBeenCalledTimes(canGoBack ? 1 : 0);
  expect(commands.filter((name) => name !== "mergeOptions")).toEqual(left);
});

test("back leaves a page that nobody sees for want of the network", async () => {
  const state = { system: { system: { isConnected: false } } } as RootState;
  const read = jest.spyOn(store, "getState").mockReturnValue(state as ReturnType<typeof store.getState>);
  open();
  start(TRUSTED, { canGoBack: true });
  await say({ action: "@VIMO_JS/NAV_BACK" });
  read.mockRestore();
  await passed(0);
  expect([mockView.goBack.mock.calls.length, commands.includes("pop")]).toEqual([0, true]);
});

test("back from an error leads to the page that is still there below it, with all that is written there", async () => {
  const showWithoutNetwork = jest.fn();
  open({ showWithoutNetwork });
  start();
  start(TRUSTED, { navigationType: "formsubmit" });
  act(() => mockView.props.onError?.(event(TRUSTED)));
  mockView.hideError.mockReturnValueOnce(true);
  fireEvent.click(screen.getByRole("button", { name: "Back" }));
  // `hideError` makes the web view report a step back. Many forms are sent to their own page's address, so the address
  // stays the same. That must not close the screen.
  start(TRUSTED, { navigationType: "backforward" });
  await passed(0);
  expect(showWithoutNetwork).toHaveBeenCalledTimes(1);
  expect([commands.includes("pop"), screen.queryByRole("button", { name: "Back" })]).toEqual([false, null]);
});

test("buttons that the page has hidden stay hidden when it leads on, and others follow it", async () => {
  let topNavBarState = initialTopBar();
  const mergeTopNavBarOptions: ContainerProps["mergeTopNavBarOptions"] = (_id, { topBar }) => {
    topNavBarState = mergeTopBar(topNavBarState, topBar);
  };
  const { change } = open({ isAutoHideTopbarBackButton: true, mergeTopNavBarOptions });
  const ids = () => [topNavBarState.leftButtons, topNavBarState.rightButtons].flat().map(({ id }) => id);
  const leadOn = async (canGoBack: boolean) => {
    await change({ topNavBarState });
    start(TRUSTED, { canGoBack });
  };
  await leadOn(true);
  expect(ids()).toEqual(["backBtn", "closeBtn"]);
  await say({ action: "@VIMO_JS/HIDE_CLOSE_BUTTON" });
  await leadOn(false);
  expect(ids()).toEqual([]);
  await leadOn(true);
  await say({ action: "@VIMO_JS/HIDE_BACK_BUTTON" });
  await leadOn(false);
  await leadOn(true);
  expect(ids()).toEqual([]);
  await say({ action: "@VIMO_JS/RESET_TOPBAR" });
  expect(ids()).toEqual(["backBtn", "closeBtn"]);
});

test("a page in a modal can't close what has been opened above it there", async () => {
  const { componentId, cover, hideError } = await place();
  open({ componentId, isModal: true });
  await cover();
  const close = async () => {
    commands = [];
    for (const name of ["NAV_BACK", "NAV_CLOSE"]) await say({ action: `@VIMO_JS/${name}` });
    return commands.filter((name) => name === "dismissModal").length;
  };
  expect(await close()).toBe(0);
  await hideError();
  expect(await close()).toBe(2);
});

test("full screen, which keeps the idle lock off, is for a page in view and ends with that", async () => {
  const { componentId, cover, hideError } = await place();
  const { unmount } = open({ componentId });
  start();
  const told = () => actions.splice(0).filter((type) => type.includes("FULL_SCREEN"));
  await cover();
  await say({ action: "@VIMO_JS/ENTER_FULL_SCREEN" });
  expect(told()).toEqual([]);
  for (const leave of [() => start(FOREIGN), cover, unmount]) {
    await hideError();
    await say({ action: "@VIMO_JS/ENTER_FULL_SCREEN" });
    await leave();
    expect(told()).toEqual(["ENTER_FULL_SCREEN", "EXIT_FULL_SCREEN"]);
  }
});

test("a page's links open nothing over another screen, even if it's trusted", async () => {
  const { componentId, cover, hideError } = await place();
  open({ componentId, webViewUrl: FOREIGN });
  start(FOREIGN);
  const opened = async () => {
    const before = calls("links").length;
    for (const url of ["tel:90001234", "wallet://pay", `${FOREIGN}legal`]) {
      act(() => void mockView.props.onShouldStart?.({ ...event(url), navigationType: "other" }));
    }
    await passed(0);
    return calls("links").length - before;
  };
  await cover();
  expect(await opened()).toBe(0);
  // iOS reports the next address while the old page's scripts still run.
  start(TRUSTED);
  expect(await opened()).toBe(0);
  await hideError();
  expect(await opened()).toBe(3);
});

// ---- documents ----

const PDF = "https://www.jov.example/leaflet.pdf";

async function follow(url: string): Promise<void> {
  act(() => void mockView.props.onShouldStart?.({ ...event(url), navigationType: "click" }));
  await passed(100);
}

test("the keyboard goes with a page that closes under it, and the tab bar comes back", () => {
  const { unmount } = open();
  act(() => emit({ type: "keyboard", height: 300 }));
  unmount();
  emit({ type: "keyboard", height: 0 });
  expect(actions.filter((name) => name.startsWith("KEYBOARD"))).toEqual(["KEYBOARD_SHOWED", "KEYBOARD_HIDDEN"]);
});

test.each([
  ["a link straight to it", false, ["pop"]],
  ["a page, which stays", true, []],
])("a document that was opened from %s", async (_from, hasPage, left) => {
  simulate({ http: { fetch: async () => new Response("%PDF") } });
  open({ webViewUrl: PDF });
  render(<PanelHost />);
  if (hasPage) act(() => mockView.props.onLoad?.(event(TRUSTED)));
  await follow(PDF);
  fireEvent.click(screen.getByRole("button", { name: "Close" }));
  await passed(0);
  expect(commands.filter((name) => name !== "mergeOptions")).toEqual(left);
});

test("a screen that came for a file alone closes with that", async () => {
  simulate({ http: { fetch: async () => new Response("%PDF") } });
  const { componentId } = await place();
  open({ componentId });
  render(<PanelHost />);
  act(() => mockView.props.onDownload?.(PDF));
  await passed(100);
  expect(commands).not.toContain("pop");
  fireEvent.click(screen.getByRole("button", { name: "Close" }));
  await passed(0);
  expect(commands).toContain("pop");
});

test("a screen that came for a file alone closes when Android has saved that", async () => {
  open({ componentId: (await place()).componentId });
  act(() => mockView.props.onDownload?.());
  await passed(0);
  expect(commands).toContain("pop");
});

test.each<[what: string, meanwhile: (cover: () => unknown) => unknown]>([
  ["another page lies over this one", (cover) => cover()],
  ["the customer has given it up", () => cancelWaits()],
])("a document stays closed when %s", async (_what, meanwhile) => {
  let send = (_reply: Response) => {};
  const reply = new Promise<Response>((resolve) => {
    send = resolve;
  });
  simulate({ http: { fetch: () => reply } });
  const { componentId, cover } = await place();
  open({ componentId, webViewUrl: PDF });
  await follow(PDF);
  await meanwhile(cover);
  await passed(10);
  // The screen was opened for the document only.
  expect(commands.filter((name) => name === "pop")).toHaveLength(1);
  send(new Response("%PDF"));
  await passed(100);
  expect(calls("documentViewer")).toEqual([]);
});

test("a screen whose address leads to a document closes when another page has come over it", async () => {
  const { componentId, cover } = await place();
  open({ componentId });
  await cover();
  await follow(PDF);
  expect([commands.filter((name) => name === "pop").length, calls("documentViewer")]).toEqual([1, []]);
});

test("a document that can't be had is told over its page, which stays", async () => {
  simulate({ dialogs: { alert: 0 }, http: { fetch: async () => new Response("", { status: 404 }) } });
  open();
  act(() => mockView.props.onLoad?.(event(TRUSTED)));
  await follow(PDF);
  expect(calls("dialogs")).toHaveLength(1);
  expect(mockView.props.source.uri).toContain(TRUSTED);
});

test("a screen for a document that can't be had says so, and tries again", async () => {
  simulate({ http: { fetch: async () => new Response("", { status: 404 }) } });
  open({ webViewUrl: PDF });
  await follow(PDF);
  const reload = screen.getByRole("button", { name: "RELOAD" });
  mockView.props = {} as WebViewProps;
  fireEvent.click(reload);
  expect(mockView.props.source.uri).toContain(PDF);
});

// ---- messages to the page ----

test.each([
  ["a trusted page", TRUSTED, {}, 1],
  ["a foreign page", FOREIGN, {}, 0],
  ["a page that a link gave a script", TRUSTED, { injectJs: "steal()" }, 0],
])("%s hears of a new token: %s %j", async (_name, url, options, times) => {
  const { change } = open(options);
  start(url);
  // Each renewal empties the token first.
  for (const token of ["", "new"]) await change({ token });
  expect(ran("@VIMO_JS/AUTH")).toBe(times);
});

test("a message waits for the page in view, and until that has loaded", async () => {
  const { componentId, cover, hideError } = await place();
  const { change } = open({ componentId });
  await cover();
  await change({ sendingPostMessage: { type: "UPDATED" } });
  expect(ran("UPDATED")).toBe(0);
  await hideError();
  expect(ran("UPDATED")).toBe(0);
  start();
  end();
  await passed(500);
  expect([ran("UPDATED"), actions.includes("SEND_POST_MESSAGE")]).toEqual([1, true]);
});

// ---- requests from the page ----

const policies = { mypolicy: [{ id: "P1" }], claims: [{ id: "P2" }] };
const state = {
  system: { lock: { unlocked: true } },
  "vimo-life": { policy: { policyListMap: policies } },
} as RootState;

test.each<[action: string, payload: object | undefined, body: object | undefined]>([
  ["GET_POLICY_NUMBER", undefined, { policyNumber: "P1-C1", onlyPolicyNumber: "P1" }],
  ["GET_POLICY_LIST", { featureName: "claims", storeType: "vimo-life" }, { policyList: policies.claims }],
  ["GET_POLICY_LIST", { featureName: "constructor", storeType: "vimo-life" }, { policyList: policies.mypolicy }],
  ["GET_POLICY_LIST", { featureName: "claims", storeType: "constructor" }, { policyList: [] }],
  ["GET_POLICY_LIST", undefined, undefined],
  ["UPLOAD_FILE", { featureName: "OTHER" }, undefined],
  ["POLICY_FOUND", undefined, undefined],
  ["constructor", {}, undefined],
])("%s of %j is answered with %j, and never for a foreign page", async (name, payload, body) => {
  const spy = jest.spyOn(store, "getState").mockReturnValue(state);
  open({ policyNumber: "P1-C1", onlyPolicyNumber: "P1" });
  const request = { action: `@VIMO_JS/${name}`, messageId: 7 };
  await say({ ...request, payload }, FOREIGN);
  expect(ran("RESPONSE")).toBe(0);
  await say({ ...request, payload });
  const reply = JSON.stringify({ action: "@VIMO_JS/RESPONSE", payload: { ...request, status: "OK", body } });
  expect(ran(JSON.stringify(reply))).toBe(body ? 1 : 0);
  spy.mockRestore();
});

const SECRET = "s3cret";
const customer = { profile: [{ englishName: SECRET }], policies: [{ policyNumber: SECRET }] };
const signedIn = {
  persistedReducer: { auth: { token: SECRET, refreshToken: SECRET, tokens: [SECRET], jovId: SECRET, expiresIn: 0 } },
  system: { system: { postLoginConfig: { consumerLogin: customer, preloadWebModuleConfig: { modules: [SECRET] } } } },
  "vimo-home-revamp": { customer: { customer } },
  "vimo-life": { policy: { policyListMap: { mypolicy: [{ id: SECRET }] } } },
  "aktivo-onboarding": { aktivo: { accessToken: SECRET } },
  "vimo-login": { config: { accessToken: { refreshAccessTokenApiUrl: "https://www.jov.example/tokens" } } },
  "vimo-webview": { config: { custStateApiUrl: "https://www.jov.example/customer-state" } },
} as unknown as RootState;

/**
 * Resolves with true for each request by which the customer's data get to the page, or to a service that the page makes
 * the app call.
 */
async function leaks(unlocked: boolean): Promise<Record<string, boolean>> {
  const state = { ...signedIn, system: { ...signedIn.system, lock: { unlocked } } } as RootState;
  const spy = jest.spyOn(store, "getState").mockReturnValue(state);
  const asked = jest.fn(async (..._request: unknown[]) => new Response(`[{"custValue":"${SECRET}"}]`));
  simulate({ http: { fetch: asked } });
  open({ corpWebCookieName: "uid" }, state);
  start();

  const found: Record<string, boolean> = {};
  const look = async (name: string, step: () => unknown) => {
    mockView.scripts = [];
    asked.mockClear();
    await step();
    await passed(1000);
    const told = JSON.stringify([mockView.scripts, calls("files"), asked.mock.calls]);
    found[name] = told.includes(SECRET);
  };
  await look("the end of the load", end);
  for (const [name, payload] of questions) {
    await look(name, () => say({ action: `@VIMO_JS/${name}`, payload }));
  }
  spy.mockRestore();
  return found;
}

const questions: [name: string, payload?: object][] = [
  ["READY"],
  ["REFRESH_TOKEN"],
  ["GET_CUSTOMER_LOGIN"],
  ["GET_WEB_USER_CONFIG"],
  ["GET_POLICY_LIST", { storeType: "vimo-life" }],
  ["GET_AKTIVO_CONFIG"],
  ["GET_CUST_STATE", { key: "a" }],
  ["SET_CUST_STATE", { key: "a", value: "b" }],
  ["DOWNLOAD_DOCUMENT", { url: "https://www.jov.example/generic/documents/a.pdf" }],
];

test.each([
  ["is open", true],
  ["is locked", false],
])("while the app %s, a trusted page gets the customer's things or none", async (_when, unlocked) => {
  const names = ["the end of the load", ...questions.map(([name]) => name)];
  expect(await leaks(unlocked)).toEqual(Object.fromEntries(names.map((name) => [name, unlocked])));
});

test.each([
  ['"success"', ["success"]],
  ["success", ["success"]],
  ['{"action":"@CUST/HIDE_SPEECH_POPUP"}', [{ action: "@CUST/HIDE_SPEECH_POPUP" }]],
  ["see @VIMO_JS", []],
  ["", []],
])("the page says %s, and the features hear %j", (data, heard) => {
  const webviewOnMessage = jest.fn();
  open({ webviewOnMessage });
  act(() => mockView.props.onMessage?.({ ...event(TRUSTED), data }));
  expect(webviewOnMessage.mock.calls.map(([{ message }]) => message)).toEqual(heard);
});

test("only the insurer's pages show messages in the app's looks", async () => {
  registerScreen(SYSTEM_MESSAGE_ID, () => () => null);
  open();
  const shown = async (url: string) => {
    commands = [];
    await say({ action: "@VIMO_JS/SHOW_SYSTEM_MESSAGE_OVERLAY", payload: { title: "You are blocked" } }, url);
    await passed(0);
    return commands.includes("showOverlay");
  };
  expect([await shown(FOREIGN), await shown(TRUSTED)]).toEqual([false, true]);
});

test("what isn't a text is none, so that nothing breaks that draws it", async () => {
  const mergeTopNavBarOptions = jest.fn();
  open({ mergeTopNavBarOptions });
  await say({ action: "@VIMO_JS/SET_RIGHT_BUTTON", payload: { icon: { name: "share" }, text: { en: "Share" } } });
  const [, { topBar }] = mergeTopNavBarOptions.mock.lastCall ?? [];
  expect(topBar.rightButtons).toEqual([{ id: "rightBtn", icon: undefined, text: "" }]);
});

test("a page that floods the app gets a few of its messages through, and after a pause all again", async () => {
  const webviewOnMessage = jest.fn();
  open({ webviewOnMessage });
  const flood = (data: string) =>
    act(() => {
      for (let count = 0; count < 3000; count++) mockView.props.onMessage?.({ ...event(TRUSTED), data });
    });
  flood("success");
  expect(webviewOnMessage).toHaveBeenCalledTimes(1);
  await passed(1000);
  expect(webviewOnMessage.mock.calls.length).toBeLessThan(200);

  const opened = () => calls("links").filter(({ name }) => name === "openUrl").length;
  const link = { action: "@VIMO_JS/GO_TO", payload: { url: "sample/detail" } };
  flood(JSON.stringify(link));
  await passed(1000);
  expect(opened()).toBe(5);
  await passed(1000);
  await say(link);
  expect(opened()).toBe(6);
});

test("a partner's page opens in a web view of its own, as a stranger's link", async () => {
  open({ externalLinks: [FOREIGN] });
  const request = { ...event(FOREIGN), navigationType: "click" as const };
  expect(mockView.props.onShouldStart?.(request)).toBe(false);
  const opened = calls("links").filter(({ name }) => name === "openUrl");
  expect(opened.map(({ args }) => args[1])).toEqual(["foreign"]);
});
