// Journeys through the built app in a real browser.
import { defineConfig } from "@playwright/test";
import { chromium } from "./scripts/chromium";

export default defineConfig({
  testDir: "e2e",
  globalSetup: "./e2e/startApp.ts",
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // The list still names what passed only at the second try.
  retries: process.env.CI ? 1 : 0,
  reporter: "list",
  // Most journeys begin on the home screen, whose pop-ups take their time.
  timeout: 60_000,
  expect: { timeout: 10_000 },
  use: {
    baseURL: process.env.APP_ADDRESS,
    viewport: { width: 390, height: 844 },
    locale: "en-HK",
    timezoneId: "Asia/Hong_Kong",
    // While screens slide, two of them are in view and presses go astray.
    contextOptions: { reducedMotion: "reduce" },
    actionTimeout: 10_000,
    launchOptions: chromium(),
    trace: "retain-on-failure",
  },
});
