/*
 * Checks in which order `onBack` handlers are asked, and what follows if all decline. Handlers
 * write their names to `asked`, and `splice` empties it, so each check sees only the latest press.
 */
import { appState } from "../device/appState";
import { calls, emit, simulate } from "../simulator";
import { onBack } from "./back";

const pressEscape = () => window.dispatchEvent(new KeyboardEvent("keydown", { key: "Escape" }));

test("the newest handler comes first, and the app closes if none handles the back button", () => {
  simulate({ device: { os: "android" } });
  const asked: string[] = [];
  const handler = (name: string, consumes: () => boolean) => () => {
    asked.push(name);
    return consumes();
  };
  // The host handles one press: 1 > 0 is true and leaves 0, so it declines the next one.
  let screens = 1;
  onBack(handler("host", () => screens-- > 0));
  const close = onBack(handler("dialog", () => true));
  onBack(handler("screen", () => false));

  pressEscape();
  expect(asked.splice(0)).toEqual(["screen", "dialog"]);
  close();
  pressEscape();
  expect(asked.splice(0)).toEqual(["screen", "host"]);
  expect(calls("back")).toEqual([]);
  emit({ type: "back" });
  expect(calls("back").map((call) => call.name)).toEqual(["exitApp"]);
  expect(appState()).toBe("background");
  // While the app is closed, a press returns before any handler is asked, so the count of exits
  // stays at 1.
  pressEscape();
  expect(calls("back")).toHaveLength(1);
  emit({ type: "link", url: "vivuzizersit://opens-the-app-again" });
  expect(appState()).toBe("active");
});

test("iPhones have no back button", () => {
  const handler = jest.fn(() => true);
  onBack(handler);
  pressEscape();
  expect(handler).not.toHaveBeenCalled();
});
