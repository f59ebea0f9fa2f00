/*
 * Puts one screen on another and a panel above them, then goes back twice. The first time, only
 * the newest handler may act; the second time, the upper screen must go. Both platforms run the
 * same steps, and only the trigger differs.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { emit } from "@/scripts/phone/native";
import { PanelHost } from "../host/PanelHost";
import { showPanel } from "../host/panels";
import { NavigationHost } from "../navigation/NavigationHost";
import { currentTree, push, registerScreen, setRoot } from "../navigation/navigation";
import { onBack } from "./back";
import { UserActivityView } from "./UserActivityView";

const isIos = process.env.EXPO_OS === "ios";

test("VoiceOver's gesture works like Android's back button: it closes a dialog, then the screen", async () => {
  for (const name of ["Home", "Policy"]) registerScreen(name, () => () => <Text>{name}</Text>);
  render(
    <UserActivityView onUse={() => undefined}>
      <NavigationHost />
      <PanelHost />
    </UserActivityView>,
  );
  const names = () => currentTree().tabs[0]?.map(({ name }) => name);
  // On iOS the event climbs from the text to `UserActivityView`, which handles it. Android's
  // button has no target, so `from` is unused there.
  const goBack = (from: string) =>
    act(
      async () => void (isIos ? fireEvent(screen.getByText(from), "accessibilityEscape") : emit("hardwareBackPress")),
    );
  await act(async () => void setRoot({ stack: { children: [{ name: "Home" }] } }));
  await act(async () => void push(currentTree().tabs[0]?.[0]?.id ?? "", { name: "Policy" }));

  const close = jest.fn(() => true);
  let end = () => {};
  await act(async () => {
    end = showPanel(<Text>Dialog</Text>);
  });
  // Subscribed after the navigation host, so it's asked first, and its true keeps the screens as
  // they are.
  const release = onBack(close);
  await goBack("Dialog");
  expect(close).toHaveBeenCalledTimes(1);
  expect(names()).toEqual(["Home", "Policy"]);
  release();
  await act(async () => end());
  await goBack("Policy");
  expect(names()).toEqual(["Home"]);
});
