/*
 * Runs a real navigation host on a simulated Android phone and records which screens hear the back
 * button. The steps share one host and build on each other, so their order matters: first two
 * tabs, then a pushed page, a tab change and an overlay.
 */
import { act, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import { mergeOptions, push, registerScreen, setRoot, showOverlay } from "@/platform/navigation/navigation";
import { emit, simulate } from "@/platform/simulator";
import { useBackKey } from "./useBackKey";

const asked: string[] = [];
let termsId = "";

function Listening({ name, componentId }: { name: string; componentId: string }) {
  if (name === "terms") termsId = componentId;
  useBackKey(() => asked.push(name));
  return <Text>{name}</Text>;
}

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 5)));
/**
 * Returns the names heard since the last call. `splice(0)` also empties `asked`, so no press
 * counts twice.
 */
const pressBack = async () => {
  act(() => emit({ type: "back" }));
  await settle();
  return asked.splice(0);
};

test("only the screen in front handles the back button, not those below it or in other tabs", async () => {
  simulate({ device: { os: "android" } });
  registerScreen("listening", () => Listening);
  registerScreen("detail", () => () => <Text>detail</Text>);
  render(<NavigationHost />);
  const tab = (name: string) => ({ children: [{ name: "listening", passProps: { name } }] });
  act(() => void setRoot({ bottomTabs: { id: "BottomTabs", children: [tab("terms"), tab("profile")] } }));
  await settle();
  expect(await pressBack()).toEqual(["terms"]);

  // "detail" doesn't listen, so the press closes it and "terms" below must stay silent. The next
  // press reaches "terms" again.
  act(() => void push(termsId, { name: "detail" }));
  await settle();
  expect(await pressBack()).toEqual([]);
  expect(screen.queryByText("detail")).toBeNull();
  expect(await pressBack()).toEqual(["terms"]);

  act(() => mergeOptions("BottomTabs", { bottomTabs: { currentTabIndex: 1 } }));
  await settle();
  expect(await pressBack()).toEqual(["profile"]);

  // The banner lies over "profile", which stays mounted but must not hear this press.
  act(() => showOverlay("banner", { name: "listening", passProps: { name: "banner" } }));
  await settle();
  expect(await pressBack()).toEqual(["banner"]);
});
