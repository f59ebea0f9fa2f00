// The My Profile tab. Each test decides when the service responds.

import { cleanup, fireEvent, screen } from "@testing-library/react";
import { PASSCODE_NOT_PASS, SIGN_OUT, SIGN_OUT_START } from "@/framework/actionTypes";
import { setModuleList } from "@/framework/loadModules";
import { navigate, popToRoot } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { startPasscode } from "@/framework/system/systemActions";
import { onLink } from "@/platform/links/links";
import { frontScreenId } from "@/platform/navigation/navigation";
import { calls, simulate } from "@/platform/simulator";
import { simulateServices } from "@/scripts/simulateServices";
import { lockReducer } from "@/src/modules/main/reducers/lockReducer";
import { isVisible, play, prepare, send, show } from "@/src/modules/main/testPhone";
import { localAuthPasscodeSuccess } from "@/src/shared/identity/actions/authActions";
import { appendServerConfig, init } from "./index";
import { myProfileScreen } from "./screens/myProfileScreen";
import { getIsInited, getPermissions } from "./selectors";

const page = bindScreenInfo("vimo-customer-profile", "page")(() => null);

let requests: { answer(reply: Response): void }[] = [];

const permissions = (...features: string[]) =>
  Response.json({
    retrieveCustomerProfilePermissionResponse: { features: features.map((feature) => ({ feature })) },
  });
const answer = (reply: Response) => play(() => requests.shift()?.answer(reply));

const isShown = (text: string) => screen.queryAllByText(text).some(isVisible);

async function leaveAndComeBack() {
  await play(() => navigate(frontScreenId(), page, ""));
  await play(() => popToRoot(frontScreenId()));
}

beforeEach(async () => {
  prepare();
  requests = [];
  simulateServices(() => new Promise((resolve) => requests.push({ answer: resolve })));
  init();
  reducerRegistry.replaceReducers();
  store.dispatch(
    appendServerConfig({
      customerProfileApi: { customerProfileApi: "https://a.hk/permissions" },
      settingFeatures: [
        { id: "news", label: "News", deepLink: "vivuzizersit://a/news" },
        { id: "settings", label: "Settings", deepLink: { host: "vimo-profile", pathname: "/profile" } },
      ],
      profileLabels: { logoutButton: "Log out", welcomeGuest: "Welcome" },
    }),
  );
  await show(myProfileScreen, page);
});
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

const texts = ["Welcome", "News", "Settings", "Log out", "Reload"];
/** The texts that show without a response. */
const independentTexts = ["Welcome", "Settings", "Log out"];

test("allowed entries show when the permissions have loaded, and these are requested only once", async () => {
  expect([texts.filter(isShown), requests.length]).toEqual([independentTexts, 1]);
  await answer(permissions("news"));
  expect(texts.filter(isShown)).toEqual(["Welcome", "News", "Settings", "Log out"]);
  await leaveAndComeBack();
  expect(requests).toHaveLength(0);
});

test.each<[string, () => Response]>([
  ["refuses the request", () => new Response("", { status: 403 })],
  ["sends no JSON", () => new Response("<html>")],
])("when the service %s, the settings still show, and the tab tries again", async (_fault, reply) => {
  await answer(reply());
  expect(texts.filter(isShown)).toEqual([...independentTexts, "Reload"]);
  await leaveAndComeBack();
  expect(texts.filter(isShown)).toEqual(independentTexts);
  await answer(reply());
  await play(() => fireEvent.click(screen.getByRole("button", { name: "Reload" })));
  await answer(permissions("news"));
  expect([isShown("News"), isShown("Reload")]).toEqual([true, false]);
});

test("a response after the lock is ignored, and the tab requests the permissions again after the PIN", async () => {
  await send({ type: PASSCODE_NOT_PASS });
  await answer(permissions("news"));
  expect(getPermissions(store.getState())).toBeNull();
  await leaveAndComeBack();
  await answer(permissions("news"));
  expect(isShown("News")).toBe(true);
});

test("a response after the sign-out isn't stored for the next customer", async () => {
  await send({ type: SIGN_OUT_START });
  await send({ type: SIGN_OUT });
  await answer(permissions("news"));
  expect([getPermissions(store.getState()), getIsInited(store.getState())]).toEqual([null, false]);
});

test("the customer's name doesn't show while the app is locked", async () => {
  reducerRegistry.register("system", "lock", lockReducer);
  reducerRegistry.register("vimo-home-revamp", "customer", () => ({ customer: { profile: [{ englishName: "Ada" }] } }));
  reducerRegistry.replaceReducers();
  await send(localAuthPasscodeSuccess());
  expect(["Ada", "Welcome"].filter(isShown)).toEqual(["Ada"]);
  await send({ type: PASSCODE_NOT_PASS });
  expect(["Ada", "Welcome"].filter(isShown)).toEqual(["Welcome"]);
});

test.each([
  ["opens the link or the dialog", [], ["vivuzizersit://a/news"], 1],
  ["does nothing while the customer is entering the PIN", [startPasscode()], [], 0],
])("a press %s", async (_what, before, links, questions) => {
  const opened: string[] = [];
  const endListening = onLink(({ url }) => opened.push(url));
  simulate({ dialogs: { alert: null } });
  await answer(permissions("news"));
  for (const action of before) await send(action);
  await play(() => fireEvent.click(screen.getByRole("button", { name: "News" })));
  await play(() => fireEvent.click(screen.getByRole("button", { name: "Log out" })));
  endListening();
  expect([opened, calls("dialogs").length]).toEqual([links, questions]);
});

test("the question before the sign-out says what the customer would lose", async () => {
  const load = () => ({});
  const withWarning = (sentence?: string) => ({ load, signOutWarning: () => sentence });
  setModuleList(new Map(Object.entries({ a: withWarning("Your letter goes."), b: withWarning(), c: { load } })));
  simulate({ dialogs: { alert: null } });
  await play(() => fireEvent.click(screen.getByRole("button", { name: "Log out" })));
  expect(calls("dialogs")[0]?.args[0]).toMatchObject({ message: "Would you like to sign out?\n\nYour letter goes." });
});
