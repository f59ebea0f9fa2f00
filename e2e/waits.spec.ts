// A press that takes long to open its page. The customer leaves in the meantime.
import type { Page } from "@playwright/test";
import { closeSheet, heading, reachHomeScreen } from "./customer";
import { expect, type Phone, test } from "./phone";

const PARTNERS = "/api/partner-services/";
const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).filter({ visible: true });

const ways: [how: string, os: string, leave: (page: Page, phone: Phone) => Promise<void>][] = [
  ["with the back button", "ios", (page) => button(page, "Back").last().click()],
  ["with the back key", "android", (_page, phone) => phone.emit({ type: "back" })],
];

for (const [how, os, leave] of ways) {
  test(`a partner's page doesn't open after the customer has cancelled ${how}`, async ({ phone, page }) => {
    await phone.open({ os });
    await reachHomeScreen(page);
    await closeSheet(page);
    await button(page, "Mind Health").click();
    await page.getByRole("button", { name: "TheraTalk" }).filter({ visible: true }).click();
    const release = await phone.hold(PARTNERS);
    await button(page, "FIND A COUNSELLOR").click();
    await expect(page.getByRole("progressbar")).toBeVisible();
    await leave(page, phone);
    await expect(page.getByRole("progressbar")).toHaveCount(0);

    const reply = page.waitForResponse((response) => response.url().includes(PARTNERS));
    release();
    await reply;
    // The button ignores a second press within two seconds, and a busy machine may need longer to open the partner's
    // page.
    await expect(async () => {
      const find = button(page, "FIND A COUNSELLOR");
      if (await find.isVisible()) await find.click({ timeout: 1000 });
      await expect(heading(page, "Your counsellor")).toBeVisible({ timeout: 1000 });
    }).toPass();
    // One step back is enough: the partner's page must have opened only once.
    await button(page, "Back").last().click();
    await expect(button(page, "FIND A COUNSELLOR")).toBeVisible();
  });
}
