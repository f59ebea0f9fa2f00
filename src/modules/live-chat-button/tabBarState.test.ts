import * as app from "@/framework/actionTypes";
import { actionRegistry, reducerRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { trackSpeechBubbleFirebase } from "@/src/shared/speechBubble/trackSpeechBubbleFirebase";
import { sendChatbotInjectMessageToChatbotWebView } from "./actions/deepLinkActions";
import { appendServerConfig, init } from "./index";
import {
  getChatbotServiceEnabled,
  getSelectedTabIndex,
  getSendingChatbotInjectMessage,
  getUnselectedTabIndex,
} from "./selectors";

const ask = (name: "getShowBottomTabs" | "getHideChatbotIcon") =>
  actionRegistry.getActionByName(name)?.(store.getState());
const configure = (screens?: string[]) => store.dispatch(appendServerConfig({ ui: { bottomTab: { screens } } }));

beforeEach(() => {
  init();
  reducerRegistry.replaceReducers();
  store.dispatch({ type: app.SIGN_OUT });
});

test("the app can show and hide the tab bar once there is a chat tab", () => {
  store.dispatch({ type: app.SHOW_BOTTOM_TABS });
  expect(ask("getShowBottomTabs")).toBe(false);

  configure([]);
  expect(getChatbotServiceEnabled(store.getState())).toBe(false);
  store.dispatch({ type: app.SHOW_BOTTOM_TABS });
  expect(ask("getShowBottomTabs")).toBe(true);
  store.dispatch({ type: app.KEYBOARD_SHOWED });
  expect(ask("getShowBottomTabs")).toBe(false);
  store.dispatch({ type: app.KEYBOARD_HIDDEN });
  expect(ask("getShowBottomTabs")).toBe(true);

  store.dispatch({ type: app.HIDE_CHATBOT_ICON });
  expect(ask("getHideChatbotIcon")).toBe(true);
});

test("a sign-out deletes settings and messages", () => {
  configure(["webView"]);
  store.dispatch(sendChatbotInjectMessageToChatbotWebView({ text: "Hi" }));
  expect(getSendingChatbotInjectMessage(store.getState())).toEqual({ text: "Hi" });
  expect(getChatbotServiceEnabled(store.getState())).toBe(true);
  store.dispatch({ type: app.SIGN_OUT });
  expect((store.getState() as RootState)["live-chat-button"]?.config).toEqual({});
});

const [HOME, INBOX, PROFILE, CHAT] = [0, 2, 3, 4];

test.each<[visited: number[], back: number]>([
  [[INBOX], HOME],
  [[INBOX, INBOX], HOME],
  [[INBOX, PROFILE], INBOX],
  [[PROFILE, CHAT], PROFILE],
  [[PROFILE, CHAT, PROFILE], HOME],
  [[CHAT, HOME, PROFILE], HOME],
  [[CHAT, HOME], HOME],
])("after the tabs %j, back selects tab %i, and never the closed chat", (visited, back) => {
  configure(["webView"]);
  store.dispatch({ type: app.APP_START_COMPLETED, payload: { numOfBottomTabs: 5 } });
  for (const selectedTabIndex of visited)
    store.dispatch({ type: app.BOTTOM_TAB_SELECTED, payload: { selectedTabIndex } });
  expect([getSelectedTabIndex(store.getState()), getUnselectedTabIndex(store.getState())]).toEqual([
    visited.at(-1),
    back,
  ]);
});

test("only the last of two quick speech bubble events is reported", async () => {
  jest.useFakeTimers();
  const dispatch = jest.spyOn(store, "dispatch");
  const events = () => dispatch.mock.calls.filter(([{ type }]) => type === app.FIREBASE_ANALYTICS_EVENT);
  store.dispatch(trackSpeechBubbleFirebase("title", "display"));
  await jest.advanceTimersByTimeAsync(499);
  store.dispatch(trackSpeechBubbleFirebase("title", "click", "close icon", "a/b"));
  await jest.advanceTimersByTimeAsync(499);
  expect(events()).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);
  const params = {
    banner_title: "title",
    banner_action: "click",
    displayed_button_text: "close icon",
    screen_name: "a/b",
    screen_path: "a/b",
  };
  expect(events()).toEqual([[expect.objectContaining({ payload: { event: "click_speech_bubble", params } })]]);
  jest.useRealTimers();
});
