// Web pages in the app, opened from the sample web pages.
import type { Page } from "@playwright/test";
import { openAccount, reachHomeScreen } from "./customer";
import { expect, type Phone, test } from "./phone";

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });
const title = (page: Page, text: string) => page.getByRole("heading", { name: text, exact: true });
/** The page of the screen that opened last. */
const framed = (page: Page) => page.frameLocator("iframe").last();
/**
 * Matches a part of the name, unlike `title`, and looks only into the last frame. With two web
 * views open, it therefore sees the upper one.
 */
const heading = (page: Page, text: string) => framed(page).getByRole("heading", { name: text });

/**
 * Starts from the samples, signs in and opens a row of the "Web pages" tab. `settings` goes to the
 * samples unchanged. A test that moves the clock must install it before this call, so that the app
 * starts with the controlled timers.
 */
async function openPage(phone: Phone, page: Page, row: string, settings = {}): Promise<void> {
  await phone.openSamples(settings);
  await button(page, "Sign in").click();
  await page.getByRole("tab", { name: "Web pages" }).click();
  await openRow(page, row);
}

async function openRow(page: Page, row: string): Promise<void> {
  await button(page, row).click();
  // While the page slides in, a click would miss its button.
  await expect(title(page, "Web pages")).toHaveCount(0);
  // The bar covers the time in which the page loads. Callers can press links in the page as soon
  // as this resolves.
  await expect(page.getByRole("progressbar")).toHaveCount(0);
}

/** Resolves with all links that the app has passed to the system or to itself. */
async function opened(phone: Phone): Promise<unknown[]> {
  const calls = await phone.calls("links");
  // Keeps the order of the calls, which callers rely on: one cuts off the links that came before
  // its own presses, another reads only the last link.
  return calls.filter(({ name }) => name === "openUrl").map(({ args }) => args[0]);
}

test("a page has a title, a back and a close button, and Back goes through its history first", async ({
  phone,
  page,
}) => {
  await page.clock.install();
  await openPage(phone, page, "Links of all kinds");
  await expect(title(page, "Links of all kinds")).toBeVisible();
  await framed(page).getByRole("link", { name: "Next page" }).click();
  await expect(heading(page, "Echo")).toBeVisible();
  await button(page, "Back").click();
  await expect(heading(page, "Links of all kinds")).toBeVisible();
  // May have to press twice. If the app doesn't know yet that the page's history is at its start, the first press goes
  // back in the history instead of closing the page.
  await expect(async () => {
    // An earlier attempt may have closed the page just after its check ran out of time. Then no
    // frame is left, and another press would act on the screen behind it.
    if (await page.locator("iframe").count()) await button(page, "Back").click();
    await expect(page.locator("iframe")).toHaveCount(0, { timeout: 1000 });
  }).toPass();

  // The app ignores a link that comes again within two seconds.
  await page.clock.fastForward("00:03");
  await openRow(page, "Links of all kinds");
  await framed(page).getByRole("link", { name: "Next page" }).click();
  // The history has an earlier page again at this point. Back would return to it, whereas Close
  // must leave the web view in one step.
  await button(page, "Close").click();
  await expect(title(page, "Web pages")).toBeVisible();
  await expect(page.locator("iframe")).toHaveCount(0);
});

test("a page in a modal has no tabs, and a back button only if its history has an earlier page", async ({
  phone,
  page,
}) => {
  await openPage(phone, page, "The same over everything");
  await expect(heading(page, "Links of all kinds")).toBeVisible();
  await expect(page.getByRole("tab").filter({ visible: true })).toHaveCount(0);
  await expect(button(page, "Back")).toHaveCount(0);
  await framed(page).getByRole("link", { name: "Next page" }).click();
  await button(page, "Back").click();
  await expect(heading(page, "Links of all kinds")).toBeVisible();
  // The button has to disappear again once the history is back at its first page, so a button that
  // merely stays after its first use would fail here.
  await expect(button(page, "Back")).toHaveCount(0);
  await button(page, "Close").click();
  await expect(title(page, "Web pages")).toBeVisible();
});

test("links for other apps open there, and the page stays", async ({ phone, page, context }) => {
  await openPage(phone, page, "Links of all kinds");
  // Links that were passed on while the app started or the page opened don't count. Only the
  // entries after this number belong to the presses below.
  const before = (await opened(phone)).length;
  for (const name of ["Phone", "E-mail", "Wallet", "The app's own link", "Blocked page", "Page outside the app"]) {
    await framed(page).getByText(name, { exact: true }).click();
  }
  // Compares only the end of the address, since its start depends on the server that the tests run
  // against.
  const outside = expect.stringMatching(/\/pages\/echo\?target=blank$/);
  // Six presses must lead to exactly four links, in this order: the other two leave no `openUrl`
  // call. The list is polled because a press resolves before the app has necessarily handled it.
  await expect
    .poll(async () => (await opened(phone)).slice(before))
    .toEqual(["tel:+85225190000", "mailto:care@example.com", "wallet://pay?id=1", outside]);
  await expect.poll(() => context.pages().length).toBe(2);
  await expect(heading(page, "Links of all kinds")).toBeVisible();
});

test("a document opens in the phone's viewer, and the screen behind it stays", async ({ phone, page }) => {
  // A locator searches anew each time it is used, so this one serves both viewers: the one opened
  // from a web page and the one opened straight from the list.
  const document = page.getByRole("dialog");
  await openPage(phone, page, "Links of all kinds");
  await framed(page).getByText("Document", { exact: true }).click();
  // The search stays within the dialog because the web view behind it has a Close button too.
  await document.getByRole("button", { name: "Close" }).click();
  await expect(heading(page, "Links of all kinds")).toBeVisible();
  await button(page, "Close").click();

  await button(page, "A policy summary").click();
  await document.getByRole("button", { name: "Close" }).click();
  await expect(title(page, "Web pages")).toBeVisible();
});

test("a partner's page and the terms open in their own web views", async ({ phone, page }) => {
  await openPage(phone, page, "Links of all kinds");
  for (const [link, name] of [
    ["Partner's page in a new screen", "A partner's offer"],
    ["Terms of use", "Terms of use"],
  ] as const) {
    await framed(page).getByText(link, { exact: true }).click();
    await expect(heading(page, name)).toBeVisible();
    // The first page must stay loaded under the second one, hence two frames. Close is then taken
    // from the upper screen by `last()`.
    await expect(page.locator("iframe")).toHaveCount(2);
    await button(page, "Close").last().click();
    // Has to hold before the next round: `framed` takes the last frame, which would still be the
    // closing one, and the link would be searched in the wrong page.
    await expect(page.locator("iframe")).toHaveCount(1);
  }
  await expect(heading(page, "Links of all kinds")).toBeVisible();
});

test("a page that never finishes loading is shown after 15 s", async ({ phone, page }) => {
  await page.clock.install();
  await openPage(phone, page, "Faulty pages");
  const loading = page.getByRole("progressbar");
  await page.clock.runFor(1000);
  await framed(page).getByText("A page that never finishes").click();
  // Asks only that the heading exists. The content has arrived by now, but the page still counts
  // as loading and the bar is still expected.
  await expect(heading(page, "Still loading")).toBeAttached();
  // Moves the clock by much less than 15 s, since it also runs by itself.
  await page.clock.runFor(5000);
  await expect(loading).toBeVisible();
  // Together with the 5 s above, this makes 16 s since the press, just past the limit of 15 s.
  await page.clock.runFor(11_000);
  await expect(loading).toHaveCount(0);
});

test("a page that fails can be reloaded", async ({ phone, page }) => {
  await openPage(phone, page, "Links of all kinds");
  await expect(heading(page, "Links of all kinds")).toBeVisible();
  // Aborts the first matching request only. The reload sends a second one, which reaches the
  // server and succeeds.
  await page.route("**/pages/echo*", (request) => request.abort(), { times: 1 });
  await framed(page).getByRole("link", { name: "Next page" }).click();
  await expect(button(page, "RELOAD")).toBeVisible();
  await button(page, "RELOAD").click();
  await expect(heading(page, "Echo")).toBeVisible();
  await expect(button(page, "RELOAD")).toHaveCount(0);
});

test("Back skips a page that opened another one by itself, and a link to a file keeps the page", async ({
  phone,
  page,
}) => {
  await openPage(phone, page, "Faulty pages");
  await framed(page).getByText("After 0.2 seconds").click();
  await expect(heading(page, "You're there")).toBeVisible();
  await expect(framed(page).getByText("It has the app's scripts.")).toBeVisible();
  // Two pages lie behind this one: the list of faulty pages and the page that moved on by itself.
  // Stopping at the latter would send the customer forward again after 0.2 seconds, so Back would
  // seem to do nothing.
  await button(page, "Back").click();
  await expect(heading(page, "Faulty pages")).toBeVisible();
  await expect(page.getByRole("progressbar")).toHaveCount(0);

  await framed(page).getByText("Add to calendar", { exact: true }).click();
  await expect.poll(async () => (await opened(phone)).at(-1)).toMatch(/appointment\.ics$/);
  // A link to a file never becomes a page in the frame. The bar must not wait for one, and the old
  // page must still be there.
  await expect(page.getByRole("progressbar")).toHaveCount(0);
  await expect(heading(page, "Faulty pages")).toBeVisible();

  await framed(page).getByText("Download statement").click();
  await page.getByRole("dialog").getByRole("button", { name: "Close" }).click();
  await expect(heading(page, "Faulty pages")).toBeVisible();
});

test("a page reloads after the system has killed it, but a form is never sent again without asking", async ({
  phone,
  page,
}) => {
  await openPage(phone, page, "Faulty pages");
  const letter = framed(page).getByLabel("A letter");
  // Text typed by hand marks this copy of the page. An empty field afterwards proves that the page
  // was loaded again and not just kept.
  await letter.fill("Dear Sir");
  await phone.emit({ type: "pagesEnded" });
  await expect(letter).toHaveValue("");
  await expect(page.getByRole("progressbar")).toHaveCount(0);

  await framed(page).getByText("By a form that sends itself").click();
  await expect(heading(page, "Form received")).toBeVisible();
  await phone.emit({ type: "pagesEnded" });
  await button(page, "RELOAD").click();
  // Cancelling must leave the customer where they were, with the button to reload still there. The
  // count below then shows that the form went out once, when it sent itself.
  await page.getByRole("alertdialog").getByRole("button", { name: "Cancel" }).click();
  await expect(button(page, "RELOAD")).toBeVisible();
  expect(await phone.requests("/pages/form")).toHaveLength(1);
});

test("Back leaves a page that can't be reached", async ({ phone, page }) => {
  await openPage(phone, page, "Faulty pages");
  await framed(page).getByText("A page that can't be reached").click();
  await expect(button(page, "RELOAD")).toBeVisible();
  // The page that failed must not cost an extra step: one press leads to the last page that
  // loaded, and the error goes away with it.
  await button(page, "Back").click();
  await expect(heading(page, "Faulty pages")).toBeVisible();
  await expect(button(page, "RELOAD")).toHaveCount(0);
});

test("the app's own links can change a page by scripts and styles, and links from outside can't", async ({
  phone,
  page,
  baseURL,
}) => {
  await openPage(phone, page, "A page that the app changes");
  const text = "Added by the app";
  await expect(framed(page).getByText(text)).toBeVisible();
  await expect(heading(page, "Echo")).toHaveCSS("text-align", "center");

  // `url` and `label` may take effect, as the title shows. The other five entries must not: the
  // script, the style, the token, the method and the body. The script adds the same text as the
  // app's own link did above, so its absence below is meaningful.
  const query = new URLSearchParams({
    url: `${baseURL}/pages/echo`,
    label: "From outside",
    injectJs: `document.body.append('${text}')`,
    injectCss: '{"*":{"h1":{"text-align":"center"}}}',
    "label:getToken": "x",
    method: "POST",
    requestBody: "pay=me",
  });
  await phone.emit({ type: "link", url: `vivuzizersit://vimo-webview?${query}` });
  await expect(title(page, "From outside")).toBeVisible();
  await expect(framed(page).locator("pre")).toContainText('"method": "GET"');
  // The checks for missing text and style would pass at once on a page that is still loading.
  // Waiting for the bar to go gives an injection the time to show up.
  await expect(page.getByRole("progressbar")).toHaveCount(0);
  await expect(framed(page).getByText(text)).toHaveCount(0);
  await expect(heading(page, "Echo")).toHaveCSS("text-align", "start");
});

test("the idle lock waits while a video is in full screen", async ({ phone, page }) => {
  await page.clock.install();
  await openPage(phone, page, "A video");
  await page.clock.runFor(2000);
  await framed(page).getByText("Full screen").click();
  // Six minutes are longer than the idle time: the 5:30 after the full screen are enough to lock
  // the app and remove the page. So the page could not have survived this step unless the lock had
  // waited.
  await page.clock.runFor("06:00");
  await expect(heading(page, "Breathe in, breathe out")).toBeAttached();
  await page.evaluate(() => document.exitFullscreen());
  await page.clock.runFor("05:30");
  await expect(page.locator("iframe")).toHaveCount(0);
});

test("web pages get the customer's id in a cookie, which the sign-out deletes", async ({ phone, page, context }) => {
  // Reads the cookies afresh on each call and gives `undefined` if there is none, so the same poll
  // can wait for the cookie to appear and to vanish.
  const customer = async () => (await context.cookies()).find(({ name }) => name === "customer")?.value;
  await phone.configure(({ modules }) =>
    Object.assign(modules["vimo-webview"] ?? {}, { corpWebCookieName: "customer" }),
  );
  await phone.open();
  await reachHomeScreen(page);
  const account = await openAccount(page);
  await expect.poll(customer).toBe("JOV1000001");
  await account.getByRole("button", { name: "Log out" }).click();
  await expect.poll(customer).toBe(undefined);
});
