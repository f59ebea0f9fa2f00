// The pages of the step bonus, from one to the next.
import type { Page } from "@playwright/test";
import { ngWaiKeung } from "../sandbox/data/customers";
import { heading, reachHomeScreen, waitForPage } from "./customer";
import { expect, test } from "./phone";

/**
 * The function runs in the browser and can't see this file's variables, so the link travels as an
 * argument. If the command doesn't exist, the optional calls do nothing, and the test fails at its
 * next expectation instead.
 */
const open = (page: Page, link: string) =>
  page.evaluate((to) => globalThis.commands?.["Mobile Open Deeplink"]?.(to as never), link);

test("a customer chooses a policy, reads the rules, and continues to the terms", async ({ phone, page }) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page, ngWaiKeung);
  await open(page, "vimo-vhis/multiple-policies");
  await expect(heading(page, "Choose a policy")).toBeVisible();
  // This customer has 500 policies, but only four belong to the step bonus.
  await expect(page.getByText(/^PN: /)).toHaveCount(4);

  await page.getByText("603-1000001").click();
  await expect((await waitForPage(page, "Membership")).getByText(/^\d+ of 200 days/)).toBeVisible();
  await phone.emit({ type: "back" });

  await page.getByText("603-1000041").click();
  await page.getByRole("button", { name: "How the bonus works" }).click();
  const rules = await waitForPage(page, "How the bonus works");
  await rules.getByRole("link", { name: "Read all the rules" }).click();
  // Waits for the viewer before the next line reads the list of requests, which is read once and
  // not polled.
  await expect.poll(async () => (await phone.calls("documentViewer")).length).toBe(1);
  // The slash in the document's name is encoded as %2F, which keeps "en/step-bonus.pdf" a single
  // segment of the path.
  const [request] = await phone.requests("/api/generic/documents/en%2Fstep-bonus.pdf");
  expect(request?.headers.authorization).toMatch(/^Bearer /);
  await phone.emit({ type: "back" });

  // `rules` was found before the viewer opened. Its use here also shows that the back key closed
  // the viewer and left the rules open.
  await rules.getByRole("button", { name: "Get started" }).click();
  await expect(heading(page, "Make your steps count")).toBeVisible();
});

test("when the customer joins and goes back, the page shows that they have joined", async ({ phone, page }) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page);
  await open(page, "vimo-vhis/trigger-vhis");
  const bonus = await waitForPage(page, "Your step bonus");
  await expect(bonus.getByText("Hasn't joined yet")).toBeVisible();
  await open(page, "vimo-vhis/multi-policy-tnc");
  await page.getByRole("button", { name: "I AGREE" }).click();
  await expect(heading(page, "Where should your steps come from?")).toBeVisible();
  await phone.emit({ type: "back" });
  // Uses the locator from before the customer joined, and no link opens the page again. The page
  // has to replace "Hasn't joined yet" by itself when the customer returns.
  await expect(bonus.getByText("Has joined")).toBeVisible();
});

test("the wellness pages open once their terms are accepted", async ({ phone, page }) => {
  await phone.open();
  await reachHomeScreen(page);
  // Serves two pages in turn, since a locator searches at each use: first the terms of the step
  // bonus, then those of the wellness pages.
  const agree = page.getByRole("button", { name: "I AGREE" });
  // The wellness pages need a tracker, which has its own terms.
  await open(page, "vimo-vhis/multi-policy-tnc");
  await agree.click();
  await expect(heading(page, "Where should your steps come from?")).toBeVisible();

  await open(page, "aktivo-onboarding/my-wellness");
  await expect(heading(page, "Before your first visit")).toBeVisible();
  // Neither the document has been read nor the box ticked yet. The click further down waits until
  // the button is enabled, so it fails if those two steps don't unlock it.
  await expect(agree).toBeDisabled();
  await page.getByRole("link", { name: "Terms of the wellness pages" }).click();
  // The app ignores a link that comes again within two seconds.
  await page.waitForTimeout(2000);
  await page.getByRole("button", { name: "I HAVE READ THIS" }).click();
  await page.getByRole("checkbox", { name: /^I have read/ }).click();
  await agree.click();
  await waitForPage(page, "My wellness");
  await expect(heading(page, "Before your first visit")).toHaveCount(0);
});
