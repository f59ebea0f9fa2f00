// A policy's documents, from its card in the list to the phone's viewer.
import type { FrameLocator, Page } from "@playwright/test";
import { heading, reachHomeScreen, waitForPage } from "./customer";
import { expect, type Phone, test } from "./phone";

/**
 * Goes from a policy's card to its page and presses the links there, which open documents in the
 * phone's viewer or call the hotline. The links are inside the page's iframe, while the viewer is
 * a dialog outside it, so each document has to be closed before the next link is pressed. The
 * first test runs once per operating system with a different policy. The second makes the
 * documents fail and expects the page to come back.
 */
const openList = (phone: Phone) => phone.emit({ type: "link", url: "vivuzizersit://vimo-home/mypolicy" });

async function openPolicy(page: Page, number: string, name: string): Promise<FrameLocator> {
  await page.getByRole("button", { name: `PN: ${number}` }).click();
  return waitForPage(page, name);
}

const press = (policy: FrameLocator, name: string | RegExp) => policy.getByRole("link", { name }).click();

for (const [os, number, plan, contract, hotline] of [
  ["ios", "20241180HC", "Home Contents Insurance", "Policy contract 20241180HC.pdf", "tel:+85225190088"],
  ["android", "501-2345678", "Step Ahead Critical Illness Plan", "Policy contract 501-2345678.pdf", "tel:+85225190000"],
] as const) {
  test(`documents open over a policy's page, and its hotline can be called, on ${os}`, async ({ phone, page }) => {
    // Finding the dialog by the file's name also proves that the right document was opened.
    const read = (name: string | RegExp) =>
      page.getByRole("dialog", { name }).getByText("Close", { exact: true }).click();
    await phone.open({ os });
    await reachHomeScreen(page);
    await openList(phone);
    const policy = await openPolicy(page, number, plan);
    await press(policy, "Policy contract");
    await read(contract);
    await press(policy, "Annual statement");
    // Any four digits will do for the year, so the test doesn't depend on one statement.
    await read(/^Annual statement \d{4}\.pdf$/);
    await press(policy, /^Call /);
    await expect.poll(async () => (await phone.calls("links")).at(-1)?.args[0]).toBe(hotline);
    await page.getByRole("button", { name: "Back" }).click();
    await expect(heading(page, "Please select your policy:")).toBeVisible();
  });
}

test("a policy's page stays usable if a document is missing", async ({ phone, page }) => {
  await phone.open();
  await reachHomeScreen(page);
  await openList(phone);
  const policy = await openPolicy(page, "20241180HC", "Home Contents Insurance");
  const papers = "/api/policy-documents/*";
  await phone.fault({ route: papers, status: 404 });
  // The 404 is already set up, but no request gets to it before `release` is called. Without this,
  // the progress bar could vanish before the check sees it.
  const release = await phone.hold(papers);
  await press(policy, "Policy contract");
  await expect(page.getByRole("progressbar")).toBeVisible();
  release();
  await waitForPage(page, "Home Contents Insurance");
  expect(await phone.calls("documentViewer")).toEqual([]);
});
