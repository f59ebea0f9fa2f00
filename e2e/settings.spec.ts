/*
 * Checks the settings twice: for a signed-in customer, by way of the profile, and in the welcome
 * configuration before a sign-in. Both tests find controls by their visible texts, so after the
 * switch of language, the later steps look for Chinese names. The sign-out comes last in the first
 * test, because the steps before it need a customer who is signed in.
 */
import { ngWaiKeung } from "../sandbox/data/customers";
import { customerName, enterPasscode, loginButton, reachHomeScreen, waitForPage } from "./customer";
import { expect, test } from "./phone";

test("from My Profile, customers change contact details, settings and language, and sign out", async ({
  phone,
  page,
}) => {
  await phone.open();
  await reachHomeScreen(page, ngWaiKeung);
  await customerName(page).click();
  await page.getByRole("button", { name: "Change contact details" }).click();
  await expect(page.getByText("A privacy reminder from Vimo:")).toBeVisible();
  await page.getByRole("button", { name: "OK" }).click();
  await enterPasscode(page, "Change contact details");
  await waitForPage(page, "Your contact details");
  // A click on a locator fails if several elements match. With `last()`, a Back button of a page
  // that is still open underneath does no harm.
  await page.getByRole("button", { name: "Back" }).last().click();

  await page.getByRole("button", { name: "Settings" }).click();
  await page.getByRole("button", { name: "Delete Account" }).click();
  await enterPasscode(page, "Delete Account");
  await waitForPage(page, "Delete your account");
  await page.getByRole("button", { name: "Back" }).last().click();

  await page.getByRole("button", { name: "Language English" }).click();
  await page.getByRole("radio", { name: "繁體中文" }).click();
  await expect(page.getByRole("tab", { name: "主頁" })).toBeVisible();
  await expect(customerName(page)).toBeVisible();

  await page.getByRole("tab", { name: "我的賬戶" }).click();
  await page.getByRole("button", { name: "登出" }).click();
  await expect(page.getByText("您想登出嗎？")).toBeVisible();
  await page.getByRole("button", { name: "確定" }).click();
  await expect(loginButton(page)).toHaveText("登入 / 註冊");
});

test("before the sign-in, a new language changes all texts, even on the screens below", async ({ phone, page }) => {
  await phone.open({ configuration: "welcome" });
  await expect(page.getByTestId("button-enquire")).toBeVisible();
  await phone.restartApp();
  await page.getByRole("button", { name: "Settings" }).click();
  await expect(page.getByText("Hong Kong: 2519 0000")).toBeVisible();
  await page.getByRole("button", { name: "Language English" }).click();
  await page.getByRole("radio", { name: "繁體中文" }).click();
  await expect(page.getByRole("radio", { name: "繁體中文" })).toBeChecked();

  // A locator searches again at each use. The second click below therefore presses the last button
  // of the page that is open by then, not the one pressed before.
  const back = page.getByRole("button", { name: "返回" }).last();
  await back.click();
  await expect(page.getByText("設定", { exact: true })).toBeVisible();
  await expect(page.getByText("香港：2519 0000")).toBeVisible();
  await expect(page.getByText("Language", { exact: true })).toHaveCount(0);
  await back.click();
  await expect(page.getByRole("button", { name: "註冊" })).toBeVisible();
});
