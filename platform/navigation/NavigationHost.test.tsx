import { act, cleanup, render } from "@testing-library/react";
import { useEffect, useLayoutEffect } from "react";
import { Text } from "react-native";
import { calls, emit } from "../simulator";
import { NavigationHost } from "./NavigationHost";
import * as navigation from "./navigation";
import { bindScreenEvents, onNavigationEvent, push, registerScreen, setRoot, showModal } from "./navigation";

let log: string[] = [];
let subscriptions: (() => void)[] = [];
const ids = new Map<string, string>();

function Page({ name, componentId }: { name: string; componentId: string }) {
  useEffect(() => {
    ids.set(name, componentId);
    log.push(`mount ${name}`);
    const end = bindScreenEvents({ componentDidDisappear: () => log.push(`${name} disappeared`) }, componentId);
    return () => {
      end();
      log.push(`unmount ${name}`);
    };
  }, [name, componentId]);
  return <Text>{name}</Text>;
}

const page = (name: string) => ({ name: "page", passProps: { name } });
const id = (name: string) => ids.get(name) ?? "";
const host = () => render(<NavigationHost />);

const nextTurn = () => new Promise((resolve) => setTimeout(resolve));

function isHidden(element: Element | null): boolean {
  return !!element && (getComputedStyle(element).display === "none" || isHidden(element.parentElement));
}

/** Returns the new entries of the log, and clears it. */
const takeLog = () => log.splice(0);

beforeEach(() => {
  log = [];
  registerScreen("page", () => Page);
  subscriptions = [
    onNavigationEvent("componentDidAppear", ({ passProps }) => log.push(`+ ${(passProps as { name: string }).name}`)),
    onNavigationEvent("componentDidDisappear", () => log.push("-")),
  ];
});

afterEach(async () => {
  cleanup();
  await nextTurn();
  for (const end of subscriptions) end();
});

test("covered screens and hidden tabs stay mounted in their place", async () => {
  const { getByText } = host();
  const isShown = (name: string) => !isHidden(getByText(name));
  const children = [{ children: [page("A")] }, { children: [page("B")] }];
  await act(() => setRoot({ bottomTabs: { id: "BottomTabs", children } }));
  const [a, b] = [getByText("A"), getByText("B")];
  expect([isShown("A"), isShown("B")]).toEqual([true, false]);
  takeLog();

  await act(() => push(id("A"), page("A2")));
  await act(() => showModal(page("M")));
  await act(async () => navigation.mergeOptions("BottomTabs", { bottomTabs: { currentTabIndex: 1 } }));
  await act(() => navigation.dismissAllModals());

  expect([isShown("A"), isShown("A2"), isShown("B")]).toEqual([false, false, true]);
  expect([getByText("A") === a, getByText("B") === b]).toEqual([true, true]);
  expect(takeLog().filter((line) => line.includes("mount"))).toEqual(["mount A2", "mount M", "unmount M"]);
});

test("the selected tab is rendered before the hidden ones", async () => {
  let drawn: string | null = "";
  registerScreen("first", () => () => {
    useLayoutEffect(() => {
      drawn = document.body.textContent;
    }, []);
    return <Text>A</Text>;
  });
  host();
  const children = [{ children: [{ name: "first" }] }, { children: [page("B")] }];
  await act(() => setRoot({ bottomTabs: { id: "BottomTabs", children } }));
  expect([drawn, document.body.textContent]).toEqual(["A", "AB"]);
});

test("events follow in a later turn, after the screens are mounted, and reach closed screens, too", async () => {
  host();
  await act(() => setRoot({ stack: { children: [page("A")] } }));
  expect(takeLog()).toEqual(["mount A", "+ A"]);

  await act(async () => {
    const pushed = push(id("A"), page("A2"));
    expect(takeLog()).toEqual([]);
    expect(await pushed).toBe(id("A2"));
  });
  expect(takeLog()).toEqual(["mount A2", "-", "A disappeared", "+ A2"]);

  await act(() => navigation.pop(id("A2")));
  expect(takeLog()).toEqual(["unmount A2", "-", "A2 disappeared", "+ A"]);
});

test("the back key pops screens, then closes the modal, and does nothing on the first screen", async () => {
  host();
  await act(() => setRoot({ stack: { children: [page("A")] } }));
  await act(() => showModal(page("M")));
  await act(() => push(id("M"), page("M2")));
  takeLog();

  const presses: boolean[] = [];
  for (let press = 0; press < 3; press++) {
    await act(async () => {
      presses.push(navigation.goBack());
      await nextTurn();
    });
  }
  expect(presses).toEqual([true, true, false]);
  expect(takeLog().filter((line) => line.startsWith("+"))).toEqual(["+ M", "+ A"]);
});

test("the back key closes no screen under an overlay that takes all touches", async () => {
  host();
  await act(() => setRoot({ stack: { children: [page("A")] } }));
  await act(() => push(id("A"), page("A2")));
  const overlay = (interceptTouchOutside: boolean) => ({
    ...page("O"),
    options: { overlay: { interceptTouchOutside } },
  });
  /** Presses the back key under an overlay. Returns the screens that appear, once all events have been sent. */
  const pressUnder = async (interceptTouchOutside: boolean) => {
    await act(async () => navigation.showOverlay("O", overlay(interceptTouchOutside)));
    await act(async () => void navigation.goBack());
    await act(() => navigation.pop(""));
    return takeLog().filter((line) => line.startsWith("+ A"));
  };
  takeLog();
  expect(await pressUnder(true)).toEqual([]);
  expect(await pressUnder(false)).toEqual(["+ A"]);
  await act(async () => navigation.dismissOverlay("O"));
});

test("a launch waits for its first listener, and the next launch closes the old screens", async () => {
  const { queryByText } = host();
  const launched = jest.fn();
  subscriptions.push(onNavigationEvent("appLaunched", launched));
  await act(() => setRoot({ stack: { children: [page("A")] } }));
  expect(launched).toHaveBeenCalledTimes(1);

  await act(async () => emit({ type: "launch" }));
  await act(nextTurn);
  expect(launched).toHaveBeenCalledTimes(2);
  expect(queryByText("A")).toBeNull();
});

test("impossible commands reject or do nothing", async () => {
  const nothing = { name: "nothing" };
  await expect(setRoot({ stack: { children: [nothing] } })).rejects.toThrow("nothing");
  await expect(showModal(nothing)).rejects.toThrow("nothing");
  await expect(push("Component0", page("A"))).rejects.toThrow("Component0");
  await expect(navigation.dismissAllModals()).rejects.toThrow();
  expect(() => navigation.showOverlay("nothing", nothing)).toThrow("nothing");
  await navigation.pop("Component0");
  await navigation.dismissModal("Component0");
});

test("an overlay can change the status bar until it closes", async () => {
  host();
  const bar = () => calls("statusBar").at(-1)?.args[0];
  await act(() => setRoot({ stack: { children: [{ ...page("A"), options: { statusBar: { style: "dark" } } }] } }));
  await act(async () => navigation.showOverlay("O", { ...page("O"), options: { statusBar: { style: "light" } } }));
  expect(bar()).toMatchObject({ style: "light" });
  await act(async () => navigation.dismissOverlay("O"));
  expect(bar()).toMatchObject({ style: "dark" });
});
