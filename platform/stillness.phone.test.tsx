/*
 * Checks that `useStillness` reports stillness while either setting is on, and stops when the
 * phone reports that it was turned off. The questions and events have different native names on
 * iOS and Android, so the platform of the test run selects them.
 */
import { act, renderHook, waitFor } from "@testing-library/react-native";
import { emit, simulate } from "@/scripts/phone/native";
import { useStillness } from "./useStillness";

// With a phone below it, it runs itself.
jest.unmock("react-native/Libraries/Components/AccessibilityInfo/AccessibilityInfo");

const isIos = process.env.EXPO_OS === "ios";
const [readerAsked, motionAsked, readerChange, motionChange] = isIos
  ? [
      "AccessibilityManager.getCurrentVoiceOverState",
      "AccessibilityManager.getCurrentReduceMotionState",
      "screenReaderChanged",
      "reduceMotionChanged",
    ]
  : [
      "AccessibilityInfo.isTouchExplorationEnabled",
      "AccessibilityInfo.isReduceMotionEnabled",
      "touchExplorationDidChange",
      "reduceMotionDidChange",
    ];

test.each([
  ["a screen reader runs", readerAsked, readerChange],
  ["the customer wants less motion", motionAsked, motionChange],
])("what turns by itself stands still while %s", async (_when, asked, change) => {
  // The native method answers through a callback, so the simulated one calls `done` itself.
  simulate({ [asked]: (done: (isOn: boolean) => void) => done(true) });
  const { result } = renderHook(useStillness);
  await waitFor(() => expect(result.current.isStill).toBe(true));
  // `act` applies the state change before the next line, which doesn't wait as `waitFor` does.
  act(() => emit(change, false));
  expect(result.current.isStill).toBe(false);
});
