import { act, fireEvent, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import { popToRoot, push, register, setRoot } from "@/platform/navigation/navigation";
import { ENTER_FULL_SCREEN, EXIT_FULL_SCREEN } from "../actionTypes";
import { actionRegistry, reducerRegistry } from "../registries";
import { resetForTests } from "../resetForTests";
import { store } from "../store/storeIndex";
import { navigationReducer } from "../system/navigationReducer";
import { withTimeout } from "./withTimeout";

let pageId = "";
function Page({ componentId, token }: { componentId: string; token?: string }) {
  pageId = componentId;
  return <Text>{`page ${token}`}</Text>;
}
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

let events: string[];
let login: { isLogin: boolean; timeout: number };

beforeEach(async () => {
  resetForTests();
  jest.useFakeTimers();
  events = [];
  login = { isLogin: true, timeout: 3 };
  reducerRegistry.register("system", "navigation", navigationReducer);
  reducerRegistry.replaceReducers();
  actionRegistry.register(null, "getIsLogin", () => login.isLogin);
  actionRegistry.register(null, "getToken", () => "T");
  actionRegistry.register(null, "getTimeoutInSeconds", () => login.timeout);
  actionRegistry.register(null, "showPasscode", () => events.push("showPasscode"));

  register("a/page", () => withTimeout(Page));
  register("a/open", () => () => null);
  render(
    <Provider store={store}>
      <NavigationHost />
    </Provider>,
  );
  act(() => void setRoot({ stack: { children: [{ name: "a/page" }] } }));
  await pass(0);

  const { dispatch } = store;
  jest.spyOn(store, "dispatch").mockImplementation((action) => {
    events.push(action.type.split("/").at(-1) ?? "");
    return dispatch(action);
  });
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const locks = () => events.filter((event) => event === "showPasscode").length;

test("locks after five minutes when no time is configured, in this order and only once", async () => {
  login.timeout = 0;
  await pass(300);
  expect(events).toEqual([]);
  await pass(1);
  expect(events).toEqual([
    "showPasscode",
    "CLEAN_POST_LOGIN_CONFIG_FROM_STATE",
    "SET_BOTTOMSHEET_EXPANDED",
    "SCREEN_IS_LOCKED",
    "HIDE_BOTTOM_TABS",
  ]);
  login.timeout = 3;
  await pass(10);
  expect(locks()).toBe(1);
});

test.each([
  ["nobody is signed in", () => Object.assign(login, { isLogin: false })],
  ["there is no passcode to ask for", () => actionRegistry.register(null, "showPasscode", undefined as never)],
])("doesn't lock when %s", async (_when, arrange) => {
  arrange();
  await pass(10);
  expect(events).toEqual([]);
});

test("a drag puts the lock off, a tap doesn't", async () => {
  const page = screen.getByText("page T");
  await pass(2);
  fireEvent.mouseDown(page, { buttons: 1 });
  fireEvent.mouseMove(page, { buttons: 1, clientY: 30 });
  fireEvent.mouseUp(page);
  await pass(3);
  expect(locks()).toBe(0);
  fireEvent.mouseDown(page, { buttons: 1 });
  fireEvent.mouseUp(page);
  await pass(1);
  expect(locks()).toBe(1);
});

test("full screen keeps the app open, and leaving it starts the time anew", async () => {
  act(() => store.dispatch({ type: ENTER_FULL_SCREEN }));
  await pass(10);
  act(() => store.dispatch({ type: EXIT_FULL_SCREEN }));
  await pass(3);
  expect(locks()).toBe(0);
  await pass(1);
  expect(locks()).toBe(1);
});

test("a screen that is covered doesn't lock, and its time starts anew when it comes back", async () => {
  act(() => void push(pageId, { name: "a/open" }));
  await pass(10);
  expect(locks()).toBe(0);
  act(() => void popToRoot(pageId));
  await pass(3);
  expect(locks()).toBe(0);
  await pass(2);
  expect(locks()).toBe(1);
});
