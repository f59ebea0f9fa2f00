import {
  compare,
  dismissAllModals,
  dismissModal,
  dismissOverlay,
  emptyTree,
  mergeOptions,
  pop,
  popTo,
  popToRoot,
  push,
  type Screen,
  selectTab,
  setRoot,
  showModal,
  showOverlay,
  type Tree,
} from "./tree";

const screen = (id: string, key = id): Screen => ({
  key,
  id,
  name: id,
  Component: () => null,
  passProps: {},
  options: {},
});

/**
 * Writes a tree as text. "[A B] | C" are two tabs, of which the first is selected. "^" begins a modal's stack, and "+"
 * an overlay.
 */
const picture = ({ tabs, selectedTab, modals, overlays }: Tree) => {
  const ids = (screens: readonly Screen[]) => screens.map(({ key }) => key).join(" ");
  return [
    tabs.map((stack, index) => (index === selectedTab ? `[${ids(stack)}]` : ids(stack))).join(" | "),
    ...modals.map((stack) => `^ ${ids(stack)}`),
    ...overlays.map(({ key }) => `+ ${key}`),
  ].join(" ");
};

const twoTabs = setRoot(emptyTree, [[screen("A")], [screen("B")]]);
const pushed = push(push(twoTabs, "A", screen("A2")), "A2", screen("A3"));
const withModal = push(showModal(pushed, screen("M")), "M", screen("M2"));
const withOverlay = showOverlay(pushed, screen("O"));

test.each<[string, Tree, Tree, string, string]>([
  ["the first root", emptyTree, twoTabs, "[A] | B", "+A"],
  ["a push", twoTabs, push(twoTabs, "A", screen("A2")), "[A A2] | B", "-A +A2"],
  ["a push on a hidden tab", twoTabs, push(twoTabs, "B", screen("B2")), "[A] | B B2", ""],
  ["a push onto an unknown screen", twoTabs, push(twoTabs, "X", screen("A2")), "[A] | B", ""],
  ["a pop of the top screen", pushed, pop(pushed, "A3"), "[A A2] | B", "-A3 +A2"],
  ["a pop of a screen below another", pushed, pop(pushed, "A2"), "[A A3] | B", ""],
  ["a pop of the first screen", twoTabs, pop(twoTabs, "A"), "[A] | B", ""],
  ["a pop to a screen", pushed, popTo(pushed, "A2"), "[A A2] | B", "-A3 +A2"],
  ["a pop to the first", pushed, popToRoot(pushed, "A3"), "[A] | B", "-A3 +A"],
  ["another tab", pushed, selectTab(pushed, 1), "A A2 A3 | [B]", "-A3 +B"],
  ["a tab that isn't there", pushed, selectTab(pushed, 2), "[A A2 A3] | B", ""],
  ["a modal over a pushed screen", pushed, showModal(pushed, screen("M")), "[A A2 A3] | B ^ M", "-A3 +M"],
  ["another tab under a modal", withModal, selectTab(withModal, 1), "A A2 A3 | [B] ^ M M2", ""],
  ["a modal closed from a screen in it", withModal, dismissModal(withModal, "M2"), "[A A2 A3] | B", "-M2 +A3"],
  ["all modals closed", showModal(withModal, screen("N")), dismissAllModals(withModal), "[A A2 A3] | B", "-N +A3"],
  ["an overlay", pushed, withOverlay, "[A A2 A3] | B + O", "+O"],
  ["an overlay shown again", withOverlay, showOverlay(withOverlay, screen("O", "O'")), "[A A2 A3] | B + O'", "-O +O'"],
  ["an overlay closed", withOverlay, dismissOverlay(withOverlay, "O"), "[A A2 A3] | B", "-O"],
  [
    "a new root",
    showOverlay(withModal, screen("O")),
    setRoot(showOverlay(withModal, screen("O")), [[screen("R")]]),
    "[R] + O",
    "-M2 +R",
  ],
])("%s", (_, before, after, expected, events) => {
  const { disappeared, appeared } = compare(before, after);
  const changes = [...disappeared.map(({ key }) => `-${key}`), ...appeared.map(({ key }) => `+${key}`)].join(" ");
  expect([picture(after), changes]).toEqual([expected, events]);
});

test("merged options change one screen, and return the same tree if nothing is new", () => {
  const light = mergeOptions(pushed, "A2", { statusBar: { visible: true, style: "light" } });
  const dark = mergeOptions(light, "A2", { statusBar: { style: "dark" } });

  expect(dark.tabs[0]?.map(({ options }) => options)).toEqual([
    {},
    { statusBar: { visible: true, style: "dark" } },
    {},
  ]);
  expect(mergeOptions(dark, "A2", { statusBar: { style: "dark" } })).toBe(dark);
  expect(mergeOptions(dark, "A2", {})).toBe(dark);
  expect(mergeOptions(dark, "X", { statusBar: { visible: false } })).toBe(dark);
});
