import { barOptions, initialBar, readTopBarChange } from "./topBar";

const blue = { visible: true, drawBehind: false, safeAreaOnly: false, background: { color: "" } };
const white = { ...blue, safeAreaOnly: true, background: { color: "white" } };

/** Returns the top bar's look, title and buttons after the page has sent these messages. */
function barAfter(...payloads: unknown[]) {
  const state = Object.assign(initialBar(false), ...payloads.map(readTopBarChange));
  const { title, leftButtons = [], rightButtons = [], ...look } = barOptions(state);
  return { look, parts: [title?.text, ...[...leftButtons, ...rightButtons].map(({ id }) => id)] };
}

const titled = { mode: "normal", options: { title: "Stairs", showCloseBtn: true } };

test.each([
  ["a title and a button", [titled], blue, ["Stairs", "backBtn", "closeBtn"]],
  ["a white look hides both", [titled, { mode: "white" }], white, [""]],
  [
    "both return after the white look",
    [titled, { mode: "white" }, { mode: "normal" }],
    blue,
    ["Stairs", "backBtn", "closeBtn"],
  ],
  ["a look over the page", [{ mode: "drawBehind" }], { ...blue, drawBehind: true }, ["", "backBtn"]],
  ["hidden", [{ mode: "hidden", options: { showBackBtn: false } }], { ...blue, visible: false }, [""]],
  ["an unknown look", [{ mode: "pink", options: { title: null } }], blue, ["", "backBtn"]],
  ["messages without a payload change nothing", [titled, undefined, "white"], blue, ["Stairs", "backBtn", "closeBtn"]],
])("the top bar: %s", (_what, payloads, look, parts) => {
  expect(barAfter(...payloads)).toEqual({ look, parts });
});
