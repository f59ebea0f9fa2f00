// Tests real tabs with the real navigation and the chat feature, which holds the bar's state.
import { act, fireEvent, render } from "@testing-library/react";
import { Profiler } from "react";
import { Text } from "react-native";
import { Provider } from "react-redux";
import * as app from "@/framework/actionTypes";
import { navigate, registerComponentsWithRedux, setRoot } from "@/framework/navigation/navigationService";
import { bindScreenInfo, type ScreenComponent } from "@/framework/navigation/screenInfo";
import { actionRegistry, reducerRegistry, screenRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { navigationReducer } from "@/framework/system/navigationReducer";
import { showBackdrop } from "@/framework/system/stateActions";
import { mergeTexts } from "@/framework/texts";
import { setBottomTabsWrapper } from "@/framework/wrappers/wrapDefaultHOC";
import { WindowProvider } from "@/platform/device/os";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import { calls } from "@/platform/simulator";
import { signInWithFakeToken } from "@/scripts/simulateServices";
import { updateReadState } from "@/src/shared/customer/actions/readStateActions";
import { moduleList } from "../../moduleList";
import { withBottomTabs } from "./withBottomTabs";

const texts = {
  UI_HOME_TABS_HOME: "Home",
  UI_HOME_TABS_NOTIFICATIONS: "Inbox",
  UI_HOME_TABS_MY_PRIVILEGES: "Shop",
  UI_HOME_TABS_ASK_VIMO: "Ask Vimo",
};
mergeTexts({ en: texts, zh: texts });

interface PageProps {
  componentId: string;
  name: string;
  selectPrevTab(): void;
}
/** The props of each page, by its name. */
const pages = new Map<string, PageProps>();

function Page(props: PageProps) {
  pages.set(props.name, props);
  return <Text testID="page">{props.name}</Text>;
}
const page = (name: string) => (props: PageProps) => <Page {...props} name={name} />;

const home = bindScreenInfo("vimo-home-revamp", "home", undefined, { key: "UI_HOME_TABS_HOME" })(page("home"));
const inbox = bindScreenInfo(
  "sfmc-push",
  "home",
  undefined,
  { key: "UI_HOME_TABS_NOTIFICATIONS" },
  false,
  true,
)(page("inbox"));
const shopOptions = { key: "UI_HOME_TABS_MY_PRIVILEGES", deepLinkUrl: "vivuzizersit://shop" } as const;
const shop = bindScreenInfo("shop", "home", undefined, shopOptions, true)(page("shop"));
const chat = bindScreenInfo("live-chat-button", "webView", undefined, { key: "UI_HOME_TABS_ASK_VIMO" })(page("chat"));
const detail = bindScreenInfo("vimo-home-revamp", "detail")(page("detail"));
const whole = bindScreenInfo("vimo-home-revamp", "whole", undefined, { hideBottomTabs: true })(page("whole"));
const alone = bindScreenInfo("vimo-home-revamp", "alone", undefined, { hideChatbotIcon: true })(page("alone"));

const sent: { type: string; payload?: unknown }[] = [];
const send = (type: string, payload?: object) => act(async () => void store.dispatch({ type, payload }));

/** Returns the visible elements. Covered screens and other tabs are hidden, and so are their bars. */
function all(selector: string): Element[] {
  // Caches the results: computing a style is slow here, and the elements share most of their ancestors.
  const known = new Map<Element, boolean>();
  const isHidden = (element: Element | null): boolean => {
    if (!element) return false;
    const hidden =
      known.get(element) ?? (isHidden(element.parentElement) || getComputedStyle(element).display === "none");
    known.set(element, hidden);
    return hidden;
  };
  return [...document.querySelectorAll(selector)].filter((element) => !isHidden(element));
}
const inView = () => all("[data-testid=page]").map((text) => text.textContent);
const tabs = () => all("[role=tab]").map((tab) => tab.getAttribute("aria-label"));
const selected = () => all("[aria-selected=true]")[0]?.getAttribute("aria-label");
const chatButton = '[role=button][aria-label="Ask Vimo"]';

const press = (selector: string) =>
  act(async () => {
    fireEvent.click(all(selector)[0] as Element);
    // The navigation reports a new screen on a later turn, and that may open another one.
    for (let turn = 0; turn < 3; turn += 1) await new Promise((resolve) => setTimeout(resolve));
  });
const pressTab = (label: string) => press(`[role=tab][aria-label^="${label}"]`);
const open = (from: string, target: ScreenComponent) =>
  act(async () => void (await navigate(pages.get(from)?.componentId ?? "", target)));

const drawn = jest.fn();

async function start(tabScreens: ScreenComponent[] = [home, inbox, shop, chat]) {
  const screens = [...tabScreens, detail, whole, alone, chat];
  for (const each of screens) screenRegistry.register(each);
  screenRegistry.setBottomTabScreens(tabScreens);
  registerComponentsWithRedux(new Map(screens.map((component) => [component.screenId, { component }])));
  render(
    <Profiler id="app" onRender={drawn}>
      <Provider store={store}>
        <WindowProvider>
          <NavigationHost />
        </WindowProvider>
      </Provider>
    </Profiler>,
  );
  await act(() => setRoot(new Map(tabScreens.map((component) => [component.screenId, component]))));
}

beforeEach(() => {
  resetForTests();
  pages.clear();
  const feature = moduleList.get("live-chat-button")?.load();
  feature?.init?.({});
  reducerRegistry.register("system", "navigation", navigationReducer);
  reducerRegistry.replaceReducers();
  store.dispatch({ type: app.SIGN_OUT });
  signInWithFakeToken();
  store.dispatch(feature?.appendServerConfig?.({ ui: { bottomTab: { screens: ["webView"] } } }) as never);
  setBottomTabsWrapper(withBottomTabs);
  sent.length = 0;
  const { dispatch } = store;
  jest.spyOn(store, "dispatch").mockImplementation((action) => {
    sent.push(action);
    return dispatch(action);
  });
});
afterEach(() => jest.restoreAllMocks());

test.each<[string, () => unknown, string[]]>([
  ["nothing else", () => {}, ["Home", "Inbox", "Shop", "Ask Vimo"]],
  ["no chat button", () => send(app.HIDE_CHATBOT_ICON), ["Home", "Inbox", "Shop"]],
  ["the keyboard", () => send(app.KEYBOARD_SHOWED), []],
  ["the update page", () => send(app.IS_TURN_ON_APP_UPDATE_PAGE), []],
  ["a page without chat", () => open("home", alone), ["Home", "Inbox", "Shop"]],
  ["a page without the bar", () => open("home", whole), []],
])("with %s the bar shows %s", async (_name, change, expected) => {
  await start();
  await change();
  expect(tabs()).toEqual(expected);
  expect(all(chatButton).length > 0).toBe(expected.includes("Ask Vimo"));
});

test("without a chat in the configuration, the last tab is like the others", async () => {
  const settings = moduleList
    .get("live-chat-button")
    ?.load()
    .appendServerConfig?.({ ui: { bottomTab: { screens: [] } } });
  store.dispatch(settings as never);
  await start([home, shop, inbox]);
  expect(tabs()).toEqual(["Home", "Shop", "Inbox"]);
  expect(all("[role=button][aria-label=Inbox]")).toEqual([]);
});

test("there is no tab bar before the login", async () => {
  store.dispatch({ type: app.SIGN_OUT });
  await start();
  expect(tabs()).toEqual([]);
});

test("the bars only render again if something changes for them", async () => {
  await start();
  drawn.mockClear();
  await send(app.HOME_DID_APPEARED);
  await send(app.TOP_BAR_TITLE_CHANGED, { title: "Claims" });
  expect(drawn).not.toHaveBeenCalled();
  await send(app.KEYBOARD_SHOWED);
  expect(drawn).toHaveBeenCalled();
});

test("a press selects another tab, or takes the selected one back to its first screen", async () => {
  await start();
  await open("home", detail);
  await pressTab("Inbox");
  expect([inView(), selected()]).toEqual([["inbox"], "Inbox"]);
  await pressTab("Home");
  expect([inView(), selected()]).toEqual([["detail"], "Home"]);
  await pressTab("Home");
  expect([inView(), selected()]).toEqual([["home"], "Home"]);

  act(() => pages.get("home")?.selectPrevTab());
  expect(selected()).toBe("Inbox");
});

test("a tab with a link opens the link, and isn't selected", async () => {
  await start();
  await pressTab("Shop");
  expect(calls("links").map(({ args }) => args[0])).toEqual(["vivuzizersit://shop"]);
  expect([inView(), selected()]).toEqual([["home"], "Home"]);
});

test("a tab with something new has a mark until the customer has pressed it", async () => {
  reducerRegistry.register(
    "vimo-home-revamp",
    "features",
    (state = { readState: {}, readStateIsLoaded: true }, action) =>
      updateReadState.match(action)
        ? { ...state, readState: { features: action.payload.newReadStateFeatures } }
        : state,
  );
  reducerRegistry.replaceReducers();
  await start();
  expect(tabs()).toEqual(["Home", "Inbox, new", "Shop, new", "Ask Vimo"]);
  await pressTab("Shop");
  expect(tabs()).toEqual(["Home", "Inbox, new", "Shop", "Ask Vimo"]);
  await pressTab("Inbox");
  expect(tabs()).toEqual(["Home", "Inbox", "Shop", "Ask Vimo"]);
});

test("a press on the backdrop closes its banner, and so does a press on a tab above the backdrop", async () => {
  await start();
  const close = jest.fn();
  await act(async () => void store.dispatch(showBackdrop({ showTabs: true })));
  await press("[aria-label=Close]");
  expect(all("[aria-label=Close]")).toHaveLength(1);

  actionRegistry.register(null, "closeBackdropHandler", close);
  await pressTab("Inbox");
  expect(close).toHaveBeenCalledTimes(1);
  expect([inView(), all("[aria-label=Close]")]).toEqual([["inbox"], []]);

  await act(async () => void store.dispatch(showBackdrop()));
  await press("[aria-label=Close]");
  expect(close).toHaveBeenCalledTimes(2);
  expect(all("[aria-label=Close]")).toEqual([]);
});

test("the chat button opens the chat, and the tab goes back to its first screen after the visit", async () => {
  await start();
  await press(chatButton);
  expect(inView()).toEqual(["chat"]);
  expect(sent).toContainEqual({
    type: app.GOOGLE_ANALYTICS_EVENTS,
    payload: {
      event: "trackEvent",
      eventCategory: "chatbot and partners",
      eventAction: "chatbot",
      eventLabel: "vimo-home-revamp/home",
    },
  });

  // The customer leaves another page open on the chat tab.
  const tabOfChat = pages.get("chat");
  await open("chat", detail);
  await pressTab("Home");
  expect(inView()).toEqual(["home"]);
  await pressTab("Ask Vimo");
  expect(pages.get("chat")).toBe(tabOfChat);
  expect(inView()).toEqual(["chat"]);
});

test("after a restart during a visit to the chat, the new screens stay open", async () => {
  await start();
  await press(chatButton);
  await act(() => setRoot(new Map([[home.screenId, home]])));
  await open("home", detail);
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(inView()).toEqual(["detail"]);
});

test("on the chat tab, the button opens another chat page", async () => {
  await start();
  await pressTab("Ask Vimo");
  await open("chat", detail);
  await press(chatButton);
  expect(inView()).toEqual(["chat"]);
  expect(pages.get("chat")).toMatchObject({ isNewInstance: true, isHideBottomTabs: true });
});

test("if the chat tab shows another page, the button opens a chat page above it", async () => {
  await start();
  await pressTab("Ask Vimo");
  await open("chat", detail);
  await pressTab("Home");
  await press(chatButton);
  expect(pages.get("chat")).toMatchObject({ isNewInstance: true });
  expect(inView()).toEqual(["chat"]);
});
