// Tests loads that fail, are redirected or return no page, with the events that the web views of phones report.
import { act, render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { Text } from "react-native";
import { calls } from "@/scripts/phone/native";
import { WebView, type WebViewHandle, type WebViewProps } from "./WebView";

const isIos = process.env.EXPO_OS === "ios";
const FIRST = "https://www.jov.example/a";
const NEXT = "https://www.jov.example/b";
const FOREIGN = "https://partner.example/";

const view = () => screen.UNSAFE_getByType("RNCWebView" as never);
const raise = (event: string, nativeEvent: object = {}) =>
  act(async () =>
    view().props[event]({
      nativeEvent: { url: FIRST, loading: false, canGoBack: false, ...nativeEvent },
      persist() {},
      isDefaultPrevented: () => false,
    }),
  );
const commands = () =>
  calls()
    .map(([name, script]) => [name.replace("RNCWebView.", ""), script])
    .filter(([name]) => !/^RNC|LockId/.test(String(name)));

function open(props: Partial<WebViewProps> = {}) {
  const page = createRef<WebViewHandle>();
  const events: string[] = [];
  const logEvent = (name: string) => () => events.push(name);
  render(
    <WebView
      ref={page}
      source={{ uri: FIRST }}
      onLoadStart={({ url }) => events.push(`start ${url}`)}
      onFormSent={logEvent("form")}
      onArrive={logEvent("arrive")}
      onLoadEnd={logEvent("end")}
      onMessage={logEvent("message")}
      onTyping={logEvent("typing")}
      onDownload={(url = "saved") => events.push(url)}
      {...props}
    />,
  );
  return { page, events };
}

async function ask(url: string, request: object = {}): Promise<unknown> {
  await raise("onShouldStartLoadWithRequest", {
    url,
    isTopFrame: true,
    navigationType: "click",
    lockIdentifier: 7,
    ...request,
  });
  return calls("RNCWebViewModule.shouldStartLoadWithLockIdentifier").at(-1)?.[1];
}

/** Ends a load. iOS: this event has a navigation type, too. */
const end = (url: string) =>
  raise("onLoadingFinish", { url, canGoBack: url !== FIRST, navigationType: isIos ? "other" : undefined });

/** Starts a load. Android only learns about a form from the app's script in the page. */
async function load(url: string, isForm = false): Promise<void> {
  if (isForm) await raise("onMessage", { data: "vimo-page-report:form" });
  else await ask(url);
  const navigationType = isIos ? (isForm ? "formsubmit" : "click") : undefined;
  await raise("onLoadingStart", { url, loading: true, canGoBack: url !== FIRST, navigationType });
}

test('a page has one start, at least one arrival, and one end, and a "#" link has none of them', async () => {
  const { events } = open();
  await load(FIRST);
  await raise("onLoadingProgress", { progress: 0.1, loading: true });
  expect(events.splice(0)).toEqual([`start ${FIRST}`, ...(isIos ? [] : ["arrive"])]);
  await raise("onLoadingProgress", { progress: 0.5, loading: true });
  await end(FIRST);
  expect(events.splice(0)).toEqual(isIos ? ["arrive", "arrive", "end"] : ["arrive", "end"]);

  // iOS also asks about another place in the same page. Android only reports it.
  await raise("onLoadingProgress", { progress: 1 });
  await raise("onLoadingStart", { url: `${FIRST}#terms`, navigationType: isIos ? "click" : undefined });
  expect(events).toEqual([]);
});

test('"http:" pages load from "https:", unless the site always redirects back', async () => {
  const unsafe = (url: string) => url.replace("https:", "http:");
  const asked: string[] = [];
  const onShouldStart = ({ url }: { url: string }) => asked.push(url) > 0;
  open({ source: { uri: unsafe(FIRST) }, onShouldStart });
  expect(view().props.newSource.uri).toBe(FIRST);
  await load(FIRST);
  // The first press gets no response, so the customer presses the link again.
  for (let presses = 0; presses < 2; presses += 1) {
    expect(await ask(unsafe(NEXT))).toBe(false);
    expect(commands().at(-1)).toEqual(["injectJavaScript", `location.href = "${NEXT}"; true;`]);
    expect(await ask(NEXT)).toBe(true);
  }
  let detours = 2;
  while (!(await ask(unsafe(NEXT))) && detours < 30) {
    detours += 1;
    // Android reports the end of a redirect, even if it wasn't followed.
    if (!isIos) await end(unsafe(NEXT));
  }
  expect(detours).toBe(20);
  await raise("onLoadingError", { url: unsafe(NEXT), code: -1, description: "" });
  expect(await ask(unsafe(NEXT))).toBe(false);
  expect(await ask("http://192.168.1.5:4000/a")).toBe(true);
  expect(asked.filter((url) => url.startsWith("http://www"))).toEqual([unsafe(NEXT)]);
});

test('iOS: a form goes to its own "http:" address, and a redirect after it to "https:"', async () => {
  if (!isIos) return;
  const UNSAFE = "http://www.jov.example/b";
  const form = { navigationType: "formsubmit" };
  open();
  await load(FIRST);
  await end(FIRST);
  expect(await ask(UNSAFE, form)).toBe(true);
  expect(await ask(NEXT, form)).toBe(true);
  await raise("onLoadingStart", { url: NEXT, loading: true, ...form });
  expect(await ask(UNSAFE, form)).toBe(false);
});

test("iOS: a load that returns a file ends, too", async () => {
  if (!isIos) return;
  const { events } = open();
  await load(FIRST);
  await end(FIRST);
  await load(NEXT);
  events.splice(0);
  await raise("onLoadingProgress", { progress: 1 });
  await raise("onFileDownload", { downloadUrl: `${NEXT}.ics` });
  expect(events).toEqual(["end", `${NEXT}.ics`]);
});

test("Android: a form's load ends when it returns a file or leads back into the app", async () => {
  if (isIos) return;
  const { events } = open({ onShouldStart: ({ url }) => url === FIRST });
  const post = (what: string) => raise("onMessage", { data: `vimo-page-report:${what}` });
  // There is no page yet, so the screen must be told about the file.
  await post("saved");
  expect(events.splice(0)).toEqual(["saved"]);
  await load(FIRST);
  await end(FIRST);
  events.splice(0);
  await post("form");
  await post("saved");
  await post("form");
  await ask("vimo://home");
  await post("form");
  await ask(FIRST);
  await ask("vimo://home");
  expect(events).toEqual(["form", "end", "form", "end", "form", "end"]);
});

test("iOS: frames load web addresses freely, and only ask about links that are pressed in them", async () => {
  // Android doesn't ask about frames.
  if (!isIos) return;
  const onShouldStart = jest.fn(() => false);
  open({ onShouldStart });
  const frame = { isTopFrame: false, navigationType: "other" };
  expect([await ask(`${NEXT}.pdf`, frame), await ask("tel:999", frame)]).toEqual([true, false]);
  expect(onShouldStart).not.toHaveBeenCalled();
  expect(await ask(`${NEXT}.pdf`, { isTopFrame: false })).toBe(false);
  expect(onShouldStart).toHaveBeenCalledTimes(1);
});

const goOn = ["injectJavaScript", `location.href = "${NEXT}"; true;`];

test.each<[what: string, isForm: boolean, ios: unknown[] | undefined, android: unknown[]]>([
  ["a link", false, goOn, ["reload", undefined]],
  // iOS: the page with the form is still there below the error, so the web view gets no command.
  ["a form", true, undefined, ["goBack", undefined]],
])("a page that fails after %s can be loaded again", async (_what, isForm, ios, android) => {
  const { page } = open();
  await load(FIRST);
  await end(FIRST);
  await load(NEXT, isForm);
  await raise("onLoadingError", { url: isIos ? FIRST : NEXT, canGoBack: !isIos, code: -6, description: "" });
  expect(page.current?.isFromForm()).toBe(isForm);
  act(() => page.current?.reload());
  expect(commands().at(-1)).toEqual(isIos ? ios : android);
});

test.each<[what: string, isForm: boolean, leave: "reload" | "hideError"]>([
  ["RELOAD after a form", true, "reload"],
  ["back after a form", true, "hideError"],
  ["back after a link", false, "hideError"],
])("iOS: %s shows the page again that is still there below the error", async (_what, isForm, leave) => {
  if (!isIos) return;
  const onNavigationState = jest.fn();
  const { page, events } = open({ onNavigationState, renderError: () => <Text>Error</Text> });
  const fail = async () => {
    await load(NEXT, isForm);
    await raise("onLoadingError", { code: -1001, description: "" });
  };
  await load(FIRST);
  await end(FIRST);
  await fail();
  expect([page.current?.hasUnsentForm(), screen.queryByText("Error") !== null]).toEqual([isForm, true]);

  events.splice(0);
  act(() => void page.current?.[leave]());
  expect(screen.queryByText("Error")).toBeNull();
  expect(commands()).toEqual([]);
  expect(events).toEqual([`start ${FIRST}`]);
  expect(onNavigationState).toHaveBeenLastCalledWith(expect.objectContaining({ url: FIRST }));
  // This page came from a link, so it can be loaded again without a question.
  expect([page.current?.isFromForm(), page.current?.hasUnsentForm(), page.current?.hideError()]).toEqual([
    false,
    false,
    false,
  ]);
  await fail();
  expect(screen.queryByText("Error")).not.toBeNull();
});

test.each([
  ["a link", false, NEXT],
  ["a form", true, FIRST],
])("a page from %s can be loaded again after its process has ended", async (_what, isForm, address) => {
  const { page } = open();
  await load(FIRST);
  await end(FIRST);
  await load(NEXT, isForm);
  await end(NEXT);
  const before = view();
  await raise(isIos ? "onContentProcessDidTerminate" : "onRenderProcessGone", { url: NEXT });
  act(() => page.current?.reload());
  expect(view() === before).toBe(isIos);
  if (isIos) expect(commands().at(-1)).toEqual(["reload", undefined]);
  // The old view can't be used any more, so there is a new one.
  else expect(view().props.newSource.uri).toBe(address);
});

test("Android: only the insurer's pages may ask for the position and the camera", async () => {
  // iOS asks the customer itself, for each page.
  if (isIos) return;
  open({ mayUseDevices: (url) => url !== FOREIGN });
  const mayAsk = () => view().props.geolocationEnabled;
  expect(mayAsk()).toBe(true);
  await ask(FOREIGN);
  expect(mayAsk()).toBe(false);
  await load(FOREIGN);
  await ask(NEXT);
  // The partner's page is still shown.
  expect(mayAsk()).toBe(false);
  await load(NEXT);
  expect(mayAsk()).toBe(true);
  await load(FOREIGN, true);
  expect(mayAsk()).toBe(false);
});

test("an address for an empty window opens in the page itself", () => {
  open();
  const document = { implementation: { createHTMLDocument: () => ({ write() {} }) } };
  const page = Object.assign(new EventTarget(), { document, location: { href: FIRST }, open: jest.fn() });
  const { open: openWindow } = page;
  new Function("window", view().props.injectedJavaScriptBeforeContentLoaded)(page);
  for (const address of [undefined, "", "about:blank"]) {
    const empty = page.open(address);
    empty.document.write("One moment");
    expect(page.location.href).toBe(FIRST);
    empty.location = NEXT;
    expect(page.location.href).toBe(NEXT);
    page.location.href = FIRST;
  }
  expect(openWindow).not.toHaveBeenCalled();
  page.open(FOREIGN, "_blank");
  expect(openWindow).toHaveBeenCalledWith(FOREIGN, "_blank");
});

test("the app's script reports typing, and a page's own messages are something else", async () => {
  const { events } = open();
  const post = (data: string) => raise("onMessage", { data });
  const window = Object.assign(new EventTarget(), { ReactNativeWebView: { postMessage: jest.fn() } });
  new Function("window", view().props.injectedJavaScriptBeforeContentLoaded)(window);
  const { postMessage } = window.ReactNativeWebView;
  for (const type of ["input", "keydown", "input"]) window.dispatchEvent(new Event(type));
  expect(postMessage).toHaveBeenCalledTimes(1);
  await post(postMessage.mock.calls[0][0]);
  await post("typing");
  await post("vimo-page-report:form");
  // iOS reports the form's load instead, when it begins.
  expect(events).toEqual(["typing", "message", ...(isIos ? [] : ["form"])]);
});
