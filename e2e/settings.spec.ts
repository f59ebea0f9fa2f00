import { customerName, enterPasscode, loadedPage, reachHomeScreen } from "./customer";
import { expect, test } from "./phone";

const SETTINGS = { type: "link", url: "vivuzizersit://vimo-profile/profile" } as const;

test("a customer has the app in Chinese, and deletes his account behind the PIN", async ({ phone, page }) => {
  await phone.open();
  await reachHomeScreen(page);
  await phone.emit(SETTINGS);
  await page.getByRole("button", { name: "Language English" }).click();
  await page.getByRole("radio", { name: "繁體中文" }).click();
  await expect(page.getByRole("tab", { name: "主頁" })).toBeVisible();
  await expect(customerName(page)).toBeVisible();

  await phone.emit(SETTINGS);
  await page.getByRole("button", { name: "刪除帳戶" }).click();
  await enterPasscode(page, "刪除帳戶");
  await loadedPage(page, "刪除帳戶");
});
