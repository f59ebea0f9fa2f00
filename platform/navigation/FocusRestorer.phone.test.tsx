import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { AccessibilityInfo, Text } from "react-native";
import type { ReactTestInstance } from "react-test-renderer";
import { announced } from "@/scripts/phone/announced";
import { useScreenAnnouncement } from "../accessibility/useScreenAnnouncement";
import { showPanel } from "../host/panels";
import { UserActivityView } from "../input/UserActivityView";
import { NavigationHost } from "./NavigationHost";
import { currentTree, pop, push, registerScreen, setRoot } from "./navigation";

// Uses React Native's own module, which runs on the simulated phone.
jest.unmock("react-native/Libraries/Components/AccessibilityInfo/AccessibilityInfo");

const isIos = process.env.EXPO_OS === "ios";

function Page({ name }: { name: string }) {
  useScreenAnnouncement(name);
  return <Text>{name}</Text>;
}
const page = (name: string) => ({ name: "page", passProps: { name } });
const frontId = () => currentTree().tabs[0]?.at(-1)?.id ?? "";

test("TalkBack announces each new screen, and finds its old focus after the customer goes back", async () => {
  const focus = jest.spyOn(AccessibilityInfo, "sendAccessibilityEvent").mockImplementation(() => undefined);
  registerScreen("page", () => Page);
  render(
    <UserActivityView onUse={() => undefined}>
      <NavigationHost />
    </UserActivityView>,
  );
  const onTop = () => screen.getAllByText(/./).at(-1) as ReactTestInstance;
  /** Reports that the top card has appeared, as the phone does. */
  const appear = () => act(async () => void fireEvent(onTop(), "appear"));
  const press = (target: object) => fireEvent(onTop(), "touchStartCapture", { target });

  /** Waits, because a screen is announced only after it has stayed for a moment. */
  const expectAnnounced = (...names: string[]) => waitFor(() => expect(announced()).toEqual(isIos ? [] : names));

  await act(async () => void setRoot({ stack: { children: [page("My Policy")] } }));
  await appear();
  await expectAnnounced("My Policy");
  const row = { isConnected: true };
  press(row);
  await act(async () => void push(frontId(), page("Documents")));
  await appear();
  expect(focus).not.toHaveBeenCalled();
  await expectAnnounced("My Policy", "Documents");
  // A panel that opens and closes again must not change the focus.
  let close = () => {};
  await act(async () => {
    close = showPanel(null);
  });
  await act(async () => close());
  press({ isConnected: true });
  await act(async () => void pop(frontId()));
  expect(focus).not.toHaveBeenCalled();
  await appear();
  expect(focus.mock.calls).toEqual(isIos ? [] : [[row, "focus"]]);
  await expectAnnounced("My Policy", "Documents", "My Policy");
});
