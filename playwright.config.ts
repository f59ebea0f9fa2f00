// End-to-end tests of the built app, in a real browser.
import { defineConfig } from "@playwright/test";
import { chromium } from "./scripts/chromium";

export default defineConfig({
  testDir: "e2e",
  globalSetup: "./e2e/startApp.ts",
  fullyParallel: true,
  // The default is half of the cores, which are often idle: many tests wait for the app's timers.
  workers: "75%",
  forbidOnly: Boolean(process.env.CI),
  reporter: "list",
  // A test that only passes at the second try is listed as flaky. It needs a look, but doesn't block other changes.
  retries: 1,
  // Tests can take ten times as long while the machine builds something else. These limits don't delay tests that pass.
  timeout: 240_000,
  expect: { timeout: 30_000 },
  use: {
    baseURL: process.env.APP_ADDRESS,
    viewport: { width: 390, height: 844 },
    locale: "en-HK",
    timezoneId: "Asia/Hong_Kong",
    // No animations: while screens slide, two of them are visible, and presses can hit the wrong one.
    contextOptions: { reducedMotion: "reduce" },
    actionTimeout: 30_000,
    launchOptions: chromium(),
    trace: "retain-on-failure",
  },
});
