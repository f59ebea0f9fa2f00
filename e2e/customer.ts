// What a customer does to get into the app.
import { expect, type FrameLocator, type Page } from "@playwright/test";
import { SET_BOTTOMSHEET_EXPANDED } from "@/framework/sharedActions";
import { type Customer, chanTaiMan, wongKaYan } from "../sandbox/data/customers";

export const PASSCODE = "246813";

export const loginButton = (page: Page) => page.getByTestId("button-login");
export const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });

/** The web page on top. A press on one that the loading sign still covers goes astray. */
export async function loadedPage(page: Page, title: string): Promise<FrameLocator> {
  const frame = page.frameLocator("iframe").last();
  await expect(frame.getByRole("heading", { name: title })).toBeVisible();
  await expect(page.getByRole("progressbar")).toHaveCount(0);
  return frame;
}

export async function signIn(page: Page, { loginId, password } = chanTaiMan): Promise<void> {
  await loginButton(page).click();
  const frame = await loadedPage(page, "Log in");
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

/** On the home screen. */
export const customerName = (page: Page) => page.getByTestId("button-avatar-name");

/** The insurer's page behind a card of the My Profile tab. Its buttons sign out, and more. */
export async function openAccount(page: Page): Promise<FrameLocator> {
  await page.getByRole("tab", { name: "My Profile" }).click();
  await page.getByRole("button", { name: "My account" }).click();
  return loadedPage(page, "Hello");
}

interface PopUp {
  /** What the customer reads. */
  text: string;
  comesTo?(customer: Customer): boolean;
  /** Not when the app starts anew. */
  isOnce?: boolean;
  close(page: Page): Promise<void>;
}

const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).last().click();
/** The gray area around a card. */
const pressBeside = (page: Page) =>
  page.getByRole("button", { name: "Close", exact: true }).click({ position: { x: 8, y: 8 } });
const putOff = (page: Page) => press(page, "Remind me later");
const hasAllPopUps = (customer: Customer) => customer.hasAllPopUps === true;
const isInvited = (customer: Customer) => customer === chanTaiMan || hasAllPopUps(customer);

/** Turns to the last card, whose button also opens the home screen's sheet. */
async function takeTutorial(page: Page): Promise<void> {
  const button = page.getByRole("button", { name: "Take a look" });
  await page.getByText("A new day, a new home screen").hover();
  await expect(async () => {
    await page.mouse.wheel(100, 0);
    await expect(button).toBeVisible({ timeout: 500 });
  }).toPass();
  await button.click();
  await expect(page.locator("button[aria-expanded=true]")).toBeAttached();
}

/** Over the lower half of the home screen. */
export const closeSheet = (page: Page) =>
  page.evaluate(([type, payload]) => globalThis.commands?.["Dispatch action"]?.(type, payload), [
    SET_BOTTOMSHEET_EXPANDED,
    '{ "bottomSheetExpanded": false }',
  ] as const);

/** In the order in which they come up over the home screen. */
const popUps: PopUp[] = [
  { text: "Don't miss a beat", isOnce: true, close: putOff },
  { text: "Faster and more secure access", isOnce: true, close: putOff },
  {
    text: "Welcome. From now on",
    isOnce: true,
    comesTo: (customer) => customer === wongKaYan,
    close: (page) => press(page, "Skip"),
  },
  { text: "A new day, a new home screen", isOnce: true, comesTo: isInvited, close: takeTutorial },
  { text: "SHOW ME", isOnce: true, comesTo: hasAllPopUps, close: pressBeside },
  {
    text: "Your steps pay off",
    isOnce: true,
    comesTo: hasAllPopUps,
    close: (page) => press(page, "Close"),
  },
  { text: "Your free health check", comesTo: hasAllPopUps, close: pressBeside },
  { text: "Terms of health services", comesTo: hasAllPopUps, close: (page) => press(page, "I HAVE READ THIS") },
  { text: "Leave your card at home", comesTo: hasAllPopUps, close: (page) => press(page, "Skip") },
  { text: "Let your steps count", comesTo: hasAllPopUps, close: pressBeside },
  {
    text: "Invite the people you insure",
    isOnce: true,
    comesTo: hasAllPopUps,
    close: (page) => press(page, "Don't show again"),
  },
  { text: "Get your letters by e-mail", isOnce: true, comesTo: hasAllPopUps, close: (page) => press(page, "Not now") },
  {
    text: "A check-up for you and one you love",
    comesTo: hasAllPopUps,
    close: (page) => press(page, "Close"),
  },
];

/** Up to the one with this text, which stays. */
export async function closeEarlierPopUps(page: Page, customer: Customer, last?: string, isFirstVisit = true) {
  for (const { text, comesTo, isOnce, close } of popUps) {
    if ((isOnce && !isFirstVisit) || comesTo?.(customer) === false) continue;
    await expect(page.getByText(text, { exact: true })).toBeVisible();
    if (text === last) return;
    await close(page);
  }
}

/** Ends on a quiet home screen. */
export async function closePopUps(page: Page, customer: Customer, isFirstVisit = true): Promise<void> {
  await closeEarlierPopUps(page, customer, undefined, isFirstVisit);
  // The prompts lie on top of each other until the last one is answered.
  for (const { text } of popUps) await expect(page.getByText(text, { exact: true })).toHaveCount(0);
  // What was scrolled or pressed last may open it once more.
  await expect(async () => {
    await closeSheet(page);
    await page.waitForTimeout(500);
    await expect(page.locator("button[aria-expanded=true]")).toHaveCount(0, { timeout: 100 });
  }).toPass();
}

/** Signs in any of the sample customers, and closes whatever comes up, or what comes before the `last` one. */
export async function reachHomeScreen(page: Page, customer = chanTaiMan, last?: string): Promise<void> {
  await signIn(page, customer);
  await createPasscode(page);
  if (!customer.hasAcceptedTerms) await acceptTerms(page);
  await (last ? closeEarlierPopUps(page, customer, last) : closePopUps(page, customer));
}
