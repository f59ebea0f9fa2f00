// The step bonus: a customer is invited, joins with a policy, and isn't invited again.
import type { Page } from "@playwright/test";
import { yipPuiShan } from "../sandbox/data/customers";
import { closeEarlierPopUps, createPasscode, enterPasscode, heading, loginButton, signIn } from "./customer";
import { expect, test } from "./phone";

const INTRODUCTION = "Your steps pay off";
const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).click();

test("a customer who is invited on the home screen joins, and then chooses a tracker", async ({ phone, page }) => {
  // Slow, since it enters the app twice.
  test.slow();
  await phone.open();
  await signIn(page, yipPuiShan);
  await createPasscode(page);
  await closeEarlierPopUps(page, yipPuiShan, INTRODUCTION);
  await press(page, "Get started");

  await expect(heading(page, "Make your steps count")).toBeVisible();
  await expect(page.getByRole("checkbox", { name: /PN: 501-2345699$/ })).toBeChecked();
  await expect(page.getByRole("checkbox", { name: /^Step tracking/ })).toBeChecked();
  await press(page, "I AGREE");
  await expect(page.getByText("Where should your steps come from?")).toBeVisible();
  expect(await phone.requests("/api/step-bonus/LHK/501-2345699")).toMatchObject([{ status: 200 }]);

  await phone.restartApp();
  await loginButton(page).click();
  await enterPasscode(page, "Login");
  // This pop-up comes after the introduction, which must not appear again.
  await closeEarlierPopUps(page, yipPuiShan, "Your free health check", false);
  await expect(page.getByText(INTRODUCTION)).toHaveCount(0);
});
