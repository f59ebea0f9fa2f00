// Tests what applies to all screens: touches and keys reset the idle time, and a cover hides the app in the background.
import { act, fireEvent, render, screen } from "@testing-library/react";
import { TextInput } from "react-native";
import { setSimpleRoot } from "@/framework/navigation/navigationService";
import { idleTime } from "@/framework/system/idleTime";
import { turnOnSecurityScreen } from "@/framework/system/securityScreen";
import type { AppState } from "@/platform/device/appState";
import { showNotice } from "@/platform/host/notices";
import { registerScreen } from "@/platform/navigation/navigation";
import { emit } from "@/platform/simulator";
import { App } from "./launchApp";

beforeEach(async () => {
  registerScreen("a/form", () => () => <TextInput aria-label="Name" />);
  render(<App onOpen={() => undefined} />);
  await act(() => setSimpleRoot("a/form"));
  act(() => showNotice("Saved"));
});

test.each([
  ["a tap", () => fireEvent.pointerDown(screen.getByLabelText("Name"))],
  ["a tap on a system notice", () => fireEvent.pointerDown(screen.getByText("Saved"))],
  ["a screen reader's press", () => fireEvent.click(screen.getByLabelText("Name"))],
  ["a key", () => fireEvent.keyDown(screen.getByLabelText("Name"), { key: "a" })],
])("%s resets the idle time", async (_name, use) => {
  await new Promise((resolve) => setTimeout(resolve, 200));
  const before = idleTime();
  use();
  expect(idleTime()).toBeLessThan(before);
});

test("the security cover hides the whole app in the background, but not behind a system dialog", () => {
  const move = (state: AppState) => act(() => emit({ type: "appState", state }));
  move("background");
  expect(screen.queryByTestId("securityScreen")).toBeNull();
  move("active");

  turnOnSecurityScreen();
  move("inactive");
  expect(screen.queryByTestId("securityScreen")).toBeNull();
  move("background");
  const cover = screen.getByTestId("securityScreen");
  const notice = screen.getByText("Saved");
  expect(notice.compareDocumentPosition(cover)).toBe(Node.DOCUMENT_POSITION_FOLLOWING);
  expect(cover.parentElement?.contains(notice)).toBe(true);
  move("active");
  expect(screen.queryByTestId("securityScreen")).toBeNull();
});
