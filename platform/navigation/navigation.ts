// The app's navigation: stacks, tabs, modals and overlays, and the events of what comes into view.
// It keeps the tree; NavigationHost draws it.
import type { ComponentType } from "react";
import { statusBarHeight } from "../device/os";
import { blockTaps } from "../input/TapBlocker";
import { Listeners } from "../listeners";
import { markHandled } from "../markHandled";
import { onPlayedLaunch } from "./launches";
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
  /** The app was opened. It may come again while the process lives. */
  appLaunched: object;
  componentDidAppear: { componentId: string; componentName: string; passProps: object };
  componentDidDisappear: { componentId: string; componentName: string };
  commandIssued: { name: string };
  /** A press on a native tab strip. There is none, so nothing raises it; choosing a tab by its index must not. */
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

/** Asks the host to draw. Missing while there is none. */
let redraw: (() => void) | undefined;
let drawn: Tree | undefined;
/** What each command has to tell, until its screens are mounted. */
let waiting: (() => void)[] = [];
let latest: Promise<void> = Promise.resolve();
let unheardLaunch = false;

// ---- screens ----

/** A name that is registered again serves the screens made from then on. */
export function register(name: string, render: () => AnyComponent): void {
  components.set(name, render);
}

/** What is open stays. Nothing else opens until it's registered again. */
export function unregisterAll(): void {
  components.clear();
}

function create({ name, passProps = {}, options = {} }: Leaf, overlayId?: string): Screen {
  const render = components.get(name);
  if (!render) throw new Error(`No screen is registered as "${name}"`);
  const key = `Component${++created}`;
  return { key, id: overlayId ?? key, name, Component: render(), passProps, options };
}

// ---- commands ----

/** Runs at once. What the work throws, the promise rejects with. */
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
    if (next === tree) throw new Error(`No stack holds "${componentId}"`);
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

/** Rejects when no modal is open. */
export function dismissAllModals(): Promise<void> {
  return attempt(() => {
    if (tree.modals.length === 0) throw new Error("No modal is open");
    return command("dismissAllModals", trees.dismissAllModals(tree));
  });
}

/** Throws when nothing is registered under the leaf's name. */
export function showOverlay(id: string, leaf: Leaf): void {
  command("showOverlay", trees.showOverlay(tree, create(leaf, id)));
}

export function dismissOverlay(id: string): void {
  command("dismissOverlay", trees.dismissOverlay(tree, id));
}

/** For a screen, an overlay, or the tabs, whose `currentTabIndex` chooses one. */
export function mergeOptions(id: string, options: Options): void {
  const index = options.bottomTabs?.currentTabIndex;
  const next =
    id === TABS && index !== undefined ? trees.selectTab(tree, index) : trees.mergeOptions(tree, id, options);
  command("mergeOptions", next);
}

/** The screen that the customer sees, be it under an overlay. The event that it came follows once it's drawn. */
export const frontScreen = (): Screen | undefined => trees.frontStack(tree).at(-1);
export const frontScreenId = (): string => frontScreen()?.id ?? "";
export const isInFront = (componentId: string): boolean => frontScreenId() === componentId;

/** Whether the customer's touches reach the screen. */
export const isWithinReach = (componentId: string): boolean =>
  isInFront(componentId) && !tree.overlays.some(trees.takesAllTouches);

/** Whether another screen lies above this one, on the same stack. */
export const isCovered = (componentId: string): boolean => trees.isCovered(tree, componentId);

/** False once the app was closed. Android opens it anew in the same process, and locked. */
export const hasScreens = (): boolean => tree.tabs.length > 0;

/** Whether this very screen is still anywhere, also below others. */
export const isOpenScreen = (componentId: string): boolean => trees.hasScreen(tree, componentId);

/** Whether a screen of this name is anywhere, also below others. */
export const isOpen = (name: string): boolean => findOpen(name) !== undefined;

/** The id of a screen of this name, the last that was opened. */
export const findOpen = (name: string): string | undefined =>
  [...tree.tabs, ...tree.modals].flat().findLast((screen) => screen.name === name)?.id;

/** Whether the screen is a modal, or was pushed within one. */
export const isInModal = (componentId: string): boolean => trees.isInModal(tree, componentId);

/** Whether there is anything below the screen in view. */
export const canGoBack = (): boolean => trees.frontStack(tree).length > 1 || tree.modals.length > 0;

/** What the back key does when no screen wants it. False on a first screen: the app is left then. */
export function goBack(): boolean {
  // A screen that an overlay keeps all touches from isn't left either.
  if (tree.overlays.some(trees.takesAllTouches)) return true;
  const stack = trees.frontStack(tree);
  const top = stack.at(-1);
  if (!top || !canGoBack()) return false;
  if (stack.length > 1) pop(top.id);
  else dismissModal(top.id);
  return true;
}

export const constants = async (): Promise<{ statusBarHeight: number; topBarHeight: 44 }> => ({
  statusBarHeight: statusBarHeight(),
  topBarHeight: 44,
});

// ---- events ----

export function on<K extends EventName>(name: K, listener: (event: NavigationEvents[K]) => void): () => void {
  const end = listeners[name].add((event) => {
    try {
      listener(event);
    } catch (error) {
      // Neither the other listeners nor the command that waits may suffer from it.
      console.warn(`A listener of "${name}" failed:`, error);
    }
  });
  if (unheardLaunch) announceLaunch();
  return end;
}

/** Tells a screen of its own coming and going. */
export function bind(screen: BoundScreen, componentId: string): () => void {
  const endAppear = on("componentDidAppear", (event) => {
    if (event.componentId === componentId) screen.componentDidAppear?.();
  });
  const endDisappear = on("componentDidDisappear", (event) => {
    if (event.componentId === componentId) screen.componentDidDisappear?.();
  });
  return () => {
    endAppear();
    // A closed screen is unmounted before the event that it went, and still wants to hear of it.
    if (trees.hasScreen(tree, componentId)) endDisappear();
    else latest.then(endDisappear);
  };
}

/** Takes the new tree. Resolves when its events are out, which is after the host has drawn it. */
function command(name: string, next: Tree): Promise<void> {
  const { gone, come } = trees.compare(tree, next);
  if (trees.touchedKeys(tree) !== trees.touchedKeys(next)) blockTaps();
  latest = new Promise((resolve) => {
    waiting.push(() => {
      listeners.commandIssued.call({ name });
      for (const screen of gone) {
        listeners.componentDidDisappear.call({ componentId: screen.id, componentName: screen.name });
      }
      for (const { id, name: componentName, passProps } of come) {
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
  const turns = waiting;
  waiting = [];
  if (turns.length === 0) return;
  setTimeout(() => {
    for (const tell of turns) tell();
  });
}

function announceLaunch(): void {
  unheardLaunch = listeners.appLaunched.isEmpty;
  if (!unheardLaunch) setTimeout(() => listeners.appLaunched.call({}));
}

onPlayedLaunch(
  () => {
    close();
    announceLaunch();
  },
  () => {
    tree = { ...emptyTree, defaults: tree.defaults };
    waiting = [];
    components.clear();
    unheardLaunch = false;
    // The app that a test starts next listens for itself.
    listeners.appLaunched.clear();
  },
);

// ---- for the host ----

export const currentTree = (): Tree => tree;

/** The host is there: the app was opened. When it goes, all screens went with it. */
export function attach(draw: () => void): () => void {
  redraw = draw;
  announceLaunch();
  return () => {
    redraw = undefined;
    close();
  };
}

/** The app was left: no screen is there any more. */
function close(): void {
  command("close", { ...emptyTree, defaults: tree.defaults });
}

/** The screens of this tree are mounted. */
export function didDraw(shown: Tree): void {
  drawn = shown;
  if (shown === tree) release();
}
