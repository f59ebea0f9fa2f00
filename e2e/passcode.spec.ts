// The customer's PIN, and everything that must stay closed to other people.
import type { Page } from "@playwright/test";
import { lamChiWai } from "../sandbox/data/customers";
import {
  createPasscode,
  customerName,
  enterPasscode,
  heading,
  loginButton,
  reachHomeScreen,
  signIn,
  waitForPage,
} from "./customer";
import { expect, type Phone, test } from "./phone";

/**
 * Checks the customer's lock from both sides: the ways to open it, and what must stay closed until
 * then. The tests move the app between its states with a fake clock, events of the simulated phone
 * and reloads, after which the app asks for the PIN or face again. The login button tells the
 * states apart: "LOGIN" means that a known customer can unlock the app, "LOGIN / REGISTER" that
 * the session is over.
 */
declare global {
  interface Window {
    /** Lets web pages send messages to the app. */
    ReactNativeWebView?: { postMessage(message: string): void };
  }
}

const homeTab = (page: Page) => page.getByRole("tab", { name: "Home" });
const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).click();

async function enterApp(phone: Phone, page: Page, os: string): Promise<void> {
  await phone.open({ os });
  await reachHomeScreen(page);
}

test("face and PIN unlock the app, and a forgotten PIN removes both", async ({ phone, page }) => {
  // Must come before the app loads, so that the app's timers and dates follow the fake clock.
  // Otherwise the test would really have to wait for five minutes.
  await page.clock.install();
  await phone.open();
  await signIn(page);
  await createPasscode(page);
  await press(page, "Remind me later");
  await press(page, "ENABLE FACE ID LOGIN");
  await press(page, "Recognised");
  await expect(homeTab(page)).toBeVisible();
  await phone.emit({ type: "appState", state: "background" });
  await expect(page.getByTestId("securityScreen")).toBeVisible();
  await phone.emit({ type: "appState", state: "active" });
  await expect(page.getByTestId("securityScreen")).toHaveCount(0);
  // One second more than the five idle minutes. The session survives this, so the button says
  // "LOGIN" and not "LOGIN / REGISTER".
  await page.clock.fastForward("05:01");
  await expect(loginButton(page)).toHaveText("LOGIN");
  await expect(homeTab(page)).toHaveCount(0);

  await press(page, "LOGIN");
  await press(page, "Recognised");
  await expect(customerName(page)).toHaveText("Chan Tai Man");

  await page.reload();
  await press(page, "LOGIN");
  // Refusing the face leaves the PIN as the way in. Without a third argument, `enterPasscode`
  // types the PIN that `createPasscode` has set, so the guess has to differ from it.
  await press(page, "Cancel");
  await enterPasscode(page, "Login", "135790");
  await expect(page.getByRole("alert")).toHaveText("Incorrect passcode");
  await enterPasscode(page, "Login");
  await expect(customerName(page)).toHaveText("Chan Tai Man");

  await page.reload();
  await press(page, "LOGIN");
  await press(page, "Cancel");
  await press(page, "I have forgotten my PIN");
  await press(page, "OK");
  await expect(loginButton(page)).toHaveText("LOGIN / REGISTER");

  // The phone still recognises the face, but the new customer hasn't allowed the app to use it.
  await signIn(page, lamChiWai);
  await createPasscode(page);
  await expect(page.getByText("Faster and more secure access")).toBeVisible();
  await page.reload();
  await press(page, "LOGIN");
  // A check for absence passes at once, even on an unfinished screen. The heading is therefore
  // awaited before the test looks for the face prompt.
  await expect(heading(page, "Login")).toBeVisible();
  await expect(page.getByText("Face ID Login")).toHaveCount(0);
});

test("a customer who doesn't create a PIN is signed out after five minutes", async ({ phone, page }) => {
  await page.clock.install();
  await phone.open();
  await signIn(page);
  await expect(heading(page, "Create PIN")).toBeVisible();
  // The same idle time as in the test above, but without a PIN nothing could unlock the session
  // again, so it ends.
  await page.clock.fastForward("05:01");
  await expect(loginButton(page)).toHaveText("LOGIN / REGISTER");
});

test("wrong PINs still count after a restart, and the fifth ends the session", async ({ phone, page }) => {
  await enterApp(phone, page, "android");
  // The reload before each guess clears the app's memory. A count that was kept only there would
  // start from zero in every round and never reach five.
  for (const guess of ["135791", "135792", "135793", "135794", "135795"]) {
    await page.reload();
    await press(page, "LOGIN");
    await enterPasscode(page, "Login", guess);
    // Accepts either message, since the last guess may show a different one. Waiting for it also
    // keeps the next reload from overtaking the check of the PIN.
    await expect(page.getByText(/^Incorrect passcode|incorrectly too many times/)).toBeVisible();
  }
  await page.reload();
  await expect(loginButton(page)).toHaveText("LOGIN / REGISTER");
});

test("links and web pages can't get past the lock", async ({ phone, page, baseURL }) => {
  await enterApp(phone, page, "android");
  await page.reload();
  await press(page, "LOGIN");
  await expect(heading(page, "Login")).toBeVisible();

  const follow = (link: string) => phone.emit({ type: "link", url: `vivuzizersit://${link}` });
  const openAsGuest = (name: string) => {
    // Encoded twice, once for each link that contains the address: its ":" becomes "%3A" in the
    // inner link and "%253A" in the outer one. Each level then removes one layer.
    const target = `vimo-webview?url=${encodeURIComponent(`${baseURL}/web/en/${name}`)}`;
    return follow(`system/deeplink?mode=guest&target=${encodeURIComponent(target)}`);
  };
  await follow("vimo-home-revamp/home");
  // Both pages try to open the customer's screens, which only works if the app isn't locked. The first one goes to
  // "about:blank", like a page that has found a policy, so that the app loads the new services. The second one asks the
  // app to build its screens again.
  const attacks: [name: string, title: string, attack: () => void][] = [
    ["find-my-policy", "Add a policy", () => location.replace("about:blank")],
    [
      "account",
      "Hello",
      () => window.ReactNativeWebView?.postMessage(JSON.stringify({ action: "@VIMO_JS/RESET_NAV", messageId: 1 })),
    ],
  ];
  for (const [name, title, attack] of attacks) {
    await openAsGuest(name);
    // Playwright runs the function in the document of the element, so `location` and `window` are
    // those of the web page in the iframe, not the app's. The function is sent as text and can't
    // use variables of this test.
    await (await waitForPage(page, title)).locator("body").evaluate(attack);
    await press(page, "Close");
    // Waits until the page is gone, so that the next round can't find the old iframe.
    await expect(page.locator("iframe")).toHaveCount(0);
  }

  await follow(`vimo-webview?label=Claims&url=${encodeURIComponent(`${baseURL}/web/en/terms`)}`);
  await enterPasscode(page, "Login", "135790");
  await expect(page.getByRole("alert")).toHaveText("Incorrect passcode");
  // The alert above shows that the wrong PIN has been dealt with. Only then do these two checks
  // mean something, as they'd also pass while the app was still busy.
  await expect(homeTab(page)).toHaveCount(0);
  await expect(page.locator("iframe")).toHaveCount(0);

  // The right PIN opens the page that had to wait.
  await enterPasscode(page, "Login");
  await waitForPage(page, "Terms of use");
  await expect(heading(page, "Claims")).toBeVisible();
});

/** The first response that the page on top received from the app. */
const firstResponse = (page: Page) =>
  page.frameLocator("iframe").last().getByRole("log").locator("li", { hasText: "RESPONSE" });
/**
 * Needs at least one character in the token. In `"refreshToken": ""`, a quote follows the opening
 * quote directly, so an empty token doesn't match.
 */
const knowsCustomer = /"refreshToken": "[^"]/;

test("web pages get no customer data before the PIN, whichever link opens them", async ({ phone, page, baseURL }) => {
  // Has to run before the app opens, since it replaces the answer from which the app takes its
  // configuration. If the module were missing, the change would go to a throwaway object and have
  // no effect.
  await phone.configure(({ modules }) =>
    Object.assign(modules["vimo-webview"] ?? {}, { corpWebCookieName: "customer" }),
  );
  await enterApp(phone, page, "android");
  await page.reload();
  // Only the finished before-login screen has this button, so the links below reach an app that
  // has started but is still locked.
  await expect(page.getByTestId("button-enquire")).toBeVisible();
  const guarded = (mode: string, label: string) => {
    const target = `vimo-webview?label=${label}&url=${encodeURIComponent(`${baseURL}/pages/bridge`)}`;
    // Without this encoding, the "&" inside `target` would end it early: the outer link would keep
    // "vimo-webview?label=sent" and take `url` for a parameter of its own.
    return `system/deeplink?mode=${mode}&target=${encodeURIComponent(target)}`;
  };
  const fromOutside = (link: string) => phone.emit({ type: "link", url: `vivuzizersit://${link}` });
  const fromApp = (link: string) => page.evaluate((url) => globalThis.commands?.["Mobile Open Deeplink"]?.(url), link);
  const leave = async () => {
    await press(page, "Close");
    await expect(page.locator("iframe")).toHaveCount(0);
  };

  await fromOutside(guarded("guest", "anybody"));
  await expect(firstResponse(page)).toContainText('"refreshToken": ""');
  // Read before the PIN is entered for the first time, so this request can only come from the
  // guest's page.
  const [request] = await phone.requests("/pages/bridge");
  expect(request?.headers.cookie).not.toContain("JOV1000001");
  await leave();

  // The same link comes once from the app's own command and once from outside. The second round
  // needs the PIN again, although the first has just accepted it.
  for (const [follow, label] of [
    [fromApp, "chosen"],
    [fromOutside, "sent"],
  ] as const) {
    await follow(guarded("login", label));
    await enterPasscode(page, "Login");
    await expect(firstResponse(page)).toContainText(knowsCustomer);
    // Polled, because the cookie may be set later than the response that was just checked.
    await expect.poll(() => page.evaluate(() => document.cookie)).toContain("JOV1000001");
    await leave();
  }
});
