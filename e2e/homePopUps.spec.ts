// The pop-ups of the home screen, and which of them appear again after a restart.
import type { Page } from "@playwright/test";
import { chanTaiMan, wongKaYan, yipPuiShan } from "../sandbox/data/customers";
import { closePopUps, enterPasscode, loginButton, reachHomeScreen } from "./customer";
import { expect, type Phone, test } from "./phone";

/**
 * Without `exact`, Playwright would also accept longer names that contain this one, and ignore
 * upper and lower case.
 */
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

/**
 * Ends right after the passcode and leaves any pop-ups open, so that the caller can check which of
 * them came back.
 */
async function restartAndUnlock(phone: Phone, page: Page): Promise<void> {
  await phone.restartApp();
  await loginButton(page).click();
  await enterPasscode(page, "Login");
}

/** Waits until the back end has stored that the customer has seen this id. */
const whenStored = (phone: Phone, id: string) =>
  expect.poll(async () => (await phone.requests("/api/customer-state")).at(-1)?.body).toContain(id);

test("all pop-ups can be closed, and only some appear again after a restart", async ({ phone, page }) => {
  await phone.open();
  await reachHomeScreen(page, yipPuiShan);
  await restartAndUnlock(phone, page);
  await closePopUps(page, yipPuiShan, false);
});

test("the prompts and the tutorial appear once, and an opened service is never marked as new again", async ({
  phone,
  page,
}) => {
  await phone.open();
  await reachHomeScreen(page);
  // The pattern has no end mark, so it matches the button with and without "NEW". The same locator
  // therefore works before and after the restart.
  const claims = page.getByRole("button", { name: /^Make a Claim/ });
  await expect(claims).toHaveText(/NEW$/);
  await claims.click();
  // The restart must wait for this. Otherwise the app could stop before the id is stored, and the
  // mark could come back. `whenStored` looks only at the latest request, so the id has to be in
  // the newest state sent.
  await whenStored(phone, "claimsubmit");

  await restartAndUnlock(phone, page);
  await closePopUps(page, chanTaiMan, false);
  await expect(claims).toBeVisible();
  await expect(claims).not.toHaveText(/NEW$/);
});

test("a new customer goes through the introduction to the home screen", async ({ phone, page }) => {
  await phone.open();
  const start = "Welcome. From now on";
  await reachHomeScreen(page, wongKaYan, start);
  // Wheel events go to whatever is under the pointer, so the pointer has to be over the
  // introduction before the scrolling starts.
  await page.getByText(start).hover();
  // `toPass` repeats the block until it succeeds. Each round scrolls 100 pixels sideways and gives
  // the button half a second to appear, so the test needn't know how many slides there are.
  await expect(async () => {
    await page.mouse.wheel(100, 0);
    await expect(button(page, "Get Started")).toBeVisible({ timeout: 500 });
  }).toPass();
  await button(page, "Get Started").click();
  await expect(button(page, "Skip")).toHaveCount(0);
  await whenStored(phone, "vimo-intro");
});
