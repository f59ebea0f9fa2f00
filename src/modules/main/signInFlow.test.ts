// Goes from the before-login screen to the sign-in page, with the sandbox's services.
import { OPEN_SYSTEM_MESSAGE_OVERLAY } from "@/framework/actionTypes";
import { showLogOnConsole } from "@/framework/log/getLogger";
import { store } from "@/framework/store/storeIndex";
import { FETCH_APP_CONFIG_SUCCESS } from "@/framework/system/appActions";
import { beforeLoginRedirect, TARGET_LOGIN } from "@/framework/system/requests";
import { cancelAppUpgrade, SET_IS_PERFORMING_BEFORE_LOGIN_REDIRECT } from "@/framework/system/systemActions";
import { getQueueItServiceToken } from "@/framework/system/systemSelectors";
import { currentTree, frontScreen, frontScreenId } from "@/platform/navigation/navigation";
import * as waitingRoom from "@/platform/vendors/waitingRoom";
import type { AppInfo } from "@/sandbox/data/configuration";
import { connectSandbox, readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { GLOBAL_LOADING_OVERLAY_ID } from "./definition";
import { launch, prepare, sent, until, untilSent } from "./testApp";

type Fault = Parameters<typeof simulateFault>[0];

beforeEach(async () => {
  jest.spyOn(console, "warn").mockImplementation(() => undefined);
  jest.spyOn(console, "info").mockImplementation(() => undefined);
  prepare();
  await connectSandbox();
});
afterEach(() => jest.restoreAllMocks());

const CONFIG = "/api/app-info";
const STATUS = "/api/system-status";
const QUEUE = "/phone/waitingRoom/service";

const pressLogin = () => store.dispatch(beforeLoginRedirect({ componentId: frontScreenId(), target: TARGET_LOGIN }));
const nextTurn = () => new Promise((resolve) => setTimeout(resolve, 10));
const untilEnd = () => untilSent(SET_IS_PERFORMING_BEFORE_LOGIN_REDIRECT, 2);

/** Resolves with faults that change the system status in both services that report it. */
async function status(patch: object): Promise<Fault[]> {
  const info = (await readSandbox(CONFIG)) as object;
  return [CONFIG, STATUS].map((route) => ({ route, body: { ...info, ...patch } }));
}
const queue = (fault: Omit<Fault, "route">): Fault[] => [{ route: QUEUE, ...fault }];

const ends = {
  "on the sign-in page": [true, 0],
  "with a message on the before-login screen": [false, 1],
  "on the before-login screen": [false, 0],
};
const isAtSignIn = () => frontScreen()?.name === "vimo-login/login";

test.each<[what: string, end: keyof typeof ends, play: () => Fault[] | Promise<Fault[]>]>([
  ["all services up", "on the sign-in page", () => []],
  ["a failing status service", "on the sign-in page", () => [{ route: STATUS, status: 500 }]],
  ["a status service that returns HTML", "on the sign-in page", () => [{ route: STATUS, body: "<h1>Sorry</h1>" }]],
  ["no status anywhere", "on the sign-in page", () => status({ systemStatus: undefined })],
  ["maintenance", "on the before-login screen", () => status({ systemStatus: { status: "MAINTENANCE" } })],
  [
    "a mandatory upgrade",
    "on the before-login screen",
    () => status({ appVersion: { statusCode: "MANDATORY_UPGRADE" } }),
  ],
  ["no configuration", "with a message on the before-login screen", () => [{ route: CONFIG, status: 500 }]],
  ["an unavailable waiting room", "on the sign-in page", () => queue({ body: { state: "Unavailable" } })],
  [
    "a waiting room that restarts once",
    "on the sign-in page",
    () => queue({ body: { state: "RestartedSession" }, times: 1 }),
  ],
  [
    "a waiting room that always restarts",
    "with a message on the before-login screen",
    () => queue({ body: { state: "RestartedSession" } }),
  ],
  ["a broken waiting room", "with a message on the before-login screen", () => queue({ status: 500 })],
])("with %s a press on LOGIN ends %s", async (_what, end, play) => {
  // Launches the app without the faults. So it has a system status before LOGIN loads the new configuration, which may
  // have none.
  const faults = await play();
  await launch();
  for (const fault of faults) await simulateFault(fault);
  pressLogin();
  await untilEnd();
  await nextTurn();
  expect([isAtSignIn(), sent(OPEN_SYSTEM_MESSAGE_OVERLAY).length]).toEqual(ends[end]);
});

const withoutVersion = async () => {
  const { moduleConfig, ...info } = (await readSandbox(CONFIG)) as AppInfo;
  return { body: { ...info, moduleConfig: { ...moduleConfig, version: undefined } } };
};

test.each<[what: string, play: () => object | Promise<object>, line: RegExp]>([
  ["doesn't exist", () => ({ status: 404 }), /404.* from http.*app-info/],
  ["is cut off, as from an unknown host", () => ({ cut: true }), /res: \S.* from http.*app-info/],
  ["is HTML", () => ({ body: "<h1>Sorry</h1>" }), /JSON.* from http.*app-info/],
  ["has another shape", () => ({ body: { modules: [] } }), /no features in moduleConfig\.modules from http.*app-info/],
  ["has no version", withoutVersion, /no moduleConfig\.version/],
])("a single log line says that the configuration %s", async (_what, play, line) => {
  const fault = await play();
  await launch();
  showLogOnConsole();
  await simulateFault({ route: CONFIG, ...fault });
  pressLogin();
  await untilEnd();
  const lines = jest.mocked(console.warn).mock.calls.map(([text]) => String(text));
  expect(lines.filter((text) => line.test(text))).toHaveLength(1);
});

test("with an advised upgrade, LOGIN waits until the customer postpones it", async () => {
  await launch();
  for (const fault of await status({ appVersion: { statusCode: "ADVISED_UPGRADE", reconfirmDelay: 60 } })) {
    await simulateFault(fault);
  }
  pressLogin();
  await untilSent(FETCH_APP_CONFIG_SUCCESS);
  expect(sent(SET_IS_PERFORMING_BEFORE_LOGIN_REDIRECT)).toHaveLength(1);
  store.dispatch(cancelAppUpgrade(new Date().toISOString()));
  await until("vimo-login/login");
});

test("the token of a passed queue is stored, and each press on LOGIN takes a new place", async () => {
  await launch();
  pressLogin();
  await untilEnd();
  expect(getQueueItServiceToken(store.getState())).toMatch(/^service-/);
  pressLogin();
  await untilSent(SET_IS_PERFORMING_BEFORE_LOGIN_REDIRECT, 4);
  const requests = (await readSandbox("/sandbox/requests")) as { path: string; body: string }[];
  const places = requests.filter(({ path }) => path === QUEUE).map(({ body }) => JSON.parse(body).enqueueToken);
  expect(new Set(places).size).toBe(2);
});

test("if the waiting room doesn't respond, a message appears, and a late response still works", async () => {
  await launch();
  const answers: ((result: waitingRoom.QueueResult) => void)[] = [];
  jest.spyOn(waitingRoom, "runQueue").mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  jest.useFakeTimers({ advanceTimers: true });
  const isCovered = () => currentTree().overlays.some(({ id }) => id === GLOBAL_LOADING_OVERLAY_ID);
  const messages = () => sent(OPEN_SYSTEM_MESSAGE_OVERLAY).length;
  for (const presses of [1, 2]) {
    pressLogin();
    await jest.advanceTimersByTimeAsync(9000);
    expect([isCovered(), messages()]).toEqual([true, presses - 1]);
    await jest.advanceTimersByTimeAsync(1100);
    expect([isCovered(), messages()]).toEqual([false, presses]);
  }
  jest.useRealTimers();
  // The first press doesn't count any more.
  answers[0]?.({ state: "Passed", token: "1" });
  await nextTurn();
  expect(isAtSignIn()).toBe(false);
  answers[1]?.({ state: "Passed", token: "2" });
  await until("vimo-login/login");
});
