// Journeys through the built app in a real browser.
import { defineConfig } from "@playwright/test";
import { chromium } from "./scripts/chromium";

export default defineConfig({
  testDir: "e2e",
  globalSetup: "./e2e/startApp.ts",
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: "list",
  // One that passes at its second try is listed as flaky. Somebody has to look at it, but others' work still lands.
  retries: 1,
  // On a machine that builds something beside it, all takes ten times as long. What works doesn't wait for these.
  timeout: 240_000,
  expect: { timeout: 30_000 },
  use: {
    baseURL: process.env.APP_ADDRESS,
    viewport: { width: 390, height: 844 },
    locale: "en-HK",
    timezoneId: "Asia/Hong_Kong",
    // While screens slide, two of them are in view and presses go astray.
    contextOptions: { reducedMotion: "reduce" },
    actionTimeout: 30_000,
    launchOptions: chromium(),
    trace: "retain-on-failure",
  },
});
