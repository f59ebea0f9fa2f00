import { currentTree, onNavigationEvent, registerScreen } from "@/platform/navigation/navigation";
import { GOOGLE_ANALYTICS, NEXT_BANNER_TO_SHOW } from "../actionTypes";
import { homePagePopUpRegistry } from "../registries";
import type { RootState } from "../state";
import { store } from "../store/storeIndex";
import * as service from "./navigationService";
import { forgetScreenIds, ScreenIdStack } from "./screenIdStack";
import { bindScreenInfo } from "./screenInfo";

const Nothing = () => null;
const shortName = (type: string) => type.split("/").at(-1);
/** Resolves when the events of all earlier commands have been sent. */
const eventsOut = () => service.pop("");
let actions: { type: string; payload?: unknown }[];

beforeEach(() => {
  forgetScreenIds();
  actions = [];
  jest.spyOn(store, "dispatch").mockImplementation((action) => {
    actions.push(action);
    return action;
  });
});
afterEach(() => jest.restoreAllMocks());

/** Opens a screen as the root, and returns the actions that the store has received. */
async function appear(name: string, properties = {}) {
  registerScreen(name, () => Nothing);
  await service.setSimpleRoot(name, properties);
  return actions.map(({ type, payload }) => [shortName(type), Object.values(payload ?? {})[0]]);
}

test.each([
  ["a/b", {}, "a/b"],
  ["a", {}, "a"],
  ["a/b/c/d", {}, "a/b"],
  ["a/b", { gaFeatureId: "F" }, "a/b/F"],
  ["a/b", { gaFeatureId: "F", postfixScreenInfo: "P" }, "a/b/F-P"],
])("%s with %j appears as %s", async (name, properties, path) => {
  expect(await appear(name, properties)).toEqual([
    ["NAV_CHANGE_COMPONENT_ID", expect.stringMatching(/^Component\d+$/)],
    ["GOOGLE_ANALYTICS", path],
    ["NAV_COMPONENT_DID_APPEAR", path],
  ]);
  expect(ScreenIdStack.getCurrentScreenId()).toBe(path);
});

test.each([
  ["vimo-my-privileges/home", [], false],
  ["a/secretPage", ["(", "secret"], false],
  ["a/page", ["(", "secret"], true],
])("%s with %j excluded: screen view %s", async (name, excludedScreenView, isSent) => {
  const state = { "google-analytics": { config: { excludedScreenView } } } as RootState;
  jest.spyOn(store, "getState").mockReturnValue(state);
  await appear(name, { postfixScreenInfo: "secret" });
  expect(actions.some(({ type }) => type === GOOGLE_ANALYTICS)).toBe(isSent);
  expect(shortName(actions.at(-1)?.type ?? "")).toBe("NAV_COMPONENT_DID_APPEAR");
});

test("the remaining pop-ups continue on the home screen, and not over a feature's page", async () => {
  const dispatch = jest.fn();
  homePagePopUpRegistry.setDispatch(dispatch);
  homePagePopUpRegistry.register("intro", 1);
  await appear("vimo-home-revamp/home", { gaFeatureId: "F" });
  expect(dispatch).not.toHaveBeenCalled();
  await appear("vimo-home-revamp/home", { postfixScreenInfo: "P" });
  expect(dispatch).toHaveBeenCalledWith({ type: NEXT_BANNER_TO_SHOW });
});

test("a pop-up that was blocked by a message shows when the message has closed", async () => {
  const dispatch = jest.fn();
  await appear("vimo-home-revamp/home");
  service.registerCustomOverlayWithRedux("system/system-message", Nothing);
  service.showCustomOverlay("system/system-message");
  await eventsOut();
  homePagePopUpRegistry.setDispatch(dispatch);
  homePagePopUpRegistry.register("intro", 1);
  service.dismissCustomOverlay("system/system-message");
  await eventsOut();
  expect(dispatch).toHaveBeenCalledWith({ type: NEXT_BANNER_TO_SHOW });
});

test("a closed overlay's path disappears, and screens never open on an overlay", async () => {
  await appear("a/b");
  actions = [];
  service.registerCustomOverlayWithRedux("a-modal", Nothing);
  service.showCustomOverlay("a-modal");
  await eventsOut();
  expect(actions.map(({ type }) => shortName(type))).not.toContain("NAV_CHANGE_COMPONENT_ID");
  expect(ScreenIdStack.getCurrentScreenId()).toBe("a-modal");
  expect(ScreenIdStack.getCurrentScreenIdWithoutOverlay()).toBe("a/b");

  service.dismissCustomOverlay("a-modal");
  await eventsOut();
  expect([ScreenIdStack.getCurrentScreenId(), ScreenIdStack.getPreviousScreenId()]).toEqual(["a/b", "a-modal"]);
});

test.each([
  ["a-first", "a-second"],
  ["a-second", "a-first"],
])("after the overlay %s has closed, %s is visible, and then the screen below", async (id, other) => {
  await appear("a/b");
  for (const overlay of ["a-first", "a-second"]) {
    service.registerCustomOverlayWithRedux(overlay, Nothing);
    service.showCustomOverlay(overlay);
  }
  const close = async (overlay: string) => {
    service.dismissCustomOverlay(overlay);
    await eventsOut();
    return ScreenIdStack.getCurrentScreenId();
  };
  expect([await close(id), await close(other)]).toEqual([other, "a/b"]);
});

test("a restart closes all overlays apart from the system's own", async () => {
  for (const id of ["a-modal", "b/list", "system/loading"]) {
    service.registerCustomOverlayWithRedux(id, Nothing);
    service.showCustomOverlay(id);
  }
  service.dismissAllOverlays();
  expect(currentTree().overlays.map(({ id }) => id)).toEqual(["system/loading"]);
  service.dismissCustomOverlay("system/loading");
  await eventsOut();
});

test.each([0, 1, 5])("%i screens become the root", async (count) => {
  const names = Array.from({ length: count }, (_, index) => `tabs/${index}`);
  const screens = new Map(names.map((name) => [name, bindScreenInfo("tabs", name)(Nothing)]));
  service.registerComponentsWithRedux(new Map([...screens].map(([id, component]) => [id, { component }])));
  const appeared: string[] = [];
  const end = onNavigationEvent("componentDidAppear", ({ componentName }) => appeared.push(componentName));

  await service.setRoot(screens);
  const completed = { type: "APP_START_COMPLETED", payload: { numOfBottomTabs: count } };
  expect(actions.filter(({ type }) => type === completed.type)).toEqual(count ? [completed] : []);
  if (count > 1) {
    service.setCurrentTabIndex(count - 1);
    await eventsOut();
  }
  expect(appeared).toEqual({ 0: [], 1: ["tabs/0"], 5: ["tabs/0", "tabs/4"] }[count]);
  end();
});

test("closing modals takes a second, or no time if none is open", async () => {
  jest.useFakeTimers();
  const waited = async () => {
    const start = Date.now();
    const done = service.dismissAllModals().then(() => Date.now() - start);
    await jest.advanceTimersByTimeAsync(2000);
    return done;
  };
  registerScreen("a/b", () => Nothing);
  service.showModal({ screenId: "a/b" });
  expect(await waited()).toBeGreaterThanOrEqual(1000);
  expect(await waited()).toBeLessThan(10);
  jest.useRealTimers();
});

test("modals and the screens inside them have no tab bar", async () => {
  registerScreen("a/b", () => Nothing);
  const opened: object[] = [];
  const end = onNavigationEvent("componentDidAppear", ({ componentId, passProps }) =>
    opened.push({ ...passProps, componentId }),
  );
  await service.setSimpleRoot("a/b");
  const openFromLast = async () => {
    const { componentId } = opened.at(-1) as { componentId: string };
    await service.navigate(componentId, { screenId: "a/b" }, "", { isHideBottomTabs: false });
    return opened.at(-1);
  };
  expect(await openFromLast()).toMatchObject({ isHideBottomTabs: false });
  await service.showModal({ screenId: "a/b" });
  expect(await openFromLast()).toMatchObject({ isHideBottomTabs: true });
  expect(await openFromLast()).toMatchObject({ isHideBottomTabs: true });
  end();
});

test("options of the top bar reach the screen's own bar, and throw without one", () => {
  const mergeTopNavBarOptions = jest.fn();
  const topBar = { visible: false };
  service.mergeOptions({ componentId: "Component1", mergeTopNavBarOptions }, { topBar, statusBar: { visible: true } });
  expect(mergeTopNavBarOptions).toHaveBeenCalledWith("Component1", { topBar });
  expect(() => service.mergeOptions({ componentId: "Component1" }, { topBar })).toThrow("mergeTopNavBarOptions");
});
