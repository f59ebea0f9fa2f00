/*
 * Walks through pop-ups, the contact reminder and a screen of tools, and saves a screenshot at
 * each stop. That walk has no expectations, so it fails only if a step can't be carried out; its
 * results are the pictures and the printed log. It runs on iOS in full and on Android in Chinese
 * on a small screen, where it ends after the tools' pictures. A separate test opens a policy three
 * times and does check that the reminder stays away on the third visit.
 */
import type { Page } from "@playwright/test";
import { putOffReminder, reachHomeScreen } from "./customer";
import { expect, test } from "./phone";

/**
 * The path is handed over as an argument because the function runs in the page, where the test's
 * variables don't exist. If the command isn't there, nothing happens and no error is raised.
 */
const follow = (page: Page, link: string) =>
  page.evaluate((path) => globalThis.commands?.["Mobile Open Deeplink"]?.(path as never), link);
for (const os of ["ios", "android"]) {
  test(`shots ${os}`, async ({ phone, page }) => {
    // The fixed pauses add up: the 18 tools of the iOS run alone wait 18 × 1.2 s = 21.6 s, before
    // a single dialog is closed.
    test.setTimeout(240_000);
    await phone.open({ os, configuration: "testers" });
    await phone.simulate({ biometrics: { next: "cancel" } });
    await reachHomeScreen(page);
    // The pause lets animations end. The system is part of the file name, as in
    // `b16b-ios-pin.png`, so the two runs don't overwrite each other's pictures.
    const shot = async (name: string) => {
      await page.waitForTimeout(1200);
      await page.screenshot({ path: `/tmp/w/b16b-${os}-${name}.png` });
    };
    const isZh = os === "android";
    if (isZh) {
      await page.evaluate(() =>
        globalThis.commands?.["Dispatch action"]?.("USER_CHANGE_LOCALE" as never, "zh" as never),
      );
      await page.waitForTimeout(5000);
      await page.setViewportSize({ width: 320, height: 640 });
    }
    for (const id of ["insuredLoginInvitation", "eRegistrationHomePopup", "profileUpdateReminderPopup"]) {
      await follow(page, `vimo-modal-popup?templateId=${id}`);
      await shot(id);
      await page.getByRole("button").last().click();
      await page.waitForTimeout(2500);
    }
    await follow(page, "vimo-customer-profile/change-contact");
    await shot("reminder");
    await page
      .getByRole("button", { name: isZh ? "確定" : "OK" })
      .last()
      .click();
    await shot("pin");
    await phone.emit({ type: "back" });
    // A missing button must not end the run, since the back key may already have closed the
    // screen. The failed press is therefore ignored.
    await page
      .getByRole("button", { name: isZh ? /關閉|Close/ : "Close" })
      .last()
      .click()
      .catch(() => undefined);
    await follow(page, "vimo-profile/profile");
    await page.waitForTimeout(1500);
    const tool = (name: string) => page.getByText(name, { exact: true });
    await tool("GET SMFC Content").scrollIntoViewIfNeeded();
    await shot("tools1");
    await page.getByPlaceholder("Linking.openURL").scrollIntoViewIfNeeded();
    await shot("tools2");
    if (isZh) return;
    const log: string[] = [];
    const dialog = page.getByRole("alertdialog").or(page.getByRole("dialog"));
    // Some names come twice on purpose: the state is read, cleared and read again, so the log
    // shows it before and after.
    for (const name of [
      "GET SMFC Content",
      "Copy SFMC Raw Message Log",
      "Copy SFMC SDK State",
      "Can open Dr Go",
      "Open Dr Go",
      "Get Current Feature Clicked State",
      "Clear Feature Clicked State",
      "Get Current Feature Clicked State",
      "Get Current TNC Disclaimer State",
      "Clear TNC Disclaimer State",
      "Get Current TNC Disclaimer State",
      "Get Current Registration TNC State",
      "Clear Registration TNC State",
      "Clear Vaccination TNC State",
      "Get Current Registration TNC State",
      "Reset Requested OS Notificartion State",
      "Reset Requested OS BioAuth State",
      "Qualtrics - poc-notification Intercept",
    ]) {
      await tool(name).last().click();
      await page.waitForTimeout(1200);
      // Closing one dialog may bring up the next. The limit of four keeps a dialog that returns
      // each time from looping forever.
      for (let i = 0; i < 4 && (await dialog.count()) > 0; i += 1) {
        log.push(`${name}: ${await dialog.last().innerText()}`.replaceAll("\n", " | ").slice(0, 300));
        await dialog.last().getByRole("button").last().click();
        await page.waitForTimeout(1100);
      }
      // Notes tools that showed no dialog. Equal names never follow each other directly, and each
      // tool leaves at least one line, so a last line with this name must come from this round.
      if (!log.at(-1)?.startsWith(name)) log.push(`${name}: -`);
    }
    console.log(log.join("\n"));
    console.log(JSON.stringify((await phone.calls("clipboard")).slice(-3)).slice(0, 400));
    for (const name of ["Share - Message", "Share - Message + Image", "Open Modal"]) {
      await tool(name).click();
      // Drops everything but letters, digits and underscores: "Share - Message + Image" becomes
      // `tool-ShareMessageImage`.
      await shot(`tool-${name.replaceAll(/\W/g, "")}`);
      // Without a share call so far, `at(-1)` and `JSON.stringify` both give `undefined`, which
      // the `?.` lets through. "Open Modal" prints the last call again unless it shares something
      // itself.
      console.log(name, JSON.stringify((await phone.calls("share")).at(-1))?.slice(0, 300));
      if (name === "Open Modal") await page.getByRole("button", { name: "REQUEST ACCESS" }).click();
      await page.waitForTimeout(1100);
    }
    await tool("Go Top Up Journey First EB Account").click();
    await shot("topup");
    await page.getByRole("button", { name: "Back" }).last().click();
    await page.waitForTimeout(1200);
    await page.getByPlaceholder("Deeplink without scheme").fill("system/supportScreen");
    await tool("Open Deeplink").click();
    await shot("deeplink");
    await page
      .getByRole("button", { name: "Back" })
      .last()
      .click()
      .catch(() => undefined);
    await page.waitForTimeout(1200);
    await tool("Reload Post Login").click();
    await page.waitForTimeout(8000);
    await shot("reloaded");
  });
}
test("reminder on group policy", async ({ phone, page }) => {
  test.setTimeout(240_000);
  await phone.open({ os: "ios" });
  await reachHomeScreen(page);
  // The reminder is put off on visits 1 and 2 and must not come on visit 3. Each round ends with
  // two steps back, because the next one starts from "My Policy" again.
  for (const times of [1, 2, 3]) {
    await page.getByRole("button", { name: "My Policy" }).click();
    await page.getByRole("button", { name: /EB012345/ }).click();
    if (times < 3) await putOffReminder(page);
    else {
      // A count of zero passes immediately, even if the reminder is about to appear. The pause
      // gives it time to do so.
      await page.waitForTimeout(4000);
      await expect(page.getByText("Are your details still right?")).toHaveCount(0);
    }
    await page.waitForTimeout(1500);
    await page.getByRole("button", { name: "Back", exact: true }).last().click();
    await page.waitForTimeout(1500);
    await page.getByRole("button", { name: "Back", exact: true }).last().click();
    await page.waitForTimeout(1500);
  }
});
