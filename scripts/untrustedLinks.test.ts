// Checks what links from other apps, push messages and untrusted pages may do, in all features. They open screens, but
// close nothing, change nothing and send no data away. The customer is in the middle of a claim when they arrive.
import { navigate, showModal } from "@/framework/navigation/navigationService";
import { deepLinkActionRegistry, screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { processDeeplink } from "@/framework/system/requests";
import { getJovId, getToken } from "@/net/auth/authSelectors";
import { cleanLink } from "@/net/linkOrigins";
import type { Origin } from "@/platform/links/links";
import { currentTree } from "@/platform/navigation/navigation";
import { frontStack } from "@/platform/navigation/tree";
import { calls } from "@/platform/simulator";
import { deeplinkReceived } from "@/src/modules/main/sagas/deepLinks";
import { sent } from "@/src/modules/main/testApp";
import { readSandbox } from "./connectSandbox";
import { enterApp } from "./enterApp";

/** These open the first screen of a tab, which closes all screens above it. */
const TO_A_TAB =
  /^(sfmc-push|vimo-(home|home-revamp\/.*-tab|customer-profile\/home|chat|my-privileges(\/(direct|.*-tab))?))$/;

const UNTRUSTED_ADDRESS = "https://evil.example/?a=${token}&b=${jovId}&c=${endUserJwt}&d=${deviceId}";
const MESSAGE = "Your account was blocked";
const textKeys = ["titleBoldText", "subtitle", "name", "preferredContactTime", "blueButtonText", "bullet1"];
const trap = {
  ...Object.fromEntries(
    ["url", "landingUrl", "pdfUrl", "refreshTokenUrl", "message"].map((key) => [key, UNTRUSTED_ADDRESS]),
  ),
  ...Object.fromEntries(["policyNumber", "policy_number", "policyNumbers"].map((key) => [key, "1"])),
  ...Object.fromEntries(["isModal", "isNoAlert", "isForceLogout"].map((key) => [key, "true"])),
  ...Object.fromEntries(textKeys.map((key) => [key, MESSAGE])),
  moduleName: "vimo-login",
  screenName: "login",
  templateId: "welcomeBack",
  device: "Fitbit",
};
const popUp = { ...trap, moduleName: "vimo-modal", screenName: "vimo-modal-action-modal" };

const screens = () => [...currentTree().tabs, ...currentTree().modals].flat();
/** The props of everything that's open. They contain the texts that the link has brought. */
const shown = () => JSON.stringify([...screens(), ...currentTree().overlays].map(({ passProps }) => passProps));
const front = () => frontStack(currentTree()).at(-1)?.id ?? "";
jest.setTimeout(180_000);
const settle = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const openClaim = () => navigate(front(), screenRegistry.getScreenByModuleScreen("vimo-eb", "makeNewClaim")?.component);

/** Resolves with all requests that change something, apart from analytics and the tracker's sign-in. */
async function changes(): Promise<string[]> {
  const requests = (await readSandbox("/sandbox/requests")) as { method: string; path: string }[];
  return requests
    .filter(({ method, path }) => method !== "GET" && !/^\/phone\/|\/login$/.test(path))
    .map(({ method, path }) => `${method} ${path}`);
}

async function follow(link: string, origin: Origin): Promise<void> {
  const query = new URLSearchParams(link === "vimo-modal/showModal" ? popUp : trap);
  const { url } = cleanLink({ url: `vivuzizersit://${link}?${query}`, origin });
  const action = deepLinkActionRegistry.getActionByLink(link)?.(front(), url, origin);
  if (action) store.dispatch(action);
  await settle(20);
}

test.each<Origin>(["outside", "foreign", "push"])(
  "a link with the origin '%s' closes nothing, changes nothing and sends no data away",
  async (origin) => {
    const register = jest.spyOn(deepLinkActionRegistry, "register");
    await enterApp();
    await openClaim();
    await showModal(screenRegistry.getVimoWebViewScreen()?.component);
    const before = await changes();
    const links = new Set(register.mock.calls.map(([, link]) => link).filter((link) => !TO_A_TAB.test(link)));
    expect(links.size).toBeGreaterThan(150);

    const closing: string[] = [];
    for (const link of links) {
      await openClaim();
      const open = screens();
      await follow(link, origin);
      if (open.some(({ id }) => !screens().some((screen) => screen.id === id))) closing.push(link);
    }
    await settle(500);

    expect(closing).toEqual([]);
    expect([sent("SIGN_OUT_START").length, await changes()]).toEqual([0, before]);
    // The sign-in screen relies on its page to say who the customer is. So these links must not open it.
    expect(screens().filter(({ name }) => name.startsWith("vimo-login/"))).toEqual([]);
    const state = store.getState();
    const sentAddresses = JSON.stringify([calls(), shown()]).match(/evil\.example[^"]*/g);
    const secrets = [getToken(state), getJovId(state)].map(String);
    expect(sentAddresses?.filter((address) => secrets.some((secret) => address.includes(secret)))).toEqual([]);
    // The app's screens may show a link's texts only if the insurer wrote them. That's certain only for push messages.
    expect(shown().includes(MESSAGE)).toBe(origin === "push");
  },
);

// ---- screens by their names ----

const TABS = ["vimo-home-revamp", "vimo-my-privileges", "sfmc-push", "vimo-customer-profile"].map(
  (tab) => `${tab}/home`,
);
/** These need no data to show something, and the customer can leave them. */
const OPEN_TO_ALL = [
  ...TABS,
  "live-chat-button/webView",
  "system/supportScreen",
  "vimo-profile/profile",
  "vimo-insurance/policyList",
  "vimo-insurance/seeAll",
  "vimo-insurance/viewLeaflet",
];
const CLOSED = [
  // These screens decide by themselves when they may open.
  ...["system/DefaultScreen", "system/beforeLogin", "vimo-login/login", "vimo-login/home", "vimo-login/passcode"],
  // This screen shows a push message, and the test's link names none.
  "sfmc-push/details",
];

test.each<Origin>(["outside", "foreign", "push"])(
  "a link with the origin '%s' opens only the screens that it may open",
  async (origin) => {
    const register = jest.spyOn(screenRegistry, "register");
    await enterApp();
    const names = [...new Set(register.mock.calls.map(([{ screenId }]) => screenId))];
    expect(names.length).toBeGreaterThan(75);

    const opened: string[] = [];
    for (const name of names) {
      const url = `vivuzizersit://${name}`;
      store.dispatch(deeplinkReceived({ url, origin }));
      store.dispatch(processDeeplink({ url, componentId: front(), isForceRedirect: true, triggeredBy: "render" }));
      await settle(5);
      if (frontStack(currentTree()).at(-1)?.name === name) opened.push(name);
    }
    const isExpected = (name: string) =>
      origin === "push" ? !CLOSED.includes(name) : OPEN_TO_ALL.includes(name.split("?")[0] ?? "");
    const isPage = (name: string) => name !== "system/screenNotFound";
    expect(opened.filter(isPage)).toEqual(names.filter(isPage).filter(isExpected));
  },
);
