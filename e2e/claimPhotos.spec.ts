// An employee claims the bill of a child's visit to the doctor. The first attempt fails, and the app restarts during
// the second.
import type { Page } from "@playwright/test";
import { hoSukYi } from "../sandbox/data/customers";
import { enterPasscode, loginButton, reachHomeScreen, waitForPage } from "./customer";
import { expect, test } from "./phone";

const RECEIPT = "src/utils/assets/images/icon_document.png";

/**
 * A string matches every button whose name contains it, in any case, and a click fails if several
 * match. Callers narrow it with a regular expression or `last()`.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });
const field = (page: Page, name: string) => page.getByRole("combobox", { name });
const bill = (page: Page) => page.getByLabel("*Total Bill Amount");

async function openPolicy(page: Page, service: string, policy = /EB067890/): Promise<void> {
  await button(page, service).click();
  await button(page, policy).click();
}

async function fillIn(page: Page): Promise<void> {
  await field(page, "Patient's Name").selectOption("Lei Hoi Ching");
  await button(page, /Date of Consultation/).click();
  await button(page, "Confirm").click();
  await field(page, "*Type of Consultation").selectOption("General practitioner");
  await field(page, "*Diagnosis").selectOption("Common cold");
  await bill(page).fill("350.50");
  await page.getByRole("radio", { name: /^No,/ }).click();
  await button(page, "NEXT").click();
}

async function addPhoto(page: Page, document: string, source: string): Promise<void> {
  await button(page, document).click();
  // The listener must exist before the click, or the event could fire unseen. The promise is
  // awaited only afterwards, since the click is what opens the chooser.
  const chooser = page.waitForEvent("filechooser");
  await page.getByText(source).click();
  await (await chooser).setFiles(RECEIPT);
}

test("a claim that fails keeps its photos, and the result of the second attempt appears after the PIN", async ({
  phone,
  page,
}) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page, hoSukYi);
  await openPolicy(page, "Make a Claim");
  await fillIn(page);
  await addPhoto(page, "*ORIGINAL RECEIPT(S)", "Take Photo...");
  // The number counts within one kind of document. The first photo of the second kind is thus also
  // number 1, and the count of buttons with this name goes from 1 to 2.
  await expect(button(page, "Delete Document\u00a01")).toHaveCount(1);
  await addPhoto(page, "DOCTOR'S REFERRAL LETTER(S)", "Choose from Library...");
  await expect(button(page, "Delete Document\u00a01")).toHaveCount(2);
  await button(page, "NEXT").click();

  await expect(page.getByText("MOP350.5")).toBeVisible();
  await expect(button(page, "SUBMIT CLAIM")).toBeDisabled();
  await button(page, "Terms and Conditions, not accepted yet").click();
  await expect(page.getByText("Terms for claims in Macau")).toBeVisible();
  await page.getByRole("switch", { name: "I agreed the Terms and Conditions" }).click();
  // `times: 1` limits the error to one request, so that the second attempt below can succeed.
  await phone.fault({ route: "POST /api/claims/outpatient", status: 500, times: 1 });
  await button(page, "SUBMIT CLAIM").click();
  await expect(page.getByText("Oops… There was a technical error.")).toBeVisible();
  // The back key must not leave this page.
  await phone.emit({ type: "back" });
  await button(page, "GO TO HOMEPAGE").click();

  // Starts a claim for another policy and leaves it at once. The first policy's claim must survive
  // this: NEXT works there without filling in anything again, and both photos are still listed.
  await openPolicy(page, "Make a Claim", /EB078901/);
  await bill(page).fill("80");
  await button(page, "Back").last().click();
  await button(page, /EB067890/).click();
  await button(page, "NEXT").click();
  await expect(button(page, "Delete Document\u00a01")).toHaveCount(2);
  await button(page, "NEXT").click();
  // The hold must be in place before the click, so that the request is still unanswered when the
  // app restarts. `release` lets it go on only after the login button is pressed.
  const release = await phone.hold("/api/claims/outpatient");
  await button(page, "SUBMIT CLAIM").click();
  await phone.restartApp();
  // Cancelled biometrics lead to the PIN screen. This has to be set before the login button is
  // pressed.
  await phone.simulate({ biometrics: { next: "cancel" } });
  await loginButton(page).click();
  release();
  await button(page, "I have forgotten my PIN").click();
  await expect(page.getByText("Claims that you haven't sent yet will be deleted.")).toBeVisible();
  // Cancelling keeps the unsent claim. Confirming would delete it, and the result expected after
  // the PIN with it.
  await button(page, "Cancel").click();
  await enterPasscode(page, "Login");
  await expect(page.getByText("Success!")).toBeVisible();
  await button(page, "GOT IT").click();

  await openPolicy(page, "My Policy");
  await button(page, "Claim History").click();
  const history = await waitForPage(page, "Your claims");
  await expect(history.getByText("Lei Hoi Ching")).toBeVisible();
  // One image for each of the two photos, so neither was lost in the failure or the restart.
  await expect(history.getByRole("img")).toHaveCount(2);
});
