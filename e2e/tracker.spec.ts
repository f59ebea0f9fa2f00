// The activity tracker, from the phone's permission dialogs to the steps on the tracker platform's page.
import type { Page } from "@playwright/test";
import { type Customer, hoSukYi, ngWaiKeung } from "../sandbox/data/customers";
import { createPasscode, customerName, loginButton, reachHomeScreen, signIn, waitForPage } from "./customer";
import { expect, type Phone, test } from "./phone";

const HOUR = 60 * 60 * 1000;

/**
 * Does nothing if the page has no such command yet. The tests therefore wait for the home screen
 * or the customer's name before they call it.
 */
const openSettings = (page: Page) =>
  page.evaluate(() => globalThis.commands?.["Mobile Open Deeplink"]?.("aktivo-onboarding/trackerSettingsScreen"));

/** Adds 1,000 steps to this hour, like the button beside the phone. */
const walk = (page: Page) =>
  page.evaluate((hour) => {
    // Rounds the time down to the start of the hour: at 7,500,000 ms, the remainder is 300,000 and
    // the key 7,200,000. The entry replaces what was stored before, so a second call within the
    // hour still leaves 1,000 steps, not 2,000.
    localStorage.setItem("vimo/plain/phone/walks", JSON.stringify({ [Date.now() - (Date.now() % hour)]: 1000 }));
  }, HOUR);

/** Resolves with the steps per day that the tracker platform shows, today first. */
async function shownSteps(phone: Phone, page: Page): Promise<number[]> {
  // Borrows the token from the app's first request for the tracker's credentials, so the app must
  // have made that request before the result means anything.
  const [request] = await phone.requests("/api/tracker/credentials");
  const token = request?.headers.authorization?.replace("Bearer ", "");
  const tab = await page.context().newPage();
  await tab.goto(`/web/en/wellness/app?token=${token}`);
  const counts = await tab.locator(".day b").allTextContents();
  await tab.close();
  // Drops everything but the digits, so "1,234" becomes 1234. A text without digits counts as 0.
  return counts.map((text) => Number(text.replace(/\D/g, "")));
}

/** Resolves with the steps per day that the phone has sent, today first, by the browser's time zone. */
async function sentSteps(phone: Phone, page: Page): Promise<number[]> {
  const bodies = (await phone.requests("/phone/tracker/hours")).map(({ body }) => JSON.parse(body).hours);
  return page.evaluate((uploads: { start: number; steps: number }[][]) => {
    // Keeps one value per hour. If two uploads contain the same hour, first with 500 steps and
    // then with 1,500, the later entry wins and the hour counts 1,500, not 2,000.
    const hours = new Map(uploads.flat().map(({ start, steps }) => [start, steps]));
    return Array.from({ length: 7 }, (_, back) => {
      const day = new Date();
      // `setDate` also takes numbers below 1 and moves into the month before: on 2 March, three
      // days back gives -1, which is 27 February in a year of 365 days.
      day.setDate(day.getDate() - back);
      // `toDateString` uses the browser's time zone, which is why this runs in the page and not in
      // the test's process. An hour that starts at 20:00 UTC belongs to the next day in Hong Kong,
      // but to the same day in Los Angeles.
      const own = [...hours].filter(([start]) => new Date(start).toDateString() === day.toDateString());
      return own.reduce((sum, [, steps]) => sum + steps, 0);
    });
  }, bodies);
}

/** Answers the phone's permission dialogs. */
async function allow(page: Page, questions: readonly string[]): Promise<void> {
  // The order of the names matters: each click waits for its own dialog before the loop goes on to
  // the next.
  for (const name of questions) {
    await page.getByRole("alertdialog", { name }).getByRole("button", { name: "Allow", exact: true }).click();
  }
}

// The two zones lie on opposite sides of UTC, so days counted in UTC would differ from the phone's
// days in both, but in opposite directions.
for (const timezoneId of ["Asia/Hong_Kong", "America/Los_Angeles"]) {
  test.describe(timezoneId, () => {
    test.use({ timezoneId });

    test("steps count for days in the phone's time zone, and new ones are sent when the customer returns to the app", async ({
      phone,
      page,
    }) => {
      await phone.open();
      await reachHomeScreen(page, hoSukYi);
      await openSettings(page);
      await page.getByRole("checkbox", { name: "Apple Health" }).click();
      await page.getByRole("button", { name: "Connect now" }).click();
      await allow(page, ["Health", "Motion & Fitness"]);
      await expect(page.getByRole("checkbox", { name: "Apple Health" })).toBeChecked();
      // The upload may still be under way after the box is checked, so this repeats the visit to
      // the platform's page until it shows a whole week.
      await expect.poll(async () => (await shownSteps(phone, page)).length).toBe(7);
      const before = await shownSteps(phone, page);
      expect(before).toEqual(await sentSteps(phone, page));

      await walk(page);
      // The steps were added behind the app's back. Leaving the app and returning to it is what
      // should make it send them.
      await phone.emit({ type: "appState", state: "background" });
      await phone.emit({ type: "appState", state: "active" });
      // Sets a lower limit: with 3,200 steps before, today must reach at least 4,200. The line
      // below then requires the six earlier days to be unchanged.
      await expect.poll(async () => (await shownSteps(phone, page))[0]).toBeGreaterThanOrEqual((before[0] ?? 0) + 1000);
      expect((await shownSteps(phone, page)).slice(1)).toEqual(before.slice(1));
      // A visit to the home screen may cost only these two requests to the insurer.
      expect(await phone.requests("/api/customer-state/vimo/jovGoalDisclaimer")).toHaveLength(1);
      expect(await phone.requests("/api/tracker/credentials")).toHaveLength(1);
    });
  });
}

test("a phone and a watch connect after their tutorials, and the watch on its maker's page", async ({
  phone,
  page,
}) => {
  await phone.open();
  await reachHomeScreen(page, hoSukYi);
  await customerName(page).click();
  await page.getByRole("button", { name: "Settings" }).click();
  await page.getByRole("button", { name: "Tracking Device" }).click();

  const source = (name: string) => page.getByRole("checkbox", { name });
  const connectNow = page.getByRole("button", { name: "Connect now" });
  await source("Apple Health").click();
  await connectNow.click();
  await allow(page, ["Health", "Motion & Fitness"]);
  await expect(source("Apple Health")).toBeChecked();

  await source("Fitbit").click();
  await connectNow.click();
  await page.getByRole("button", { name: "Cancel" }).click();
  // The customer has already read the tutorial, so the app skips it.
  const goOn = page.getByRole("button", { name: "Go on" });
  await expect(async () => {
    // A row ignores a second press within a second.
    await source("Fitbit").click();
    // Waits for longer than the second in which the row ignores a press. If the first press was
    // ignored, the next attempt comes late enough to count.
    await expect(goOn).toBeVisible({ timeout: 1500 });
  }).toPass();
  await goOn.click();
  const partner = await waitForPage(page, "Sign in to Fitbit");
  await partner.getByRole("link", { name: "Allow", exact: true }).click();
  await expect(source("Fitbit")).toBeChecked();
});

test("the wellness page shows the steps of a watch that the customer connects in the phone's browser", async ({
  phone,
  page,
}) => {
  await phone.open();
  await reachHomeScreen(page, hoSukYi);
  // `nth` counts from zero, so this is the second "See All" on the screen.
  await page.getByRole("button", { name: "See All" }).nth(1).click();
  await page.getByRole("tab", { name: "Wellness" }).click();
  await page.getByTestId("button-goto-service-card-item-My Wellness").click();
  const empty = await waitForPage(page, "My wellness");
  await expect(empty.getByText("There are no steps yet.")).toBeVisible();
  await empty.getByRole("button", { name: "Connect a tracker" }).click();

  const connect = async (name: string) => {
    await page.getByRole("checkbox", { name }).click();
    await page.getByRole("button", { name: "Connect now" }).click();
  };
  await connect("Apple Health");
  await allow(page, ["Health", "Motion & Fitness"]);
  await expect(page.getByRole("checkbox", { name: "Apple Health" })).toBeChecked();
  // Starts to wait for the new tab before the press that opens it. Unlike Fitbit in the test
  // above, this maker's page opens outside the app's page.
  const browser = page.waitForEvent("popup");
  await connect("Garmin");
  const tab = await browser;
  await tab.getByRole("link", { name: "Allow", exact: true }).click();
  await expect(tab.getByRole("heading", { name: "Connected" })).toBeVisible();
  await tab.close();
  // The connection was made in another tab. This plays the customer's return to the app, after
  // which the box must be checked.
  await phone.emit({ type: "appState", state: "background" });
  await phone.emit({ type: "appState", state: "active" });
  await expect(page.getByRole("checkbox", { name: "Garmin" })).toBeChecked();

  await page.getByRole("button", { name: "Continue" }).click();
  const steps = await waitForPage(page, "My wellness");
  await expect(steps.getByText("Connected watches: Garmin")).toBeVisible();
  await expect(steps.locator(".day")).toHaveCount(7);
});

test("a phone's steps never reach the account of the next customer", async ({ phone, page }) => {
  // Slow, since it signs in three times.
  test.slow();
  const appleHealth = page.getByRole("checkbox", { name: "Apple Health" });
  // Lists the account named in each upload, whoever was signed in at the time.
  const accounts = async () =>
    (await phone.requests("/phone/tracker/hours")).map(({ body }) => JSON.parse(body).userId as string);
  // Changes the customer without a restart of the app. Each step waits for the state that the next
  // one needs: signed out before the sign-in, and the new name on the screen before the settings
  // open.
  const follow = async (customer: Customer) => {
    await page.evaluate(() => globalThis.commands?.["Dispatch action"]?.("SIGN_OUT_START" as never));
    await expect(loginButton(page)).toHaveText("LOGIN / REGISTER");
    await signIn(page, customer);
    await createPasscode(page);
    await expect(customerName(page)).toHaveText(customer.profile.englishName ?? "");
    await openSettings(page);
  };
  await phone.open();
  await reachHomeScreen(page, hoSukYi);
  await openSettings(page);
  await appleHealth.click();
  await page.getByRole("button", { name: "Connect now" }).click();
  await allow(page, ["Health", "Motion & Fitness"]);
  await expect(appleHealth).toBeChecked();

  // Closes the home screen's prompts. On a busy machine, they appear before the settings open.
  await page.addLocatorHandler(page.getByRole("button", { name: "Remind me later" }), (button) => button.click());
  await follow(ngWaiKeung);
  // This customer uses a Garmin watch. The app checks its box once it has loaded the customer's account.
  await expect(page.getByRole("checkbox", { name: "Garmin" })).toBeChecked();
  // Means something only after the Garmin box is checked. Before the account has loaded, an empty
  // box would be no evidence.
  await expect(appleHealth).not.toBeChecked();
  await follow(hoSukYi);
  await expect(appleHealth).toBeChecked();
  // The set removes repeats, so the number of uploads doesn't matter, only that they all name one
  // account. Without a single upload, the set would be empty and the test would fail.
  expect(new Set(await accounts())).toEqual(new Set(["AK-0005"]));
});

test("customers can start the app and sign out if the tracker platform never responds", async ({ phone, page }) => {
  await phone.open();
  await reachHomeScreen(page, hoSukYi);
  // Looks for the word anywhere in the storage, in keys and values alike, so it doesn't depend on
  // the entry that holds it.
  const login = () => page.evaluate(() => JSON.stringify(localStorage).includes("aktivoData"));
  await expect.poll(login).toBe(true);

  // Comes before the reload, so that the app already meets the silent platform while it starts.
  const release = await phone.hold("/phone/tracker/*");
  await page.reload();
  await loginButton(page).click();
  await page.getByRole("button", { name: "I have forgotten my PIN" }).click();
  await page.getByRole("button", { name: "OK", exact: true }).click();
  await expect(loginButton(page)).toHaveText("LOGIN / REGISTER");
  // Reads the storage once, without polling: the data must be gone by the time the login button
  // appears.
  expect(await login()).toBe(false);
  // Comes after the last check, so neither the start nor the sign-out can have relied on a reply.
  release();
});

test("after Google Fit is connected, the customer can link their account in the cloud, too", async ({
  phone,
  page,
  context,
}) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page, hoSukYi);
  await openSettings(page);
  await page.getByRole("checkbox", { name: "Google Fit" }).click();
  await page.getByRole("button", { name: "Connect now" }).click();
  await page.getByRole("alertdialog").getByRole("button", { name: "Allow", exact: true }).click();
  await page.getByRole("alertdialog", { name: "Google Fit" }).getByRole("button", { name: "Continue" }).click();
  // Listens on the context, since the page opens as a new one beside the app's, and before the
  // press, so that the event isn't missed.
  const opened = context.waitForEvent("page");
  await page.getByRole("button", { name: "Link account" }).click();
  await (await opened).getByRole("link", { name: "Allow", exact: true }).click();
  // The invitation to link the account is gone, and no error is shown.
  await expect(page.getByRole("checkbox", { name: "Google Fit" })).toBeChecked();
  await expect(page.getByRole("button", { name: "Link account" })).toHaveCount(0);
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test.describe("on a small phone", () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test("the introduction's dots and buttons are in view", async ({ phone, page }) => {
    await phone.open();
    await reachHomeScreen(page);
    await phone.emit({ type: "link", url: "vivuzizersit://aktivo-onboarding/intro" });
    // Wheel events go to whatever is under the mouse, so the pointer must first rest on the
    // introduction.
    await page.getByText("Every step counts").hover();
    const button = page.getByRole("button", { name: "How the bonus works" });
    await expect(async () => {
      // Scrolls sideways by 100 pixels per attempt until the whole button is in view, as a ratio
      // of 1 demands. The short timeout below lets the next attempt follow soon.
      await page.mouse.wheel(100, 0);
      await expect(button).toBeInViewport({ ratio: 1, timeout: 500 });
    }).toPass();
  });
});
