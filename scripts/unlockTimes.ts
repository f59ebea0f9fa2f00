// Measures how long the home screen takes to open after the last digit of the PIN.
import type { Browser, Page } from "@playwright/test";
import { createPasscode, enterPasscode, loginButton, PASSCODE, signIn } from "../e2e/customer";
import { chanTaiMan } from "../sandbox/data/customers";
import { userConfiguration } from "../sandbox/data/userConfiguration";

const HOME_SCREEN = '[data-testid="button-avatar-name"]';

/**
 * Runs in the page. Resolves with the time from the next press until the home screen is drawn, in ms. This includes
 * everything that opens over it.
 */
const WAIT_FOR_HOME = `new Promise((resolve) => {
  addEventListener("click", () => {
    const pressed = performance.now();
    const look = () => {
      if (!document.querySelector('${HOME_SCREEN}')?.getBoundingClientRect().width) return requestAnimationFrame(look);
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - pressed)));
    };
    look();
  }, { capture: true, once: true });
})`;

/** Returns a configuration with the home feature alone. */
function homeAlone(address: string) {
  const configuration = userConfiguration(address, chanTaiMan);
  const { modules } = configuration.moduleConfig;
  const alone = Object.fromEntries(["system", "vimo-home-revamp"].map((name) => [name, modules[name] ?? {}]));
  return { ...configuration, moduleConfig: { ...configuration.moduleConfig, version: "home", modules: alone } };
}

/** Opens the app on a new phone and signs a customer in. */
export async function openPhone(browser: Browser, address: string, features: "all" | "home"): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: "en-HK" });
  const page = await context.newPage();
  await page.goto(`${address}/app`);
  if (features === "home") {
    const data = { route: "/api/user-config", body: homeAlone(address) };
    await page.request.post(`${address}/sandbox/faults`, { data });
  }
  await signIn(page);
  await createPasscode(page);
  // Closes these prompts, which would otherwise appear again after the next sign-in.
  for (const prompt of ["Don't miss a beat", "Faster and more secure access"]) {
    await page.getByText(prompt).waitFor();
    await page.getByRole("button", { name: "Remind me later" }).last().click();
  }
  return page;
}

/** Starts the app again, and resolves with the time in ms from the last digit to the home screen. */
export async function measureUnlock(page: Page): Promise<number> {
  await page.reload();
  await loginButton(page).click();
  await enterPasscode(page, "Login", PASSCODE.slice(0, -1));
  const time = page.evaluate<number>(WAIT_FOR_HOME);
  await page.getByRole("button", { name: PASSCODE.slice(-1), exact: true }).click();
  return time;
}
