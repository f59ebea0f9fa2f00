import { act, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import { push, registerScreen, setRoot } from "@/platform/navigation/navigation";
import { calls, emit, simulate } from "@/platform/simulator";
import { ANDROID_BACK_TO_EXIT } from "../actionTypes";
import { resetForTests } from "../resetForTests";
import { store } from "../store/storeIndex";
import { mergeTexts } from "../texts";
import { withBackPressToExit } from "./withBackPressToExit";

mergeTexts({ en: { UI_MAIN_PRESS_BACK_TO_EXIT: "Press back again" }, zh: { UI_MAIN_PRESS_BACK_TO_EXIT: "再按一次" } });

let homeId = "";
function Home({ componentId }: { componentId: string }) {
  homeId = componentId;
  return <Text>home</Text>;
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const pressBack = () => act(() => emit({ type: "back" }));
const isAsking = () => screen.queryByText("Press back again") !== null;
const exits = () => calls("back").length;

beforeEach(async () => {
  resetForTests();
  jest.useFakeTimers();
  simulate({ device: { os: "android" } });
  registerScreen("a/home", () => withBackPressToExit(Home));
  registerScreen("a/detail", () => () => <Text>detail</Text>);
  render(<NavigationHost />);
  act(() => void setRoot({ stack: { children: [{ name: "a/home" }] } }));
  await pass(1);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test("the app closes at a second press within three seconds", async () => {
  const dispatch = jest.spyOn(store, "dispatch");
  pressBack();
  await pass(2900);
  expect([isAsking(), exits()]).toEqual([true, 0]);
  await pass(200);
  expect(isAsking()).toBe(false);

  pressBack();
  expect([isAsking(), exits()]).toEqual([true, 0]);
  await pass(2900);
  pressBack();
  expect(exits()).toBe(1);
  expect(dispatch).toHaveBeenCalledWith({ type: ANDROID_BACK_TO_EXIT });
});

test("the back button closes a screen above as usual", async () => {
  act(() => void push(homeId, { name: "a/detail" }));
  await pass(1);
  pressBack();
  await pass(1);
  expect(screen.queryByText("detail")).toBeNull();
  expect([isAsking(), exits()]).toEqual([false, 0]);

  pressBack();
  expect(isAsking()).toBe(true);
});
