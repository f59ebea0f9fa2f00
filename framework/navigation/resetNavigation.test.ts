import { APP_START_COMPLETED } from "../actionTypes";
import { screenRegistry } from "../registries";
import { resetForTests } from "../resetForTests";
import { store } from "../store/storeIndex";
import { registerComponentsWithRedux } from "./navigationService";
import { resetNavigation } from "./resetNavigation";
import { bindScreenInfo } from "./screenInfo";

const Nothing = () => null;
const tabs = (...screens: string[]) => ({ ui: { bottomTab: { screens } } });
const tabNames = () =>
  screenRegistry.getBottomTabScreens().map(({ moduleName, screenName }) => moduleName + screenName);

beforeEach(() => {
  resetForTests();
  for (const [moduleName, screenName] of [
    ["a", "beforeLogin"],
    ["a", "home"],
    ["a", "list"],
    ["b", "home"],
  ] as const) {
    screenRegistry.register(bindScreenInfo(moduleName, screenName)(Nothing));
    registerComponentsWithRedux(screenRegistry.getScreensByModule(moduleName));
  }
  screenRegistry.setBottomTabScreens([
    { moduleName: "old", screenName: "", enableRedDot: false, enableNotiDot: false },
  ]);
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ["the entry alone", { module: "a" }, { a: {}, b: {} }, false, 1, []],
  [
    "an entry that is the first tab",
    { module: "b", screen: "home" },
    { b: tabs("home"), a: tabs("list", "home") },
    false,
    3,
    ["bhome", "alist", "ahome"],
  ],
  [
    "an entry that is the second tab",
    { module: "b", screen: "home" },
    { a: tabs("list"), b: tabs("home") },
    false,
    2,
    ["bhome", "alist"],
  ],
  ["an entry before the tabs", { module: "a", screen: "home" }, { b: tabs("home") }, false, 2, ["bhome"]],
  ["tabs without an entry", undefined, { a: tabs("gone", "home"), gone: tabs("home") }, false, 1, ["ahome"]],
  ["tabs that are to be cleared", { module: "a", screen: "home" }, { b: tabs("home") }, true, 1, []],
  ["an entry without features", { module: "a", screen: "home" }, {}, false, 1, ["old"]],
])("%s", async (_name, entryPoint, modules, clearBottomTabs, numOfBottomTabs, expected) => {
  const dispatch = jest.spyOn(store, "dispatch");
  await resetNavigation({ entryPoint, modules }, clearBottomTabs);
  expect(dispatch).toHaveBeenCalledWith({ type: APP_START_COMPLETED, payload: { numOfBottomTabs } });
  expect(tabNames()).toEqual(expected);
});

test("a configuration without existing screens is rejected, and changes nothing", async () => {
  const moduleConfig = { entryPoint: { module: "a", screen: "gone" }, modules: { b: tabs("gone") } };
  await expect(resetNavigation(moduleConfig)).rejects.toThrow("screens");
  expect(tabNames()).toEqual(["old"]);
});
