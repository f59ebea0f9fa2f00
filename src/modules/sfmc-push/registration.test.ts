// The phone's registration at the push service: which customer's messages it receives, and whether it may show them.
import { waitFor } from "@testing-library/react";
import * as types from "@/framework/actionTypes";
import { logQueue } from "@/framework/log/LogQueue";
import { reducerRegistry } from "@/framework/registries";
import { persistedReducerName } from "@/framework/store/savedState";
import { store } from "@/framework/store/storeIndex";
import { appReducer } from "@/framework/system/appReducer";
import { getIsRequestedOSNotification } from "@/framework/system/permissionRequestSelectors";
import { systemReducer } from "@/framework/system/systemReducer";
import { getIsUserRespondedNotiPermission } from "@/framework/system/systemSelectors";
import * as notifications from "@/platform/device/notifications";
import { calls, emit, simulate } from "@/platform/simulator";
import { setAttribute, setContactKey } from "@/platform/vendors/pushInbox";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { signIn } from "@/scripts/requestHelpers";
import { fetchAllInboxMessages, requestNotificationPermission } from "@/src/shared/notifications/actions/sfmcActions";
import { moduleList } from "../moduleList";
import { appendServerConfig, init } from "./index";
import * as selectors from "./selectors";
import { SFMC } from "./services/SFMC";

const EMAIL = "taiman.chan@example.com";
const send = (type: string) => store.dispatch({ type });
const settle = () => new Promise((resolve) => setTimeout(resolve, 100));

interface Report {
  name: string;
  content: { contactKey: string; attributes: object; isPushOn: boolean };
}

/** Resolves with the phone's registration, as the push service knows it. */
async function registration(): Promise<Report["content"] | undefined> {
  const reports = (await readSandbox("/sandbox/services")) as Report[];
  return reports.findLast(({ name }) => name === "registration")?.content;
}
const isPushOn = async (expected: boolean) =>
  waitFor(async () => expect((await registration())?.isPushOn).toBe(expected));

const lock = (state = { unlocked: true }, { type }: { type: string }) => {
  if (type === types.PASSCODE_NOT_PASS) return { unlocked: false };
  return type === types.PASSCODE_PASSED ? { unlocked: true } : state;
};

beforeEach(async () => {
  await signIn();
  init();
  reducerRegistry.register("system", "system", systemReducer);
  reducerRegistry.register("system", "lock", lock);
  reducerRegistry.register(persistedReducerName, "app", appReducer);
  reducerRegistry.replaceReducers();
  store.dispatch(appendServerConfig({ sfmc: {} }));
});
afterEach(() => jest.restoreAllMocks());

test("the phone is registered for the customer", async () => {
  send(types.HOME_PAGE_LOADED);
  await isPushOn(true);
  expect(await registration()).toMatchObject({
    contactKey: "JOV1000001",
    attributes: { LoginId: EMAIL, JOVId: "JOV1000001", Language: "EN", EmailAddress: EMAIL },
  });
});

test("the registration loses the last customer's phone number", async () => {
  setAttribute("MobilePhone", "85292345678");
  send(types.HOME_PAGE_LOADED);
  await isPushOn(true);
  expect((await registration())?.attributes).toMatchObject({ EmailAddress: EMAIL, MobilePhone: "" });
});

test("nothing is registered without the push service's settings", async () => {
  store.dispatch(appendServerConfig({ sfmc: undefined }));
  send(types.HOME_PAGE_LOADED);
  await settle();
  expect(await registration()).toBeUndefined();
});

test.each<[what: string, play: () => unknown, line: string]>([
  ["a phone without an id", () => jest.spyOn(SFMC, "getDeviceID").mockResolvedValue(""), "no id for this phone"],
  [
    "a service that can't be reached",
    () => simulateFault({ route: "/phone/pushInbox", status: 500 }),
    "can't be reached",
  ],
])("the log mentions %s", async (_what, play, line) => {
  await play();
  logQueue.getAndRemoveLogs();
  send(types.HOME_PAGE_LOADED);
  await waitFor(() =>
    expect(logQueue.getLogs().map(({ message }) => message)).toContainEqual(expect.stringContaining(line)),
  );
});

test("a sign-out during the registration stops all messages, even if the phone doesn't respond", async () => {
  const abandon = jest.spyOn(notifications, "removeNotifications").mockReturnValue(new Promise(() => {}));
  await simulateFault({ route: "/phone/pushInbox", delay: 50 });
  send(types.HOME_PAGE_LOADED);
  await isPushOn(true);
  send(types.SIGN_OUT_START);
  // The sign-out doesn't wait forever.
  const onSignOut = expect(moduleList.get("sfmc-push")?.onSignOut?.()).rejects.toThrow("timed out");
  expect(abandon).toHaveBeenCalled();
  send(types.SIGN_OUT);
  send(types.APP_STATE_FOREGROUND);
  await isPushOn(false);
  await settle();
  expect((await registration())?.isPushOn).toBe(false);
  await onSignOut;
});

test("after a sign-out without a network, the next launch stops all messages, unless a customer has signed in", async () => {
  const abandon = jest.spyOn(notifications, "removeNotifications").mockRejectedValue(new Error("No network"));
  const feature = moduleList.get("sfmc-push");
  await expect(feature?.onSignOut?.()).rejects.toThrow("No network");
  const launch = async () => {
    abandon.mockClear();
    feature?.launched?.();
    await settle();
    return abandon.mock.calls.length;
  };
  expect(await launch()).toBe(0);
  send(types.SIGN_OUT);
  expect(await launch()).toBe(1);
  abandon.mockResolvedValue();
  expect([await launch(), await launch()]).toEqual([1, 0]);
});

test("push follows the phone's settings", async () => {
  emit({ type: "permission", permission: "notifications", status: "granted" });
  send(types.APP_STATE_FOREGROUND);
  await isPushOn(true);
  emit({ type: "permission", permission: "notifications", status: "blocked" });
  send(types.APP_STATE_FOREGROUND);
  await isPushOn(false);
  expect(selectors.getPermissionAllowNotification(store.getState())).toBe(false);
});

test.each([
  ["in the phone's settings", () => send(types.APP_STATE_FOREGROUND)],
  ["when the app asks", () => store.dispatch(requestNotificationPermission())],
])("a customer who allows notifications %s doesn't get the last customer's messages", async (_how, allow) => {
  await setContactKey("JOV1000005");
  await setAttribute("MobilePhone", "85292345678");
  emit({ type: "permission", permission: "notifications", status: "granted" });
  allow();
  await isPushOn(true);
  expect(await registration()).toMatchObject({
    contactKey: "JOV1000001",
    attributes: { EmailAddress: EMAIL, MobilePhone: "" },
  });
});

const isAnswered = () => getIsUserRespondedNotiPermission(store.getState());

test.each([
  ["the customer agrees", { permissions: { answer: "granted" } }, true, true],
  ["the customer refuses", { permissions: { answer: "blocked" } }, true, false],
  ["the phone fails to ask", { fail: { permissions: "no window" } }, false, false],
] as const)("the question about notifications ends if %s", async (_what, phone, wasAsked, isAllowed) => {
  simulate(phone);
  store.dispatch(requestNotificationPermission());
  await waitFor(() => expect(isAnswered()).toBe(true));
  expect(getIsRequestedOSNotification(store.getState())).toBe(wasAsked);
  await waitFor(() => expect(selectors.getPermissionAllowNotification(store.getState())).toBe(isAllowed));
  if (isAllowed) await isPushOn(true);
});

test.each([
  ["without messages", 500],
  ["with old messages", undefined],
])(
  "a phone %s retries in the background while the service is down, and then gets the new ones",
  async (_what, status) => {
    const route = "/phone/pushInbox";
    const ids = () => selectors.getSfmcMessages(store.getState()).map(({ id }) => id);
    await simulateFault({ route, status });
    send(types.HOME_PAGE_LOADED);
    await isPushOn(true);
    await settle();
    const before = ids();
    expect(before.length > 0).toBe(status === undefined);

    await simulateFault({ route, status: 500 });
    jest.useFakeTimers();
    store.dispatch(fetchAllInboxMessages());
    await jest.advanceTimersByTimeAsync(1000);
    expect([selectors.getSfmcIsFetching(store.getState()), ids()]).toEqual([false, before]);
    const keys = [{ key: "JOVId", value: "JOV1000001" }];
    await simulateFault({ route, body: { messages: [{ id: "new", sendDateUtc: new Date().toISOString(), keys }] } });
    await jest.advanceTimersByTimeAsync(31_000);
    jest.useRealTimers();
    await waitFor(() => expect(ids()).toEqual(["new"]));
  },
);

test("a new notification refreshes the inbox, unless the app is locked", async () => {
  const countRefreshes = () => calls("pushInbox").filter(({ name }) => name === "refreshInbox").length;
  const receiveNotification = async () => {
    const before = countRefreshes();
    emit({ type: "notification", title: "Claim", text: "Paid" });
    await settle();
    return countRefreshes() - before;
  };
  send(types.APP_START_COMPLETED);
  emit({ type: "permission", permission: "notifications", status: "granted" });
  // The customer returns from the phone's settings.
  send(types.APP_STATE_FOREGROUND);
  await settle();
  expect(await receiveNotification()).toBe(1);
  send(types.PASSCODE_NOT_PASS);
  send(types.APP_STATE_FOREGROUND);
  expect(await receiveNotification()).toBe(0);
  send(types.PASSCODE_PASSED);
  send(types.APP_START_COMPLETED);
  await settle();
  expect(await receiveNotification()).toBe(1);
});
