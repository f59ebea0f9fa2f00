import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { announced } from "@/scripts/phone/announced";
import { announce } from "./announce";
import { LiveRegion } from "./LiveRegion";

// Uses the real module, on top of the simulated phone.
jest.unmock("react-native/Libraries/Components/AccessibilityInfo/AccessibilityInfo");

const isIos = process.env.EXPO_OS === "ios";

test("texts are announced, apart from empty ones", () => {
  for (const text of ["Confirm PIN", ""]) announce(text);
  expect(announced()).toEqual(["Confirm PIN"]);
});

test("alerts are announced once: by Android itself, and by the app on iOS", () => {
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
