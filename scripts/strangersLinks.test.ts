// What a link may do that another app, a push message or a page of some other host has made, over all features: it opens
// things. The customer is in the middle of a claim when it comes.
import { navigate, showModal } from "@/framework/navigation/navigationService";
import { deepLinkActionRegistry, screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { getJovId, getToken } from "@/net/auth/authSelectors";
import { getRequestAccessTokenApiUrl } from "@/net/auth/loginConfigSelectors";
import { cleanLink } from "@/net/linkOrigins";
import type { Origin } from "@/platform/links";
import { currentTree } from "@/platform/navigation/navigation";
import { frontStack } from "@/platform/navigation/tree";
import { calls } from "@/platform/simulator";
import { beforeLoginRedirect, TARGET_LOGIN } from "@/src/modules/main/actions/requests";
import { launch, prepare, sent, until } from "@/src/modules/main/testApp";
import { fetchAccessTokenRequest, localAuthPasscodeSuccess } from "@/src/modules/vimo-login/actions/authActions";
import { connectSandbox, readSandbox } from "./connectSandbox";
import { newCodes } from "./tryRequests";

/** They lead to a tab's first screen, for which all above it has to go. */
const TO_A_TAB = /^vimo-(home|home-revamp\/.*-tab|customer-profile\/home|chat)$/;

const STRANGE = "https://evil.example/?a=${token}&b=${jovId}&c=${endUserJwt}&d=${deviceId}";
const query = new URLSearchParams({
  ...Object.fromEntries(["url", "landingUrl", "pdfUrl", "refreshTokenUrl", "message"].map((key) => [key, STRANGE])),
  ...Object.fromEntries(["policyNumber", "policy_number", "policyNumbers"].map((key) => [key, "1"])),
  ...Object.fromEntries(["isModal", "isNoAlert", "isForceLogout"].map((key) => [key, "true"])),
  moduleName: "vimo-login",
  screenName: "login",
  device: "Fitbit",
});

const screens = () => [...currentTree().tabs, ...currentTree().modals].flat();
const front = () => frontStack(currentTree()).at(-1)?.id ?? "";
jest.setTimeout(180_000);
const settle = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

async function enter(): Promise<void> {
  await launch();
  store.dispatch(beforeLoginRedirect({ componentId: "", target: TARGET_LOGIN }));
  await until("vimo-login/login");
  const [code, additionalAuthCodes] = newCodes();
  const service = getRequestAccessTokenApiUrl(store.getState()) ?? "";
  store.dispatch(fetchAccessTokenRequest(service, { code, additionalAuthCodes }));
  await until("vimo-login/passcode");
  store.dispatch(localAuthPasscodeSuccess({ passcodeHash: "h", passcodeSalt: "s" }));
  await until("vimo-home-revamp/home");
  // The home screen's own work.
  await settle(1000);
}

const openClaim = () => navigate(front(), screenRegistry.getScreenByModuleScreen("vimo-eb", "makeNewClaim")?.component);

/** Beyond what is reported of a visit. */
async function changes(): Promise<string[]> {
  const requests = (await readSandbox("/sandbox/requests")) as { method: string; path: string }[];
  return requests
    .filter(({ method, path }) => method !== "GET" && !/^\/phone\/|\/login$/.test(path))
    .map(({ method, path }) => `${method} ${path}`);
}

test.each<Origin>(["outside", "foreign"])("a link from %s closes, changes and tells nothing", async (origin) => {
  for (const name of ["warn", "error"] as const) jest.spyOn(console, name).mockImplementation(() => undefined);
  const register = jest.spyOn(deepLinkActionRegistry, "register");
  prepare();
  await connectSandbox();
  await enter();
  await openClaim();
  await showModal(screenRegistry.getVimoWebViewScreen()?.component);
  const before = await changes();
  const links = new Set(register.mock.calls.map(([, link]) => link).filter((link) => !TO_A_TAB.test(link)));
  expect(links.size).toBeGreaterThan(150);

  const closing: string[] = [];
  for (const link of links) {
    await openClaim();
    const open = screens();
    const { url } = cleanLink({ url: `vivuzizersit://${link}?${query}`, origin });
    const action = deepLinkActionRegistry.getActionByLink(link)?.(front(), url, origin);
    if (action) store.dispatch(action);
    await settle(20);
    if (open.some(({ id }) => !screens().some((screen) => screen.id === id))) closing.push(link);
  }
  await settle(500);

  expect(closing).toEqual([]);
  expect([sent("SIGN_OUT_START").length, await changes()]).toEqual([0, before]);
  // The sign-in takes whom its page names for the customer.
  expect(screens().filter(({ name }) => name.startsWith("vimo-login/"))).toEqual([]);
  const state = store.getState();
  const told = JSON.stringify([calls(), screens().map(({ passProps }) => passProps)]).match(/evil\.example[^"]*/g);
  const secrets = [getToken(state), getJovId(state)].map(String);
  expect(told?.filter((address) => secrets.some((secret) => address.includes(secret)))).toEqual([]);
});
