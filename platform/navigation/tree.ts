// Where every screen of the app stands: the tabs of the root, each with a stack, the modals above them and
// the overlays above all. One pure function per command. What changes nothing returns the tree it was given.
import type { ComponentType } from "react";
import { mergeRecords, type Options } from "./options";

export interface Screen {
  /** Tells two screens apart, also two overlays that were shown under the same id. */
  key: string;
  id: string;
  name: string;
  Component: ComponentType<{ componentId: string }>;
  passProps: object;
  options: Options;
}

/** The last screen is on top. The first one stays as long as its stack. */
export type Stack = readonly Screen[];

export interface Tree {
  /** One stack, or one per tab. None before the first root. */
  tabs: readonly Stack[];
  selectedTab: number;
  modals: readonly Stack[];
  overlays: readonly Screen[];
  /** What holds for screens that don't say otherwise. */
  defaults: Options;
}

export const emptyTree: Tree = { tabs: [], selectedTab: 0, modals: [], overlays: [], defaults: {} };

/** The stack that the customer sees. */
export const frontStack = (tree: Tree): Stack => tree.modals.at(-1) ?? tree.tabs[tree.selectedTab] ?? [];

const visibleScreens = (tree: Tree): readonly Screen[] => [...frontStack(tree).slice(-1), ...tree.overlays];

/** Whether an overlay leaves no touch to what lies below it. */
export const takesAllTouches = (overlay: Screen): boolean => overlay.options.overlay?.interceptTouchOutside === true;

/** Differs as soon as the customer's touches reach something else. */
export const touchedKeys = (tree: Tree): string =>
  [...frontStack(tree).slice(-1), ...tree.overlays.filter(takesAllTouches)].map(({ key }) => key).join();

/** What went out of view and what came into it. */
export function compare(before: Tree, after: Tree): { gone: readonly Screen[]; come: readonly Screen[] } {
  const without = (screens: readonly Screen[], others: readonly Screen[]) =>
    screens.filter(({ key }) => !others.some((other) => other.key === key));
  const [old, now] = [visibleScreens(before), visibleScreens(after)];
  return { gone: without(old, now), come: without(now, old) };
}

const holds = (id: string) => (stack: Stack) => stack.some((screen) => screen.id === id);

export const isInModal = (tree: Tree, id: string): boolean => tree.modals.some(holds(id));

/** Whether other screens lie above it on its own stack. */
export const isCovered = (tree: Tree, id: string): boolean =>
  [...tree.tabs, ...tree.modals].some((stack) => holds(id)(stack) && stack.at(-1)?.id !== id);

export const hasScreen = (tree: Tree, id: string): boolean =>
  [...tree.tabs, ...tree.modals, tree.overlays].some(holds(id));

/** The modals belong to the old root and go with it. The overlays stay. */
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

/** Takes this very screen away, also from below others. */
export const pop = (tree: Tree, id: string): Tree =>
  changeStack(tree, id, (stack) => stack.filter((screen, index) => index === 0 || screen.id !== id));

export const popTo = (tree: Tree, id: string): Tree =>
  changeStack(tree, id, (stack) => stack.slice(0, stack.findIndex((screen) => screen.id === id) + 1));

export const popToRoot = (tree: Tree, id: string): Tree => changeStack(tree, id, (stack) => stack.slice(0, 1));

export const showModal = (tree: Tree, screen: Screen): Tree => ({ ...tree, modals: [...tree.modals, [screen]] });

/** Closes the modal that holds the screen, with all that was pushed in it. */
export function dismissModal(tree: Tree, id: string): Tree {
  const modals = tree.modals.filter((stack) => !holds(id)(stack));
  return modals.length === tree.modals.length ? tree : { ...tree, modals };
}

export const dismissAllModals = (tree: Tree): Tree => (tree.modals.length > 0 ? { ...tree, modals: [] } : tree);

/** An open overlay of the same id makes way for the new one. */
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
