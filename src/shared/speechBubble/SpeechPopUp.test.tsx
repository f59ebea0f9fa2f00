import { act, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { webviewClosing } from "@/framework/sharedActions";
import { store } from "@/framework/store/storeIndex";
import { setTabList } from "@/framework/system/appActions";
import { navigationReducer } from "@/framework/system/navigationReducer";
import * as actions from "@/framework/system/speechBubbleActions";
import { navComponentDidAppear } from "@/framework/system/systemActions";
import { systemReducer } from "@/framework/system/systemReducer";
import type { SpeechBubbleItem } from "@/framework/system/types";
import { calls } from "@/platform/simulator";
import { sendPostMessageToWebView } from "@/src/shared/webPages/actions/navAction";
import { SpeechPopUp } from "./SpeechPopUp";
import { SpeechPopUpDisplayHandler } from "./SpeechPopUpDisplayHandler";
import { trackSpeechBubbleFirebase } from "./trackSpeechBubbleFirebase";

const scheme = "vivuzizersit";
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const isShown = () => screen.queryByText("Hello") !== null;
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
const opened = () => calls("links").map(({ args }) => args[0]);

const events = { onClose: jest.fn(), onAutoAppear: jest.fn(), onAutoDisappear: jest.fn() };
let dispatch: jest.SpyInstance;

beforeEach(() => {
  resetForTests();
  jest.useFakeTimers();
  jest.clearAllMocks();
  dispatch = jest.spyOn(store, "dispatch");
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

async function show(fields: SpeechBubbleItem = {}, language = "en") {
  const banner = { pageID: "home", startDate: "1", content: "Hello", ...fields };
  const draw = (extra = {}) => <SpeechPopUp bannerContent={banner} language={language} {...events} {...extra} />;
  const { rerender } = render(draw());
  await pass(1000);
  return { banner, redraw: (extra: object) => rerender(draw(extra)) };
}

test.each([
  [undefined, 1000],
  [0.5, 1000],
  [3, 3000],
  ["3", 3000],
])("a bubble with appearAfterSecond %p appears after %i ms", async (appearAfterSecond, ms) => {
  render(<SpeechPopUp bannerContent={{ content: "Hello", appearAfterSecond }} language="en" />);
  await pass(ms - 1);
  expect(isShown()).toBe(false);
  await pass(1);
  expect(isShown()).toBe(true);
});

test.each([
  [132, false],
  [133, true],
])("a bubble with a maximum height of %i is shown: %s", async (maxHeight, hasRoom) => {
  render(<SpeechPopUp bannerContent={{ content: "Hello" }} language="en" maxHeight={maxHeight} />);
  await pass(1000);
  expect(isShown()).toBe(hasRoom);
});

test("a bubble that can't be rendered doesn't affect the page, and the next one is shown", async () => {
  jest.spyOn(console, "error").mockImplementation(() => undefined);
  const { redraw } = await show({ content: { en: "Odd" } as never });
  expect([isShown(), events.onAutoAppear.mock.calls.length]).toEqual([false, 1]);
  redraw({ bannerContent: { content: "Hello" } });
  await pass(1000);
  expect(isShown()).toBe(true);
});

test("a bubble disappears by itself, and appears again only after a change", async () => {
  const { redraw } = await show({ dismissAfterSecond: "5" });
  expect(dispatch.mock.calls).toEqual([[trackSpeechBubbleFirebase("DO YOU KNOW|Hello", "display")]]);
  await pass(4999);
  redraw({ onAutoAppear: jest.fn() });
  expect(isShown()).toBe(true);
  await pass(1);
  expect(isShown()).toBe(false);
  await pass(60_000);
  expect(events.onAutoAppear).toHaveBeenCalledTimes(1);
  expect(events.onAutoDisappear).toHaveBeenCalledTimes(1);

  redraw({ display: false });
  redraw({ display: true });
  await pass(999);
  expect(isShown()).toBe(false);
  await pass(1);
  expect(isShown()).toBe(true);
});

test.each([
  ["Close", "close icon", "2", "2"],
  ["Not now", "Not now", undefined, "forever"],
])("a press on %s closes the bubble", async (button, reported, closeMode, mode) => {
  const { banner } = await show({ closeText: "Not now", closeMode });
  press(button);
  expect(isShown()).toBe(false);
  expect(events.onClose).toHaveBeenCalledWith("home-1", mode, banner);
  expect(dispatch).toHaveBeenLastCalledWith(trackSpeechBubbleFirebase("DO YOU KNOW|Hello", "click", reported, ""));
});

test.each([
  ["vimo-eb/claim?name=[[#name#]]", [`${scheme}://vimo-eb/claim?name=%5B%5B%23name%23%5D%5D`]],
  [
    "https://x.hk/a?label=Claims",
    [`${scheme}://vimo-webview?url=https%3A%2F%2Fx.hk%2Fa%3Flabel%3DClaims&label=Claims&isHideBottomTabs=true`],
  ],
  ["VIMO_WEBVIEW_POST_MSG:hide", []],
  ["", []],
])("the link %p opens %j", async (landingUrl, expected) => {
  await show({ buttonText: "Go", landingUrl });
  dispatch.mockClear();
  press("Go");
  await pass(0);
  expect(opened()).toEqual(expected);
  const click = trackSpeechBubbleFirebase("DO YOU KNOW|Hello", "click", "Go");
  const message = sendPostMessageToWebView("hide");
  const sent = dispatch.mock.calls.map(([action]) => action);
  expect(sent).toEqual(landingUrl ? [click, ...(expected.length ? [] : [message])] : []);
});

test("a second link within a second opens after that second", async () => {
  await show({ buttonText: "One", landingUrl: "a/1", buttonText2: "Two", landingUrl2: "a/2" });
  press("One");
  press("Two");
  await pass(999);
  expect(opened()).toEqual([`${scheme}://a/1`]);
  await pass(1);
  expect(opened()).toEqual([`${scheme}://a/1`, `${scheme}://a/2`]);
});

test("after its page has closed, a bubble doesn't appear, disappear or open a link", async () => {
  const links = { buttonText: "One", landingUrl: "a/1", buttonText2: "Two", landingUrl2: "a/2" };
  const banner = { content: "Hello", dismissAfterSecond: 5, ...links };
  const draw = () => render(<SpeechPopUp bannerContent={banner} language="en" {...events} />);
  const early = draw();
  await pass(999);
  early.unmount();
  await pass(1000);
  expect(events.onAutoAppear).not.toHaveBeenCalled();

  const late = draw();
  await pass(1000);
  press("One");
  press("Two");
  late.unmount();
  await pass(5000);
  expect(opened()).toEqual([`${scheme}://a/1`]);
  expect(events.onAutoDisappear).not.toHaveBeenCalled();
});

test("a press on the bubble doesn't reach the elements around it", async () => {
  const outer = jest.fn();
  render(
    // biome-ignore lint/a11y: stands for a touchable of the app
    <div onClick={outer}>
      <SpeechPopUp bannerContent={{ content: "Hello" }} language="zh" />
    </div>,
  );
  await pass(1000);
  fireEvent.click(screen.getByText("Hello"));
  fireEvent.click(screen.getByText("你知道嗎?"));
  expect(outer).not.toHaveBeenCalled();
});

test("each page shows its own bubble, but not while tabs switch, or after it was closed", async () => {
  reducerRegistry.register("system", "system", systemReducer);
  reducerRegistry.register("system", "navigation", navigationReducer);
  reducerRegistry.register("vimo-my-privileges", "privileges", () => ({ tabState: "offers" }));
  reducerRegistry.replaceReducers();
  const send = (action: object) => act(() => void store.dispatch(action as never));
  const bubble = (pageID: string, content: string) => ({ pageID, startDate: "1", bubbleSwitch: true, content });
  render(
    <Provider store={store}>
      <SpeechPopUpDisplayHandler />
    </Provider>,
  );
  send(setTabList(["vimo-my-privileges"]));
  send(navComponentDidAppear("vimo-my-privileges/home"));
  send(actions.fetchSpeechBubbleSuccess([bubble("events", "Events"), bubble("offers", "Hello")]));
  await pass(1000);
  expect(isShown()).toBe(false);

  send(actions.fetchClosedSpeechBubbleCustStateSuccess({}));
  await pass(1000);
  expect(isShown()).toBe(true);

  send(webviewClosing());
  expect(isShown()).toBe(false);
  send(navComponentDidAppear("vimo-my-privileges/home"));
  await pass(1000);
  expect(isShown()).toBe(true);

  send(actions.updateClosedSpeechBubble({ sbObj: { sbId: "offers-1" } }));
  expect(isShown()).toBe(false);
});
