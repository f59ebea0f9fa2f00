// The sign-in on the insurer's hosted page, and what stands between it and the passcode.
import type { Page } from "@playwright/test";
import { customers } from "../sandbox/data/customers";
import { expect, type Phone, test } from "./phone";

const loginButton = (page: Page) => page.getByTestId("button-login");
const framed = (page: Page) => page.frameLocator("iframe").last();
const title = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

/** A press on a page that the loading sign still covers goes astray. */
async function untilLoaded(page: Page, heading: string): Promise<void> {
  await expect(framed(page).getByRole("heading", { name: heading })).toBeVisible();
  await expect(page.getByRole("progressbar")).toHaveCount(0);
}

async function signIn(page: Page, loginId: string): Promise<void> {
  await loginButton(page).click();
  await untilLoaded(page, "Log in");
  const password = customers.find((customer) => customer.loginId === loginId)?.password ?? "";
  await framed(page).getByLabel("User name", { exact: true }).fill(loginId);
  await framed(page).getByLabel("Password").fill(password);
  await framed(page).getByRole("button", { name: "Log in" }).click();
}

async function createPasscode(page: Page): Promise<void> {
  for (const step of ["Create PIN", "Confirm PIN"]) {
    await expect(title(page, step)).toBeVisible();
    for (const digit of "246813") await button(page, digit).click();
  }
}

const terms = (page: Page) => title(page, "Terms and conditions");

test("a new customer accepts the terms once, and gets the tokens of all scopes", async ({ phone, page }) => {
  await phone.open();
  await signIn(page, "wong.kayan");
  await expect(terms(page)).toBeVisible();
  await expect(button(page, "Accept")).toBeDisabled();
  await page.getByRole("link", { name: "terms of use" }).click();
  await untilLoaded(page, "Terms of use");
  await button(page, "Close").last().click();
  await page.getByRole("checkbox", { name: /^I have read .* Required$/ }).click();
  await button(page, "Accept").click();
  await expect(terms(page)).toHaveCount(0);

  await createPasscode(page);
  await untilLoaded(page, "Hello, Wong Ka Yan");
  for (const scope of ["vimo", "tivara", "wellness"]) {
    const requests = await phone.requests(`/api/tokens/${scope}/exchange`);
    expect(requests.map(({ status }) => status)).toEqual([200]);
  }

  await framed(page).getByRole("button", { name: "Log out" }).click();
  await signIn(page, "wong.kayan");
  await createPasscode(page);
  await expect(terms(page)).toHaveCount(0);
});

const waysOut: [name: string, take: (phone: Phone, page: Page) => Promise<void>][] = [
  ["the close button", (_phone, page) => button(page, "Close").click()],
  ["the back key", (phone) => phone.emit({ type: "back" })],
];
for (const [name, take] of waysOut) {
  test(`${name} of the terms signs out`, async ({ phone, page }) => {
    await phone.open({ os: "android" });
    await signIn(page, "wong.kayan");
    await expect(terms(page)).toBeVisible();
    await take(phone, page);
    await expect(loginButton(page)).toHaveText("LOGIN / REGISTER");
  });
}

test("the header changes the language of the page, asks for help, and goes back", async ({ phone, page }) => {
  await phone.open();
  await loginButton(page).click();
  await untilLoaded(page, "Log in");
  await framed(page).getByRole("link", { name: "Need help" }).click();
  await untilLoaded(page, "Help with your login");
  await button(page, "Close").click();

  await page.getByTestId("button-language").last().click();
  await page.getByText("繁體中文").click();
  await untilLoaded(page, "登入");
  await page.getByRole("button", { name: "聯絡我們" }).last().click();
  await expect(title(page, "聯絡我們")).toBeVisible();
  // This screen asks customers how the app was to use.
  await button(page, "稍後再說").click();
  await button(page, "返回").last().click();
  await expect(title(page, "聯絡我們")).toHaveCount(0);
  await button(page, "返回").click();
  await expect(loginButton(page)).toHaveText("登入 / 註冊");
  await expect(page.locator("iframe")).toHaveCount(0);
});

test("who is refused reads why, and back signs out", async ({ phone, page }) => {
  await phone.open();
  await signIn(page, "lee.siuming");
  await untilLoaded(page, "You can't log in");
  await button(page, "Back").click();
  await expect(loginButton(page)).toHaveText("LOGIN / REGISTER");
});

test("an app that starts with the login feature welcomes, and later asks for the PIN", async ({ phone, page }) => {
  const start = async () => {
    await phone.open({ configuration: "welcome" });
    await expect(loginButton(page)).toBeVisible();
    await phone.startAnew();
  };
  await start();
  await button(page, "REGISTER").click();
  await untilLoaded(page, "Create your account");
  await button(page, "Back").click();
  await expect(page.locator("iframe")).toHaveCount(0);
  await signIn(page, "chan.taiman");
  await createPasscode(page);
  await untilLoaded(page, "Hello, Chan Tai Man");
  await start();
  await expect(page.getByText("Enter your PIN")).toBeVisible();
});
