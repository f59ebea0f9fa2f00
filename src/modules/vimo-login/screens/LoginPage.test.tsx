// Tests the hosted sign-in with the real navigation and store. Its web page is simulated.
import { act, cleanup, fireEvent, screen } from "@testing-library/react";
import { logQueue } from "@/framework/log/LogQueue";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { reducerRegistry } from "@/framework/registries";
import { persistedReducerName } from "@/framework/store/savedState";
import { store } from "@/framework/store/storeIndex";
import { onNavigationEvent } from "@/platform/navigation/navigation";
import { calls, emit, simulate } from "@/platform/simulator";
import type { WebViewProps } from "@/platform/webView/WebView";
import { appendServerConfig } from "../definition";
import { LoginPage } from "./LoginPage";
import { launch, sent, show } from "./testPinScreen";

const mockPage = { props: {} as WebViewProps, goBack: jest.fn() };

jest.mock("@/platform/webView/WebView", () => ({
  WebView(props: WebViewProps) {
    mockPage.props = props;
    jest.requireActual("react").useImperativeHandle(props.ref, () => ({
      goBack: mockPage.goBack,
      run() {},
      hideError: () => false,
    }));
    return null;
  },
}));

const SIGN_IN = "https://id.jov.example/sign-in?lang=en";
const HOST = "app.jov.example:444";

const opened = bindScreenInfo(
  "vimo-login",
  "login",
)((props) => <LoginPage {...props} webViewUrl={SIGN_IN} loginUrl="/sign-in?" />);

async function open(...furtherScopes: string[]): Promise<void> {
  await launch();
  simulate({ buildSettings: { SIGN_IN_DOMAIN: "id.jov.example" } });
  store.dispatch(
    appendServerConfig({
      accessToken: { requestAccessTokenApiUrl: "https://tokens", redirectUri: HOST, scope: "vimo" },
      additionalAccessTokens: furtherScopes.map((scope) => ({
        scope,
        redirectUri: `${scope}.example`,
        pelmUri: `https://id.jov.example/${scope}`,
      })),
    }),
  );
  await show(opened);
}

/** Simulates that the page goes to an address. Returns false if the app prevents the load. */
function go(url: string): boolean {
  let mayLoad = true;
  act(() => {
    mayLoad = mockPage.props.onShouldStart?.({ url, navigationType: "other", canGoBack: true }) ?? true;
    if (mayLoad) mockPage.props.onNavigationState?.({ url, canGoBack: true });
  });
  return mayLoad;
}

/** The payloads of the actions with which the screen hands over the codes and resets the PIN. */
const handedOver = () => sent.filter(({ type }) => type.includes("/authActions/")).map(({ payload }) => payload);

afterEach(() => {
  cleanup();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ["caught", "the expected one", `https://${HOST}/done?state=x.vimo.1&code=C`],
  ["loaded", "another host", "https://app.jov.example.evil.example/?state=vimo&code=C"],
  ["loaded", "a host that only begins with the expected one", `https://${HOST}.evil.example/?state=vimo&code=C`],
  ["loaded", "the expected host as a user name", `https://${HOST}@evil.example/?state=vimo&code=C`],
  ["loaded", "the expected host without its port", "https://app.jov.example/?state=vimo&code=C"],
  ["loaded", "another scope", `https://${HOST}/?state=wellness&code=C`],
  ["loaded", "no state", `https://${HOST}/?code=C`],
  ["loaded", "no code", `https://${HOST}/?state=vimo`],
])("a redirect is %s: %s", async (fate, _kind, url) => {
  await open();
  expect(go(url)).toBe(fate === "loaded");
  const authCodes = { code: "C", additionalAuthCodes: {} };
  expect(handedOver()).toEqual(fate === "caught" ? [{ url: "https://tokens", authCodes }, ""] : []);
});

test("the app gets the codes of all further scopes before it requests the tokens", async () => {
  await open("wellness", "tivara");
  go(`https://${HOST}/?state=vimo&code=1`);
  expect(mockPage.props.source.uri).toContain("https://id.jov.example/tivara");
  // A code only counts for its own scope.
  expect(go("https://tivara.example/?state=vimo&code=0")).toBe(true);
  expect(go("https://tivara.example/?state=tivara&code=2")).toBe(false);
  expect(mockPage.props.source.uri).toContain("https://id.jov.example/wellness");
  expect(handedOver()).toEqual([]);
  go("https://wellness.example/?state=wellness&code=3");
  const authCodes = { code: "1", additionalAuthCodes: { tivara: "2", wellness: "3" } };
  expect(handedOver()).toEqual([{ url: "https://tokens", authCodes }, ""]);
});

test.each<[what: string, meanwhile: () => void, codes: Record<string, string>, seconds: number]>([
  ["one of two", () => go("https://wellness.example/?state=wellness&code=2"), { wellness: "2" }, 5],
  ["all", () => undefined, {}, 10],
])("scopes that don't respond (%s) are skipped, with their late codes", async (_what, meanwhile, codes, seconds) => {
  await open("wellness", "tivara");
  jest.useFakeTimers();
  go(`https://${HOST}/?state=vimo&code=1`);
  act(() => jest.advanceTimersByTime(5000));
  expect(mockPage.props.source.uri).toContain("https://id.jov.example/wellness");
  meanwhile();
  act(() => jest.advanceTimersByTime(1000 * (seconds - 5)));
  const all = [{ url: "https://tokens", authCodes: { code: "1", additionalAuthCodes: codes } }, ""];
  expect(handedOver()).toEqual(all);
  expect(go("https://wellness.example/?state=wellness&code=3")).toBe(false);
  act(() => jest.advanceTimersByTime(60_000));
  expect(handedOver()).toEqual(all);
});

test.each([
  ["the current page again", "https://id.jov.example/registration?lang=en&step=2", "/registration?lang=zh&step=2"],
  ["the first page, if the current one names no language", "https://id.jov.example/login/B2C/post", "/sign-in?lang=zh"],
  ["nothing, once the first code has arrived", `https://${HOST}/?state=vimo&code=1`, "/wellness?lang=en"],
])("a new language loads %s", async (_what, url, expected) => {
  await open("wellness?lang=en");
  go(SIGN_IN);
  go(url);
  act(() => {
    reducerRegistry.register(persistedReducerName, "vimo-profile", () => ({ language: "zh" }));
    reducerRegistry.replaceReducers();
  });
  expect(mockPage.props.source.uri).toContain(`https://id.jov.example${expected}`);
});

test.each([
  [503, true],
  // The page itself explains what's wrong with the password.
  [401, false],
])("the app replaces a page with status %s by its own message: %s", async (status, isReplaced) => {
  await open();
  go(SIGN_IN);
  const { props } = mockPage;
  act(() => props.onHttpError?.({ url: SIGN_IN, canGoBack: false, status }));
  expect(screen.queryByText(/^Sorry, this page/) !== null).toBe(isReplaced);
  if (!isReplaced) return;
  fireEvent.click(screen.getByRole("button", { name: "RELOAD" }));
  expect([screen.queryByText(/^Sorry, this page/), mockPage.props === props]).toEqual([null, false]);
});

test("the status bar's text is dark on the identity provider's pages, and white on others", async () => {
  await open();
  const clock = () => calls("statusBar").at(-1)?.args[0];
  expect(clock()).toMatchObject({ style: "dark" });
  go("https://www.jov.example/registration");
  expect(clock()).toMatchObject({ style: "light" });
  go(SIGN_IN);
  expect(clock()).toMatchObject({ style: "dark" });
});

test("the back key closes the sign-in page, and on other pages goes back a page", async () => {
  await open();
  const commands: string[] = [];
  const end = onNavigationEvent("commandIssued", ({ name }) => commands.push(name));
  const back = async (url: string) => {
    go(url);
    await act(async () => {
      emit({ type: "back" });
      await new Promise((resolve) => setTimeout(resolve));
    });
    return [commands.includes("pop"), mockPage.goBack.mock.calls.length];
  };
  expect(await back("https://id.jov.example/help")).toEqual([false, 1]);
  expect(await back(SIGN_IN)).toEqual([true, 1]);
  end();
});

test.each([
  ["names pages", "id.jov.example/login/B2C/post?state=SECRET", "URL: https://id.jov.example/login/B2C/post"],
  ["names the expected host if a code arrives at another one", "app.jov.example/?state=vimo&code=SECRET", `is ${HOST}`],
])("the log %s, without codes and tokens", async (_what, url, line) => {
  await open();
  go(`https://${url}&nonce=SECRET#SECRET`);
  const log = logQueue.getAndRemoveLogs().map(({ message }) => message);
  expect(log.join()).toContain(line);
  expect(log.join()).not.toContain("SECRET");
});
