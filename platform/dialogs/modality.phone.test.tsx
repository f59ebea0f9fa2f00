// Checks what screen readers can reach while a dialog is open, where their focus goes, and which events count as the
// customer's activity.
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { AccessibilityInfo, Text, type View } from "react-native";
import { DialogView } from "../accessibility/DialogView";
import { DisplayOnlyControl } from "../accessibility/DisplayOnlyControl";
import { moveScreenReaderFocus } from "../accessibility/screenReaderFocus";
import { Overlay } from "../host/Overlay";
import { PanelHost } from "../host/PanelHost";
import { showPanel } from "../host/panels";
import { TapBlocker } from "../input/TapBlocker";
import { UserActivityView } from "../input/UserActivityView";
import { NavigationHost } from "../navigation/NavigationHost";
import { currentTree, dismissOverlay, push, registerScreen, setRoot, showOverlay } from "../navigation/navigation";

const onUse = jest.fn();
const Offer = () => (
  <DialogView aria-label="Your offer">
    <Text>SHOW ME</Text>
  </DialogView>
);

afterEach(() => {
  for (const { id } of currentTree().overlays) dismissOverlay(id);
});
beforeEach(async () => {
  onUse.mockClear();
  for (const name of ["Home", "Pop-up", "Message"]) registerScreen(name, () => () => <Text>{name}</Text>);
  render(
    <UserActivityView onUse={onUse}>
      <NavigationHost />
      <PanelHost />
      <TapBlocker />
    </UserActivityView>,
  );
  await act(() => setRoot({ stack: { children: [{ name: "Home" }] } }));
});

const open = (name: string, interceptTouchOutside: boolean) =>
  act(async () => showOverlay(name, { name, options: { overlay: { interceptTouchOutside } } }));
const heard = () => screen.queryAllByText(/./, { includeHiddenElements: false }).map((text) => text.props.children);

test("screen readers only find what can be touched", async () => {
  await open("Message", false);
  expect(heard()).toEqual(["Home", "Message"]);
  await open("Pop-up", true);
  expect(heard()).toEqual(["Pop-up"]);
  let close = () => {};
  await act(async () => {
    close = showPanel(<Text>Dialog</Text>);
  });
  expect(heard()).toEqual(["Dialog"]);
  await act(async () => close());
  await act(async () => dismissOverlay("Pop-up"));
  expect(heard()).toEqual(["Home", "Message"]);
});

const press = (target: unknown) => fireEvent(screen.getByText("Home"), "touchStartCapture", { target });

test.each<[what: string, come: (target: never) => void, isConnected: boolean]>([
  ["back to the pressed button", press, true],
  ["back to the view that the app had focused", moveScreenReaderFocus, true],
  ["nowhere if the button has disappeared", press, false],
])("screen readers move into an opened dialog, and then %s", async (_what, come, isConnected) => {
  const button = { isConnected };
  come(button as never);
  const focus = jest.spyOn(AccessibilityInfo, "sendAccessibilityEvent").mockClear();
  await open("Pop-up", true);
  await act(async () => dismissOverlay("Pop-up"));
  expect(focus.mock.calls).toEqual([[expect.anything(), "focus"], ...(isConnected ? [[button, "focus"]] : [])]);
});

test("screen readers focus an empty view with the dialog's name first", async () => {
  const focus = jest.spyOn(AccessibilityInfo, "sendAccessibilityEvent").mockClear();
  const entered = () => {
    const [view] = focus.mock.lastCall ?? [];
    const { accessible, "aria-label": name, children } = (view as unknown as View | undefined)?.props ?? {};
    return [accessible, name, children];
  };
  registerScreen("Offer", () => Offer);
  await open("Offer", true);
  expect(entered()).toEqual([true, "Your offer", undefined]);
  let close = () => {};
  await act(async () => {
    close = showPanel(<Overlay label="Your choice">{null}</Overlay>);
  });
  expect(entered()).toEqual([true, "Your choice", undefined]);
  await act(async () => close());
});

test.each([
  ["a screen", () => push(currentTree().tabs[0]?.[0]?.id ?? "", { name: "Message" })],
  ["an overlay", () => open("Pop-up", true)],
])("a touch that began before doesn't reach the screen below %s", async (_what, cover) => {
  const home = screen.getByText("Home");
  const reaches = () => {
    for (let view = home.parent; view; view = view.parent) {
      if (view.props.onStartShouldSetResponderCapture?.()) return false;
    }
    return true;
  };
  expect(reaches()).toBe(true);
  await act(async () => void (await cover()));
  expect(reaches()).toBe(false);
});

test.each(["touchStartCapture", "clickCapture", "touchMoveCapture", "change"])("%s counts as activity", (event) => {
  fireEvent(screen.getByText("Home"), event, {});
  expect(onUse).toHaveBeenCalledTimes(1);
});

test("screen readers don't find controls that only show a state", () => {
  render(
    <Text>
      Terms
      <DisplayOnlyControl>
        <Text>On</Text>
      </DisplayOnlyControl>
    </Text>,
  );
  expect(screen.queryByText("On", { includeHiddenElements: false })).toBeNull();
  expect(screen.UNSAFE_getByProps({ importantForAccessibility: "no-hide-descendants" })).toBeTruthy();
});
