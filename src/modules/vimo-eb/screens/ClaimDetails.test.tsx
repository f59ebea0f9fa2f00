// Tests the form of a claim, as the customer fills it in.
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { store } from "@/framework/store/storeIndex";
import { PanelHost } from "@/platform/host/PanelHost";
import { simulate } from "@/platform/simulator";
import { playFault, readSandbox } from "@/scripts/connectSandbox";
import { changeLocale } from "@/src/shared/customer/actions/languageActions";
import "@/src/shared/customer/texts";
import { addDocument, changeClaim } from "../claim/changeClaim";
import { chooseConsultationType } from "../claim/loadClaim";
import { begin, claim, prepareClaims, SERVICE } from "../claim/testClaim";
import { ClaimDetails } from "./ClaimDetails";

// Icon fonts only load through the bundler.
jest.mock("@/src/components/IconsSelector", () => ({ IconsSelector: () => null }));

const letter = { uri: "/a.jpg", fileName: "a.jpg" };

let claimId: string;

beforeEach(prepareClaims);

async function open(os: "android" | "ios" = "android"): Promise<void> {
  simulate({ device: { os } });
  claimId = await begin();
  render(
    <Provider store={store}>
      <ClaimDetails componentId="Component1" claimId={claimId} />
      <PanelHost />
    </Provider>,
  );
}

const type = (name: RegExp, text: string) =>
  fireEvent.change(screen.getByRole("textbox", { name }), { target: { value: text } });

async function diagnosesAsked(): Promise<string[]> {
  const requests = (await readSandbox("/sandbox/requests")) as { path: string }[];
  return requests.map(({ path }) => path).filter((path) => path.endsWith("/diagnoses"));
}

test("the wheel of iOS passes many consultation types, and the last one counts", async () => {
  await open("ios");
  fireEvent.click(screen.getByRole("button", { name: /Type of Consultation/ }));
  for (const value of ["Doctor", "Specialist", "Pharmacy"]) {
    fireEvent.change(screen.getByRole("listbox"), { target: { value } });
  }
  expect(claim().form.consultationType).toBeUndefined();
  fireEvent.click(screen.getByRole("button", { name: "Confirm" }));
  await waitFor(() => expect(claim().diagnosisList).not.toEqual([]));
  expect(await diagnosesAsked()).toEqual([`${SERVICE}/types/Pharmacy/diagnoses`]);
  expect(screen.getByText("Remarks: Referral Letter Is Required")).toBeTruthy();
});

test("the policy has its name in the customer's language", async () => {
  store.dispatch(changeLocale("zh"));
  await open();
  expect(screen.getByText(/^團體醫療計劃 PN\.EB012345/)).toBeTruthy();
});

test("diagnoses that don't come can be asked for again, and nothing else is lost", async () => {
  await open();
  type(/Total Bill/, "350");
  await playFault({ route: `${SERVICE}/types/*`, status: 404, times: 1 });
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
])("a bill of %j, entered over 7, counts as %j", async (entered, kept) => {
  await open();
  type(/Total Bill/, "7");
  type(/Total Bill/, entered);
  expect(claim().form.receiptAmount).toBe(kept);
});

test("who deletes a photo goes on at the box above, and not at the next photo", async () => {
  await open();
  act(() => {
    for (const name of "abcde") addDocument(claimId, "settlementAdvice", { ...letter, uri: `/${name}.jpg` });
    changeClaim(claimId, { secondClaim: "true" });
  });
  fireEvent.click(screen.getByRole("button", { name: "Delete Document\u00a01" }));
  expect(screen.getAllByRole("button", { name: /^Delete Document/ })).toHaveLength(4);
  expect(document.activeElement).toBe(screen.getByRole("button", { name: "ADD CLAIMS SETTLEMENT LETTER" }));
});

test("who claims from one insurer drops the other one's letters and amount, and keeps his receipts", async () => {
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
