import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import type { Origin } from "@/platform/links/links";
import { register, setRoot } from "@/platform/navigation/navigation";
import { deepLinkToVimoChat } from "./actions/deepLinkActions";
import { appendServerConfig, init } from "./index";
import { getSelectedTabIndex, getSendingChatbotInjectMessage } from "./selectors";

const link = (message?: string) => `vivuzizersit://vimo-chat${message === undefined ? "" : `?message=${message}`}`;
const twice = (text: string) => encodeURIComponent(encodeURIComponent(text));

test.each<[what: string, screens: string[], url: string, tab: number, message: object | undefined, origin?: Origin]>([
  [
    "of the insurer's message brings its question",
    ["webView"],
    link(twice('{"text":"Hi"}')),
    2,
    { text: "Hi" },
    "push",
  ],
  ["of another app brings no question", ["webView"], link(twice('{"text":"Pay"}')), 2, undefined, "outside"],
  ["of a foreign page brings no question", ["webView"], link(twice('{"text":"Pay"}')), 2, undefined, "foreign"],
  ["leads to the chat", ["webView"], link(), 2, undefined],
  ["brings a question", ["webView"], link(twice('{"text":"50 %?"}')), 2, { text: "50 %?" }],
  ["leads there with a broken question, too", ["webView"], link("%7Btext"), 2, undefined],
  ["brings no question that isn't a record", ["webView"], link("null"), 2, undefined],
  ["leads nowhere without a chat", [], link(twice('{"text":"Hi"}')), 0, undefined],
])("a link %s", async (_what, screens, url, tab, message, origin: Origin = "app") => {
  resetForTests();
  init();
  reducerRegistry.replaceReducers();
  store.dispatch(appendServerConfig({ ui: { bottomTab: { screens } } }));
  const tabs = ["home/first", "inbox/first", "live-chat-button/webView"];
  for (const name of tabs) register(name, () => () => null);
  await setRoot({ bottomTabs: { id: "BottomTabs", children: tabs.map((name) => ({ children: [{ name }] })) } });
  store.dispatch(deepLinkToVimoChat("Component1", url, origin));
  expect(getSelectedTabIndex(store.getState())).toBe(tab);
  expect(getSendingChatbotInjectMessage(store.getState())).toEqual(message);
});
