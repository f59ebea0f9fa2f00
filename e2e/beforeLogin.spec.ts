// Before anybody has signed in: the waiting room, and links that lead into the app.
import type { Page } from "@playwright/test";
import { expect, test } from "./phone";

const loginButton = (page: Page) => page.getByTestId("button-login");
const unavailable = (page: Page) => page.getByText("The selected service is unavailable");

test("the sign-in stands behind the queue, which the customer may leave", async ({ phone, page }) => {
  const queue = { route: "/phone/waitingRoom/service" };
  await phone.fault({ ...queue, body: { state: "Waiting", before: 12 } });
  await phone.open();
  await loginButton(page).click();
  await page.getByRole("button", { name: "Leave" }).click();
  await expect(page.getByText("You are in the queue")).toHaveCount(0);

  await loginButton(page).click();
  await expect(page.getByText("You are in the queue")).toBeVisible();
  await expect(page.locator("iframe")).toHaveCount(0);
  await phone.fault(queue);
  await expect(page.locator("iframe")).toBeVisible();
});

const openedPage = (page: Page) => page.frameLocator("iframe").getByRole("heading", { name: "Echo" });

function guardedLink(baseURL = "", mode = "guest"): string {
  const scripted = new URLSearchParams({ url: `${baseURL}/pages/echo`, injectJs: "document.body.textContent = ''" });
  return `vivuzizersit://system/deeplink?${new URLSearchParams({ target: `vimo-webview?${scripted}`, mode })}`;
}

test("links from outside open pages, run nothing in them, and are refused where they mustn't lead", async ({
  phone,
  page,
  baseURL,
}) => {
  await phone.open({ link: guardedLink(baseURL) });
  await expect(openedPage(page)).toBeVisible();
  await expect(page.getByRole("progressbar")).toHaveCount(0);
  await expect(openedPage(page)).toBeVisible();

  await phone.open();
  await expect(loginButton(page)).toBeVisible();
  await phone.emit({ type: "link", url: "vivuzizersit://system/deeplink?target=vimo-login/passcode&mode=guest" });
  await expect(unavailable(page)).toBeVisible();
});

test("a link opens the app again that Android's customer had left", async ({ phone, page, baseURL }) => {
  await phone.open({ os: "android" });
  await expect(loginButton(page)).toBeVisible();
  await phone.emit({ type: "back" });
  await expect(page.getByRole("button", { name: /^Open / })).toBeVisible();
  await phone.emit({ type: "link", url: guardedLink(baseURL) });
  await expect(openedPage(page)).toBeVisible();
});

test("without a configuration, a start ends on the failure page, and the sign-in in a message", async ({
  phone,
  page,
}) => {
  const service = { route: "/api/app-info" };
  await phone.fault({ ...service, status: 500 });
  await phone.open();
  await loginButton(page).click();
  await expect(unavailable(page)).toBeVisible();
  await phone.startAnew();
  await expect(page.getByText("Sorry! There was a network issue.")).toBeVisible();
  await phone.fault(service);
  await page.getByRole("button", { name: "重試 Retry" }).click();
  await expect(loginButton(page)).toBeVisible();
});
