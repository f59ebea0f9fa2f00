// Reminders on the home screen disappear once the customer has done what they ask for.
import type { Page } from "@playwright/test";
import { reachHomeScreen, waitForPage } from "./customer";
import { expect, test } from "./phone";

/**
 * Matches the start of the name, so a button may have more text after it. The name becomes a
 * pattern without escaping: characters such as "?" or "(" would not stand for themselves.
 */
const press = (page: Page, name: string) => page.getByRole("button", { name: new RegExp(`^${name}`) }).click();

test("reminders disappear once the missing receipt is added and the check-up is booked", async ({ phone, page }) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page);
  await press(page, "Send the missing receipt for your claim");
  const claims = await waitForPage(page, "Your claims");
  await claims.getByRole("button", { name: "Add the receipt" }).click();
  // Starts to wait before the click that opens the chooser, or the event could be missed. Awaiting
  // it here would block the test, as the click comes later.
  const chooser = page.waitForEvent("filechooser");
  await page.getByText("Choose from Library").click();
  // The path is relative to the working directory, so the tests must be started from the project's
  // root.
  await (await chooser).setFiles("src/utils/assets/images/icon_document.png");
  await expect(claims.getByText("We have the receipt.")).toBeVisible();
  await expect(claims.getByRole("button")).toHaveCount(0);

  await phone.emit({ type: "back" });
  await expect(page.getByRole("button", { name: /^Send the missing receipt/ })).toHaveCount(0);
  await press(page, "Book your free check-up");
  await (await waitForPage(page, "Health Check")).getByRole("link", { name: "Book a check-up" }).click();
  const centres = await waitForPage(page, "Book a check-up");
  await centres.getByLabel("Sha Tin").check();
  // Seven days of 86,400,000 ms from now, cut to the form that a date field takes:
  // "2030-05-08T09:30:00.000Z" becomes "2030-05-08". The date is in UTC and may differ by a day
  // from the local one, but it still lies in the future.
  await centres.getByLabel("Day").fill(new Date(Date.now() + 7 * 86_400_000).toISOString().slice(0, 10));
  await centres.getByRole("button", { name: "Book" }).click();
  await expect(centres.getByText("Your check-up is booked")).toBeVisible();
  await page.getByRole("button", { name: "Close" }).click();
  await expect(page.getByRole("button", { name: /^Book your free check-up/ })).toHaveCount(0);
});

test("a customer updates the e-mail address and renews a policy, which can't be renewed again", async ({
  phone,
  page,
}) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page);
  await press(page, "Renew your home insurance");
  const policy = await waitForPage(page, "Home Contents Insurance");
  await policy.getByRole("button", { name: "Update my details" }).click();
  const details = await waitForPage(page, "Update my details");
  await expect(details.getByText("20241180HC")).toBeVisible();
  await details.getByLabel("E-mail address").fill("chan@jov.example");
  await details.getByRole("button", { name: "Save" }).click();
  // No step goes back here: saving the details must itself return the customer to the policy's
  // page.
  await expect(policy.getByText("We'll use your new e-mail address")).toBeVisible();
  await policy.getByRole("button", { name: "Renew for HK$2,480" }).click();
  await expect(policy.getByText("Your policy is renewed")).toBeVisible();

  await phone.emit({ type: "back" });
  await expect(page.getByRole("button", { name: /^Renew your home insurance/ })).toHaveCount(0);
  await press(page, "Renew Policy");
  await expect(page.getByText("PN: 20241180HC")).toBeVisible();
  // The number is still shown, but no longer as a button. The check of the text comes first, since
  // a page that hasn't loaded has no such button either.
  await expect(page.getByRole("button", { name: "PN: 20241180HC" })).toHaveCount(0);
});
