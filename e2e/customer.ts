// What a customer does to get into the app.
import { expect, type FrameLocator, type Page } from "@playwright/test";
import { chanTaiMan } from "../sandbox/data/customers";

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

/** Signs in any of the sample customers, and ends on a quiet home screen: whatever comes up there is closed here. */
export async function reachHomeScreen(page: Page, customer = chanTaiMan): Promise<void> {
  await signIn(page, customer);
  if (!customer.hasAcceptedTerms) await acceptTerms(page);
  await createPasscode(page);
  await loadedPage(page, "Hello");
}
