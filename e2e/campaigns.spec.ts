// Offers with their own page in the app: customers take part, or ask for a call.
import type { Page } from "@playwright/test";
import { hoSukYi } from "../sandbox/data/customers";
import { heading, reachHomeScreen, waitForPage } from "./customer";
import { expect, test } from "./phone";

const button = (page: Page, name: string) => page.getByRole("button", { name, exact: true });

async function openOffer(page: Page, title: string): Promise<void> {
  await page.getByRole("tab", { name: /^My Privileges/ }).click();
  await page.getByRole("tab", { name: "Exclusive Offers" }).filter({ visible: true }).click();
  await page.getByText(title, { exact: true }).filter({ visible: true }).click();
}

test("an offer's page changes after the customer has sent its form", async ({ phone, page }) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page, hoSukYi);
  await openOffer(page, "Accident cover for sport");
  await button(page, "Take part").click();

  const form = await waitForPage(page, "Three months of accident cover");
  await form.getByLabel("Cycling").check();
  await form.getByRole("button", { name: "Take part" }).click();
  const thanks = await waitForPage(page, "You're covered");
  await thanks.getByRole("button", { name: "Back to the app" }).click();
  await expect(page.getByText("You have taken part. Your cover has begun.")).toBeVisible();
  await expect(button(page, "Take part")).toBeDisabled();
});

test("a request for a call keeps its data if it fails, and shows thanks once it's sent", async ({ phone, page }) => {
  await phone.open();
  await reachHomeScreen(page, hoSukYi);
  await openOffer(page, "Lumora for women");
  await button(page, "Call me back").click();

  const name = page.getByRole("textbox", { name: "Name, required" });
  await expect(page.getByRole("textbox", { name: "Mobile" })).toHaveValue("66234567");
  await name.focus();
  await name.blur();
  await expect(page.getByText("Please fill your name")).toBeVisible();
  await expect(button(page, "SUBMIT")).toBeDisabled();
  await name.fill("Ho Suk Yi");
  // Delays the reply by 1.5 s, since the button ignores further presses for a second.
  await phone.fault({ route: "/api/leads/*", status: 500, delay: 1500 });
  await button(page, "SUBMIT").click();
  await button(page, "OK, I will try again later.").click();
  await expect(name).toHaveValue("Ho Suk Yi");

  await phone.fault({ route: "/api/leads/*" });
  await button(page, "SUBMIT").click();
  // After a successful form, a survey asks how easy it was.
  await button(page, "Not now").click();
  await expect(heading(page, "We will contact you soon")).toBeVisible();
  await expect(page.getByText(/^Thank you Ho Suk Yi .* any time\.$/)).toBeVisible();
});
