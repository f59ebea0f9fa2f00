// The tree of all open screens: the tabs, each with a stack, the modals that cover them, and the overlays in front of
// everything. There is one pure function per command. It returns the same tree if nothing changes.
import type { ComponentType } from "react";
import { mergeRecords, type Options } from "./options";

export interface Screen {
  /** Always unique. The `id` isn't: a new overlay can have the same one as the overlay before it. */
  key: string;
  id: string;
  name: string;
  Component: ComponentType<{ componentId: string }>;
  passProps: object;
  options: Options;
}

/** The last screen is on top. The first one stays as long as the stack does. */
export type Stack = readonly Screen[];

export interface Tree {
  /** One stack per tab, or a single stack without tabs. Empty before the first root. */
  tabs: readonly Stack[];
  selectedTab: number;
  modals: readonly Stack[];
  overlays: readonly Screen[];
  /** The options of screens that don't set their own. */
  defaults: Options;
}

export const emptyTree: Tree = { tabs: [], selectedTab: 0, modals: [], overlays: [], defaults: {} };

/** The stack that the customer sees. */
export const frontStack = (tree: Tree): Stack => tree.modals.at(-1) ?? tree.tabs[tree.selectedTab] ?? [];

const visibleScreens = (tree: Tree): readonly Screen[] => [...frontStack(tree).slice(-1), ...tree.overlays];

/** Returns true if the overlay blocks touches on everything behind it. */
export const takesAllTouches = (overlay: Screen): boolean => overlay.options.overlay?.interceptTouchOutside === true;

/**
 * Returns the keys of the screen in front and of the overlays that take all touches. If they change, a tap could hit
 * the wrong one.
 */
export const getTouchableKeys = (tree: Tree): string =>
  [...frontStack(tree).slice(-1), ...tree.overlays.filter(takesAllTouches)].map(({ key }) => key).join();

/** Returns the screens that have disappeared and those that have appeared. */
export function compare(before: Tree, after: Tree): { disappeared: readonly Screen[]; appeared: readonly Screen[] } {
  const without = (screens: readonly Screen[], others: readonly Screen[]) =>
    screens.filter(({ key }) => !others.some((other) => other.key === key));
  const [old, now] = [visibleScreens(before), visibleScreens(after)];
  return { disappeared: without(old, now), appeared: without(now, old) };
}

const holds = (id: string) => (stack: Stack) => stack.some((screen) => screen.id === id);

export const isInModal = (tree: Tree, id: string): boolean => tree.modals.some(holds(id));

/** Returns true if other screens of the same stack cover this one. */
export const isCovered = (tree: Tree, id: string): boolean =>
  [...tree.tabs, ...tree.modals].some((stack) => holds(id)(stack) && stack.at(-1)?.id !== id);

export const hasScreen = (tree: Tree, id: string): boolean =>
  [...tree.tabs, ...tree.modals, tree.overlays].some(holds(id));

/** Closes the modals, which belong to the old root. Overlays stay open. */
export const setRoot = (tree: Tree, tabs: readonly Stack[]): Tree => ({ ...tree, tabs, selectedTab: 0, modals: [] });

function changeStack(tree: Tree, id: string, change: (stack: Stack) => Stack): Tree {
  const stack = [...tree.tabs, ...tree.modals].find(holds(id));
  const changed = stack && change(stack);
  if (!changed?.length || changed.length === stack?.length) return tree;
  const replace = (stacks: readonly Stack[]) => stacks.map((each) => (each === stack ? changed : each));
  return { ...tree, tabs: replace(tree.tabs), modals: replace(tree.modals) };
}

export const push = (tree: Tree, id: string, screen: Screen): Tree =>
  changeStack(tree, id, (stack) => [...stack, screen]);

/** Removes only this screen, even if others cover it. The first screen of a stack stays. */
export const pop = (tree: Tree, id: string): Tree =>
  changeStack(tree, id, (stack) => stack.filter((screen, index) => index === 0 || screen.id !== id));

export const popTo = (tree: Tree, id: string): Tree =>
  changeStack(tree, id, (stack) => stack.slice(0, stack.findIndex((screen) => screen.id === id) + 1));

export const popToRoot = (tree: Tree, id: string): Tree => changeStack(tree, id, (stack) => stack.slice(0, 1));

export const showModal = (tree: Tree, screen: Screen): Tree => ({ ...tree, modals: [...tree.modals, [screen]] });

/** Closes the modal that contains the screen, with everything that was pushed in it. */
export function dismissModal(tree: Tree, id: string): Tree {
  const modals = tree.modals.filter((stack) => !holds(id)(stack));
  return modals.length === tree.modals.length ? tree : { ...tree, modals };
}

export const dismissAllModals = (tree: Tree): Tree => (tree.modals.length > 0 ? { ...tree, modals: [] } : tree);

/** Replaces an open overlay with the same id. */
export const showOverlay = (tree: Tree, overlay: Screen): Tree => ({
  ...tree,
  overlays: [...tree.overlays.filter(({ id }) => id !== overlay.id), overlay],
});

export function dismissOverlay(tree: Tree, id: string): Tree {
  const overlays = tree.overlays.filter((overlay) => overlay.id !== id);
  return overlays.length === tree.overlays.length ? tree : { ...tree, overlays };
}

export const selectTab = (tree: Tree, index: number): Tree =>
  tree.tabs[index] && index !== tree.selectedTab ? { ...tree, selectedTab: index } : tree;

export function mergeOptions(tree: Tree, id: string, options: Options): Tree {
  const screen = [...tree.tabs, ...tree.modals, tree.overlays].flat().find((each) => each.id === id);
  const merged = screen && mergeRecords(screen, { options });
  if (!merged || merged === screen) return tree;
  const replace = (stack: Stack) => stack.map((each) => (each === screen ? merged : each));
  return {
    ...tree,
    tabs: tree.tabs.map(replace),
    modals: tree.modals.map(replace),
    overlays: replace(tree.overlays),
  };
}
