// The web view and configured HTML, on the kit's page.
import type { Page } from "@playwright/test";
import { expect, test } from "./phone";

/**
 * Leaves `html` out of the query if it is missing or empty, because spreading `undefined` or an
 * empty string adds no key. `URLSearchParams` encodes the markup, so quotes, `&` and line breaks
 * in it reach the kit unchanged.
 */
const open = (page: Page, html?: string) =>
  page.goto(`/kit?${new URLSearchParams({ part: "web", ...(html && { html }) })}`);
const framed = (page: Page) => page.getByTestId("sample-WebView").frameLocator("iframe");

test("the app receives a message from the page's first script", async ({ page }) => {
  await open(page);
  await expect(page.getByTestId("presses")).toContainText("message first script");
});

test("if the app refuses a redirect, its target is never requested", async ({ page, phone }) => {
  await open(page);
  await framed(page).getByText("Redirect with a sign-in code").click();
  await expect(page.getByTestId("presses")).toContainText("refused");
  // This single request proves that the redirect really started. Without it, the empty list for
  // its target would also pass if the press had done nothing.
  expect(await phone.requests("/pages/redirect")).toHaveLength(1);
  expect(await phone.requests("/pages/echo")).toEqual([]);
});

for (const link of ["New window", "New window, by script"]) {
  test(`a link loads in the same web view: ${link}`, async ({ page, context }) => {
    await open(page);
    await framed(page).getByText(link, { exact: true }).click();
    await expect(framed(page).getByRole("heading", { name: "Echo" })).toBeVisible();
    // A link that opened a window of its own would add a second page to the context, even if the
    // web view showed the target too.
    expect(context.pages()).toEqual([page]);
  });
}

test("a link in the app's own scheme is reported to the app, and opens nothing by itself", async ({ page, phone }) => {
  await open(page);
  await framed(page).getByText("The app's own link", { exact: true }).click();
  await expect(page.getByTestId("presses")).toContainText("refused vivuzizersit://vimo-webview");
  await expect(framed(page).getByRole("heading", { name: "Links of all kinds" })).toBeVisible();
  expect(await phone.calls("links")).toEqual([]);
});

test("configured HTML can't run scripts", async ({ page }) => {
  // Each of the five ways below runs this same code. `top` is the kit's page even from a nested
  // frame, so one look at its title covers them all. The code uses single quotes because it also
  // stands inside attributes in double quotes.
  const run = "top.document.title = 'run'";
  await open(
    page,
    `<script>${run}</script><img src="data:," onerror="${run}"><svg onload="${run}"></svg>
     <iframe srcdoc="<script>${run}</script>"></iframe><a href="javascript:${run}">Read more</a>`,
  );
  const text = page.getByTestId("sample-HtmlView").frameLocator("iframe");
  await text.getByText("Read more").click();
  // Gives the broken picture time to run its `onerror`.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(await page.title()).not.toBe("run");
});
