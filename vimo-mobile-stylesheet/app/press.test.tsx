/*
 * Checks what a tap on a touchable or a pressable text does: the report to analytics, the call of
 * `onPress`, the guard against a second tap, and the blocking of taps once the pressed view is
 * gone. The replaced `tagClick` and `onPress` both write to the shared `order` list, so one
 * comparison shows what ran and in which sequence. Fake timers let the tests step to either side
 * of the guard's second.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { Text } from "react-native";
import { TapBlocker } from "@/platform/input/TapBlocker";
import { hostFunctions } from "./hostFunctions";
import { JovText } from "./JovText";
import { JovTouchableHighlight, JovTouchableOpacity, JovTouchableWithoutFeedback } from "./jovTouchables";

/**
 * A copy from before the first test. `afterEach` assigns it back, since tests overwrite functions
 * on the shared object.
 */
const empty = { ...hostFunctions };
const order: string[] = [];
const onPress = () => order.push("press");
const tap = () => fireEvent.click(screen.getByText("go"));
const child = <Text>go</Text>;

beforeEach(() => {
  jest.useFakeTimers();
  order.length = 0;
  hostFunctions.tagClick = (text) => order.push(`tag ${text}`);
});
afterEach(() => {
  jest.useRealTimers();
  Object.assign(hostFunctions, empty);
});

const tagged = { gaEnabled: true, gaText: { en: "Claims", zh: "索償" }, onPress };
const guarded = {
  opacity: <JovTouchableOpacity {...tagged}>{child}</JovTouchableOpacity>,
  highlight: <JovTouchableHighlight {...tagged}>{child}</JovTouchableHighlight>,
  "without feedback": <JovTouchableWithoutFeedback {...tagged}>{child}</JovTouchableWithoutFeedback>,
};
const unguarded = {
  "opacity, guard off": <JovTouchableOpacity {...{ ...tagged, debounceDisabled: true }}>{child}</JovTouchableOpacity>,
  text: <JovText {...tagged}>go</JovText>,
};
it.each(Object.entries({ ...guarded, ...unguarded }))(
  "reports the English text, then calls onPress: %s",
  (name, element) => {
    const once = ["tag Claims", "press"];
    const { rerender } = render(element);
    tap();
    // At 999 ms the guard of 1000 ms still holds, so a guarded touchable ignores the second tap,
    // while the others report and press again. The later step leads to 1999 ms, when the guard has
    // ended.
    jest.advanceTimersByTime(999);
    // The guard has to outlast a new render, since `onPress` can cause one.
    rerender(element);
    tap();
    expect(order).toEqual(name in guarded ? once : [...once, ...once]);

    order.length = 0;
    jest.advanceTimersByTime(1000);
    tap();
    expect(order).toEqual(once);
  },
);

it.each(Object.entries(guarded))("is a button for screen readers: %s", (_name, element) => {
  render(element);
  expect(screen.getByRole("button", { name: "go" })).toBeTruthy();
});

const failing = () => {
  throw new Error("no store");
};
it.each([
  ["reports are off", { gaText: "Claims" }, hostFunctions.tagClick],
  ["there is no text", { gaEnabled: true, gaText: "" }, hostFunctions.tagClick],
  ["the report fails", { gaEnabled: true, gaText: "Claims" }, failing],
])("calls onPress even if %s", (_name, tag, tagClick) => {
  hostFunctions.tagClick = tagClick;
  render(
    <JovTouchableOpacity {...tag} onPress={onPress}>
      {child}
    </JovTouchableOpacity>,
  );
  tap();
  expect(order).toEqual(["press"]);
});

it("only the inner one of two touchables handles a press, and only the outer one is a button", () => {
  const outer = jest.fn();
  render(
    <JovTouchableOpacity onPress={outer}>
      <JovTouchableOpacity onPress={onPress}>{child}</JovTouchableOpacity>
    </JovTouchableOpacity>,
  );
  tap();
  expect(order).toEqual(["press"]);
  expect(outer).not.toHaveBeenCalled();
  expect(screen.getAllByRole("button")).toHaveLength(1);
});

function Reminders() {
  const [left, setLeft] = useState(["Receipt", "Renewal"]);
  // "Renewal" stays in the list even when it's pressed, so its view doesn't disappear and no taps
  // are blocked.
  const close = (name: string) => setLeft(left.filter((other) => other !== name || other === "Renewal"));
  return left.map((name) => (
    <JovTouchableOpacity key={name} debounceDisabled onPress={() => close(name)}>
      <Text>{name}</Text>
    </JovTouchableOpacity>
  ));
}

// The items switch the guard off, yet removing "Receipt" still blocks taps: the time of a press is
// noted before `debounceDisabled` is looked at.
it.each([
  ["Receipt", true],
  ["Renewal", false],
])("blocks taps only if the pressed item disappears: %s", (name, isCovered) => {
  render(
    <>
      <Reminders />
      <TapBlocker />
    </>,
  );
  fireEvent.click(screen.getByText(name));
  expect(screen.queryByTestId("tapBlocker") !== null).toBe(isCovered);
});
