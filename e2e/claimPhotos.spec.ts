// The photos of a claim, from the phone's album to the insurer, who doesn't take them at once.
import type { Page } from "@playwright/test";
import { hoSukYi } from "../sandbox/data/customers";
import { reachHomeScreen } from "./customer";
import { expect, type Phone, test } from "./phone";

const ACTIONS = "app/vimo-eb/actions/claimActions";
const RECEIPT = "src/utils/assets/images/icon_document.png";

const dispatch = (page: Page, type: string, payload: object) =>
  page.evaluate(([name, json]) => globalThis.commands?.["Dispatch action"]?.(name, json), [
    `${ACTIONS}/${type}`,
    JSON.stringify(payload),
  ] as const);

const policy = { id: "EB067890-0042", policyNumber: "EB067890", certificateNumber: "0042", companyCode: "5" };

/** As the first step leaves it. */
async function fillIn(page: Page): Promise<void> {
  const form = {
    policy: policy.id,
    companyCode: "5",
    patientId: "004201",
    patientName: "Lei Hoi Ching",
    consultationDate: "2026-12-20T04:00:00.000Z",
    consultationType: "Doctor",
    diagnosisCode: "J00",
    diagnosisName: "Common cold-感冒",
    receiptAmount: "350.50",
    secondClaim: "false",
  };
  await dispatch(page, "INIT_CLAIM_STATE", { id: "claim", policy, form });
  await dispatch(page, "FETCH_EB_CLAIM_INIT_FORM_SUCCESS", {
    maxClaimAmount: 3000,
    policies: [{ id: policy.id, policyNo: "EB067890", certificateNo: "0042", insureds: [{ id: "004201" }] }],
    consultationType: [{ id: "Doctor", value: "GP", desc: { en: "General practitioner", zh: "普通科醫生" } }],
  });
}

const openStep = (phone: Phone, name: string) => phone.emit({ type: "link", url: `vivuzizersit://vimo-eb/${name}` });
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });
const terms = (page: Page) => page.getByRole("switch", { name: "I agreed the Terms and Conditions" }).last();

test("a claim with a photo fails, and is sent again from what was kept", async ({ phone, page }) => {
  await phone.open({ os: "android" });
  await reachHomeScreen(page, hoSukYi);
  await fillIn(page);
  await openStep(phone, "makeNewClaimUpload");

  await button(page, "*ORIGINAL RECEIPT(S)").click();
  const chooser = page.waitForEvent("filechooser");
  await page.getByText("Choose from Library...").click();
  await (await chooser).setFiles(RECEIPT);
  await expect(page.getByText("Document\u00a01")).toBeVisible();
  await button(page, "NEXT").click();

  await expect(page.getByText("MOP350.5")).toBeVisible();
  await expect(button(page, "SUBMIT CLAIM")).toBeDisabled();
  await terms(page).click();
  await expect(page.getByText("Terms for claims in Macau")).toBeVisible();
  await terms(page).click();
  await phone.fault({ route: "POST /api/claims/outpatient", status: 500, times: 1 });
  await button(page, "SUBMIT CLAIM").click();
  await expect(page.getByText("Oops… There was a technical error.")).toBeVisible();
  // There's no way back from here.
  await phone.emit({ type: "back" });
  await button(page, "GO TO HOMEPAGE").click();
  await expect(page.getByText("Oops… There was a technical error.")).toHaveCount(0);

  await openStep(phone, "makeNewClaimReview");
  await button(page, "SUBMIT CLAIM").click();
  await expect(page.getByText("Success!")).toBeVisible();
  const claims = await phone.requests("/api/claims/outpatient");
  expect(claims.map(({ body }) => body.includes("receipt01."))).toEqual([true, true]);
});
