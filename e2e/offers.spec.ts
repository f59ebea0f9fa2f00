// Offers on the home screen, and the pages that they open.
import { ngWaiKeung } from "../sandbox/data/customers";
import { heading, reachHomeScreen, waitForPage } from "./customer";
import { expect, test } from "./phone";

// Signs in as a customer with an offer card and answers its three questions in an embedded page.
// The answers must reach the sales page that follows, where one pattern finds them in order. The
// `s` flag lets it span several lines.
test("an offer asks three questions, and the sales page shows the answers", async ({ phone, page }) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page, ngWaiKeung);
  await page.getByRole("tab", { name: "Offers" }).click();
  await page.getByTestId("button-promotionCard-Health insurance for life").click();

  const questions = await waitForPage(page, "A few questions first");
  await questions.getByLabel("Date of birth").fill("1971-12-17");
  // Without `exact`, "Male" would also match "Female", since Playwright looks for part of the text
  // and ignores case.
  await questions.getByLabel("Male", { exact: true }).check();
  await questions.getByLabel("No", { exact: true }).check();
  await questions.getByRole("button", { name: "See my offer" }).click();

  const offer = await waitForPage(page, "Your offer");
  await expect(offer.locator(".card")).toHaveText(
    /Health insurance for life.*HEALTH27: first month free.*17 December 1971.*Male.*No/s,
  );
  // The bar above the page shows its title.
  await expect(heading(page, "Your offer")).toBeVisible();
  // The sales page has to replace the questions, not lie on top of them.
  await expect(page.locator("iframe")).toHaveCount(1);
});
