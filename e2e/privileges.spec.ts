// Events and offers on the My Privileges tab.
import type { Page } from "@playwright/test";
import { hoSukYi } from "../sandbox/data/customers";
import { loginButton, reachHomeScreen, waitForPage } from "./customer";
import { expect, test } from "./phone";

/**
 * Checks that the tab's lists open their offers, load without needless requests and recover from a
 * failure. Both tests count or break requests at this one route, which the home screen uses too. A
 * fault therefore has to be in place before the sign-in reaches that screen.
 */
const SEARCH = "/content/api/v2/documents/search";
const tab = (page: Page, name: string | RegExp) =>
  page.getByRole("tab", { name, exact: true }).filter({ visible: true });
/**
 * `exact` has no effect on a regular expression, so this finds the tab with or without ", new" in
 * its name.
 */
const openList = (page: Page) => tab(page, /^My Privileges/).click();
const card = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true });

test("offers open their pages, and the lists are requested only once", async ({ phone, page }) => {
  await phone.open();
  await reachHomeScreen(page);
  await expect(tab(page, "My Privileges, new")).toBeVisible();
  await openList(page);
  await expect(tab(page, "My Privileges")).toBeVisible();
  await expect(card(page, "Harbour Run")).toBeVisible();
  // The home screen shows the same lists and mustn't request them again.
  const searches = async () => (await phone.requests(SEARCH)).filter(({ query }) => query.pageSize === "15");
  // One request for each of the two lists. Polled, since they may still be on their way.
  await expect.poll(searches).toHaveLength(2);

  await tab(page, "Exclusive Offers").click();
  await card(page, "Travel insurance").click();
  await waitForPage(page, "Your offer");
});

test("pulling the list down loads it after a failure", async ({ phone, page }) => {
  await phone.open();
  await expect(loginButton(page)).toBeVisible();
  await phone.fault({ route: SEARCH, status: 500 });
  // None of this customer's pop-ups need the content service, which fails here.
  await reachHomeScreen(page, hoSukYi);
  await openList(page);
  const sentence = card(page, "Sorry, we can't show this right now.");
  await expect(sentence).toBeVisible();

  await phone.fault({ route: SEARCH });
  const box = await sentence.boundingBox();
  if (!box) throw new Error("There is nothing to drag");
  await page.mouse.move(box.x + 50, box.y);
  await page.mouse.down();
  // The ten steps give the list a series of moves, as a finger would, rather than a single jump of
  // 200 pixels.
  await page.mouse.move(box.x + 50, box.y + 200, { steps: 10 });
  await page.mouse.up();
  await expect(card(page, "Harbour Run")).toBeVisible();
});
