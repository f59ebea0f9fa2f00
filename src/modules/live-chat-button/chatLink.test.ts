import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import type { Origin } from "@/platform/links/links";
import { registerScreen, setRoot } from "@/platform/navigation/navigation";
import { deepLinkToVimoChat } from "./actions/deepLinkActions";
import { appendServerConfig, init } from "./index";
import { getSelectedTabIndex, getSendingChatbotInjectMessage } from "./selectors";

const link = (message?: string) => `vivuzizersit://vimo-chat${message === undefined ? "" : `?message=${message}`}`;
const twice = (text: string) => encodeURIComponent(encodeURIComponent(text));

test.each<[what: string, screens: string[], url: string, tab: number, message: object | undefined, origin?: Origin]>([
  [
    "from a push message sends its question to the chat",
    ["webView"],
    link(twice('{"text":"Hi"}')),
    2,
    { text: "Hi" },
    "push",
  ],
  ["from another app sends no question", ["webView"], link(twice('{"text":"Pay"}')), 2, undefined, "outside"],
  ["from an untrusted page sends no question", ["webView"], link(twice('{"text":"Pay"}')), 2, undefined, "foreign"],
  ["opens the chat", ["webView"], link(), 2, undefined],
  ["sends a question to the chat", ["webView"], link(twice('{"text":"50 %?"}')), 2, { text: "50 %?" }],
  ["opens the chat even if the question is broken", ["webView"], link("%7Btext"), 2, undefined],
  ["sends no question that isn't an object", ["webView"], link("null"), 2, undefined],
  ["opens nothing if there is no chat", [], link(twice('{"text":"Hi"}')), 0, undefined],
])("a link %s", async (_what, screens, url, tab, message, origin: Origin = "app") => {
  resetForTests();
  init();
  reducerRegistry.replaceReducers();
  store.dispatch(appendServerConfig({ ui: { bottomTab: { screens } } }));
  const tabs = ["home/first", "inbox/first", "live-chat-button/webView"];
  for (const name of tabs) registerScreen(name, () => () => null);
  await setRoot({ bottomTabs: { id: "BottomTabs", children: tabs.map((name) => ({ children: [{ name }] })) } });
  store.dispatch(deepLinkToVimoChat("Component1", url, origin));
  expect(getSelectedTabIndex(store.getState())).toBe(tab);
  expect(getSendingChatbotInjectMessage(store.getState())).toEqual(message);
});
