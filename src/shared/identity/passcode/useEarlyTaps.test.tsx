/*
 * Measures how long taps stay blocked after the screen changes, with and without `useEarlyTaps`.
 * The app is a navigation host beside a tap blocker, inside a view that records touches. Fake
 * timers drive everything, so each test sets the time since the last tap, changes the screen and
 * then counts.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { Text, View } from "react-native";
import { recordTouchesProps, TapBlocker } from "@/platform/input/TapBlocker";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import * as navigation from "@/platform/navigation/navigation";
import { useEarlyTaps } from "./useEarlyTaps";

function Pad({ componentId }: { componentId: string }) {
  useEarlyTaps(componentId);
  return <Text>pad</Text>;
}
const Start = () => <Text>start</Text>;

/**
 * `void` drops the result, so `act` stays synchronous even if the change returns a promise.
 */
const run = (change: () => unknown) => act(() => void change());
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const setRoot = (name: string) => navigation.setRoot({ stack: { children: [{ name }] } });
const tap = () => fireEvent.mouseDown(screen.getByTestId("app"), { buttons: 1 });

/** Resolves with the time for which taps are blocked, in ms. */
async function blockedFor(): Promise<number> {
  // Looks before it waits, so the result is 0 if nothing is blocked. It's exact to 50 ms and
  // rounds up: a block of 180 ms would count as 200.
  for (let ms = 0; ; ms += 50) {
    if (!screen.queryByTestId("tapBlocker")) return ms;
    await pass(50);
  }
}

beforeEach(async () => {
  jest.useFakeTimers();
  navigation.registerScreen("start", () => Start);
  navigation.registerScreen("pad", () => Pad);
  render(
    <View {...recordTouchesProps} testID="app">
      <NavigationHost />
      <TapBlocker />
    </View>,
  );
  run(() => setRoot("start"));
  await pass(1000);
  // The tap from which `since` counts in the tests below.
  tap();
});
afterEach(() => {
  // Closes the overlay even if a test has failed before it could do so.
  run(() => navigation.dismissOverlay("loading"));
  jest.useRealTimers();
});

// In the double tap's row, the screen changes 100 ms after the tap and the block lasts 400 ms
// more, so it ends 500 ms after that tap.
test.each`
  what                                                | since   | name       | expected
  ${"the pad takes taps early"}                       | ${1000} | ${"pad"}   | ${200}
  ${"the second tap of a double tap enters no digit"} | ${100}  | ${"pad"}   | ${400}
  ${"other screens take taps later"}                  | ${1000} | ${"start"} | ${500}
`("$what", async ({ since, name, expected }) => {
  await pass(since);
  run(() => setRoot(name));
  expect(await blockedFor()).toBe(expected);
});

test("the pad takes taps early after a loading overlay, too, but a modal above it doesn't", async () => {
  const overlay = { interceptTouchOutside: true };
  run(() => navigation.showOverlay("loading", { name: "start", options: { overlay } }));
  await pass(1000);
  // The pad opens beneath the overlay. The 200 ms are counted from the moment when the overlay
  // goes, not from here.
  run(() => setRoot("pad"));
  await pass(50);
  run(() => navigation.dismissOverlay("loading"));
  expect(await blockedFor()).toBe(200);
  run(() => navigation.showModal({ name: "start" }));
  expect(await blockedFor()).toBe(500);
});
