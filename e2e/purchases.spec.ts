// After a purchase on a partner's page, the app shows what the customer has bought.
import type { Page } from "@playwright/test";
import { reachHomeScreen, waitForPage } from "./customer";
import { expect, test } from "./phone";

/**
 * Buys a plan and then requests a referral code, both on web pages inside the app, and checks that
 * the app's own screens know about it afterwards. The purchase happens in the iframe, but the
 * Close button and the changed buttons belong to the app. Each page must confirm its result before
 * it's closed, or the app might have nothing new to show.
 */
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).filter({ visible: true });
const openLink = (page: Page, link: string) =>
  page.evaluate((target) => globalThis.commands?.["Mobile Open Deeplink"]?.(target), `vimo-my-privileges/${link}`);

test("a plan can't be bought twice, and a new referral code can be shared", async ({ phone, page }) => {
  await phone.open();
  await reachHomeScreen(page);
  await openLink(page, "details-view?moduleName=vimo-ps-cdp");
  await button(page, "GET THE PLAN").click();
  const shop = await waitForPage(page, "Harbour Health Plan");
  await shop.getByLabel("Today").check();
  await shop.getByRole("button", { name: /^Buy/ }).click();
  await expect(shop.getByText("The plan is yours")).toBeVisible();
  await button(page, "Close").click();
  await expect(button(page, "BOOK A CHECK-UP")).toBeVisible();
  // Checked after the new button has appeared, since an absence could also be seen while the
  // screen is changing.
  await expect(button(page, "GET THE PLAN")).toHaveCount(0);

  await openLink(page, "offer-details?featureId=friendsreferral");
  await button(page, "Get my code").click();
  const campaign = await waitForPage(page, "Bring your friends");
  await campaign.getByLabel("Cinema").check();
  // Has the same name as the app's button above, but is found inside the campaign's page.
  await campaign.getByRole("button", { name: "Get my code" }).click();
  await expect(campaign.getByText("Your code is ready")).toBeVisible();
  await button(page, "Close").click();
  await expect(button(page, "Share my code")).toBeEnabled();
});
