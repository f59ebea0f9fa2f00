import { cleanup, fireEvent, screen } from "@testing-library/react";
import { navigate, registerCustomOverlayWithRedux, showCustomOverlay } from "@/framework/navigation/navigationService";
import { closeSystemMessageOverlay } from "@/framework/system/requests";
import { frontScreenId } from "@/platform/navigation/navigation";
import { SYSTEM_MESSAGE_ID } from "@/src/shared/messages/systemMessage";
import { countSent, play, prepare, show } from "../testPhone";
import { screen as emptyScreen } from "../testScreens";
import { SystemMessageOverlay } from "./SystemMessageOverlay";

const home = emptyScreen("sample", "home");
const closings = () => countSent(closeSystemMessageOverlay.type);
const onPress = jest.fn();

beforeEach(async () => {
  jest.useFakeTimers({ advanceTimers: true });
  onPress.mockClear();
  prepare();
  await show(home);
  registerCustomOverlayWithRedux(SYSTEM_MESSAGE_ID, SystemMessageOverlay);
  await play(() => showCustomOverlay(SYSTEM_MESSAGE_ID, { title: "Saved", onPress }));
});
afterEach(() => {
  cleanup();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const wait = (ms: number) => play(() => jest.advanceTimersByTime(ms));
const openScreen = () => play(() => navigate(frontScreenId(), home));

test("a message closes by itself after ten seconds", async () => {
  await wait(9000);
  expect(closings()).toBe(0);
  await wait(1000);
  expect(closings()).toBe(1);
});

test("a message stays on the screen that it came with, and closes on the next one", async () => {
  await openScreen();
  await wait(1500);
  expect(closings()).toBe(0);
  await openScreen();
  expect(closings()).toBe(1);
  expect(onPress).not.toHaveBeenCalled();
});

test("the close button closes the message and calls `onPress`", async () => {
  fireEvent.click(screen.getByTestId("button-dismiss"));
  expect([closings(), onPress.mock.calls.length]).toEqual([1, 1]);
});
