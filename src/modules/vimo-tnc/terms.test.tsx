// The terms over a passcode screen, from the customer's record to the accept button, on the real store and navigation.
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { navigate, registerComponentsWithRedux, setSimpleRoot } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { actionRegistry, localAuthComponentRegistry, reducerRegistry, screenRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { signOut } from "@/net/auth/tokenActions";
import type { Reply } from "@/platform/http";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import { currentTree } from "@/platform/navigation/navigation";
import { WindowProvider } from "@/platform/os";
import { appendServerConfig, init } from "./index";
import { registerPersistedReducer } from "./persistedReducer";
import { tncScreenBinding } from "./screens/tncScreen";
import { getTncState } from "./selectors";

// Icon fonts load late, which tests can't.
jest.mock("@/src/components/IconsSelector", () => ({ IconsSelector: () => null }));

const fetch = jest.fn<Promise<Reply>, [url: string, options: { method: string; body?: string }]>();
const reply = (body: unknown, status = 200) => ({ status, json: async () => body }) as Reply;
const stored = (record: object) => reply([{ custValue: encodeURI(JSON.stringify(record)) }]);

const didUpdate = jest.fn();
const passcode = bindScreenInfo(
  "vimo-login",
  "passcode",
)((props) => <>{localAuthComponentRegistry.render(props, didUpdate)}</>);

const passed = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** The customer comes to the passcode screen. */
async function arrive(record: Reply): Promise<void> {
  fetch.mockResolvedValue(record);
  render(
    <Provider store={store}>
      <WindowProvider>
        <NavigationHost>{null}</NavigationHost>
      </WindowProvider>
    </Provider>,
  );
  act(() => {
    setSimpleRoot(passcode.screenId);
  });
  await passed(100);
}

beforeEach(() => {
  jest.useFakeTimers();
  resetForTests();
  jest.clearAllMocks();
  registerPersistedReducer();
  init();
  reducerRegistry.replaceReducers();
  actionRegistry.register(null, "duVirFetchWithToken", fetch as never);
  screenRegistry.register(passcode);
  for (const module of ["vimo-tnc", "vimo-login"])
    registerComponentsWithRedux(screenRegistry.getScreensByModule(module));
  const labels = [{ label: "I accept the " }, { label: "terms", deepLink: "vimo://terms" }];
  const terms = [
    { id: "use", labels },
    { id: "news", optional: true, labels: [{ label: "Send me news" }] },
  ];
  const settings = { channel: "vimo", custKey: "v2", title: "Our terms", buttonLabel: "Accept", terms };
  store.dispatch(appendServerConfig(settings));
});
afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

const isShown = () => screen.queryByText("Our terms") !== null;
const accept = () => fireEvent.click(screen.getByRole("button", { name: "Accept" }));

test.each([
  ["who has accepted them elsewhere", stored({ use: "Y" }), { isShown: false, isReported: true }],
  ["who hasn't", stored({ use: "N" }), { isShown: true, isReported: false }],
  ["who never saw them", reply([]), { isShown: true, isReported: false }],
  ["whose record can't be read", reply([{ custValue: "{" }]), { isShown: false, isReported: false }],
  ["whose record can't be had", reply({}, 500), { isShown: false, isReported: false }],
])("the terms meet a customer %s", async (_kind, record, expected) => {
  await arrive(record);
  const isReported = localAuthComponentRegistry.isAllComponentLoaded();
  expect({ isShown: isShown(), isReported }).toEqual(expected);
  expect(didUpdate.mock.calls.length > 0).toBe(isReported);
});

test("a link shows the terms, and who closes or accepts them is where he was", async () => {
  const dispatch = jest.spyOn(store, "dispatch");
  await arrive(stored({ use: "Y" }));
  const open = async () => {
    act(() => {
      navigate(currentTree().tabs[0]?.[0]?.id ?? "", tncScreenBinding, "", { processedDeepLink: "vimo-tnc/tnc" });
    });
    await passed(1000);
    expect(isShown()).toBe(true);
  };
  await open();
  fireEvent.click(screen.getByRole("button", { name: "Close" }));
  await passed(1000);
  expect(isShown()).toBe(false);

  await open();
  fireEvent.click(screen.getByRole("checkbox", { name: "Send me news Optional" }));
  fetch.mockResolvedValue(reply({}));
  accept();
  await passed(1000);
  expect(isShown()).toBe(false);
  expect(dispatch).not.toHaveBeenCalledWith(signOut());
  dispatch.mockRestore();
});

test("what can't be written stays open, and can be sent again", async () => {
  await arrive(reply([]));
  accept();
  expect(fetch).toHaveBeenCalledTimes(1);
  fireEvent.click(screen.getByRole("checkbox", { name: "I accept the terms Required" }));
  fetch.mockResolvedValue(reply({}, 500));
  accept();
  // The button takes the next press after a second.
  await passed(1000);
  expect(isShown()).toBe(true);
  screen.getByRole("alert");

  fetch.mockResolvedValue(reply({}));
  accept();
  expect(screen.queryByRole("alert")).toBeNull();
  await passed(1000);
  expect(isShown()).toBe(false);
  expect(getTncState(store.getState())).toEqual({ use: "Y", PIPL: "N" });
});
