// The app before the sign-in: the first screen and what can replace it, the waiting room, and links that open the app.
import type { Page } from "@playwright/test";
import { contrastOf } from "./contrast";
import { expect, test } from "./phone";

const loginButton = (page: Page) => page.getByTestId("button-login");
const unavailable = (page: Page) => page.getByText("The selected service is unavailable");

test("customers wait in the queue before the sign-in, and can leave it", async ({ phone, page }) => {
  const queue = { route: "/phone/waitingRoom/service" };
  await phone.fault({ ...queue, body: { state: "Waiting", before: 12 } });
  await phone.open();
  await loginButton(page).click();
  await page.getByRole("button", { name: "Leave" }).click();
  await expect(page.getByText("You are in the queue")).toHaveCount(0);

  await loginButton(page).click();
  await expect(page.getByText("You are in the queue")).toBeVisible();
  await expect(page.locator("iframe")).toHaveCount(0);
  await phone.fault(queue);
  await expect(page.locator("iframe")).toBeVisible();
});

test("a press on LOGIN counts even before the app's code has loaded", async ({ phone, page }) => {
  let isReached = false;
  await page.route("**/launchApp-*.js", (route) => (isReached ? route.continue() : route.abort()));
  await phone.open();
  await loginButton(page).click();
  await expect(page.getByTestId("button-enquire")).toHaveCount(0);
  isReached = true;
  await expect(page.locator("iframe")).toBeVisible();
});

const openedPage = (page: Page) => page.frameLocator("iframe").getByRole("heading", { name: "Echo" });

function guardedLink(baseURL = "", mode = "guest"): string {
  const scripted = new URLSearchParams({ url: `${baseURL}/pages/echo`, injectJs: "document.body.textContent = ''" });
  return `vivuzizersit://system/deeplink?${new URLSearchParams({ target: `vimo-webview?${scripted}`, mode })}`;
}

test("links from outside open web pages but run no scripts in them, and can't open protected screens", async ({
  phone,
  page,
  baseURL,
}) => {
  await phone.open({ link: guardedLink(baseURL) });
  await expect(openedPage(page)).toBeVisible();
  await expect(page.getByRole("progressbar")).toHaveCount(0);
  await expect(openedPage(page)).toBeVisible();

  await phone.open();
  await expect(page.getByTestId("button-enquire")).toBeVisible();
  await phone.emit({ type: "link", url: "vivuzizersit://system/deeplink?target=vimo-login/passcode&mode=guest" });
  await expect(unavailable(page)).toBeVisible();
  // The message advises the customer to call the insurer, so it must not cover the button for the contact details.
  await page.getByTestId("button-enquire").click();
  await expect(page.getByRole("heading", { name: "Contact Us" })).toBeVisible();
});

test("Android: a link opens the app again after the customer has left it", async ({ phone, page, baseURL }) => {
  await phone.open({ os: "android" });
  // Waits for the complete screen. `BeforeLoginSkeleton` lacks this button, and ignores the back key.
  await expect(page.getByTestId("button-enquire")).toBeVisible();
  await phone.emit({ type: "back" });
  await expect(page.getByRole("button", { name: /^Open / })).toBeVisible();
  await phone.emit({ type: "link", url: guardedLink(baseURL) });
  await expect(openedPage(page)).toBeVisible();
});

test("without a configuration, the sign-in shows a message, and a restart shows the failure page", async ({
  phone,
  page,
}) => {
  const service = { route: "/api/app-info" };
  await phone.fault({ ...service, status: 500 });
  await phone.open();
  await loginButton(page).click();
  await expect(unavailable(page)).toBeVisible();
  await phone.restartApp();
  await expect(page.getByText("Sorry! There was a network issue.")).toBeVisible();
  await phone.fault(service);
  await page.getByRole("button", { name: "重試 Retry" }).click();
  await expect(loginButton(page)).toBeVisible();
});

test("the first screen and its content change with the language, and its banners turn", async ({ phone, page }) => {
  await page.emulateMedia({ reducedMotion: "no-preference" });
  await page.clock.install({ time: "2026-03-02T10:00:00+08:00" });
  await phone.open();
  for (const text of ["Good Morning", "One check-up a year", "Find a clinic", "LOGIN / REGISTER"]) {
    await expect(page.getByText(text)).toBeVisible();
  }
  await page.getByText("EN", { exact: true }).click();
  await page.getByText("繁體中文").click();
  for (const text of ["早晨", "每年一次身體檢查", "尋找診所", "登入 / 註冊"]) {
    await expect(page.getByText(text)).toBeVisible();
  }
  await page.clock.fastForward("00:07");
  await expect(page.getByText("輕裝出行，保障周全")).toBeVisible();
});

test("the campaigns can be turned with the keyboard", async ({ phone, page }) => {
  await phone.open();
  await expect(page.getByText("One check-up a year")).toBeVisible();
  await page.getByTestId("button-enquire").focus();
  await page.keyboard.press("Tab");
  await expect(page.getByRole("button", { name: "Next, 1 of 4" })).toBeFocused();
  await page.keyboard.press("Enter");
  await expect(page.getByText("Travel light, covered well")).toBeVisible();
  await expect(page.getByRole("button", { name: "Next, 2 of 4" })).toBeFocused();
});

for (const [picture, status, colour] of [
  ["there", 200, "rgb(255, 255, 255)"],
  ["missing", 404, "rgb(73, 77, 244)"],
] as const) {
  test(`the header is readable over a dark campaign whose picture is ${picture}`, async ({ phone, page }) => {
    if (status !== 200) await phone.fault({ route: "/content/pictures/*", status });
    await phone.open();
    await expect(page.getByTestId("button-enquire")).toBeVisible();
    await phone.emit({ type: "link", url: "vivuzizersit://system/prelogin-banner?uid=travel-cover" });
    await expect(page.getByText("Travel light, covered well")).toBeVisible();
    await expect(page.getByTestId("button-language").getByText("EN")).toHaveCSS("color", colour);
    await expect(page.getByRole("progressbar")).toHaveCount(0);
  });
}

for (const [width, height] of [
  [320, 568],
  [390, 844],
] as const) {
  test(`all campaigns and the header over them are readable on a screen of ${width} × ${height}`, async ({
    phone,
    page,
  }) => {
    await page.setViewportSize({ width, height });
    await phone.open();
    await expect(page.getByTestId("button-enquire")).toBeVisible();
    await expect(page.getByRole("progressbar")).toHaveCount(0);
    const campaign = page.getByTestId("button-goto-banner");
    const texts = [page.getByTestId("button-language").getByText("EN"), campaign.locator('[dir="auto"]').last()];
    for (const [uid, title] of [
      ["yearly-check-up", "One check-up a year"],
      ["travel-cover", "Travel light, covered well"],
      ["walk-and-win", "Your steps pay off"],
      ["webinars", "Ask the doctor, live"],
    ] as const) {
      await phone.emit({ type: "link", url: `vivuzizersit://system/prelogin-banner?uid=${uid}` });
      for (const text of [...texts, campaign.getByText(title)]) {
        await expect.poll(() => contrastOf(page, text)).toBeGreaterThan(4.5);
      }
    }
  });
}

/**
 * Runs in the page. Returns the texts that are cut off or partly outside the window, apart from those that may end with
 * an ellipsis.
 */
function cutTexts(): string[] {
  const isShort = (text: HTMLElement) => getComputedStyle(text).textOverflow !== "ellipsis";
  const isCut = (text: HTMLElement) => {
    const { left, right, bottom } = text.getBoundingClientRect();
    return text.scrollWidth > text.clientWidth + 1 || left < 0 || right > innerWidth || bottom > innerHeight;
  };
  return [...document.querySelectorAll<HTMLElement>('[dir="auto"]')]
    .filter((text) => text.offsetWidth > 0 && isShort(text) && isCut(text))
    .map((text) => text.textContent);
}

/** Runs in the page. Returns the number of shortcuts whose icon is missing or sticks out at the bottom. */
const countCutIcons = (cards: Element[]) =>
  cards.filter((card) => {
    const icon = card.querySelector("svg")?.getBoundingClientRect();
    return !icon || icon.bottom > card.getBoundingClientRect().bottom;
  }).length;

for (const [locale, os] of [
  ["en", "ios"],
  ["zh", "android"],
] as const) {
  test(`the first screen fits the smallest phone with the largest font: ${locale}`, async ({ phone, page }) => {
    await page.setViewportSize({ width: 320, height: 568 });
    await phone.open({ locale, os, fontScale: "2" });
    await expect(page.getByText(locale === "en" ? "Health card" : "電子醫療卡")).toBeVisible();
    await page.evaluate(() => document.fonts.ready);
    await expect.poll(() => page.evaluate(cutTexts)).toEqual([]);
    await expect.poll(() => page.getByTestId(/^button-goto-/).evaluateAll(countCutIcons)).toBe(0);
  });
}

test("a link from outside opens the support screen, from which customers can call the insurer", async ({
  phone,
  page,
}) => {
  await phone.open({ link: "vivuzizersit://system/supportScreen" });
  await expect(page.getByRole("heading", { name: "Contact Us" })).toBeVisible();
  await page.getByText("Macau: 2878 0000").click();
  await expect.poll(async () => JSON.stringify(await phone.calls("links"))).toContain("tel:+85328780000");
});

const STATUS = "/api/system-status";

test("the maintenance page replaces the screen until the customer returns to the app after the maintenance", async ({
  phone,
  page,
}) => {
  const systemStatus = { status: "MAINTENANCE", en: { title: "Back at six" } };
  await phone.fault({ route: STATUS, body: { appVersion: {}, systemStatus } });
  await phone.open();
  await expect(page.getByText("Back at six")).toBeVisible();
  await expect(loginButton(page)).toHaveCount(0);
  await phone.fault({ route: STATUS });
  await phone.emit({ type: "appState", state: "background" });
  await phone.emit({ type: "appState", state: "active" });
  await expect(loginButton(page)).toBeVisible();
});

test("an advised upgrade interrupts the sign-in, and LATER continues it", async ({ phone, page }) => {
  const appVersion = { statusCode: "ADVISED_UPGRADE", reconfirmDelay: 60 };
  await phone.open();
  await expect(page.getByTestId("button-enquire")).toBeVisible();
  for (const route of ["/api/app-info", STATUS]) {
    const info = await (await page.request.get(route)).json();
    await phone.fault({ route, body: { ...info, appVersion } });
  }
  await loginButton(page).click();
  await page.getByRole("button", { name: "LATER" }).click();
  await expect(page.locator("iframe")).toBeVisible();
});

test("a message covers the screen while there's no network", async ({ phone, page }) => {
  await phone.open();
  await expect(page.getByTestId("button-enquire")).toBeVisible();
  await phone.emit({ type: "network", isConnected: false });
  await expect(page.getByText(/network connection issue/)).toBeVisible();
  await expect(loginButton(page)).toBeHidden();
  await phone.emit({ type: "network", isConnected: true });
  await expect(loginButton(page)).toBeVisible();
});
