// The app's navigation: commands for stacks, tabs, modals and overlays, and events when screens appear or disappear.
// This file holds the tree of screens, and `NavigationHost` draws it.
import type { ComponentType } from "react";
import { statusBarHeight } from "../device/os";
import { blockTaps } from "../input/TapBlocker";
import { Listeners } from "../listeners";
import { markHandled } from "../markHandled";
import { onSimulatedLaunch } from "./launches";
import type { Options } from "./options";
import * as trees from "./tree";
import { emptyTree, type Screen, type Tree } from "./tree";

export interface Leaf {
  name: string;
  passProps?: object;
  options?: Options;
}
export interface Stack {
  id?: string;
  children: readonly Leaf[];
  options?: Options;
}
export type Root = { stack: Stack } | { bottomTabs: { id: string; children: readonly Stack[] } };

export interface NavigationEvents {
  /** The app was opened. This can happen several times in one process. */
  appLaunched: object;
  componentDidAppear: { componentId: string; componentName: string; passProps: object };
  componentDidDisappear: { componentId: string; componentName: string };
  commandIssued: { name: string };
  /**
   * A press on a native tab bar. The app has none, so nothing raises this event. In particular, selecting a tab by its
   * index must not raise it.
   */
  bottomTabSelected: { selectedTabIndex: number; unselectedTabIndex: number };
}

export interface BoundScreen {
  componentDidAppear?(): void;
  componentDidDisappear?(): void;
}

// biome-ignore lint/suspicious/noExplicitAny: screens take properties of every kind
type AnyComponent = ComponentType<any>;
type EventName = keyof NavigationEvents;

const TABS = "BottomTabs";

const components = new Map<string, () => AnyComponent>();
const listeners: { [K in EventName]: Listeners<NavigationEvents[K]> } = {
  appLaunched: new Listeners(),
  componentDidAppear: new Listeners(),
  componentDidDisappear: new Listeners(),
  commandIssued: new Listeners(),
  bottomTabSelected: new Listeners(),
};
let tree: Tree = emptyTree;
let created = 0;

/** Makes the host draw the tree. Undefined while there is no host. */
let redraw: (() => void) | undefined;
let drawn: Tree | undefined;
/** Functions that send the events of each command. They wait until the command's screens are mounted. */
let waiting: (() => void)[] = [];
let latest: Promise<void> = Promise.resolve();
let hasUnreportedLaunch = false;

// ---- screens ----

/** Replaces an earlier screen of the same name. Screens that are already open don't change. */
export function registerScreen(name: string, render: () => AnyComponent): void {
  components.set(name, render);
}

/** Open screens stay open. New ones can't open until they are registered again. */
export function unregisterAllScreens(): void {
  components.clear();
}

function create({ name, passProps = {}, options = {} }: Leaf, overlayId?: string): Screen {
  const render = components.get(name);
  if (!render) throw new Error(`No screen is registered as "${name}"`);
  const key = `Component${++created}`;
  return { key, id: overlayId ?? key, name, Component: render(), passProps, options };
}

// ---- commands ----

/** Runs the work at once. Rejects if it throws. */
const attempt = <T>(work: () => Promise<T>): Promise<T> => markHandled(new Promise((resolve) => resolve(work())));

export function setDefaultOptions(options: Options): void {
  change({ ...tree, defaults: options });
}

export function setRoot(root: Root): Promise<void> {
  return attempt(() => {
    const stacks = "stack" in root ? [root.stack] : root.bottomTabs.children;
    const tabs = stacks.map((stack) => stack.children.map((leaf) => create(leaf)));
    if (tabs.length === 0 || tabs.some((stack) => stack.length === 0)) throw new Error("A root needs a screen");
    return command("setRoot", trees.setRoot(tree, tabs));
  });
}

/** Resolves with the new screen's id. */
export function push(componentId: string, leaf: Leaf): Promise<string> {
  return attempt(async () => {
    const screen = create(leaf);
    const next = trees.push(tree, componentId, screen);
    if (next === tree) throw new Error(`No stack contains "${componentId}"`);
    await command("push", next);
    return screen.id;
  });
}

export const pop = (componentId: string): Promise<void> => command("pop", trees.pop(tree, componentId));

export const popTo = (componentId: string): Promise<void> => command("popTo", trees.popTo(tree, componentId));

export const popToRoot = (componentId: string): Promise<void> =>
  command("popToRoot", trees.popToRoot(tree, componentId));

/** Resolves with the new screen's id. */
export function showModal(leaf: Leaf): Promise<string> {
  return attempt(async () => {
    const screen = create(leaf);
    await command("showModal", trees.showModal(tree, screen));
    return screen.id;
  });
}

export const dismissModal = (componentId: string): Promise<void> =>
  command("dismissModal", trees.dismissModal(tree, componentId));

/** Rejects if no modal is open. */
export function dismissAllModals(): Promise<void> {
  return attempt(() => {
    if (tree.modals.length === 0) throw new Error("No modal is open");
    return command("dismissAllModals", trees.dismissAllModals(tree));
  });
}

/** Throws if no screen is registered under the leaf's name. */
export function showOverlay(id: string, leaf: Leaf): void {
  command("showOverlay", trees.showOverlay(tree, create(leaf, id)));
}

export function dismissOverlay(id: string): void {
  command("dismissOverlay", trees.dismissOverlay(tree, id));
}

/** Changes the options of a screen or an overlay. With the id of the tabs, `currentTabIndex` selects one. */
export function mergeOptions(id: string, options: Options): void {
  const index = options.bottomTabs?.currentTabIndex;
  const next =
    id === TABS && index !== undefined ? trees.selectTab(tree, index) : trees.mergeOptions(tree, id, options);
  command("mergeOptions", next);
}

/**
 * Returns the screen in front, even if an overlay covers it. A new screen counts at once. Its `componentDidAppear`
 * follows when it has been drawn.
 */
export const frontScreen = (): Screen | undefined => trees.frontStack(tree).at(-1);
export const frontScreenId = (): string => frontScreen()?.id ?? "";
export const isInFront = (componentId: string): boolean => frontScreenId() === componentId;

/** Returns true if the screen is in front, and no overlay takes its touches. Ignores panels. */
export const isTouchable = (componentId: string): boolean =>
  isInFront(componentId) && !tree.overlays.some(trees.takesAllTouches);

/** Returns true if another screen of the same stack covers this one. */
export const isCovered = (componentId: string): boolean => trees.isCovered(tree, componentId);

/**
 * Returns false before the first root, and after the app was closed. Android can open it again in the same process, and
 * it's locked then.
 */
export const hasScreens = (): boolean => tree.tabs.length > 0;

/** Returns true if this screen is still open, even if others cover it. */
export const isOpenScreen = (componentId: string): boolean => trees.hasScreen(tree, componentId);

/** Returns true if a screen of this name is open, even if others cover it. */
export const isScreenOpen = (name: string): boolean => findOpenScreenId(name) !== undefined;

/** Returns the id of an open screen of this name, or of the last one if there are several. */
export const findOpenScreenId = (name: string): string | undefined =>
  [...tree.tabs, ...tree.modals].flat().findLast((screen) => screen.name === name)?.id;

/** Returns true if the screen is a modal, or was pushed in one. */
export const isInModal = (componentId: string): boolean => trees.isInModal(tree, componentId);

/** Returns true if there is a screen behind the one in front. */
export const canGoBack = (): boolean => trees.frontStack(tree).length > 1 || tree.modals.length > 0;

/**
 * Goes back if no screen has handled the back button, or VoiceOver's gesture. Returns false on a first screen: Android
 * then leaves the app.
 */
export function goBack(): boolean {
  // If an overlay takes all touches, going back doesn't close the screen behind it either.
  if (tree.overlays.some(trees.takesAllTouches)) return true;
  const stack = trees.frontStack(tree);
  const top = stack.at(-1);
  if (!top || !canGoBack()) return false;
  if (stack.length > 1) pop(top.id);
  else dismissModal(top.id);
  return true;
}

export const getBarHeights = async (): Promise<{ statusBarHeight: number; topBarHeight: 44 }> => ({
  statusBarHeight: statusBarHeight(),
  topBarHeight: 44,
});

// ---- events ----

export function onNavigationEvent<K extends EventName>(
  name: K,
  listener: (event: NavigationEvents[K]) => void,
): () => void {
  const end = listeners[name].add((event) => {
    try {
      listener(event);
    } catch (error) {
      // The error must not stop the other listeners, or the command that is sending its events.
      console.warn(`A listener of "${name}" failed:`, error);
    }
  });
  if (hasUnreportedLaunch) reportLaunch();
  return end;
}

/** Calls the screen's methods when it appears or disappears. Returns the function that ends this. */
export function bindScreenEvents(screen: BoundScreen, componentId: string): () => void {
  const endAppear = onNavigationEvent("componentDidAppear", (event) => {
    if (event.componentId === componentId) screen.componentDidAppear?.();
  });
  const endDisappear = onNavigationEvent("componentDidDisappear", (event) => {
    if (event.componentId === componentId) screen.componentDidDisappear?.();
  });
  return () => {
    endAppear();
    // A closed screen is unmounted before its `componentDidDisappear`, which it must still receive.
    if (trees.hasScreen(tree, componentId)) endDisappear();
    else latest.then(endDisappear);
  };
}

/** Replaces the tree. Resolves when the events have been sent, after the host has drawn the screens. */
function command(name: string, next: Tree): Promise<void> {
  const { disappeared, appeared } = trees.compare(tree, next);
  if (trees.getTouchableKeys(tree) !== trees.getTouchableKeys(next)) blockTaps();
  latest = new Promise((resolve) => {
    waiting.push(() => {
      listeners.commandIssued.call({ name });
      for (const screen of disappeared) {
        listeners.componentDidDisappear.call({ componentId: screen.id, componentName: screen.name });
      }
      for (const { id, name: componentName, passProps } of appeared) {
        listeners.componentDidAppear.call({ componentId: id, componentName, passProps });
      }
      resolve();
    });
  });
  change(next);
  return latest;
}

function change(next: Tree): void {
  tree = next;
  redraw?.();
  if (!redraw || drawn === tree) release();
}

function release(): void {
  const reports = waiting;
  waiting = [];
  if (reports.length === 0) return;
  setTimeout(() => {
    for (const report of reports) report();
  });
}

function reportLaunch(): void {
  hasUnreportedLaunch = listeners.appLaunched.isEmpty;
  if (!hasUnreportedLaunch) setTimeout(() => listeners.appLaunched.call({}));
}

onSimulatedLaunch(
  () => {
    close();
    reportLaunch();
  },
  () => {
    tree = { ...emptyTree, defaults: tree.defaults };
    waiting = [];
    components.clear();
    hasUnreportedLaunch = false;
    // Tests start the app several times, and each start adds a listener.
    listeners.appLaunched.clear();
  },
);

// ---- for the host ----

export const currentTree = (): Tree => tree;

/**
 * Called when the host mounts, because the app was opened. Returns the function to call when the host unmounts. It
 * closes all screens.
 */
export function attachHost(draw: () => void): () => void {
  redraw = draw;
  reportLaunch();
  return () => {
    redraw = undefined;
    close();
  };
}

/** Closes all screens, because the app was closed. */
function close(): void {
  command("close", { ...emptyTree, defaults: tree.defaults });
}

/** Called when the screens of this tree are mounted. */
export function notifyTreeDrawn(shown: Tree): void {
  drawn = shown;
  if (shown === tree) release();
}
