// Customers change their contact details and their password, from a policy's page and from the My Profile tab.
import { hoSukYi, lamChiWai } from "../sandbox/data/customers";
import { enterPasscode, reachHomeScreen, signIn, waitForPage } from "./customer";
import { expect, test } from "./phone";

test("a policy's page opens the contact details, and confirms the new address afterwards", async ({ phone, page }) => {
  await phone.open();
  await reachHomeScreen(page, lamChiWai);
  await page.getByRole("button", { name: "My Policy" }).click();
  // The name is only a part of the button's text, which is enough since the match isn't exact.
  await page.getByRole("button", { name: "PN: 502-1122335" }).click();
  const policy = await waitForPage(page, "Step Ahead Critical Illness Plan");
  await policy.getByRole("button", { name: "Change contact details" }).click();
  // The PIN screen's title depends on where the customer comes from: here it's "Edit Policy Info",
  // from the My Profile tab "Change contact details".
  await enterPasscode(page, "Edit Policy Info");
  const contact = await waitForPage(page, "Your contact details");
  await contact.getByLabel("Address", { exact: true }).fill("1/F, 22 Fa Yuen Street");
  await contact.getByRole("button", { name: "Save" }).click();
  await expect(contact.getByRole("heading", { name: "Saved" })).toBeVisible();
  // `policy` and `contact` both mean whichever iframe is last at the time of use. The test presses
  // nothing to leave the contact page, so this waits until the last iframe shows the confirmation.
  await expect(policy.getByText("We'll use your new address")).toBeVisible();
});

test("the My Profile tab shows when the contact details were last changed", async ({ phone, page }) => {
  await phone.open();
  await reachHomeScreen(page, hoSukYi);
  await page.getByRole("tab", { name: "My Profile" }).click();
  // The pattern leaves the date open, so the same locator finds the text before and after the
  // change.
  const lastUpdated = page.getByText(/^Last updated on 20/);
  // Fixes the starting value. Without it, the check at the end would also pass if the date had
  // been different all along.
  await expect(lastUpdated).toHaveText("Last updated on 2026/03/18");
  await page.getByRole("button", { name: "Change contact details" }).click();
  await page.getByRole("button", { name: "OK" }).click();
  await enterPasscode(page, "Change contact details");
  const contact = await waitForPage(page, "Your contact details");
  await contact.getByLabel("Mobile number").fill("66200300");
  await contact.getByRole("button", { name: "Save" }).click();
  // Compares with the old date instead of today's, so the result doesn't depend on the day of the
  // run. The text needn't be visible, only attached, so the contact page may still cover it.
  await expect(lastUpdated).not.toHaveText("Last updated on 2026/03/18");
});

test("after a change of password, the customer must sign in again when they leave the page", async ({
  phone,
  page,
}) => {
  await phone.open();
  await reachHomeScreen(page, hoSukYi);
  await page.getByRole("tab", { name: "My Profile" }).click();
  await page.getByRole("button", { name: "Change password" }).click();
  await enterPasscode(page, "Change password");
  const password = await waitForPage(page, "Change your password");
  await password.getByLabel("New password").fill("a-better-one");
  await password.getByRole("button", { name: "Save" }).click();
  // Proves that the password is saved before the customer leaves. The button itself stays unused,
  // since the test is about leaving with Back.
  await expect(password.getByRole("button", { name: "Log out now" })).toBeVisible();

  // Screens below the top one can have a Back button too, and `last()` takes the one that comes
  // last in the document.
  await page.getByRole("button", { name: "Back" }).last().click();
  await expect(page.getByText("Please log in again")).toBeVisible();
  await page.getByRole("button", { name: "Log in again" }).click();
  // The copy changes only the password and leaves the shared sample customer as it is for other
  // tests.
  await signIn(page, { ...hoSukYi, password: "a-better-one" });
  // The customer has to create a PIN again, as after a first login, instead of entering the
  // earlier one.
  await expect(page.getByRole("heading", { name: "Create PIN" })).toBeVisible();
});
