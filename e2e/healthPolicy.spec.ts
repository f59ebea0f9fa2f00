// From the home screen to a health policy's details, and on to one of its services.
import { heading, putOffReminder, reachHomeScreen } from "./customer";
import { expect, test } from "./phone";

test("a health policy opens in the app, and its services open for it", async ({ phone, page }) => {
  await phone.open({ os: "ios" });
  await reachHomeScreen(page);
  await page.getByRole("button", { name: "My Policy" }).click();
  await page.getByRole("button", { name: /G7654321/ }).click();
  await putOffReminder(page);
  await expect(heading(page, "Policy Details")).toBeVisible();
  await expect(page.getByText("Lee Mei Ling")).toBeVisible();

  await page.getByRole("button", { name: "Find a Doctor" }).click();
  await expect(heading(page, "Find a Doctor")).toBeVisible();
  await expect(page.frameLocator("iframe").last().getByText("G7654321")).toBeVisible();
});
