import { APP_START, CLEAR_PERSISTED_DATA, USER_CHANGE_LOCALE } from "../actionTypes";
import { webviewClosing, webviewDidAppear, webviewDidDisappear, webviewOnUrlChange } from "../sharedActions";
import { setTabList } from "./appActions";
import { NavigationInitialState } from "./initialStates";
import { navigationReducer } from "./navigationReducer";
import { bottomTabSelected, reportScreenView, topBarTitleChanged } from "./stateActions";
import { navComponentDidAppear, navComponentDidDisappear } from "./systemActions";

const after = (actions: Parameters<typeof navigationReducer>[1][]) =>
  actions.reduce(navigationReducer, NavigationInitialState);

const tabs = setTabList(["vimo-home", "vimo-chat"]);
const view = reportScreenView;
const on = navComponentDidAppear;
const off = navComponentDidDisappear;
const pageOn = (screenId: string) => webviewDidAppear({ screenId });
const select = (selectedTabIndex: number) => bottomTabSelected({ selectedTabIndex, unselectedTabIndex: 9 });

// The last three columns are the visible screens and pages, the stacks of the tabs, and the previous screen.
test.each([
  [
    "the same screen twice in a row",
    [on("vimo-home/Home"), on("vimo-home/Home")],
    ["vimo-home/Home", "vimo-home/Home"],
    { 0: ["vimo-home/home"] },
    "vimo-home/home",
  ],
  [
    "a screen goes by its registered name",
    [on("vimo-home/home"), on("vimo-eb/claims/eb1-new"), off("vimo-eb/claims")],
    ["vimo-home/home"],
    { 0: ["vimo-home/home", "vimo-eb/claims/eb1-new"] },
    "vimo-eb/claims/eb1-new",
  ],
  [
    "of equal screens the one that matches is removed once",
    [on("a/x"), on("b/y"), on("a/x"), off("a/x")],
    ["b/y", "a/x"],
    { 0: ["b/y", "a/x"] },
    "a/x",
  ],
  [
    "a wrapper's name is cut off",
    [on("vimo-home/home/Connect(Home)")],
    ["vimo-home/home/Connect(Home)"],
    { 0: ["vimo-home/home"] },
    "vimo-home/home",
  ],
  [
    "a screen that hosts web pages seeds its tab with the last screen view",
    [tabs, view({ screen: "vimo-home/webView" }), on("vimo-home/webView"), pageOn("https://jov.hk/a")],
    ["vimo-home/webView", "https://jov.hk/a"],
    { 0: ["vimo-home/webView", "https://jov.hk/a"] },
    "https://jov.hk/a",
  ],
  [
    "a screen view of another module seeds nothing",
    [tabs, view({ screen: "vimo-home-revamp/x" }), on("vimo-home/webView")],
    ["vimo-home/webView"],
    {},
    "",
  ],
  [
    "a page changes its address",
    [pageOn("p1"), webviewOnUrlChange({ screenId: "p2", oldScreenId: "p1" })],
    ["p2"],
    { 0: ["p2"] },
    "p2",
  ],
  [
    "an address change without the old one leaves the tabs alone",
    [pageOn("p1"), webviewOnUrlChange({ screenId: "p2" })],
    ["p2"],
    { 0: ["p1"] },
    "p1",
  ],
  [
    "a page closes",
    [on("a/x"), pageOn("p1"), webviewClosing(), webviewDidDisappear({ screenId: "p1" })],
    ["a/x"],
    { 0: ["a/x"] },
    "a/x",
  ],
  [
    "each tab has its own stack, and the previous screen follows with the next appearance",
    [tabs, on("a/x"), select(1)],
    ["a/x"],
    { 0: ["a/x"] },
    "a/x",
  ],
  [
    "a screen on the second tab",
    [tabs, on("a/x"), select(1), on("b/y")],
    ["a/x", "b/y"],
    { 0: ["a/x"], 1: ["b/y"] },
    "b/y",
  ],
  [
    "an index beyond the tabs keeps the previous screen",
    [tabs, on("a/x"), select(2), on("b/y")],
    ["a/x", "b/y"],
    { 0: ["a/x"], 2: ["b/y"] },
    "a/x",
  ],
  [
    "another language empties the tabs' stacks only",
    [tabs, on("a/x"), select(1), { type: USER_CHANGE_LOCALE }],
    ["a/x"],
    {},
    "a/x",
  ],
])("%s", (_name, actions, screenIdStack, newScreenIdStackByTab, previousScreenId) => {
  expect(after(actions)).toMatchObject({ screenIdStack, previousScreenId });
  expect(after(actions).newScreenIdStackByTab).toEqual(newScreenIdStackByTab);
});

test("the previous tab is the one that was selected, whatever the action contains", () => {
  expect(after([select(2)])).toMatchObject({ selectedTabIndex: 2, unselectedTabIndex: 0 });
  expect(after([select(2), select(2)])).toMatchObject({ selectedTabIndex: 2, unselectedTabIndex: 0 });
  expect(after([select(2), { type: USER_CHANGE_LOCALE }])).toMatchObject({
    selectedTabIndex: 0,
    unselectedTabIndex: null,
  });
});

test("an empty tab list, and a title action without a payload, change nothing", () => {
  const state = after([tabs, topBarTitleChanged({ title: "Claims" })]);
  for (const action of [setTabList([]), setTabList([...state.tabList]), topBarTitleChanged(), { type: APP_START }]) {
    expect(navigationReducer(state, action)).toBe(state);
  }
  expect(navigationReducer(state, topBarTitleChanged({ title: "" })).topBarTitle).toBe("");
});

test("a closing web view counts as a switch of tabs until the next page appears", () => {
  expect(after([webviewClosing()]).isSwitchingTabs).toBe(true);
  expect(after([webviewClosing(), on("a/x")]).isSwitchingTabs).toBe(false);
});

test("a reset restores the initial state", () => {
  const used = [tabs, on("a/x"), select(1), webviewClosing()];
  expect(after([...used, { type: CLEAR_PERSISTED_DATA }])).toEqual(NavigationInitialState);
});
