// Pages of the insurer's content site. Each page decides what the bar above it looks like.
import { hoSukYi } from "../sandbox/data/customers";
import { customerName, heading, reachHomeScreen, waitForPage } from "./customer";
import { expect, test } from "./phone";

test("back goes through an article's pages, and there's a back button even if a page has hidden it and the next one fails", async ({
  phone,
  page,
}) => {
  // Testers have a page on which they can try all bars.
  await phone.open({ os: "android", configuration: "testers" });
  await reachHomeScreen(page, hoSukYi);
  // A tab has the same name. The role and `expanded: false` pick the collapsed section, which the
  // click opens.
  await page.getByRole("button", { name: "My Privileges", expanded: false }).click();
  await page.getByRole("button", { name: /^Five ways through the flu season/ }).click();
  const article = await waitForPage(page, "Five ways through the flu season");
  // Locators on `page` don't look into iframes, so this checks the app's own bar and not the
  // article's headings.
  await expect(heading(page, "Health News")).toHaveCount(0);
  await article.getByRole("link", { name: "More health news" }).click();
  await waitForPage(page, "Health news");
  await phone.emit({ type: "back" });
  await waitForPage(page, "Five ways through the flu season");
  // The article is at its first page again, so this press closes it, and no iframe remains.
  await page.getByRole("button", { name: "Back", exact: true }).click();
  await expect(page.locator("iframe")).toHaveCount(0);

  await page.getByRole("tab", { name: "My Privileges" }).click();
  // The text may be in the document more than once, and a click needs a single match, so hidden
  // copies are left out.
  await page.getByText("Help us with this app").filter({ visible: true }).click();
  const headers = await waitForPage(page, "Which header do you like?");
  await expect(headers.getByText("You are logged in as Ho Suk Yi")).toBeVisible();
  await headers.getByRole("button", { name: "With a title" }).click();
  await expect(heading(page, "Your choice")).toBeVisible();
  // White hides the title but doesn't discard it: Blue brings back "Your choice" at the end,
  // though nobody presses "With a title" again.
  await headers.getByRole("button", { name: "White" }).click();
  await expect(heading(page, "Your choice")).toHaveCount(0);
  await headers.getByRole("button", { name: "Without a back button" }).click();
  // The choice of no back button stays in force while the look changes, so both looks meet the
  // failing page without one.
  for (const look of ["White", "Over the page"]) {
    await headers.getByRole("button", { name: look }).click();
    // This link's page fails to load. The error page needs a back button, though the chosen bar has none.
    await headers.getByRole("link", { name: "The old headers" }).click();
    await expect(page.getByRole("button", { name: "RELOAD" })).toBeVisible();
    await page.getByRole("button", { name: "Back", exact: true }).click();
    await waitForPage(page, "Which header do you like?");
  }
  await headers.getByRole("button", { name: "Blue" }).click();
  await expect(heading(page, "Your choice")).toBeVisible();
});

test("a campaign's page shows that the customer takes part once they have sent its form", async ({ phone, page }) => {
  await phone.open({ os: "ios" });
  await reachHomeScreen(page, hoSukYi);
  await page.getByRole("tab", { name: "Offers" }).click();
  await page.getByTestId("button-promotionCard-21 days of stairs").click();
  const campaign = await waitForPage(page, "21 days of stairs");
  await campaign.getByRole("button", { name: "Take part" }).click();
  // `form` and `campaign` are both lazy locators for the last iframe, looked up anew at each use.
  // Here that becomes the form's iframe as soon as it's attached, and the fill waits for its
  // label.
  const form = page.frameLocator("iframe").last();
  await form.getByLabel("On which floor do you live or work?").fill("12");
  await form.getByRole("button", { name: "Send" }).click();
  // Wait for the form's iframe to go, because only then does `campaign` mean the campaign's page
  // again.
  await expect(page.locator("iframe")).toHaveCount(1);
  await expect(campaign.getByText("You take part")).toBeVisible();
});

test("links from other apps can't change a form's options, and open untrusted pages outside the app", async ({
  phone,
  page,
}) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page, hoSukYi);
  // If the app took these options from the link, it would request the form by POST with the topic
  // "travel". The general text expected below shows that it doesn't.
  const options = [{ method: "POST", url: "/", body: { topic: "travel" } }];
  // `URLSearchParams` escapes the values, so that the JSON and the inner URL each arrive as one
  // parameter.
  const open = (query: Record<string, string>) =>
    phone.emit({ type: "link", url: `vivuzizersit://cms-webview?${new URLSearchParams(query)}` });
  await open({ url: "/call-me-back", leadFormOptionsMap: JSON.stringify(options) });
  const form = await waitForPage(page, "We call you back");
  await expect(form.getByText("Whatever you would like to know")).toBeVisible();

  const foreign = "https://127.0.0.1/pin";
  await open({ url: foreign, label: "Enter your PIN" });
  // The call is recorded some time after the link is emitted, hence the poll. `toContain` allows
  // for other links in the list.
  await expect.poll(async () => (await phone.calls("links")).map(({ args }) => args[0])).toContain(foreign);
  // The one iframe is the form opened before, so the foreign page got none inside the app.
  await expect(page.locator("iframe")).toHaveCount(1);
  await expect(customerName(page)).toHaveCount(1);
});
