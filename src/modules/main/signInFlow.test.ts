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
import { connectSandbox, playFault, readSandbox } from "@/scripts/connectSandbox";
import { GLOBAL_LOADING_OVERLAY_ID } from "./definition";
import { launch, prepare, sent, until, untilSent } from "./testApp";

type Fault = Parameters<typeof playFault>[0];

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

/** Returns faults that change the system status in both services that report it. */
async function status(patch: object): Promise<Fault[]> {
  const info = (await readSandbox(CONFIG)) as object;
  return [CONFIG, STATUS].map((route) => ({ route, body: { ...info, ...patch } }));
}
const queue = (fault: Omit<Fault, "route">): Fault[] => [{ route: QUEUE, ...fault }];

const ends = {
  "at the sign-in": [true, 0],
  "with a message": [false, 1],
  "where it began": [false, 0],
};
const isAtSignIn = () => frontScreen()?.name === "vimo-login/login";

test.each<[what: string, end: keyof typeof ends, play: () => Fault[] | Promise<Fault[]>]>([
  ["all services up", "at the sign-in", () => []],
  ["a failing status service", "at the sign-in", () => [{ route: STATUS, status: 500 }]],
  ["a status service that sends pages", "at the sign-in", () => [{ route: STATUS, body: "<h1>Sorry</h1>" }]],
  ["no status anywhere", "at the sign-in", () => status({ systemStatus: undefined })],
  ["maintenance", "where it began", () => status({ systemStatus: { status: "MAINTENANCE" } })],
  ["a mandatory upgrade", "where it began", () => status({ appVersion: { statusCode: "MANDATORY_UPGRADE" } })],
  ["no configuration", "with a message", () => [{ route: CONFIG, status: 500 }]],
  ["a waiting room that can't tell", "at the sign-in", () => queue({ body: { state: "Unavailable" } })],
  ["a new place in the queue", "at the sign-in", () => queue({ body: { state: "RestartedSession" }, times: 1 })],
  ["new places without end", "with a message", () => queue({ body: { state: "RestartedSession" } })],
  ["a broken waiting room", "with a message", () => queue({ status: 500 })],
])("with %s the road to the sign-in ends %s", async (_what, end, play) => {
  // The faults begin after the launch: the screen has a system status by then, and the new configuration may have none.
  const faults = await play();
  await launch();
  for (const fault of faults) await playFault(fault);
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
  ["isn't there", () => ({ status: 404 }), /404.* from http.*app-info/],
  ["breaks off, as a host does that doesn't exist", () => ({ cut: true }), /res: \S.* from http.*app-info/],
  ["is a page", () => ({ body: "<h1>Sorry</h1>" }), /JSON.* from http.*app-info/],
  ["has another shape", () => ({ body: { modules: [] } }), /no features in moduleConfig\.modules from http.*app-info/],
  ["has no version", withoutVersion, /no moduleConfig\.version/],
])("whoever connects the services reads in one line that the configuration %s", async (_what, play, line) => {
  const fault = await play();
  await launch();
  showLogOnConsole();
  await playFault({ route: CONFIG, ...fault });
  pressLogin();
  await untilEnd();
  const lines = jest.mocked(console.warn).mock.calls.map(([text]) => String(text));
  expect(lines.filter((text) => line.test(text))).toHaveLength(1);
});

test("an advised upgrade holds the road until the customer puts it off", async () => {
  await launch();
  for (const fault of await status({ appVersion: { statusCode: "ADVISED_UPGRADE", reconfirmDelay: 60 } })) {
    await playFault(fault);
  }
  pressLogin();
  await untilSent(FETCH_APP_CONFIG_SUCCESS);
  expect(sent(SET_IS_PERFORMING_BEFORE_LOGIN_REDIRECT)).toHaveLength(1);
  store.dispatch(cancelAppUpgrade(new Date().toISOString()));
  await until("vimo-login/login");
});

test("a passed queue is remembered, and each try takes a new place", async () => {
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

test("a silent waiting room uncovers the screen and says so, and its late answer still leads in", async () => {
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
