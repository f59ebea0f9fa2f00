// Registers, opens and closes screens. Use only this module to navigate. It also reports screen changes to the store,
// to analytics and to the home screen's pop-ups.
import { once } from "es-toolkit/function/once";
import { delay } from "es-toolkit/promise/delay";
import * as navigation from "@/platform/navigation/navigation";
import { mergeRecords, type Options } from "@/platform/navigation/options";
import { APP_INIT, APP_START_COMPLETED } from "../actionTypes";
import { matchesAny } from "../patterns";
import { homePagePopUpRegistry, reducerRegistry } from "../registries";
import { persistStore, store } from "../store/storeIndex";
import { logger } from "../system/logger";
import { bottomTabSelected, reportScreenView, topBarTitleChanged } from "../system/stateActions";
import { navChangeComponentId, navComponentDidAppear, navComponentDidDisappear } from "../system/systemActions";
import { warnDevelopers } from "../warnDevelopers";
import { DEFAULT_SCREEN_NAME } from "../wrappers/DefaultScreen";
import type { TopBarOptions, TopBarProps } from "../wrappers/topBarOptions";
import { withOverlayBoundary } from "../wrappers/withOverlayBoundary";
import { wrapDefaultHOC } from "../wrappers/wrapDefaultHOC";
import type { AnyComponent } from "../wrappers/wrapper";
import { getExcludedScreenView, isGaScreenTrackDisabled } from "./gaScreenTracking";
import { ScreenIdStack } from "./screenIdStack";
import type { ScreenComponent } from "./screenInfo";

/**
 * The screen to open: its component, or an object with its id. Null and undefined come from a failed look-up, which has
 * already warned the developers. They open nothing.
 */
export type Target = { screenId: string } | null | undefined;

const TABS = "BottomTabs";

/** Logs rejected commands, because many callers ignore the promise. */
function reported<T>(command: Promise<T>): Promise<T> {
  command.catch(({ message }: Error) => {
    logger.error(message);
    warnDevelopers(message);
  });
  return command;
}

// ---- registration ----

/** Registers screens by their ids. A later registration replaces an earlier one. */
export function registerComponentsWithRedux(screens: ReadonlyMap<string, { component: ScreenComponent }>): void {
  for (const [screenId, { component }] of screens) {
    // Wrapped on first use, because most screens never open.
    navigation.registerScreen(
      screenId,
      once(() => wrapDefaultHOC(component)),
    );
  }
}

export function registerCustomOverlayWithRedux(id: string, component: AnyComponent | null | undefined): void {
  if (!component) return;
  const wrapped = withOverlayBoundary(component);
  navigation.registerScreen(id, () => wrapped);
}

export function registerRoot(): void {
  navigation.onNavigationEvent("appLaunched", bootstrap);
}

// ---- roots ----

/**
 * Restores the saved state, shows the splash and starts the app. Called at each launch, which can happen several times
 * in one process.
 */
export async function bootstrap(): Promise<void> {
  reducerRegistry.replaceReducers();
  await persistStore();
  setSimpleRoot(DEFAULT_SCREEN_NAME);
  store.dispatch({ type: APP_INIT });
}

export const setSimpleRoot = (name: string, screenProperties: object = {}): Promise<void> =>
  reported(
    navigation.setRoot({
      stack: {
        id: "AppScreen",
        children: [{ name, passProps: { topBar: { visible: false }, ...screenProperties } }],
      },
    }),
  );

/** Opens one screen, or a tab for each screen. */
export async function setRoot(screens: ReadonlyMap<string, ScreenComponent>): Promise<void> {
  const stacks = [...screens.keys()].map((name) => ({
    children: [{ name, passProps: { topBar: { visible: false, leftButtons: [] } } }],
  }));
  const [first, ...others] = stacks;
  if (!first) return;
  await navigation.setRoot(
    others.length > 0 ? { bottomTabs: { id: TABS, children: stacks } } : { stack: { id: "AppScreen", ...first } },
  );
  store.dispatch({ type: APP_START_COMPLETED, payload: { numOfBottomTabs: stacks.length } });
}

// ---- moving between screens ----

/** Opens a screen on the stack of another one. Resolves with its id. */
export function navigate(
  componentId: string,
  screen: Target,
  title?: string,
  screenProperties: object = {},
  animated = true,
): Promise<string | undefined> {
  if (!screen) return Promise.resolve(undefined);
  // A modal covers the tabs, so the screens inside it have no tab bar either.
  const inModal = navigation.isInModal(componentId) && { isHideBottomTabs: true };
  const passProps = mergeRecords(screenProperties, { ...inModal, topBar: { title: { text: title } } });
  const options = { animations: { push: { enabled: animated } } };
  return reported(navigation.push(componentId, { name: screen.screenId, passProps, options }));
}

export function showModal(screen: Target, screenProperties: object = {}): Promise<unknown> {
  if (!screen) return Promise.resolve();
  const passProps = { isModal: true, isHideBottomTabs: true, topBar: { visible: false }, ...screenProperties };
  return reported(
    navigation.showModal({ name: screen.screenId, passProps, options: { statusBar: { visible: true } } }),
  );
}

export const pop = (componentId: string): Promise<void> => navigation.pop(componentId);
export const popTo = (componentId: string): Promise<void> => navigation.popTo(componentId);
export const popToRoot = (componentId: string): Promise<void> => navigation.popToRoot(componentId);
export const dismiss = (componentId: string): Promise<void> => navigation.dismissModal(componentId);

/** Resolves when the closing animation has ended, or at once if no modal is open. */
export async function dismissAllModals(): Promise<void> {
  const wait = await navigation.dismissAllModals().then(
    () => 1000,
    () => 0,
  );
  await delay(wait);
}

/** Closes all overlays, apart from the system's own: its messages and the loading overlay. */
export function dismissAllOverlays(): void {
  for (const { id } of navigation.currentTree().overlays) {
    if (!id.startsWith("system/")) navigation.dismissOverlay(id);
  }
}

const overlayOptions: Options = {
  statusBar: { visible: true },
  overlay: { interceptTouchOutside: true },
  layout: { componentBackgroundColor: "#00000080" },
};

/** Throws if nothing is registered with the id. */
export function showCustomOverlay(id: string, screenProperties: object = {}, options: Options = {}): void {
  const leaf = { name: id, passProps: { ...screenProperties }, options: mergeRecords(overlayOptions, options) };
  navigation.showOverlay(id, leaf);
}

export const dismissCustomOverlay = (id: string): void => navigation.dismissOverlay(id);

// ---- options and tabs ----

/**
 * Changes the options of a screen. The first argument is the screen's props. `topBar` changes the app's own top bar,
 * all other options go to the phone's navigation.
 */
export function mergeOptions(
  { componentId, mergeTopNavBarOptions }: { componentId: string } & Partial<TopBarProps>,
  { topBar, ...options }: Options & { topBar?: TopBarOptions },
): void {
  if (topBar) {
    if (!mergeTopNavBarOptions) {
      throw new Error("mergeTopNavBarOptions is not available, something is wrong with the screen");
    }
    mergeTopNavBarOptions(componentId, { topBar });
  }
  navigation.mergeOptions(componentId, options);
}

export function setCurrentTabIndex(index: number): void {
  store.dispatch(bottomTabSelected({ selectedTabIndex: index }));
  navigation.mergeOptions(TABS, { bottomTabs: { currentTabIndex: index } });
}

/**
 * Returns the index of the tab that starts with this screen, or with one of the feature's screens. Returns -1 if there
 * is none.
 */
export const findTab = (name: string): number =>
  navigation.currentTree().tabs.findIndex(([first]) => `${first?.name}/`.startsWith(`${name}/`));

/**
 * Returns to an open screen, in any tab. Closes the screens above it first and selects its tab last. Otherwise, it
 * could close what opens after the change of tab.
 */
export function returnTo(componentId: string): void {
  const { tabs, selectedTab } = navigation.currentTree();
  const index = tabs.findIndex((stack) => stack.some(({ id }) => id === componentId));
  popTo(componentId);
  if (index >= 0 && index !== selectedTab) setCurrentTabIndex(index);
}

/** Returns to a tab's first screen. */
export function returnToTab(index: number): void {
  const first = navigation.currentTree().tabs[index]?.[0];
  if (first) returnTo(first.id);
}

// ---- events ----

interface PathProperties {
  /** Lets one screen report a different path for each feature that it shows. */
  gaFeatureId?: string;
  postfixScreenInfo?: string;
}

/** Returns false for overlays. Their id is the name with which they are registered. */
const isScreen = (componentId: string): boolean => componentId.startsWith("Component");

navigation.setDefaultOptions({
  statusBar: { visible: true, style: "light" },
  layout: { orientation: "portrait" },
});

navigation.onNavigationEvent("componentDidAppear", ({ componentId, componentName, passProps }) => {
  if (isScreen(componentId)) store.dispatch(navChangeComponentId(componentId));

  const { gaFeatureId, postfixScreenInfo }: PathProperties = passProps;
  const [moduleName, screenName] = componentName.split("/");
  const basePath = [moduleName, screenName, gaFeatureId].filter(Boolean).join("/");
  const screenPath = postfixScreenInfo ? `${basePath}-${postfixScreenInfo}` : basePath;
  ScreenIdStack.screenAppear(screenPath, isScreen(componentId) ? undefined : componentName);

  const isExcluded = isGaScreenTrackDisabled(basePath) || matchesAny(getExcludedScreenView(store.getState()), basePath);
  if (!isExcluded) store.dispatch(reportScreenView({ screen: screenPath }));
  store.dispatch(navComponentDidAppear(screenPath));
  homePagePopUpRegistry.resume(basePath);
});

navigation.onNavigationEvent("componentDidDisappear", ({ componentId, componentName }) => {
  store.dispatch(navComponentDidDisappear(componentName));
  ScreenIdStack.screenDisappear(componentName);
  // The screen below an overlay stays visible, so it sends no event when the overlay closes. The pop-ups that wait for
  // that screen continue here instead.
  if (!isScreen(componentId)) homePagePopUpRegistry.resume(ScreenIdStack.getCurrentScreenId());
});

navigation.onNavigationEvent("commandIssued", ({ name }) => {
  if (["push", "pop", "popTo", "popToRoot"].includes(name)) store.dispatch(topBarTitleChanged({ title: "" }));
});

navigation.onNavigationEvent("bottomTabSelected", (event) => {
  store.dispatch(bottomTabSelected(event));
});
