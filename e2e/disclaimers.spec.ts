// Terms and notes that the customer sees before a service opens.
import type { Page } from "@playwright/test";
import { enterPasscode, heading, loginButton, reachHomeScreen, waitForPage } from "./customer";
import { expect, type Phone, test } from "./phone";

/**
 * `exact` also makes the case count, so "OK" or "ACCEPT" can't match a longer name that contains
 * it.
 */
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const follow = (phone: Phone, link: string) => phone.emit({ type: "link", url: `vivuzizersit://${link}` });

test("a service opens once all its terms are accepted, which is possible with the keyboard alone", async ({
  phone,
  page,
}) => {
  await phone.open();
  await reachHomeScreen(page);
  // The link names the terms to show and carries the target's parameters. The doctor's number must
  // get through the disclaimer to the page, where "D-207" is expected at the end.
  await follow(phone, "vimo-common?disclaimer=teleconsultationRedirect&redirectTarget=vava&doctorId=D-207");
  // Space toggles a switch, while Enter follows a link or presses a button. One switch of two
  // isn't enough, so ACCEPT stays disabled.
  await page.getByRole("switch", { name: /^My data/ }).press("Space");
  await expect(button(page, "ACCEPT")).toBeDisabled();
  await page.getByRole("link", { name: "Terms of health services" }).press("Enter");
  await button(page, "I HAVE READ THIS").press("Enter");
  await page.getByRole("switch", { name: /^I have read/ }).press("Space");
  await button(page, "ACCEPT").press("Enter");
  await expect((await waitForPage(page, "Video clinic")).getByText("D-207")).toBeVisible();
});

test("a service that asks only once opens directly from then on", async ({ phone, page }) => {
  // Slow, since it enters the app twice.
  test.slow();
  await phone.open();
  await reachHomeScreen(page);
  await follow(phone, "vimo-common?disclaimer=sleepCoach");
  await button(page, "ACCEPT").click();
  await waitForPage(page, "Sleep coach");

  // A reload discards the page's memory but not the browser's storage, so both the PIN and the
  // acceptance must come from there.
  await page.reload();
  await loginButton(page).click();
  await enterPasscode(page, "Login");
  // The link is sent only once the home screen is there, after the login has finished.
  await expect(page.getByRole("tab", { name: "Home" })).toBeVisible();
  await follow(phone, "vimo-common?disclaimer=sleepCoach");
  // Nobody presses ACCEPT this time, so the wait would time out if the disclaimer appeared again.
  await waitForPage(page, "Sleep coach");
});

test("Android: the back key closes disclaimers, and the screen stays usable if a leaflet is missing", async ({
  phone,
  page,
}) => {
  const back = () => phone.emit({ type: "back" });
  await phone.open({ os: "android" });
  await reachHomeScreen(page);

  await follow(phone, "vimo-common/telList?disclaimer=hotlines");
  await button(page, "2878 0000").click();
  // The app drops the space and adds the country code: "2878 0000" becomes "tel:+85328780000".
  // `at(-1)` looks at the latest link only.
  await expect.poll(async () => (await phone.calls("links")).at(-1)?.args[0]).toBe("tel:+85328780000");
  // A call leaves the list open, and only the back key closes it.
  await expect(heading(page, "We're there for you")).toBeVisible();
  await back();
  await expect(heading(page, "We're there for you")).toHaveCount(0);

  await follow(phone, "vimo-common?disclaimer=sleepCoach");
  await expect(heading(page, "Your sleep coach")).toBeVisible();
  await back();
  await expect(heading(page, "Your sleep coach")).toHaveCount(0);

  await follow(phone, "vimo-common?disclaimer=vhis");
  await expect(heading(page, "Step bonus")).toBeVisible();
  const leaflets = "/api/public/documents/*";
  // The fault decides the reply and the hold its moment. Without the hold, the 404 might arrive
  // before the progress bar could be seen.
  await phone.fault({ route: leaflets, status: 404 });
  const release = await phone.hold(leaflets);
  await button(page, "READ THE LEAFLET").click();
  await expect(page.getByRole("progressbar")).toBeVisible();
  release();
  await button(page, "OK").click();
  // Neither the progress bar nor a dialog may stay behind, or it would block the home screen.
  await expect(page.getByRole("progressbar")).toHaveCount(0);
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await expect(page.getByRole("tab", { name: "Home" })).toBeVisible();
});
