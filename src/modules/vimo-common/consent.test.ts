/*
 * Checks both decisions about consent in one table. A row sets the button, the terms, the ids
 * agreed to and whether the disclaimer was accepted before; the expected pair is `canPress`, then
 * `mustSaveConsent`.
 */
import { canPress, mustSaveConsent } from "./consent";

const term = { tncId: "a", label: "", title: "", deepLink: "" };
/**
 * One term is a toggle and the other a checkbox, so agreeing to "a" alone is only refused if both
 * lists are counted.
 */
const terms = { showOnce: false, tncToggles: [term], tncCheckboxes: [{ ...term, tncId: "b" }] };
const none = { showOnce: false, tncToggles: [], tncCheckboxes: [] };
const accept = { label: "Accept", deepLink: "", saveTncDisclaimerState: true };
/**
 * Without `saveTncDisclaimerState`, this button neither waits for the terms nor saves consent.
 */
const leaflet = { label: "Leaflet", deepLink: "" };

test.each([
  ["one of two terms ticked", accept, terms, ["a"], false, [false, false]],
  ["both terms ticked", accept, terms, ["a", "b"], false, [true, true]],
  ["both terms ticked, and one that no longer exists", accept, terms, ["a", "b", "c"], false, [true, true]],
  ["terms that were accepted earlier", accept, terms, [], true, [true, false]],
  ["no terms", accept, none, [], false, [true, false]],
  ["no terms, which shows once", accept, { ...none, showOnce: true }, [], false, [true, true]],
  ["a button that doesn't accept it", leaflet, terms, [], false, [true, false]],
])("a disclaimer with %s", (_name, button, shown, agreed, isAccepted, expected) => {
  const consent = { isAccepted, agreed: new Set(agreed) };
  expect([canPress(button, shown, consent), mustSaveConsent(button, shown, consent)]).toEqual(expected);
});
