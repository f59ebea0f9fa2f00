// Partner services, from the home screen to the partners' own sites and back.
import type { Page } from "@playwright/test";
import { chanTaiMan } from "../sandbox/data/customers";
import { closePopUps, closeSheet, enterPasscode, loginButton, reachHomeScreen, waitForPage } from "./customer";
import { expect, test } from "./phone";

/** Tries repeatedly, since the tutorial may open the home screen's sheet late. The sheet then covers the icon. */
const openHub = (page: Page) =>
  expect(async () => {
    await closeSheet(page);
    // The short timeout gives up on a covered icon after two seconds, so that `toPass` starts
    // again with `closeSheet`.
    await page.getByRole("button", { name: "Mind Health" }).click({ timeout: 2000 });
  }).toPass();
/**
 * The name may be any part of the card's text here, while `button` needs the whole name. Both skip
 * hidden elements, which would otherwise make the match ambiguous.
 */
const card = (page: Page, text: string) => page.getByRole("button", { name: text }).filter({ visible: true });
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).filter({ visible: true });

test("a card opens the partner's page, which recognises the customer, and the back key returns", async ({
  phone,
  page,
}) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page);
  await openHub(page);
  await card(page, "Mood Workout").click();
  // Pressed by keyboard, since the chat's button may cover the link.
  await page.frameLocator("iframe").last().getByRole("link", { name: "999" }).press("Enter");
  // Looks at the latest recorded call and repeats until it fits. Before the first call, `at(-1)`
  // is undefined, which only means another try.
  await expect.poll(async () => (await phone.calls("links")).at(-1)?.args[0]).toBe("tel:999");
  await button(page, "Start training").click();
  const site = await waitForPage(page, "Mood Workout");
  await expect(site.getByText("Hello, Chan Tai Man")).toBeVisible();

  await phone.emit({ type: "back" });
  await expect(button(page, "Start training")).toBeVisible();
  // The first back event left the partner's site for the service's page. This one leaves that
  // page, so that the other cards can be reached.
  await phone.emit({ type: "back" });
  await card(page, "TheraTalk").click();
  await button(page, "FIND A COUNSELLOR").click();
  const counsellor = await waitForPage(page, "Your counsellor");
  await expect(counsellor.getByText("EB012345")).toBeVisible();
  await phone.emit({ type: "back" });
  await expect(button(page, "FIND A COUNSELLOR")).toBeEnabled();

  // The leading slash replaces the whole path and query of the app's address but keeps its origin.
  // `URLSearchParams` then escapes the result, so that it stays one parameter of the link.
  const url = new URL("/web/en/products/zestra/wellness-card", page.url()).href;
  const link = `vivuzizersit://vimo-ps-zestra-card/zestra-webview?${new URLSearchParams({ url, label: "Card" })}`;
  await phone.emit({ type: "link", url: link });
  const product = await waitForPage(page, "Zestra wellness card");
  await expect(product.getByText("Get our own app")).toBeHidden();
  await product.getByRole("button", { name: "Call me back" }).click();
  // The button was in the web page, but this heading is looked up in the app itself, since page
  // locators don't look into iframes. The press must therefore have reached the app.
  await expect(page.getByRole("heading", { name: "Meet our consultant" })).toBeVisible();
});

test("a meditation keeps playing after Back, pauses when the app locks, and ends with Close", async ({
  phone,
  page,
}) => {
  await phone.open({ os: "ios" });
  await reachHomeScreen(page);
  await openHub(page);
  await card(page, "Evening Calm").click();
  await button(page, "LISTEN NOW").click();
  const site = await waitForPage(page, "Evening Calm");
  await site.getByText("Ten slow breaths").click();
  await site.getByRole("button", { name: "Play" }).click();
  // Two seconds have been played when Back is pressed. The pattern below accepts 0:03 to 0:59 but
  // not 0:02, so it only matches if the sound went on.
  await expect(site.getByText("0:02")).toBeVisible();

  await button(page, "Back").click();
  await button(page, "LISTEN NOW").click();
  const again = await waitForPage(page, "Evening Calm");
  await expect(again.getByRole("status")).toHaveText("Playing");
  await expect(again.getByText(/0:0[3-9]|0:[1-5]/)).toBeVisible();

  // This restart doesn't reload the document, so the sound could outlive it. After the PIN, the
  // status must be "Paused", with the position still at 0:03 or later.
  await phone.restartApp();
  await loginButton(page).click();
  await enterPasscode(page, "Login");
  await closePopUps(page, chanTaiMan, false);
  await openHub(page);
  await card(page, "Evening Calm").click();
  await button(page, "LISTEN NOW").click();
  const afterPin = await waitForPage(page, "Evening Calm");
  await expect(afterPin.getByRole("status")).toHaveText("Paused");
  await expect(afterPin.getByText(/0:0[3-9]|0:[1-5]/)).toBeVisible();
  // Plays again, so that Close has something to end. The page said "Playing" when it was reopened
  // after Back, but must say "Paused" after Close.
  await afterPin.getByRole("button", { name: "Play" }).click();
  await expect(afterPin.getByRole("status")).toHaveText("Playing");

  await button(page, "Close").click();
  // The button ignores a second press within two seconds.
  await expect(async () => {
    await button(page, "LISTEN NOW").click();
    await expect(page.frameLocator("iframe").last().getByRole("heading", { name: "Evening Calm" })).toBeVisible({
      timeout: 1500,
    });
  }).toPass();
  await expect((await waitForPage(page, "Evening Calm")).getByRole("status")).toHaveText("Paused");
});
