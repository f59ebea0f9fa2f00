// An employee opens the group policy, one of its documents, and its web pages with the app's banners over them.
import { heading, reachHomeScreen, waitForPage } from "./customer";
import { expect, test } from "./phone";

// The customer is the one `reachHomeScreen` takes when the call names nobody. Each step needs the
// page that the step before it opened, so the order of the blocks matters.
test("a group policy opens in the app, with its documents and its pages", async ({ phone, page }) => {
  await phone.open({ os: "ios" });
  await reachHomeScreen(page);
  await page.getByRole("button", { name: "My Policy" }).click();
  // The expression finds the number anywhere in the button's name, so other text on the button
  // doesn't matter.
  await page.getByRole("button", { name: /EB012345/ }).click();
  await expect(heading(page, "Policy Details")).toBeVisible();
  await expect(page.getByText("See a doctor online, from 9 a.m. to 9 p.m.")).toBeVisible();

  await page.getByRole("button", { name: "Documents" }).click();
  await page.getByRole("button", { name: "Member handbook" }).click();
  await page.getByRole("dialog", { name: "Member handbook" }).getByRole("button", { name: "Close" }).click();
  // More than one open page may have a Back button. `last()` takes the one that comes latest in
  // the document, and `exact` leaves out longer names that contain the word.
  await page.getByRole("button", { name: "Back", exact: true }).last().click();

  await page.getByRole("button", { name: "Check Coverage" }).click();
  // The number is looked for inside the web page that `waitForPage` returns. The offer two lines
  // below is looked for in the app's own document, because `page.getByText` doesn't search frames.
  const coverage = await waitForPage(page, "What your plan covers");
  await expect(coverage.getByText("EB012345")).toBeVisible();
  await expect(page.getByText("A second opinion from abroad is free")).toBeVisible();
  await page.getByRole("button", { name: "Back", exact: true }).last().click();

  await page.getByRole("button", { name: "Webinars" }).click();
  await (await waitForPage(page, "Sleep well, work well")).getByRole("link", { name: "Enrol" }).click();
  await waitForPage(page, "You're enrolled");
  // A locator searches again at each use, so the same constant can show that the bubble appears
  // and later that it's gone.
  const bubble = page.getByText("See you on Thursday!");
  await expect(bubble).toBeVisible();
  await page.getByRole("button", { name: "Not now" }).click();
  await expect(bubble).toBeHidden();
});
