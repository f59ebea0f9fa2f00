// Tests the form of a claim, as the customer fills it in.
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { store } from "@/framework/store/storeIndex";
import { PanelHost } from "@/platform/host/PanelHost";
import { simulate } from "@/platform/simulator";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { changeLocale } from "@/src/shared/customer/actions/languageActions";
import "@/src/shared/customer/texts";
import { addDocument, changeClaim } from "../claim/changeClaim";
import { chooseConsultationType } from "../claim/loadClaim";
import { beginClaim, claim, prepareClaims, SERVICE } from "../claim/testClaim";
import { ClaimDetails } from "./ClaimDetails";

// Icon fonts only load through the bundler.
jest.mock("@/src/components/IconsSelector", () => ({ IconsSelector: () => null }));

const letter = { uri: "/a.jpg", fileName: "a.jpg" };

let claimId: string;

beforeEach(prepareClaims);

async function open(os: "android" | "ios" = "android"): Promise<void> {
  simulate({ device: { os } });
  claimId = await beginClaim();
  render(
    <Provider store={store}>
      <ClaimDetails componentId="Component1" claimId={claimId} />
      <PanelHost />
    </Provider>,
  );
}

const type = (name: RegExp, text: string) =>
  fireEvent.change(screen.getByRole("textbox", { name }), { target: { value: text } });

async function diagnosisRequests(): Promise<string[]> {
  const requests = (await readSandbox("/sandbox/requests")) as { path: string }[];
  return requests.map(({ path }) => path).filter((path) => path.endsWith("/diagnoses"));
}

test("iOS: the picker passes many consultation types, and only the confirmed one counts", async () => {
  await open("ios");
  fireEvent.click(screen.getByRole("button", { name: /Type of Consultation/ }));
  for (const value of ["Doctor", "Specialist", "Pharmacy"]) {
    fireEvent.change(screen.getByRole("listbox"), { target: { value } });
  }
  expect(claim().form.consultationType).toBeUndefined();
  fireEvent.click(screen.getByRole("button", { name: "Confirm" }));
  await waitFor(() => expect(claim().diagnosisList).not.toEqual([]));
  expect(await diagnosisRequests()).toEqual([`${SERVICE}/types/Pharmacy/diagnoses`]);
  expect(screen.getByText("Remarks: Referral Letter Is Required")).toBeTruthy();
});

test("the policy's name is in the customer's language", async () => {
  store.dispatch(changeLocale("zh"));
  await open();
  expect(screen.getByText(/^團體醫療計劃 PN\.EB012345/)).toBeTruthy();
});

test("diagnoses that fail to load can be loaded again, and the form keeps its entries", async () => {
  await open();
  type(/Total Bill/, "350");
  await simulateFault({ route: `${SERVICE}/types/*`, status: 404, times: 1 });
  await act(async () => chooseConsultationType(claimId, "Doctor"));
  fireEvent.click(await screen.findByRole("button", { name: /Network error/ }));
  await screen.findByRole("option", { name: "Influenza" });
  expect(claim().form).toMatchObject({ receiptAmount: "350", consultationType: "Doctor" });
});

test.each([
  ["1,5", "15"],
  ["12.34", "12.34"],
  ["12.345", "7"],
  [".", "7"],
  ["", ""],
])("entering %j in place of a bill of 7 gives %j", async (entered, kept) => {
  await open();
  type(/Total Bill/, "7");
  type(/Total Bill/, entered);
  expect(claim().form.receiptAmount).toBe(kept);
});

test("after a photo is deleted, the focus is on the box above, not on the next photo", async () => {
  await open();
  act(() => {
    for (const name of "abcde") addDocument(claimId, "settlementAdvice", { ...letter, uri: `/${name}.jpg` });
    changeClaim(claimId, { secondClaim: "true" });
  });
  fireEvent.click(screen.getByRole("button", { name: "Delete Document\u00a01" }));
  expect(screen.getAllByRole("button", { name: /^Delete Document/ })).toHaveLength(4);
  expect(document.activeElement).toBe(screen.getByRole("button", { name: "ADD CLAIMS SETTLEMENT LETTER" }));
});

test("without another insurer, its letters and amount are removed, and the receipts stay", async () => {
  await open();
  act(() => {
    addDocument(claimId, "receipt", letter);
    addDocument(claimId, "settlementAdvice", letter);
    changeClaim(claimId, { secondClaim: "true", secondClaimAmount: "5" });
  });
  fireEvent.click(screen.getByRole("radio", { name: /^No, / }));
  const { files, secondClaim, secondClaimAmount } = claim().form;
  expect([files, secondClaim, secondClaimAmount]).toEqual([{ receipt: [letter] }, "false", undefined]);
});
