// The sign-in on the insurer's web page, and the steps between it and the home screen.
import type { Page } from "@playwright/test";
import { leeSiuMing, wongKaYan } from "../sandbox/data/customers";
import {
  closePopUps,
  createPasscode,
  customerName,
  heading,
  loginButton,
  openAccount,
  signIn,
  waitForPage,
} from "./customer";
import { expect, type Phone, test } from "./phone";

/**
 * Without `exact`, a name also matches longer names that contain it, and ignores upper and lower
 * case.
 */
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const terms = (page: Page) => heading(page, "Terms and conditions");

test("a new customer accepts the terms once, and gets the tokens of all scopes", async ({ phone, page }) => {
  await phone.open();
  await signIn(page, wongKaYan);
  await createPasscode(page);
  await expect(terms(page)).toBeVisible();
  await expect(button(page, "Accept")).toBeDisabled();
  await page.getByRole("link", { name: "terms of use" }).click();
  await waitForPage(page, "Terms of use");
  await button(page, "Close").last().click();

  const consent = page.getByRole("checkbox", { name: /^I have read .* Required$/ });
  await consent.click();
  // The checkbox leaves the page while the phone is offline. It must come back ticked, so the
  // customer's answer has to outlast the element that showed it.
  await phone.emit({ type: "network", isConnected: false });
  await expect(consent).toHaveCount(0);
  await phone.emit({ type: "network", isConnected: true });
  await expect(consent).toBeChecked();
  await button(page, "Accept").click();
  await expect(terms(page)).toHaveCount(0);

  await closePopUps(page, wongKaYan);
  const account = await openAccount(page);
  for (const scope of ["vimo", "tivara", "wellness"]) {
    const replies = async () => (await phone.requests(`/api/tokens/${scope}/exchange`)).map(({ status }) => status);
    // Polls, since the exchanges may still be under way. An empty list means another try, and so
    // does a failed reply or a second one: the list must be exactly one 200 for each scope.
    await expect.poll(replies).toEqual([200]);
  }

  await account.getByRole("button", { name: "Log out" }).click();
  await signIn(page, wongKaYan);
  await createPasscode(page);
  // Waits for the name first. The count of zero below would also hold on a page that is still
  // loading, and would then prove nothing about the terms.
  await expect(customerName(page)).toBeVisible();
  await expect(terms(page)).toHaveCount(0);
});

const waysToLeaveTerms: [name: string, take: (phone: Phone, page: Page) => Promise<void>][] = [
  ["the close button", (_phone, page) => button(page, "Close").click()],
  ["the back key", (phone) => phone.emit({ type: "back" })],
];
// The name becomes part of the title, which keeps the titles of the generated tests different, as
// Playwright requires within a file.
for (const [name, take] of waysToLeaveTerms) {
  test(`on the terms page, ${name} signs out`, async ({ phone, page }) => {
    await phone.open({ os: "android" });
    await signIn(page, wongKaYan);
    await createPasscode(page);
    await expect(terms(page)).toBeVisible();
    await take(phone, page);
    await expect(loginButton(page)).toHaveText("LOGIN / REGISTER");
  });
}

const unfinished: [where: string, reach: (phone: Phone, page: Page) => Promise<unknown>][] = [
  ["before creating a PIN", (_phone, page) => expect(heading(page, "Create PIN")).toBeVisible()],
  // At this point, the sign-in page has accepted the customer, but the app has no tokens yet.
  ["while it requests the tokens", (_phone, page) => expect(page.getByRole("progressbar")).toBeVisible()],
];
for (const [where, reach] of unfinished) {
  test(`a customer who closes the app ${where} must sign in again`, async ({ phone, page }) => {
    await phone.open();
    // Must come before the sign-in, or the replies could arrive before they are held. The words of
    // the title decide: "while it requests the tokens" contains "tokens" and gets a hold, "before
    // creating a PIN" gets `undefined`.
    const release = where.includes("tokens") ? await phone.hold("/api/tokens/*") : undefined;
    await signIn(page);
    await reach(phone, page);
    await page.reload();
    // Comes after the reload. If the replies were let go earlier, the sign-in could move on from
    // the very point at which the test interrupts it.
    release?.();
    await expect(loginButton(page)).toHaveText("LOGIN / REGISTER");
    await loginButton(page).click();
    // The text of the button alone doesn't show where it leads. The customer has to arrive at the
    // sign-in page, not at a question for a PIN.
    await waitForPage(page, "Log in");
  });
}

test("the sign-in page's header changes the language, opens the help, and goes back", async ({ phone, page }) => {
  await phone.open();
  await loginButton(page).click();
  const hosted = await waitForPage(page, "Log in");
  await hosted.getByRole("link", { name: "Need help" }).click();
  await waitForPage(page, "Help with your login");
  await button(page, "Close").click();

  await hosted.getByRole("link", { name: "Register" }).click();
  await waitForPage(page, "Create your account");
  await page.getByTestId("button-language").last().click();
  await page.getByText("繁體中文").click();
  await waitForPage(page, "建立您的賬戶");
  await page.getByRole("button", { name: "聯絡我們" }).last().click();
  await expect(heading(page, "聯絡我們")).toBeVisible();
  await button(page, "返回").last().click();
  await expect(heading(page, "聯絡我們")).toHaveCount(0);
  // This click has no `last()`, so it needs a single matching button. The check above makes sure
  // that the contact page, with its own button, has gone.
  await button(page, "返回").click();
  await expect(loginButton(page)).toHaveText("登入 / 註冊");
  await expect(page.locator("iframe")).toHaveCount(0);
});

test("a refused customer sees the reason, and Back signs out", async ({ phone, page }) => {
  await phone.open();
  await signIn(page, leeSiuMing);
  await waitForPage(page, "You can't log in");
  await button(page, "Back").click();
  await expect(loginButton(page)).toHaveText("LOGIN / REGISTER");
});

test("an app that starts with the login feature shows a welcome page, and later asks for the PIN", async ({
  phone,
  page,
}) => {
  // Runs twice with the same steps. The first time, no PIN exists and the welcome page appears;
  // the second time, the PIN created in between makes the app ask for it.
  const start = async () => {
    await phone.open({ configuration: "welcome" });
    await phone.startSamples();
  };
  await start();
  await button(page, "REGISTER").click();
  await waitForPage(page, "Create your account");
  await button(page, "Back").click();
  // Waits until the web page has been removed, so that the sign-in below starts from the app's own
  // screen.
  await expect(page.locator("iframe")).toHaveCount(0);
  await signIn(page);
  await createPasscode(page);
  await expect(customerName(page)).toHaveText("Chan Tai Man");
  await start();
  await expect(page.getByText("Enter your PIN")).toBeVisible();
});
