// The framework for all features, tested with the sample screens.
import type { Page } from "@playwright/test";
import type { ModuleConfig } from "../sandbox/data/configuration";
import type { Fault } from "../sandbox/faults";
import { expect, test } from "./phone";

const SERVICE = "/api/app-info";

/** Waits until the previous screen is gone, since it may have a button with the same name. */
async function press(page: Page, name: string, role: "button" | "tab" = "button"): Promise<void> {
  const button = page.getByRole(role, { name, exact: true });
  // The expectation is retried until a single match is left. A click alone would fail at once
  // while two screens have the button.
  await expect(button).toHaveCount(1);
  await button.click();
}
const title = (page: Page, text: string) => page.getByRole("heading", { name: text, exact: true });

// Uses `page` directly and not `phone`: the app runs in an iframe here, and the controls are
// outside it. Hence `app` for what the customer sees, and `page` for the controls.
test("the desktop page shows the app in a phone frame, and its controls simulate the phone", async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto("/?configuration=samples");
  const app = page.frameLocator("iframe");
  // Waits for the first screen before it restarts the app, so that the restart meets a running
  // app. It's needed again after the change of system, which loads the app anew.
  const start = async () => {
    await expect(app.getByTestId("button-enquire")).toBeVisible();
    await page.getByRole("button", { name: "Restart app" }).click();
    await expect(app.getByText("Welcome to Vimo")).toBeVisible();
  };
  await start();
  await page.getByLabel("Link from outside").fill("vivuzizersit://sample/detail");
  await page.getByRole("button", { name: "Open link" }).click();
  await expect(app.getByRole("heading", { name: "Step 1" })).toBeVisible();
  // The choice of a message must not restart the app, unlike the choices above it.
  await page.getByLabel("Message").selectOption("A reminder");
  await expect(page.getByLabel("Message")).toHaveValue("A reminder");
  await expect(app.getByRole("heading", { name: "Step 1" })).toBeVisible();
  await page.getByLabel("System").selectOption("Android");
  await start();
  await page.getByRole("button", { name: "Back key" }).click();
  await expect(app.getByText("Press back again to exit Vimo by JOV")).toBeVisible();
});

test("screens, modals, overlays and links open and close", async ({ phone, page }) => {
  await phone.openSamples();
  await press(page, "Open the next screen");
  // Both screens have a button of this name, so `press` first waits until only the new one is
  // left. Two steps forward need two steps back.
  await press(page, "Open the next screen");
  await expect(title(page, "Step 2")).toBeVisible();
  await press(page, "Back");
  await expect(title(page, "Step 1")).toBeVisible();
  await press(page, "Back");

  // The modal has its own history: Back leads from Step 1 to "New claim", and only Close leaves
  // the modal.
  await press(page, "Start a claim");
  await press(page, "Open the next screen");
  await expect(title(page, "Step 1")).toBeVisible();
  await press(page, "Back");
  await expect(title(page, "New claim")).toBeVisible();
  await press(page, "Close");

  await press(page, "Show a notice");
  await expect(page.getByRole("dialog")).toBeVisible();
  await press(page, "Close");
  await expect(page.getByRole("dialog")).toHaveCount(0);

  await press(page, "Follow a link");
  await expect(title(page, "Step 1")).toBeVisible();
});

test("each tab keeps its screens", async ({ phone, page }) => {
  await phone.openSamples();
  // This tab exists only for a customer who has signed in.
  await expect(page.getByRole("tab", { name: "My cover" })).toHaveCount(0);
  await press(page, "Sign in");
  await press(page, "My cover", "tab");
  await press(page, "Home insurance");
  await press(page, "Settings", "tab");
  await expect(title(page, "Settings")).toBeVisible();

  // The first press returns to the screen that was left open in this tab. The second, with the tab
  // already active, goes back to the tab's first screen.
  await press(page, "My cover", "tab");
  await expect(title(page, "Home insurance")).toBeVisible();
  await press(page, "My cover", "tab");
  await expect(title(page, "My cover")).toBeVisible();

  await press(page, "Home", "tab");
  await press(page, "Open a screen without tabs");
  await expect(title(page, "No tabs here")).toBeVisible();
  // Tabs belong to the screen and not to the history: this one hides them, and the next one opened
  // from it shows them again.
  await expect(page.getByRole("tab")).toHaveCount(0);
  await press(page, "Open the next screen");
  await expect(page.getByRole("tab", { name: "My cover" })).toHaveCount(1);
});

test("language and sign-in survive a reload, and are stored encrypted", async ({ phone, page, context }) => {
  await phone.openSamples();
  await press(page, "Sign in");
  await press(page, "繁體");
  await expect(page.getByText("大文，您好")).toBeVisible();
  // The app saves with a short delay.
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage).length)).toBeGreaterThan(500);
  await page.reload();
  await phone.startSamples();
  await expect(page.getByText("大文，您好")).toBeVisible();

  // `indexedDB: true` adds the databases to the cookies and the local storage, so that the search
  // covers each of these places.
  const stored = JSON.stringify(await context.storageState({ indexedDB: true }));
  // Values and names of properties alike: a name such as "expiresIn" would betray readable JSON
  // even if the values in it were different.
  for (const secret of ["JOV1000001", "sample-refresh-token", "expiresIn", "vimo-profile"]) {
    expect(stored).not.toContain(secret);
  }
});

test("after five minutes without a touch, the app closes all screens and starts again without tabs", async ({
  phone,
  page,
}) => {
  // The clock must be replaced before the app loads, so that the app's timers run on the simulated
  // time.
  await page.clock.install();
  await phone.openSamples();
  await press(page, "Sign in");
  await press(page, "Start a claim");
  // Three minutes, a touch, and three more make six in all, but only three since the touch. The
  // claim must therefore still be open, which shows that a touch starts the count anew.
  await page.clock.fastForward("03:00");
  await page.mouse.move(200, 500);
  await page.mouse.down();
  await page.mouse.move(200, 300, { steps: 5 });
  await page.mouse.up();
  await page.clock.fastForward("03:00");
  await expect(title(page, "New claim")).toBeVisible();

  // Now 8:01 minutes have passed since the touch, more than the five allowed.
  await page.clock.fastForward("05:01");
  await expect(title(page, "Home")).toBeVisible();
  await expect(title(page, "New claim")).toHaveCount(0);
  // The customer was signed in before, so the missing tabs show that the app has gone back to its
  // state before the login.
  await expect(page.getByRole("tab")).toHaveCount(0);
});

test("Android: the back key closes a screen, and the app only if it's pressed twice", async ({ phone, page }) => {
  // Counts the recorded calls of `exitApp`. The list can hold other calls of the back key's
  // module, hence the filter.
  const exits = async () => (await phone.calls("back")).filter(({ name }) => name === "exitApp").length;
  await phone.openSamples({ os: "android" });
  await press(page, "Open the next screen");
  await expect(title(page, "Step 1")).toBeVisible();
  await phone.emit({ type: "back" });
  await expect(title(page, "Home")).toBeVisible();

  await phone.emit({ type: "back" });
  await expect(page.getByText("Press back again to exit Vimo by JOV")).toBeVisible();
  // The first press on the home screen shows only the hint.
  expect(await exits()).toBe(0);
  // The second press counts only within three seconds. A busy machine may need another try.
  await expect(async () => {
    // Each try presses once more. If a press comes too late to count as the second, it can serve
    // as the first for the next try.
    await phone.emit({ type: "back" });
    expect(await exits()).toBe(1);
  }).toPass();
});

/**
 * Each key completes a test's title. The route is left out because the loop below adds the same
 * one to each fault.
 */
const failedStarts: Record<string, Omit<Fault, "route">> = {
  "an error": { status: 500 },
  "an HTML page": { body: "<h1>Sorry</h1>" },
  "an empty object": { body: {} },
  "no reply in time": { delay: 60_000 },
};
/**
 * `Object.assign` replaces whole properties and doesn't merge them, so `modules: {}` really leaves
 * no module, and the second entry leaves only `sample`.
 */
const uselessConfigurations: Record<string, Partial<ModuleConfig>> = {
  "no modules": { modules: {} },
  "a start screen that doesn't exist": { entryPoint: { module: "sample", screen: "gone" }, modules: { sample: {} } },
};

/**
 * `mend` runs once the error is on screen and before the retry. Any earlier, the first start could
 * succeed and show no error.
 */
async function expectFailureAndRetry(page: Page, mend: () => Promise<void>): Promise<void> {
  await expect(page.getByText("Sorry! There was a network issue.")).toBeVisible();
  await mend();
  await press(page, "重試 Retry");
  await expect(page.getByText("Welcome to Vimo")).toBeVisible();
}

for (const [reply, fault] of Object.entries(failedStarts)) {
  test(`the start can be retried after ${reply} from the configuration service`, async ({ phone, page }) => {
    await page.clock.install();
    await phone.fault({ route: SERVICE, ...fault });
    // Registered before the app opens, since a request sent earlier wouldn't be noticed.
    const request = page.waitForRequest(`**${SERVICE}*`);
    await phone.openSamples();
    await request;
    // The request must be on its way before the clock jumps, or the app's time limit wouldn't be
    // running yet. The reply is 60 seconds away, so after 11 simulated seconds the app must have
    // given up by itself.
    if (fault.delay) await page.clock.fastForward("00:11");
    // With a route alone, the fault has no status, body or delay, and the retry gets a usable
    // reply.
    await expectFailureAndRetry(page, () => phone.fault({ route: SERVICE }));
  });
}

for (const [what, change] of Object.entries(uselessConfigurations)) {
  test(`the start can be retried after a configuration with ${what}`, async ({ phone, page }) => {
    // The change has to be in place before the app opens and asks for its configuration.
    await phone.configure((config) => Object.assign(config, change), "samples");
    await phone.openSamples();
    // The service doesn't fail here, its configuration is useless. The retry can work only because
    // this call also lifts the one set by `configure`.
    await expectFailureAndRetry(page, () => phone.fault({ route: SERVICE }));
  });
}

test("a feature that fails doesn't affect the others", async ({ phone, page }) => {
  await phone.configure((config) => {
    // The failing modules are listed before the working ones, so a start that stopped at the first
    // failure would never reach the sample screens.
    config.modules = { "sample-broken": {}, "sample-failing-workflow": {}, ...config.modules };
  }, "samples");
  await phone.openSamples();
  // The sample feature must not only appear but also respond, so the test opens a screen of it.
  await press(page, "Open the next screen");
  await expect(title(page, "Step 1")).toBeVisible();
});
