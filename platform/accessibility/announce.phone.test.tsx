import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { announced } from "@/scripts/phone/announced";
import { announce } from "./announce";
import { LiveRegion } from "./LiveRegion";

// Uses the real module, on top of the simulated phone.
jest.unmock("react-native/Libraries/Components/AccessibilityInfo/AccessibilityInfo");

const isIos = process.env.EXPO_OS === "ios";

test("a screen reader is told what to say, and nothing when there is nothing", () => {
  for (const text of ["Confirm PIN", ""]) announce(text);
  expect(announced()).toEqual(["Confirm PIN"]);
});

test("an alert is heard once: Android reads it itself, iOS is told of each new text", () => {
  const alert = (text: string) => (
    <LiveRegion says={text}>
      <Text>{text}</Text>
    </LiveRegion>
  );
  const { rerender } = render(alert("Wrong PIN"));
  rerender(alert("Wrong PIN"));
  rerender(alert("Locked"));
  expect(screen.root.props.accessibilityLiveRegion).toBe("assertive");
  expect(announced()).toEqual(isIos ? ["Wrong PIN", "Locked"] : []);
});
