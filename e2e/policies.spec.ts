// The customer's policies, from the list to a policy's page.
import type { Page } from "@playwright/test";
import { lamChiWai, ngWaiKeung } from "../sandbox/data/customers";
import { heading, reachHomeScreen, waitForPage } from "./customer";
import { expect, type Phone, test } from "./phone";

/**
 * Opens the list of policies from the home screen or by a link and checks it in normal use, after
 * a refused request and with 500 entries. Faults are set on this route only after the sign-in, so
 * they can't disturb the way to the home screen. The long list is measured by a script inside the
 * page, which returns its findings to the test. The requests recorded for the same route then show
 * whether scrolling loaded anything again.
 */
const SERVICE = "/api/policies";

const openList = (phone: Phone, id = "mypolicy") =>
  phone.emit({ type: "link", url: `vivuzizersit://vimo-home/mypolicy?id=${id}` });
const card = (page: Page, number: string) => page.getByRole("button", { name: `PN: ${number}` });

test("a card opens the policy's page with its number and the customer's token", async ({ phone, page }) => {
  await phone.open();
  await reachHomeScreen(page);
  await page.getByRole("button", { name: "My Policy" }).click();
  await expect(heading(page, "Life & Protection (2)")).toBeVisible();
  await expect(heading(page, "Matured / Inactive Policy(s)")).toBeVisible();
  await card(page, "501-2345678").click();
  const policy = await waitForPage(page, "Step Ahead Critical Illness Plan");
  await expect(policy.getByText("501-2345678")).toBeVisible();
  await expect(policy.getByText("This policy is in force.")).toBeVisible();
  await page.getByRole("button", { name: "Back" }).click();
  await expect(card(page, "501-2345678")).toBeVisible();
});

test("a refused request shows an error with a retry, and a service without a policy shows a message", async ({
  phone,
  page,
}) => {
  await phone.open();
  await reachHomeScreen(page, lamChiWai);
  await phone.fault({ route: SERVICE, status: 403 });
  await openList(phone);
  await expect(heading(page, "System Currently Unavailable")).toBeVisible();
  // The route must work again before the press, or "Reload" would only bring the error back.
  await phone.fault({ route: SERVICE });
  await page.getByRole("button", { name: "Reload" }).click();
  await expect(heading(page, "Matured / Inactive Policy(s)")).toBeVisible();
  await page.getByRole("button", { name: "Back" }).click();

  // This customer has policies, as the list has just shown, but none for the service behind this
  // `id`.
  await openList(phone, "mycards");
  await expect(heading(page, "Policy Ineligible")).toBeVisible();
  await page.getByRole("button", { name: "Call Customer Support" }).click();
  await expect(heading(page, "Contact Us")).toBeVisible();
});

test("only the policies near the screen are rendered, even during a fast scroll through 500", async ({
  phone,
  page,
}) => {
  await phone.open();
  await reachHomeScreen(page, ngWaiKeung);
  await openList(phone);
  await expect(page.getByText("PN: ").first()).toBeVisible();
  const before = (await phone.requests(SERVICE)).length;

  const { maxCards, emptyPositions } = await page.evaluate(async () => {
    const cards = () => [...document.querySelectorAll("[role=button]")].filter((e) => e.textContent?.includes("PN: "));
    let list = cards()[0]?.parentElement;
    // Climbs from a card to its nearest ancestor that can scroll vertically. If there is no card
    // or no such ancestor, `list` ends up empty and the next line stops the test.
    while (list && !/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
    if (!list) throw new Error("Nothing scrolls");

    // Counts after every change: cards may appear and disappear within one frame.
    let maxCards = cards().length;
    const observer = new MutationObserver(() => {
      maxCards = Math.max(maxCards, cards().length);
    });
    observer.observe(list, { childList: true, subtree: true });
    // Each step is repeated for 20 frames, so 700 adds up to 14,000 pixels. The browser stops at
    // either end of the list, so the last two values rush to the bottom and back to the top.
    for (const step of [700, 3000, -1500, 9000, -20000, 1e6, -1e6]) {
      for (let frame = 0; frame < 20; frame += 1) {
        list.scrollTop += step;
        await new Promise(requestAnimationFrame);
      }
    }

    // Cards must be visible wherever the list stops.
    const isSeen = (card: Element) => {
      const { top, bottom } = list.getBoundingClientRect();
      const place = card.getBoundingClientRect();
      // A card that only touches the edge doesn't count: if the list ends at 700, a card that
      // starts at 700 is out of sight.
      return place.bottom > top && place.top < bottom;
    };
    const emptyPositions: number[] = [];
    for (const part of [0.8, 0.2, 0.6, 0.4]) {
      list.scrollTop = list.scrollHeight * part;
      // Allows up to five seconds (50 times 100 ms) for a card to appear. The second look, half a
      // second later, also catches cards that vanish again.
      for (let wait = 0; wait < 50 && !cards().some(isSeen); wait += 1) {
        await new Promise((resolve) => setTimeout(resolve, 100));
      }
      await new Promise((resolve) => setTimeout(resolve, 500));
      if (!cards().some(isSeen)) emptyPositions.push(part);
    }
    observer.disconnect();
    // Leaves the list at its end, where the phone number that the test looks for must be in view.
    list.scrollTop = list.scrollHeight;
    return { maxCards, emptyPositions };
  });
  expect(emptyPositions).toEqual([]);
  // Guards the measurement itself: if the script had found hardly any cards, the upper limit below
  // would pass without proving anything.
  expect(maxCards).toBeGreaterThan(20);
  expect(maxCards).toBeLessThanOrEqual(150);
  await expect(page.getByText("2878 0000")).toBeInViewport();
  // The count was taken once the first cards were visible, so scrolling mustn't add a single
  // request.
  expect((await phone.requests(SERVICE)).length).toBe(before);
});
