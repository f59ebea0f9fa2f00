// Push messages: from the phone's notification to the inbox, and to the page that they open.
import type { Page } from "@playwright/test";
import { hoSukYi } from "../sandbox/data/customers";
import { closePopUps, createPasscode, enterPasscode, loginButton, openAccount, signIn } from "./customer";
import { expect, type Phone, test } from "./phone";

/**
 * Follows push messages from their arrival to the inbox, with the app open, in the background or
 * launched by the notification. Both tests start with `allowNotifications`, since a phone that
 * hasn't allowed messages can't show any. The number on the Notifications tab tracks the state: 1
 * after the sign-in, one more per message, and one less after reading.
 */
const CLAIM = "Your claim has been approved";
const banner = (page: Page) => page.getByRole("button", { name: new RegExp(`^${CLAIM}`) });
const notifications = (page: Page) => page.getByRole("tab", { name: "Notifications" });
/** The inbox contains each message once per tab. */
const card = (page: Page, subject: string) => page.getByText(subject, { exact: true }).filter({ visible: true });

async function allowNotifications(phone: Phone, page: Page): Promise<void> {
  await phone.open({ os: "android" });
  await signIn(page, hoSukYi);
  await createPasscode(page);
  await page.getByRole("button", { name: "ENABLE PUSH NOTIFICATIONS" }).click();
  await page.getByRole("button", { name: "Remind me later" }).last().click();
  await closePopUps(page, hoSukYi, false);
  await expect(notifications(page)).toContainText("1");
}

async function unlock(page: Page): Promise<void> {
  await loginButton(page).click();
  await enterPasscode(page, "Login");
}

test("a notification opens the inbox after the PIN if the app has to lock itself, and the inbox opens the message", async ({
  phone,
  page,
}) => {
  await allowNotifications(phone, page);
  // True means that this phone was given the message, unlike after the sign-out in the next test.
  expect(await phone.sendMessage("A claim's result")).toBe(true);
  await expect(notifications(page)).toContainText("2");

  await phone.emit({ type: "appState", state: "background" });
  await phone.sendMessage("A claim's result");
  // Moves the time past the idle lock. Timers don't run in the background, so the app only notices when it comes back.
  await banner(page).evaluate((button: HTMLElement) => {
    // Keeps the original function, since a replacement that called `Date.now` would call itself
    // without end. The 301,000 ms are one second more than five minutes.
    const { now } = Date;
    Date.now = () => now() + 301_000;
    button.click();
  });
  await expect(loginButton(page)).toHaveText("LOGIN");
  await unlock(page);
  await expect(card(page, "This Week")).toBeVisible();
  await expect(notifications(page)).toContainText("3");
  await expect(page.getByRole("tab", { name: "All", selected: true })).toBeVisible();

  // The claim's message was sent twice, so its subject isn't unique.
  await card(page, CLAIM).first().click();
  await expect(page.getByText("Your plan pays 80% of the doctor's bill of HK$800.")).toBeVisible();
  // One of the three messages has now been read.
  await expect(notifications(page).filter({ visible: true })).toContainText("2");
  await phone.emit({ type: "back" });
  await expect(card(page, "This Week")).toBeVisible();
});

test("a notification launches the app and opens the inbox, and none arrives after the sign-out", async ({
  phone,
  page,
}) => {
  await allowNotifications(phone, page);
  // Loads the app anew with the notification in its address, as if the tap had launched it. The
  // session and PIN from before remain, so `unlock` is enough.
  await phone.open({ os: "android", notification: "{}" });
  await unlock(page);
  await expect(card(page, "This Week")).toBeVisible();

  await page.getByRole("tab", { name: "Home" }).click();
  const account = await openAccount(page);
  await account.getByRole("button", { name: "Log out" }).click();
  await expect(loginButton(page)).toHaveText("LOGIN / REGISTER");
  // The sign-out must reach the back end too, which then has no phone for this message.
  expect(await phone.sendMessage("A claim's result")).toBe(false);
});
