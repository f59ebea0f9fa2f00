// Tests the terms between the PIN and the home screen, with the real store and navigation.
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { call } from "typed-redux-saga";
import { PASSCODE_NOT_PASS, VIMO_HOME_REVAMP_APPEARED } from "@/framework/actionTypes";
import { navigate, registerComponentsWithRedux, setSimpleRoot } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { reducerRegistry, sagaRegistry, screenRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { signOut } from "@/net/auth/tokenActions";
import { WindowProvider } from "@/platform/device/os";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import { currentTree } from "@/platform/navigation/navigation";
import { type Service, simulateServices } from "@/scripts/simulateServices";
import { fetchTncStateSuccess } from "./actions/tncActions";
import { appendServerConfig, init } from "./index";
import { registerPersistedReducer } from "./persistedReducer";
import { askForTerms } from "./sagas/askForTerms";
import { tncScreenBinding } from "./screens/tncScreen";
import { getTncState } from "./selectors";

// Icon fonts only load through the bundler.
jest.mock("@/src/components/IconsSelector", () => ({ IconsSelector: () => null }));

const service = jest.fn<ReturnType<Service>, Parameters<Service>>();
const reply =
  (body: unknown, status = 200) =>
  () =>
    Response.json(body, { status });
const stored = (record: object) => reply([{ custValue: encodeURI(JSON.stringify(record)) }]);

const passcode = bindScreenInfo("vimo-login", "passcode")(() => null);

const passed = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

let isUnlocked: boolean;
let isIn: boolean;
/** The last steps from the PIN into the app. */
function* enter() {
  yield* call(askForTerms);
  isIn = true;
}

/** Opens the app as it is when the customer has just entered the PIN. */
async function arrive(record: () => Response, delay = 0): Promise<void> {
  service.mockImplementation(() => new Promise((resolve) => setTimeout(() => resolve(record()), delay)));
  render(
    <Provider store={store}>
      <WindowProvider>
        <NavigationHost>{null}</NavigationHost>
      </WindowProvider>
    </Provider>,
  );
  act(() => {
    setSimpleRoot(passcode.screenId);
    sagaRegistry.register("test", "enter", enter);
  });
  await passed(100);
}

beforeEach(() => {
  jest.useFakeTimers();
  resetForTests();
  jest.clearAllMocks();
  isIn = false;
  registerPersistedReducer();
  isUnlocked = true;
  reducerRegistry.register("system", "lock", () => ({ unlocked: isUnlocked }));
  simulateServices(service);
  init();
  reducerRegistry.replaceReducers();
  screenRegistry.register(passcode);
  for (const module of ["vimo-tnc", "vimo-login"])
    registerComponentsWithRedux(screenRegistry.getScreensByModule(module));
  const labels = [{ label: "I accept the " }, { label: "terms", deepLink: "vimo://terms" }];
  const terms = [
    { id: "use", labels },
    { id: "news", optional: true, labels: [{ label: "Send me news" }] },
  ];
  const urls = { getCustomerStateUrl: "https://a.hk/get", setCustomerStateUrl: "https://a.hk/set" };
  const settings = { channel: "vimo", custKey: "v2", title: "Our terms", buttonLabel: "Accept", terms };
  store.dispatch(appendServerConfig({ ...urls, ...settings }));
});
afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

const isShown = () => screen.queryByText("Our terms") !== null;
const accept = () => fireEvent.click(screen.getByRole("button", { name: "Accept" }));

const accepted = fetchTncStateSuccess({ custKey: "v2", custValue: { use: "Y" } });
const refused = stored({ use: "N" });

test("a customer who has accepted the terms according to the saved record doesn't wait", async () => {
  store.dispatch(accepted);
  store.dispatch({ type: PASSCODE_NOT_PASS });
  await arrive(refused);
  expect([isIn, isShown(), service.mock.calls]).toEqual([true, false, []]);
});

test.each<[who: string, record: () => Response, expected: "let in" | "asked"]>([
  ["who has accepted the terms on another device is let in", stored({ use: "Y" }), "let in"],
  ["who hasn't accepted the terms must do so", refused, "asked"],
  ["who has never seen the terms must accept them", reply([]), "asked"],
  ["whose record is invalid is let in", reply([{ custValue: "{" }]), "let in"],
  ["whose record fails to load is let in", reply({}, 500), "let in"],
])("after the PIN, a customer %s", async (_who, record, expected) => {
  await arrive(record);
  expect([isIn, isShown()]).toEqual(expected === "let in" ? [true, false] : [false, true]);
});

test("if the record takes too long, the customer is let in, and the terms open over the home screen", async () => {
  await arrive(refused, 15_000);
  await passed(9000);
  expect(isIn).toBe(false);
  await passed(1000);
  expect([isIn, isShown()]).toEqual([true, false]);
  // The home screen reports twice that it has appeared.
  for (let count = 0; count < 2; count += 1) act(() => void store.dispatch({ type: VIMO_HOME_REVAMP_APPEARED }));
  await passed(5000);
  expect([isShown(), service.mock.calls.length, currentTree().modals.length]).toEqual([true, 1, 1]);
});

test("a record that fails to load is requested again on the home screen", async () => {
  await arrive(reply({}, 500));
  service.mockImplementation(refused);
  act(() => void store.dispatch({ type: VIMO_HOME_REVAMP_APPEARED }));
  await passed(100);
  expect(isShown()).toBe(true);
});

async function followLink(): Promise<void> {
  act(() => {
    navigate(currentTree().tabs[0]?.[0]?.id ?? "", tncScreenBinding, "", { processedDeepLink: "vimo-tnc/tnc" });
  });
  await passed(1000);
  expect(isShown()).toBe(true);
}
const tickNews = () => fireEvent.click(screen.getByRole("checkbox", { name: "Send me news Optional" }));

test("a link shows the terms, and closing or accepting them returns to the last screen", async () => {
  const dispatch = jest.spyOn(store, "dispatch");
  await arrive(stored({ use: "Y" }));
  await followLink();
  fireEvent.click(screen.getByRole("button", { name: "Close" }));
  await passed(1000);
  expect(isShown()).toBe(false);

  await followLink();
  tickNews();
  service.mockImplementation(reply({}));
  accept();
  await passed(1000);
  expect(isShown()).toBe(false);
  expect(dispatch).not.toHaveBeenCalledWith(signOut());
  dispatch.mockRestore();
});

test("while the app is locked, the terms can't be accepted, and don't show the customer's answers", async () => {
  await arrive(stored({ use: "Y" }));
  isUnlocked = false;
  store.dispatch({ type: "LOCKED" });
  service.mockClear();
  await followLink();
  expect(screen.queryAllByRole("checkbox", { checked: true })).toEqual([]);
  tickNews();
  accept();
  expect(service).not.toHaveBeenCalled();
});

test("if the record can't be stored, the terms stay open and can be sent again", async () => {
  await arrive(reply([]));
  accept();
  expect(service).toHaveBeenCalledTimes(1);
  fireEvent.click(screen.getByRole("checkbox", { name: "I accept the terms Required" }));
  service.mockImplementation(reply({}, 500));
  accept();
  // The button ignores presses within a second after the last one.
  await passed(1000);
  expect(isShown()).toBe(true);
  screen.getByRole("alert");

  service.mockImplementation(reply({}));
  accept();
  expect(screen.queryByRole("alert")).toBeNull();
  await passed(1000);
  expect([isShown(), isIn]).toEqual([false, true]);
  expect(getTncState(store.getState())).toEqual({ use: "Y", PIPL: "N" });
});
