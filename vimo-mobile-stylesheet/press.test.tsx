/*
 * Renders pressable components, clicks their text and compares the calls that arrive with the
 * expected ones. The handlers write to one shared array, `order`, so a test can check both the
 * number of calls and their sequence. Fake timers let a test move through the pause after a press
 * without waiting.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { FeatureButton } from "./FeatureButton";
import { Tab } from "./Tab";
import { TouchableOpacity } from "./TouchableOpacity";

const order: string[] = [];
const onPress = () => order.push("press");
const tap = (text = "go") => fireEvent.click(screen.getByText(text));

beforeEach(() => {
  jest.useFakeTimers();
  // Empties the array in place, since the handlers hold on to this same one.
  order.length = 0;
});
afterEach(() => jest.useRealTimers());

const touchable = (disabled: boolean) => (
  <TouchableOpacity gaHandler={() => order.push("tag")} onPress={onPress} disabled={disabled}>
    <Text>go</Text>
  </TouchableOpacity>
);

test("`TouchableOpacity` reports a press, calls onPress, and ignores presses for a second, even after a new render", () => {
  const { rerender } = render(touchable(true));
  tap();
  expect(order).toEqual([]);

  rerender(touchable(false));
  tap();
  // Disabling and enabling again in the middle of the pause must not end it: the tap at 999 ms is
  // still ignored, the one at 1000 ms counts.
  rerender(touchable(true));
  rerender(touchable(false));
  jest.advanceTimersByTime(999);
  tap();
  expect(order).toEqual(["tag", "press"]);
  jest.advanceTimersByTime(1);
  tap();
  expect(order).toEqual(["tag", "press", "tag", "press"]);
});

test.each(["pill", "underline"])("an inactive tab can be selected: %s", (varient) => {
  render(<Tab varient={varient} title="go" index={1} onPress={onPress} />);
  tap();
  expect(order).toEqual(["press"]);
});

test('a feature\'s "NEW" badge disappears at the first press', () => {
  render(<FeatureButton title="go" isNew onPress={onPress} />);
  // Throws if the badge is absent, so this checks the state before the press.
  screen.getByText("NEW");
  tap();
  expect(screen.queryByText("NEW")).toBeNull();
  expect(order).toEqual(["press"]);
});
