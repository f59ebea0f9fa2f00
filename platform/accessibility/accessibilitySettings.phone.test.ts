import { act, renderHook, waitFor } from "@testing-library/react-native";
import { emit, simulate } from "@/scripts/phone/native";
import { useReducedMotion, useScreenReader } from "./accessibilitySettings";

// Uses the real module, on top of the simulated phone.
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
  ["a screen reader runs", useScreenReader, readerAsked, readerChange],
  ["the customer prefers reduced motion", useReducedMotion, motionAsked, motionChange],
])("the hook reports that %s, and the end of it", async (_what, useSetting, asked, change) => {
  simulate({ [asked]: (done: (isOn: boolean) => void) => done(true) });
  const { result } = renderHook(useSetting);
  await waitFor(() => expect(result.current).toBe(true));
  act(() => emit(change, false));
  expect(result.current).toBe(false);
});
