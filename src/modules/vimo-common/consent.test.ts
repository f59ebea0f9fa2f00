import { canPress, mustSave } from "./consent";

const term = { tncId: "a", label: "", title: "", deepLink: "" };
const terms = { showOnce: false, tncToggles: [term], tncCheckboxes: [{ ...term, tncId: "b" }] };
const none = { showOnce: false, tncToggles: [], tncCheckboxes: [] };
const accept = { label: "Accept", deepLink: "", saveTncDisclaimerState: true };
const leaflet = { label: "Leaflet", deepLink: "" };

test.each([
  ["one of two terms", accept, terms, ["a"], false, [false, false]],
  ["both terms", accept, terms, ["a", "b"], false, [true, true]],
  ["both, and one that is gone", accept, terms, ["a", "b", "c"], false, [true, true]],
  ["terms of long ago", accept, terms, [], true, [true, false]],
  ["no terms", accept, none, [], false, [true, false]],
  ["no terms, once", accept, { ...none, showOnce: true }, [], false, [true, true]],
  ["a button that accepts nothing", leaflet, terms, [], false, [true, false]],
])("%s", (_name, button, shown, agreed, isAccepted, expected) => {
  const consent = { isAccepted, agreed: new Set(agreed) };
  expect([canPress(button, shown, consent), mustSave(button, shown, consent)]).toEqual(expected);
});
