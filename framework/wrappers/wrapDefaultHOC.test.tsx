import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef, type ReactNode, useImperativeHandle } from "react";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import { registerScreen, setRoot } from "@/platform/navigation/navigation";
import { getComponentModuleName } from "../componentNames";
import { bindScreenInfo } from "../navigation/screenInfo";
import { actionRegistry } from "../registries";
import { store } from "../store/storeIndex";
import { setBottomTabsWrapper, wrapDefaultHOC } from "./wrapDefaultHOC";
import { createWrapper } from "./wrapper";

const inApp = { wrapper: (props: { children: ReactNode }) => <Provider store={store}>{props.children}</Provider> };
const tabOptions = { key: "UI_SPOKEN_NEW", hideBottomTabs: false } as const;
let isBroken = false;

function Details({ ref, note }: { ref?: React.Ref<{ note: string }>; note?: string }) {
  useImperativeHandle(ref, () => ({ note: "reached" }));
  if (isBroken) throw new Error("broken");
  return <Text>{note ?? "details"}</Text>;
}
const bound = bindScreenInfo("vimo-x", "details", undefined, tabOptions)(Details);

/** The tab options that each `spy` has found on its screen, by the wrapper's name. */
const seen: Record<string, unknown> = {};
const spy = (name: string) =>
  createWrapper(name, (Screen) => {
    seen[name] = (Screen as typeof bound).bottomTabTextOptions;
    return (props) => <Screen {...props} />;
  });

test("the wrappers keep the screen's fields, nest the names and pass on the ref", () => {
  setBottomTabsWrapper(spy("withBottomTabs"));
  const plain = wrapDefaultHOC(bound);
  actionRegistry.register(null, "wrapDeepLinkHOC", spy("withDeepLink"));
  actionRegistry.register(null, "wrapNetworkErrorHOC", spy("withNetworkError"));
  const Screen = wrapDefaultHOC(bound);

  const order =
    /withSafeArea\(withTopNavBar\(withBottomTabs\(withNetworkError\(withDeepLink\(.*vimo-x\/details\/Connect\(/;
  expect(Screen.displayName).toMatch(order);
  expect(plain.displayName).not.toMatch(/withNetworkError|withDeepLink/);
  expect(getComponentModuleName(Screen)).toBe("vimo-x/details");
  expect(Screen.screenId).toBe("vimo-x/details");
  expect(seen).toEqual({ withDeepLink: tabOptions, withNetworkError: tabOptions, withBottomTabs: tabOptions });

  const ref = createRef<{ note: string }>();
  render(<Screen ref={ref} componentId="Component1" />, inApp);
  expect(ref.current).toEqual({ note: "reached" });
});

test("a screen that throws keeps its bars, and can be reloaded", () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  setBottomTabsWrapper(
    createWrapper("withBottomTabs", (Screen) => (props) => (
      <>
        <Screen {...props} />
        <Text>tabs</Text>
      </>
    )),
  );
  const Screen = wrapDefaultHOC(bound);
  isBroken = true;
  render(<Screen componentId="Component1" />, inApp);
  expect(screen.queryByText("details")).toBeNull();
  expect(screen.getByText("tabs")).toBeTruthy();
  expect(screen.getByRole("button", { name: "Back" })).toBeTruthy();

  isBroken = false;
  fireEvent.click(screen.getByText("Try again"));
  expect(screen.getByText("details")).toBeTruthy();
  jest.restoreAllMocks();
});

test.each([
  [{}, false, ["SHOW_BOTTOM_TABS", "SHOW_CHATBOT_ICON"]],
  [{ isHideBottomTabs: true }, false, ["SHOW_CHATBOT_ICON"]],
  [{ isHideChatbotIcon: true }, true, ["HIDE_CHATBOT_ICON"]],
])("a screen without tabs that appears with %j dispatches: %s", async (properties, hideBottomTabs, expected) => {
  const Screen = wrapDefaultHOC(bindScreenInfo("vimo-x", "page", undefined, { hideBottomTabs })(Details));
  registerScreen("vimo-x/page", () => Screen);
  const dispatch = jest.spyOn(store, "dispatch");
  render(<NavigationHost />, inApp);
  await act(() => setRoot({ stack: { children: [{ name: "vimo-x/page", passProps: properties }] } }));
  expect(dispatch.mock.calls.map(([{ type }]) => type)).toEqual(expected);
  dispatch.mockRestore();
});
