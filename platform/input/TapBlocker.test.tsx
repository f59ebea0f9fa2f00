/*
 * Checks which changes put the transparent view of `TapBlocker` over the app, and for how long.
 * Before each test, two tabs with one screen each become the root and are rendered beside the
 * blocker. The first table makes a change and looks shortly before and after the end of the 500 ms
 * block. The second expects no cover right after the change.
 */
import { act, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { alert } from "../dialogs/dialogs";
import { showNotice } from "../host/notices";
import { PanelHost } from "../host/PanelHost";
import { NavigationHost } from "../navigation/NavigationHost";
import * as navigation from "../navigation/navigation";
import { frontStack } from "../navigation/tree";
import { TapBlocker } from "./TapBlocker";

const page = { name: "page" };
const idInFront = () => frontStack(navigation.currentTree()).at(-1)?.id ?? "";
const push = () => navigation.push(idInFront(), page);
/**
 * Returns a function, so the overlay opens when the test runs and not while the table is built.
 */
const overlay = (interceptTouchOutside: boolean) => () =>
  navigation.showOverlay("o", { ...page, options: { overlay: { interceptTouchOutside } } });

const isCovered = () => screen.queryByTestId("tapBlocker") !== null;
/**
 * `void` drops the result. If `act` got a promise from `change`, it would turn asynchronous and
 * need an await.
 */
const run = (change: () => unknown) => act(() => void change());
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(async () => {
  jest.useFakeTimers();
  navigation.registerScreen("page", () => () => <Text>page</Text>);
  const tabs = [{ children: [page] }, { children: [page] }];
  navigation.setRoot({ bottomTabs: { id: "BottomTabs", children: tabs } });
  render(
    <>
      <NavigationHost />
      <PanelHost />
      <TapBlocker />
    </>,
  );
  await pass(0);
});
afterEach(() => {
  run(() => navigation.dismissOverlay("o"));
  jest.useRealTimers();
});

type Act = () => unknown;
const nothing = () => undefined;
const otherTab = () => navigation.mergeOptions("BottomTabs", { bottomTabs: { currentTabIndex: 1 } });
const pushElsewhere = () => navigation.push(navigation.currentTree().tabs[1]?.[0]?.id ?? "", page);

test.each<[what: string, before: Act, change: Act]>([
  ["a new screen", nothing, push],
  ["a screen below a closed one", push, () => navigation.pop(idInFront())],
  ["another tab", nothing, otherTab],
  ["a modal", nothing, () => navigation.showModal(page)],
  ["an overlay that takes all touches", nothing, overlay(true)],
  ["a screen below a closed overlay", overlay(true), () => navigation.dismissOverlay("o")],
  ["a dialog", nothing, () => alert({ title: "Sure?" })],
])("taps are blocked for a moment on %s", async (_what, before, change) => {
  // The first screen looks like the one before it, so it needs no protection.
  expect(isCovered()).toBe(false);
  run(before);
  // Outlasts the 500 ms block that `before` may have started, so the cover seen below comes from
  // `change` alone.
  await pass(1000);
  run(change);
  // 450 ms is still inside the block. The 100 ms that follow make 550, which is past its end.
  await pass(450);
  expect(isCovered()).toBe(true);
  await pass(100);
  expect(isCovered()).toBe(false);
});

test.each<[what: string, change: Act]>([
  ["a message that leaves the screen usable", overlay(false)],
  ["a notice", () => showNotice("Saved")],
  ["a screen that opens in another tab", pushElsewhere],
])("taps aren't blocked below %s", async (_what, change) => {
  run(change);
  expect(isCovered()).toBe(false);
});
