// The app in the browser of another device: without https, and at an address that isn't localhost.
import { chromium } from "../scripts/chromium";
import { customerName, enterPasscode, loginButton, reachHomeScreen } from "./customer";
import { expect, test } from "./phone";

const options = chromium();
const HOST = "developers-machine.test";

test.use({
  baseURL: process.env.APP_ADDRESS?.replace("localhost", HOST),
  launchOptions: { ...options, args: [...(options.args ?? []), `--host-resolver-rules=MAP ${HOST} 127.0.0.1`] },
});

test("without https, a customer can sign in, and unlock the app with the PIN after a reload", async ({
  phone,
  page,
}) => {
  await phone.open();
  await reachHomeScreen(page);
  await expect(customerName(page)).toBeVisible();

  await phone.open();
  await loginButton(page).click();
  await enterPasscode(page, "Login");
  await expect(customerName(page)).toBeVisible();
});
