// Servers that accept a request but never respond. After 15 seconds at most, the customer must be able to do something
// else.
import type { Page } from "@playwright/test";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import { chanTaiMan } from "../sandbox/data/customers";
import { userConfiguration } from "../sandbox/data/userConfiguration";
import { createPasscode, customerName, loginButton, reachHomeScreen, signIn } from "./customer";
import { expect, type Phone, test } from "./phone";

const MAX_WAIT_MS = 15_000;

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).filter({ visible: true });

/** Uses the app's default timeouts and retries. The sandbox sets shorter ones. */
const setDefaultTimeouts = (phone: Phone) =>
  phone.configure(({ modules }) => {
    modules.system = { ...modules.system, fetchRetryCount: 0, fetchRetryDelay: [], fetchConnectionTimeout: 0 };
  });

// ---- from the launch to the home screen ----

const pressLogin = (page: Page) => loginButton(page).click();
const openSignIn = async (page: Page) => {
  await pressLogin(page);
  await expect(page.locator("iframe")).toBeAttached();
};
const retry = (page: Page) => button(page, "重試 Retry");
const enterApp = async (page: Page) => {
  await signIn(page);
  await createPasscode(page);
};

/** Waits for the home screen, or for a prompt that covers it. */
const expectHomeScreen = (page: Page) =>
  expect(customerName(page).or(button(page, "Remind me later")).filter({ visible: true }).first()).toBeVisible();

const services: [service: string, enter: (page: Page) => Promise<void>, wayOut: (page: Page) => Promise<void>][] = [
  ["/phone/waitingRoom/service", pressLogin, pressLogin],
  ["/api/app-info", pressLogin, pressLogin],
  // The app's frame loads the sign-in page through this route, since frames can't send the headers that it needs.
  ["/phone/frame", openSignIn, (page) => button(page, "Back").click()],
  ["/api/tokens/vimo/exchange", signIn, (page) => button(page, "Back").click()],
  ["/api/user-config", enterApp, (page) => retry(page).click()],
  ["/api/customer-state", enterApp, expectHomeScreen],
];
for (const [service, enter, takeWayOut] of services) {
  test(`customers can go on or back if ${service} never responds on the way to the home screen`, async ({
    phone,
    page,
  }) => {
    await page.clock.install();
    await setDefaultTimeouts(phone);
    await phone.open();
    await expect(page.getByTestId("button-enquire")).toBeVisible();
    await phone.hold(service);
    const request = page.waitForRequest((sent) => new URL(sent.url()).pathname.startsWith(service));
    await enter(page);
    await request;
    await page.clock.fastForward(MAX_WAIT_MS);
    await takeWayOut(page);
  });
}

test("with the default retries, a configuration that fails leads to a retry button, not a blocked PIN pad", async ({
  phone,
  page,
}) => {
  await setDefaultTimeouts(phone);
  await phone.fault({ route: "/api/user-config", status: 500 });
  await phone.open();
  await enterApp(page);
  await expect(retry(page)).toBeVisible();
});

// ---- pages that open from the home screen ----

/** Links that aren't tested: sheets and pop-ups without a request, and plain web pages, which all work the same way. */
const SKIPPED_LINKS = /^(vimo-webview|vimo-common\/(share|tnc|telList)|vimo-modal)/;

/**
 * Returns all links into the app that a part of the configuration contains, at any depth, apart from `SKIPPED_LINKS`.
 */
function linksIn(value: unknown): LinkTemplate[] {
  if (typeof value !== "object" || value === null) return [];
  const { host, pathname = "" } = value as LinkTemplate;
  const isWanted = typeof host === "string" && host && !host.includes(".") && !SKIPPED_LINKS.test(host + pathname);
  return [...(isWanted ? [value as LinkTemplate] : []), ...Object.values(value).flatMap(linksIn)];
}

/** Resolves with true if at least one enabled button isn't covered. */
const hasWayOut = (page: Page): Promise<boolean> =>
  page.getByRole("button").evaluateAll((buttons) =>
    buttons.some((element) => {
      const { left, top, width, height } = element.getBoundingClientRect();
      const isEnabled = element.getAttribute("aria-disabled") !== "true";
      return isEnabled && element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
    }),
  );

/** The routes that never respond in this test. Customers don't wait for any others. */
const SILENT_ROUTES = ["/api/", "/web/", "/en/", "/content/", "/chat/", "/phone/frame"];
const PART_COUNT = 3;
for (let part = 0; part < PART_COUNT; part += 1) {
  test(`every page has a way out if the servers never respond, part ${part + 1}`, async ({ phone, page, baseURL }) => {
    await page.clock.install();
    await setDefaultTimeouts(phone);
    await phone.open();
    await reachHomeScreen(page);
    const command = (name: string, ...args: string[]) =>
      page.evaluate(([key = "", ...values]) => globalThis.commands?.[key]?.(...(values as never[])), [name, ...args]);

    const links = new Set(linksIn(userConfiguration(String(baseURL), chanTaiMan)).map((link) => JSON.stringify(link)));
    expect(links.size).toBeGreaterThan(40);
    for (const service of SILENT_ROUTES) await phone.hold(service);
    const stuck: string[] = [];
    for (const link of [...links].filter((_, index) => index % PART_COUNT === part)) {
      await command("Mobile Json Deeplink", link, "en");
      await page.clock.runFor(1000);
      // Waits for the icon fonts. Otherwise the next steps of the clock would exceed their timeout of 12 seconds.
      await page.evaluate(async () => void (await document.fonts.ready));
      await page.clock.runFor(100);
      await page.clock.fastForward(MAX_WAIT_MS);
      await page.clock.runFor(500);
      await expect(page.getByTestId("tapBlocker")).toHaveCount(0);
      if (!(await hasWayOut(page))) stuck.push(link);
      // Returns to the home screen. The clock runs so fast that the app would lock itself without this click.
      await page.mouse.click(1, 1);
      await command("Dispatch action", "LOAD_USER_CONFIG");
      await expect(customerName(page)).toBeVisible();
    }
    expect(stuck).toEqual([]);
  });
}
