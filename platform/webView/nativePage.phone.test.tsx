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
const tell = (event: string, nativeEvent: object = {}) =>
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
  const heard: string[] = [];
  const hear = (name: string) => () => heard.push(name);
  render(
    <WebView
      ref={page}
      source={{ uri: FIRST }}
      onLoadStart={({ url }) => heard.push(`start ${url}`)}
      onFormSent={hear("form")}
      onArrive={hear("arrive")}
      onLoadEnd={hear("end")}
      onMessage={hear("message")}
      onTyping={hear("typing")}
      onDownload={(url = "saved") => heard.push(url)}
      {...props}
    />,
  );
  return { page, heard };
}

async function ask(url: string, request: object = {}): Promise<unknown> {
  await tell("onShouldStartLoadWithRequest", {
    url,
    isTopFrame: true,
    navigationType: "click",
    lockIdentifier: 7,
    ...request,
  });
  return calls("RNCWebViewModule.shouldStartLoadWithLockIdentifier").at(-1)?.[1];
}

/** iOS: the end of a load has a type, too. */
const end = (url: string) =>
  tell("onLoadingFinish", { url, canGoBack: url !== FIRST, navigationType: isIos ? "other" : undefined });

/** Starts a load. Android only learns about a form from the page's own script. */
async function load(url: string, isForm = false): Promise<void> {
  if (isForm) await tell("onMessage", { data: "vimo-page-report:form" });
  else await ask(url);
  const navigationType = isIos ? (isForm ? "formsubmit" : "click") : undefined;
  await tell("onLoadingStart", { url, loading: true, canGoBack: url !== FIRST, navigationType });
}

test("a page has one start, one arrival or more, and an end, and a place in it has none", async () => {
  const { heard } = open();
  await load(FIRST);
  await tell("onLoadingProgress", { progress: 0.1, loading: true });
  expect(heard.splice(0)).toEqual([`start ${FIRST}`, ...(isIos ? [] : ["arrive"])]);
  await tell("onLoadingProgress", { progress: 0.5, loading: true });
  await end(FIRST);
  expect(heard.splice(0)).toEqual(isIos ? ["arrive", "arrive", "end"] : ["arrive", "end"]);

  // iOS also asks about another place in the same page. Android only reports it.
  await tell("onLoadingProgress", { progress: 1 });
  await tell("onLoadingStart", { url: `${FIRST}#terms`, navigationType: isIos ? "click" : undefined });
  expect(heard).toEqual([]);
});

test("a page whose address is unsafe comes from the safe one, unless that always leads back", async () => {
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
  await tell("onLoadingError", { url: unsafe(NEXT), code: -1, description: "" });
  expect(await ask(unsafe(NEXT))).toBe(false);
  expect(await ask("http://192.168.1.5:4000/a")).toBe(true);
  expect(asked.filter((url) => url.startsWith("http://www"))).toEqual([unsafe(NEXT)]);
});

test("an iPhone sends no form to another address than its page says, and follows where the answer leads", async () => {
  if (!isIos) return;
  const UNSAFE = "http://www.jov.example/b";
  const form = { navigationType: "formsubmit" };
  open();
  await load(FIRST);
  await end(FIRST);
  expect(await ask(UNSAFE, form)).toBe(true);
  expect(await ask(NEXT, form)).toBe(true);
  await tell("onLoadingStart", { url: NEXT, loading: true, ...form });
  expect(await ask(UNSAFE, form)).toBe(false);
});

test("what brings no page ends, too", async () => {
  if (!isIos) return;
  const { heard } = open();
  await load(FIRST);
  await end(FIRST);
  await load(NEXT);
  heard.splice(0);
  await tell("onLoadingProgress", { progress: 1 });
  await tell("onFileDownload", { downloadUrl: `${NEXT}.ics` });
  expect(heard).toEqual(["end", `${NEXT}.ics`]);
});

test("a form that Android has sent ends with a file, and with a payment's way back into the app", async () => {
  if (isIos) return;
  const { heard } = open({ onShouldStart: ({ url }) => url === FIRST });
  const say = (what: string) => tell("onMessage", { data: `vimo-page-report:${what}` });
  // There is no page yet, so the screen must be told about the file.
  await say("saved");
  expect(heard.splice(0)).toEqual(["saved"]);
  await load(FIRST);
  await end(FIRST);
  heard.splice(0);
  await say("form");
  await say("saved");
  await say("form");
  await ask("vimo://home");
  await say("form");
  await ask(FIRST);
  await ask("vimo://home");
  expect(heard).toEqual(["form", "end", "form", "end", "form", "end"]);
});

test("frames load what a page can show, and only links that are pressed in them are asked about", async () => {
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
  // iOS has no command for this: it shows the previous page again.
  ["a form", true, undefined, ["goBack", undefined]],
])("a page that fails after %s can be loaded again", async (_what, isForm, ios, android) => {
  const { page } = open();
  await load(FIRST);
  await end(FIRST);
  await load(NEXT, isForm);
  await tell("onLoadingError", { url: isIos ? FIRST : NEXT, canGoBack: !isIos, code: -6, description: "" });
  expect(page.current?.isFromForm()).toBe(isForm);
  act(() => page.current?.reload());
  expect(commands().at(-1)).toEqual(isIos ? ios : android);
});

test.each<[what: string, isForm: boolean, leave: "reload" | "uncover"]>([
  ["RELOAD after a form", true, "reload"],
  ["back after a form", true, "uncover"],
  ["back after a link", false, "uncover"],
])("%s shows the page again that an iPhone still has below the error", async (_what, isForm, leave) => {
  if (!isIos) return;
  const onNavigationState = jest.fn();
  const { page, heard } = open({ onNavigationState, renderError: () => <Text>Error</Text> });
  const fail = async () => {
    await load(NEXT, isForm);
    await tell("onLoadingError", { code: -1001, description: "" });
  };
  await load(FIRST);
  await end(FIRST);
  await fail();
  expect([page.current?.hasUnsentForm(), screen.queryByText("Error") !== null]).toEqual([isForm, true]);

  heard.splice(0);
  act(() => void page.current?.[leave]());
  expect(screen.queryByText("Error")).toBeNull();
  expect(commands()).toEqual([]);
  expect(heard).toEqual([`start ${FIRST}`]);
  expect(onNavigationState).toHaveBeenLastCalledWith(expect.objectContaining({ url: FIRST }));
  // This page came from a link, so it can be loaded again without a question.
  expect([page.current?.isFromForm(), page.current?.hasUnsentForm(), page.current?.uncover()]).toEqual([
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
])("a page from %s whose process has ended can be loaded again", async (_what, isForm, address) => {
  const { page } = open();
  await load(FIRST);
  await end(FIRST);
  await load(NEXT, isForm);
  await end(NEXT);
  const before = view();
  await tell(isIos ? "onContentProcessDidTerminate" : "onRenderProcessGone", { url: NEXT });
  act(() => page.current?.reload());
  expect(view() === before).toBe(isIos);
  if (isIos) expect(commands().at(-1)).toEqual(["reload", undefined]);
  // The old view can't be used any more, so there is a new one.
  else expect(view().props.newSource.uri).toBe(address);
});

test("only the insurer's pages may ask for position and camera", async () => {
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

test("what a page puts into an empty window comes in its own place", () => {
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

test("the page's own script reports keys, and what the page says is something else", async () => {
  const { heard } = open();
  const say = (data: string) => tell("onMessage", { data });
  const window = Object.assign(new EventTarget(), { ReactNativeWebView: { postMessage: jest.fn() } });
  new Function("window", view().props.injectedJavaScriptBeforeContentLoaded)(window);
  const { postMessage } = window.ReactNativeWebView;
  for (const type of ["input", "keydown", "input"]) window.dispatchEvent(new Event(type));
  expect(postMessage).toHaveBeenCalledTimes(1);
  await say(postMessage.mock.calls[0][0]);
  await say("typing");
  await say("vimo-page-report:form");
  // iOS reports the form's load instead, when it begins.
  expect(heard).toEqual(["typing", "message", ...(isIos ? [] : ["form"])]);
});
