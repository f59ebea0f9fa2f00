// Steps that bring a customer to the home screen, for all tests.
import { expect, type FrameLocator, type Page } from "@playwright/test";
import { SET_BOTTOMSHEET_EXPANDED } from "@/framework/sharedActions";
import { type Customer, chanTaiMan, wongKaYan } from "../sandbox/data/customers";

export const PASSCODE = "246813";

export const loginButton = (page: Page) => page.getByTestId("button-login");
export const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });

/** Resolves with the web page on top, once its loading view is gone. An earlier click would be lost. */
export async function waitForPage(page: Page, title: string): Promise<FrameLocator> {
  const frame = page.frameLocator("iframe").last();
  await expect(frame.getByRole("heading", { name: title })).toBeVisible();
  await expect(page.getByRole("progressbar")).toHaveCount(0);
  return frame;
}

export async function signIn(page: Page, { loginId, password } = chanTaiMan): Promise<void> {
  await loginButton(page).click();
  const frame = await waitForPage(page, "Log in");
  await frame.getByLabel("User name", { exact: true }).fill(loginId);
  await frame.getByLabel("Password").fill(password);
  await frame.getByRole("button", { name: "Log in" }).click();
}

export async function enterPasscode(page: Page, title: string, passcode = PASSCODE): Promise<void> {
  await expect(heading(page, title)).toBeVisible();
  for (const digit of passcode) await page.getByRole("button", { name: digit, exact: true }).click();
}

export async function createPasscode(page: Page): Promise<void> {
  await enterPasscode(page, "Create PIN");
  await enterPasscode(page, "Confirm PIN");
}

async function acceptTerms(page: Page): Promise<void> {
  await page.getByRole("checkbox", { name: /^I have read/ }).click();
  await page.getByRole("button", { name: "Accept", exact: true }).click();
}

/** Visible on the home screen. */
export const customerName = (page: Page) => page.getByTestId("button-avatar-name");

/** Opens the insurer's account page from the My Profile tab. It has a button to log out, among others. */
export async function openAccount(page: Page): Promise<FrameLocator> {
  await page.getByRole("tab", { name: "My Profile" }).click();
  await page.getByRole("button", { name: "My account" }).click();
  return waitForPage(page, "Hello");
}

interface PopUp {
  /** The text by which the tests recognise the pop-up. */
  text: string;
  appearsFor?(customer: Customer): boolean;
  /** True if it doesn't appear again after a restart of the app. */
  isOnce?: boolean;
  close(page: Page): Promise<void>;
}

const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).last().click();
/** Closes a pop-up by a click on the gray area around its card. */
const pressBackdrop = (page: Page) =>
  page.getByRole("button", { name: "Close", exact: true }).click({ position: { x: 8, y: 8 } });
const pressRemindLater = (page: Page) => press(page, "Remind me later");
const hasAllPopUps = (customer: Customer) => customer.hasAllPopUps === true;
const isInvited = (customer: Customer) => customer === chanTaiMan || hasAllPopUps(customer);

/** Swipes to the tutorial's last card and presses its button, which also opens the home screen's sheet. */
async function finishTutorial(page: Page): Promise<void> {
  const button = page.getByRole("button", { name: "Take a look" });
  await page.getByText("A new day, a new home screen").hover();
  await expect(async () => {
    await page.mouse.wheel(100, 0);
    await expect(button).toBeVisible({ timeout: 500 });
  }).toPass();
  await button.click();
  await expect(page.locator("button[aria-expanded=true]")).toBeAttached();
}

/** Closes the sheet over the lower half of the home screen. */
export const closeSheet = (page: Page) =>
  page.evaluate(([type, payload]) => globalThis.commands?.["Dispatch action"]?.(type, payload), [
    SET_BOTTOMSHEET_EXPANDED,
    '{ "bottomSheetExpanded": false }',
  ] as const);

/** The pop-ups of the home screen, in the order in which they appear. */
const popUps: PopUp[] = [
  { text: "Don't miss a beat", isOnce: true, close: pressRemindLater },
  { text: "Faster and more secure access", isOnce: true, close: pressRemindLater },
  {
    text: "Welcome. From now on",
    isOnce: true,
    appearsFor: (customer) => customer === wongKaYan,
    close: (page) => press(page, "Skip"),
  },
  { text: "A new day, a new home screen", isOnce: true, appearsFor: isInvited, close: finishTutorial },
  { text: "SHOW ME", isOnce: true, appearsFor: hasAllPopUps, close: pressBackdrop },
  {
    text: "Your steps pay off",
    isOnce: true,
    appearsFor: hasAllPopUps,
    close: (page) => press(page, "Close"),
  },
  { text: "Your free health check", appearsFor: hasAllPopUps, close: pressBackdrop },
  { text: "Terms of health services", appearsFor: hasAllPopUps, close: (page) => press(page, "I HAVE READ THIS") },
  { text: "Leave your card at home", appearsFor: hasAllPopUps, close: (page) => press(page, "Skip") },
  { text: "Let your steps count", appearsFor: hasAllPopUps, close: pressBackdrop },
  {
    text: "Invite the people you insure",
    isOnce: true,
    appearsFor: hasAllPopUps,
    close: (page) => press(page, "Don't show again"),
  },
  {
    text: "Get your letters by e-mail",
    isOnce: true,
    appearsFor: hasAllPopUps,
    close: (page) => press(page, "Not now"),
  },
  {
    text: "A check-up for you and one you love",
    appearsFor: hasAllPopUps,
    close: (page) => press(page, "Close"),
  },
];

/** Closes all pop-ups before the one with the text `last`, which stays open. */
export async function closeEarlierPopUps(page: Page, customer: Customer, last?: string, isFirstVisit = true) {
  for (const { text, appearsFor, isOnce, close } of popUps) {
    if ((isOnce && !isFirstVisit) || appearsFor?.(customer) === false) continue;
    await expect(page.getByText(text, { exact: true })).toBeVisible();
    if (text === last) return;
    await close(page);
  }
}

/** Closes all pop-ups and the sheet, so that nothing covers the home screen. */
export async function closePopUps(page: Page, customer: Customer, isFirstVisit = true): Promise<void> {
  await closeEarlierPopUps(page, customer, undefined, isFirstVisit);
  // Each prompt covers the one before, and all of them disappear only when the last one is closed.
  for (const { text } of popUps) await expect(page.getByText(text, { exact: true })).toHaveCount(0);
  // Closes the sheet until it stays closed, since the last scroll or click may open it again.
  await expect(async () => {
    await closeSheet(page);
    await page.waitForTimeout(500);
    await expect(page.locator("button[aria-expanded=true]")).toHaveCount(0, { timeout: 100 });
  }).toPass();
}

/** Signs in a sample customer and closes all pop-ups, or only those before `last`. */
export async function reachHomeScreen(page: Page, customer = chanTaiMan, last?: string): Promise<void> {
  await signIn(page, customer);
  await createPasscode(page);
  if (!customer.hasAcceptedTerms) await acceptTerms(page);
  await (last ? closeEarlierPopUps(page, customer, last) : closePopUps(page, customer));
}
