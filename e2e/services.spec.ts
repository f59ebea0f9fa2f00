// The page with all services, the leaflets, and a customer who adds a policy.
import type { FrameLocator, Page } from "@playwright/test";
import { ngWaiKeung, wongKaYan } from "../sandbox/data/customers";
import { heading, openAccount, reachHomeScreen, waitForPage } from "./customer";
import { expect, type Phone, test } from "./phone";

/**
 * The star stands for the name of the document. The fault and the hold below use the same pattern,
 * so both apply to the same request.
 */
const LEAFLETS = "/api/public/documents/*";

const icon = (page: Page, name: string) => page.getByTestId(`button-featureIcon-${name}`);
const service = (page: Page, name: string) => page.getByTestId(`button-goto-service-card-item-${name}`);
/**
 * Matches the start of the name, since a row's name can go on after the product's.
 */
const policies = (page: Page) => page.getByRole("button", { name: /^Step Ahead/ });
const isLoading = (page: Page) => page.getByRole("progressbar");
const back = (phone: Phone) => phone.emit({ type: "back" });
/**
 * Gives the first argument of each call to the viewer, which is the path of the file. An empty
 * list means that no document was opened.
 */
const openedDocuments = async (phone: Phone) => (await phone.calls("documentViewer")).map(({ args }) => args[0]);

test("each tab shows one group of services, and a service is marked as new until it's opened", async ({
  phone,
  page,
}) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page);
  // The first "See All" belongs to the reminders.
  await page.getByRole("button", { name: "See All" }).nth(1).click();
  await expect(heading(page, "My Services")).toBeVisible();
  await expect(service(page, "Make a Claim")).toHaveAccessibleName(/new/i);
  await page.getByRole("tab", { name: "Wellness" }).click();
  // Waits for a service of the new tab first. Otherwise the count of 0 in the next step could come
  // from a page that shows nothing yet.
  await expect(service(page, "Mind Health")).toBeVisible();
  await expect(service(page, "Make a Claim")).toHaveCount(0);
  await expect(service(page, "Webinars")).toHaveAccessibleName(/new/i);
  await service(page, "Webinars").click();
  // The page must have loaded before the back key is sent, so that the key leaves it and doesn't
  // come too early.
  await waitForPage(page, "Webinars");
  await back(phone);
  await expect(service(page, "Webinars")).not.toHaveAccessibleName(/new/i);
  await page.getByRole("tab", { name: "Claim & Pay" }).click();
  await service(page, "Make a Claim").click();
  await expect(heading(page, "Make a Claim")).toBeVisible();
  await back(phone);
  await expect(service(page, "Make a Claim")).not.toHaveAccessibleName(/new/i);
  // The second step back leaves the list of services for the home screen, which has its own marks.
  // "Make a Claim" has lost its mark there, too, while "Renew Policy", which wasn't opened, keeps
  // it.
  await back(phone);
  await expect(icon(page, "Renew Policy")).toContainText("NEW");
  await expect(icon(page, "Make a Claim")).not.toContainText("NEW");

  await icon(page, "View Leaflet").click();
  // Checks that there is one row, since the clicks below name no particular one, and Playwright
  // refuses a click that matches several.
  await expect(policies(page)).toHaveCount(1);
  // Delays the reply by 1.5 s, since the row ignores further presses for a second.
  await phone.fault({ route: LEAFLETS, status: 404, delay: 1500 });
  // Holds the request before the press. Without this, the reply could arrive before the test has
  // seen the progress bar.
  const release = await phone.hold(LEAFLETS);
  await policies(page).click();
  await expect(isLoading(page)).toBeVisible();
  // Now the failure gets through: the dialog appears, and the progress bar must go with it.
  release();
  await page.getByRole("alertdialog").getByRole("button", { name: "OK" }).click();
  await expect(isLoading(page)).toHaveCount(0);
  // Read once, without polling. By now the loading has ended, so a document that opened by mistake
  // would be in the list.
  expect(await openedDocuments(phone)).toEqual([]);
  // Without a status, the route answers normally again. The next press proves that a failed
  // leaflet can be opened after all.
  await phone.fault({ route: LEAFLETS });
  await policies(page).click();
  await expect.poll(() => openedDocuments(phone)).toEqual(["/cache/Step Ahead.pdf"]);
});

test("a link opens one group of services, and its tab is in view", async ({ phone, page }) => {
  // On a screen this narrow, a tab further along may lie outside the view. The ratio of 1 below
  // asks for the whole tab, not just an edge of it.
  await page.setViewportSize({ width: 320, height: 640 });
  await phone.open({ os: "android" });
  await reachHomeScreen(page);
  await phone.emit({ type: "link", url: "vivuzizersit://vimo-insurance/seeAll?tab=policy-management" });
  await expect(page.getByRole("tab", { selected: true, name: "My Policies" })).toBeInViewport({ ratio: 1 });
  // Checks the content as well as the tab: a service of another group must not be listed.
  await expect(service(page, "Make a Claim")).toHaveCount(0);
});

test("a message appears if a policy has no leaflet", async ({ phone, page }) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page, ngWaiKeung);
  await icon(page, "View Leaflet").click();
  // Takes the first row, as this customer may have more than one policy of that name.
  await policies(page).first().click();
  await expect(page.getByText("The selected service is unavailable")).toBeVisible();
});

/**
 * Pairs the words for the test's title with the function that leaves the page. The functions share
 * one signature, though each uses just the arguments that it needs.
 */
const ways: [way: string, leave: (page: Page, phone: Phone, search: FrameLocator) => unknown][] = [
  ["the page's button", (_page, _phone, search) => search.getByRole("button", { name: "Show my app" }).click()],
  ["a tab", (page) => page.getByRole("tab", { name: "Home" }).click()],
  [
    "the back key",
    async (page, phone) => {
      // Waits until the page has added a step to its history, so that the back key goes back in it. The page hides this
      // button right after that.
      await expect(page.getByRole("button", { name: "Close", exact: true })).toHaveCount(0);
      await back(phone);
    },
  ],
];

// Makes a separate test for each way, so one that fails doesn't hide the others. The steps before
// and after `leave` are the same, since the policy must appear in the app however the customer
// returns.
for (const [way, leave] of ways) {
  test(`a new customer adds a policy, leaves by ${way}, and finds it in the app`, async ({ phone, page }) => {
    await phone.open({ os: "android" });
    await reachHomeScreen(page, wongKaYan);
    const account = await openAccount(page);
    await account.getByRole("button", { name: "I have another policy" }).click();
    const search = await waitForPage(page, "Add a policy");
    // `fill` replaces what a field holds, so this can run again on the same form after a failed
    // search.
    const find = async (number: string) => {
      await search.getByLabel("Policy number").fill(number);
      await search.getByLabel("Date of birth").fill(wongKaYan.profile.dateOfBirth);
      await search.getByRole("button", { name: "Find my policy" }).click();
    };
    // The first number finds nothing and brings up the alert. The second search then shows that
    // the form still works after a failure.
    await find("505-0000000");
    await expect(search.getByRole("alert")).toBeVisible();
    await find("505-7654321");
    await expect(search.getByRole("button", { name: "Show my app" })).toBeVisible();
    // Some ways return a promise, and `await` lets it finish before the test looks at the home
    // screen.
    await leave(page, phone, search);
    await icon(page, "My Policy").click();
    await expect(page.getByText("PN: 505-7654321")).toBeVisible();
  });
}
