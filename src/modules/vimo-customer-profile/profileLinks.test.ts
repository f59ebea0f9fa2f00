// Tests the links to the customer's details, from each origin, on the simulated phone.
import { cleanup } from "@testing-library/react";
import { PASSCODE_NOT_PASS, SIGN_OUT_START } from "@/framework/actionTypes";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { navigate, registerComponentsWithRedux } from "@/framework/navigation/navigationService";
import { deepLinkActionRegistry, reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import type { AlertOptions } from "@/platform/dialogs/dialogs";
import { type Origin, onLink } from "@/platform/links/links";
import { currentTree, frontScreenId } from "@/platform/navigation/navigation";
import { frontStack } from "@/platform/navigation/tree";
import { calls, simulate } from "@/platform/simulator";
import { countSent, play, prepare, sent, show } from "@/src/modules/main/testPhone";
import { screen } from "@/src/modules/main/testScreens";
import type { CustomerProfileConfig } from "@/src/shared/customer/profileTypes";
import { updateForceLogoutFlag, updateIsNoAlertFlag } from "@/src/shared/identity/actions/authActions";
import { getIsForceLogout } from "@/src/shared/identity/selectors";
import { SEND_POST_MESSAGE } from "@/src/shared/webPages/actions/navAction";
import { moduleList } from "../moduleList";
import { DEEPLINK_RELOGIN_POPUP_FAILURE } from "./actions/deepLinkActions";

const page = (more = {}) => ({
  host: "sample",
  query: { url: "https://a.hk/edit?policy=${policyNumber}&info=${info}", ...more },
});
const settings: CustomerProfileConfig = {
  authRedirect: {
    "vimo-change-contact": { host: "sample", query: { id: "contact" } },
    "vimo-customer-profile-resetusenameorpassword": { host: "sample", query: { id: "password" } },
    policy: page({ label: "${label}", number: "${policyNumber}" }),
  },
  renewalUpdateDeeplink: page(),
  reloginDialogDeepLink: "vimo-customer-profile/relogin-dialog",
  profileModal: { logoutPopupTitle: "Please log in again", logoutPopupText: { en: "Now" } },
};

const SCHEME = "vivuzizersit://";

function follow(url: string, origin?: Origin): void {
  const [address = ""] = url.replace(SCHEME, "").split("?");
  const handler = deepLinkActionRegistry.getActionByLink(address);
  if (handler) store.dispatch(handler(frontScreenId(), url, origin));
}
const send = (link: string, origin: Origin = "app") => play(() => follow(`${SCHEME}${link}`, origin));

let isLocked = false;
async function start(change: Partial<CustomerProfileConfig> = {}): Promise<void> {
  prepare();
  isLocked = false;
  for (const [, { registerPersistedReducer }] of moduleList) registerPersistedReducer?.();
  reducerRegistry.register("system", "lock", () => ({ unlocked: !isLocked }));
  setModuleList(moduleList);
  await show(screen("sample", "home"), screen("sample", "details"));
  const modules = {
    "vimo-login": {},
    "vimo-deeplink-mapping": {},
    "vimo-customer-profile": { ...settings, ...change },
  };
  await loadModules({ modules });
  // Replaces the PIN screen, which would close at once because no PIN is set.
  const pin = screen("vimo-customer-profile", "profilePasscode");
  registerComponentsWithRedux(new Map([[pin.screenId, { component: pin }]]));
  onLink(({ url, origin }) => follow(url, origin));
}
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

/** Returns the links that open after the PIN. */
const linksAfterPin = () =>
  currentTree()
    .modals.flat()
    .map(({ passProps }) => (passProps as { url: string }).url);

test.each([
  [
    "profile-auth?url=policy&policy_number=P1%26x%3D2&info=a%20b",
    "sample?url=https%3A%2F%2Fa.hk%2Fedit%3Fpolicy%3DP1%2526x%253D2%26info%3Da%2520b&label=Edit%20Policy%20Info&number=P1%26x%3D2",
  ],
  ["reset-username-or-password?url=policy", "sample?id=password"],
  ["change-contact?url=policy", "sample?id=contact"],
])("%s asks for the PIN first", async (link, expected) => {
  await start();
  simulate({ dialogs: { alert: 0 } });
  await send(`vimo-customer-profile/${link}`);
  expect(linksAfterPin()).toEqual([SCHEME + expected]);
  expect(calls("dialogs")).toHaveLength(link.startsWith("change") ? 1 : 0);
});

test("a privacy reminder that is still open after the lock opens nothing", async () => {
  await start();
  await send("vimo-customer-profile/change-contact");
  const [dialog] = calls("dialogs").map(({ args }) => args[0] as AlertOptions);
  isLocked = true;
  await play(() => store.dispatch({ type: PASSCODE_NOT_PASS }));
  await play(() => dialog?.buttons?.[0]?.onPress?.());
  expect(calls("links")).toEqual([]);
});

test("a policy's page opens the page for changes at once, and only trusted links can report back to it", async () => {
  await start();
  const opened = jest.fn((_id: string, url: string, origin?: Origin) => ({ type: "opened", url, origin }));
  deepLinkActionRegistry.register(null, "sample", opened);
  await send("vimo-customer-profile/renewalupdate?policy_number=P1&info=%24%7BpolicyNumber%7D", "page");
  expect(opened.mock.calls[0]?.slice(1)).toEqual([
    `${SCHEME}sample?url=https%3A%2F%2Fa.hk%2Fedit%3Fpolicy%3DP1%26info%3D%2524%257BpolicyNumber%257D`,
    "page",
  ]);

  await play(() => navigate(frontScreenId(), screen("sample", "details")));
  const names = () => frontStack(currentTree()).map(({ name }) => name);
  await send("vimo-customer-profile/renew-success-callback?changeContactType=email", "outside");
  expect([names(), countSent(SEND_POST_MESSAGE)]).toEqual([["sample/home", "sample/details"], 0]);
  let namesAtMessage: string[] = [];
  const end = store.subscribe(() => {
    if (sent.at(-1)?.type === SEND_POST_MESSAGE) namesAtMessage = names();
  });
  await send("vimo-customer-profile/renew-success-callback?changeContactType=email", "page");
  end();
  expect(namesAtMessage).toEqual(["sample/home"]);
  expect(sent).toContainEqual({ type: SEND_POST_MESSAGE, payload: { type: "UPDATE_CIC_SUCCESS", payload: "email" } });
});

describe("a new login", () => {
  const CHECK = "check-force-logout";
  test.each<[link: string, origin: Origin, isDue: boolean, asked: number, signedOut: number]>([
    ["relogin-dialog", "app", false, 1, 1],
    ["relogin-dialog?isNoAlert=false", "page", false, 1, 1],
    ["relogin-dialog?isNoAlert=true", "page", false, 0, 1],
    ["relogin-dialog?isNoAlert=true", "foreign", true, 0, 0],
    ["relogin-dialog", "outside", true, 0, 0],
    [CHECK, "page", false, 0, 0],
    [CHECK, "page", true, 1, 1],
    [`${CHECK}?isNoAlert=true`, "page", true, 0, 1],
    [`${CHECK}?isNoAlert=true`, "outside", true, 1, 1],
  ])("%s from %s, due: %j", async (link, origin, isDue, asked, signedOut) => {
    await start();
    simulate({ dialogs: { alert: 0 } });
    await play(() => store.dispatch(updateForceLogoutFlag(isDue)));
    // Left over from an earlier link with `isNoAlert=true`. It mustn't affect this link.
    await play(() => store.dispatch(updateIsNoAlertFlag(true)));
    await send(`vimo-customer-profile/${link}`, origin);
    expect([calls("dialogs").length, countSent(SIGN_OUT_START)]).toEqual([asked, signedOut]);
  });

  test.each<[value: string, origin: Origin, before: boolean, after: boolean]>([
    ["true", "page", false, true],
    ["TRUE", "page", true, false],
    ["true", "outside", false, false],
    ["false", "foreign", true, true],
  ])("isForceLogout=%s from %s changes if it's due: from %j to %j", async (value, origin, before, after) => {
    await start();
    await play(() => store.dispatch(updateForceLogoutFlag(before)));
    await send(`vimo-customer-profile/update-force-logout-flag?isForceLogout=${value}`, origin);
    expect(getIsForceLogout(store.getState())).toBe(after);
  });

  test("begins when the customer presses the button, not while the dialog is open", async () => {
    await start();
    await send("vimo-customer-profile/relogin-dialog");
    await send("vimo-customer-profile/relogin-dialog?isNoAlert=true");
    expect(countSent(SIGN_OUT_START)).toBe(0);
    const [dialog] = calls("dialogs").map(({ args }) => args[0] as AlertOptions);
    await play(() => dialog?.buttons?.[0]?.onPress?.());
    expect(countSent(SIGN_OUT_START)).toBe(1);
  });

  test("always asks customers who would lose something, and only once", async () => {
    await start();
    setModuleList(new Map([["a", { load: () => ({}), signOutWarning: () => "Your letter goes." }]]));
    await send("vimo-customer-profile/relogin-dialog?isNoAlert=true");
    await send("vimo-customer-profile/relogin-dialog?isNoAlert=true");
    expect([calls("dialogs").length, countSent(SIGN_OUT_START)]).toEqual([1, 0]);
  });

  test.each([
    ["relogin-dialog", 1, 0],
    ["relogin-dialog?isNoAlert=true", 0, 1],
  ])("without texts for the dialog, %s fails %i times and signs out %i times", async (link, failures, signedOut) => {
    await start({ profileModal: undefined });
    setModuleList(new Map([["a", { load: () => ({}), signOutWarning: () => "Your letter goes." }]]));
    await send(`vimo-customer-profile/${link}`);
    expect([countSent(DEEPLINK_RELOGIN_POPUP_FAILURE), countSent(SIGN_OUT_START)]).toEqual([failures, signedOut]);
  });
});
