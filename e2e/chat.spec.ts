// The chat with Vimo: the ways into it, the pages that it opens, and the way out.
import type { Page } from "@playwright/test";
import { hoSukYi } from "../sandbox/data/customers";
import { heading, reachHomeScreen, waitForPage } from "./customer";
import { expect, test } from "./phone";

const shown = (page: Page, role: "button" | "tab", name: string) =>
  page.getByRole(role, { name, exact: true }).filter({ visible: true });
/** Includes the button over the tab bar. It's hidden from screen readers, which use the tab below it. */
const chatButton = (page: Page) =>
  page.getByRole("button", { name: "Ask Vimo", exact: true, includeHidden: true }).filter({ visible: true });
/** The chat's web page. It's the first one, because the chat's links open other pages over it. */
const chat = (page: Page) => page.frameLocator("iframe").first();
const SUNDAY = "Which clinics are open on Sunday?";

test("an inbox message opens the chat with its question, and the back key returns from the chat and from its links", async ({
  phone,
  page,
}) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page);
  await page.getByRole("tab", { name: "Notifications" }).click();
  await page.getByText("Which clinic is open on Sunday?", { exact: true }).filter({ visible: true }).first().click();
  await expect(chat(page).getByRole("log")).toContainText(`${SUNDAY}Central Family Clinic`);

  await chat(page).getByRole("link", { name: "The nurse hotline" }).click();
  await waitForPage(page, "Nurse Hotline");
  await phone.emit({ type: "back" });
  await expect(heading(page, "Ask Vimo")).toBeVisible();
  await chat(page).frameLocator("iframe").getByRole("link", { name: "How was this chat?" }).click();
  await waitForPage(page, "Tell us what you think");
  await phone.emit({ type: "back" });
  await chat(page).getByRole("button", { name: "Talk to our people" }).click();
  const people = await waitForPage(page, "Talk to our people");
  await expect(people.getByText("Hello, Chan Tai Man")).toBeVisible();
  await expect(people.getByText("You are writing from the app.")).toBeVisible();
  await phone.emit({ type: "back" });
  await expect(chat(page).getByRole("log")).toContainText(SUNDAY);

  await phone.emit({ type: "back" });
  await expect(page.getByText("This Week", { exact: true }).filter({ visible: true })).toBeVisible();
  await chatButton(page).click();
  await chat(page).getByRole("button", { name: "How do I claim?" }).click();
  await expect(chat(page).getByRole("log")).toContainText("Take a photo of the receipt");
});

test("if the chat can't be loaded, the customer can retry or close it", async ({ phone, page }) => {
  await phone.open({ os: "ios" });
  await reachHomeScreen(page, hoSukYi);
  const chatPage = /\/chat\/en\?/;
  await page.route(chatPage, (request) => request.abort());
  await chatButton(page).first().click();
  await expect(shown(page, "button", "RELOAD")).toBeVisible();
  await shown(page, "button", "Close").click();
  await expect(page.getByTestId("button-avatar-name")).toBeVisible();

  // Uses the chat button of another tab, since the one on the home screen still ignores a second press.
  await page.getByRole("tab", { name: "My Profile" }).click();
  await chatButton(page).first().click();
  await expect(shown(page, "button", "RELOAD")).toBeVisible();
  await page.unroute(chatPage);
  await shown(page, "button", "RELOAD").click();
  await expect(chat(page).getByText("Hello, I'm Vimo.")).toBeVisible();
  // This customer lives in Macau, so the chat names a clinic there.
  await chat(page).getByRole("button", { name: SUNDAY }).click();
  await expect(chat(page).getByRole("log")).toContainText(`${SUNDAY}Praia Grande Clinic`);

  await phone.simulate({ network: { isConnected: false } });
  await phone.emit({ type: "network", isConnected: false });
  await expect(chat(page).getByText("Hello, I'm Vimo.")).toBeHidden();
  await page.getByTestId("closeBtn").filter({ visible: true }).click();
  await expect(page.getByRole("tab", { name: "My Profile" }).filter({ visible: true })).toBeVisible();
});

test("the floating button can be dragged, stays where it's dropped, and opens the chat", async ({ phone, page }) => {
  await phone.openSamples();
  await shown(page, "button", "Sign in").click();
  await expect(page.getByText("Good to see you, Tai Man")).toBeVisible();
  await shown(page, "button", "Open a screen without tabs").click();
  const button = shown(page, "button", "Ask Vimo");
  const top = async () => (await button.boundingBox())?.y ?? 0;
  const drag = async (distance: number) => {
    await button.hover();
    await page.mouse.down();
    await page.mouse.move(300, (await top()) + 40 + distance, { steps: 5 });
    await page.mouse.up();
  };
  await expect(button).toBeVisible();
  const start = await top();
  await drag(-200);
  await expect.poll(top).toBeLessThan(start - 150);
  const dropped = await top();
  await drag(20 - dropped);
  await expect.poll(top).toBe(dropped);

  await button.click();
  await expect(chat(page).getByText("Hello, I'm Vimo.")).toBeVisible();
});
