// Tests claims from the first entry until the insurer has received them, and everything that can go wrong meanwhile.
import dayjs from "dayjs";
import { SIGN_OUT } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { requestToken } from "@/net/auth/requestToken";
import { calls, simulate } from "@/platform/simulator";
import { exists, remove, writeText } from "@/platform/storage/files";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { newSignInCodes } from "@/scripts/requestHelpers";
import { changeLocale } from "@/src/shared/customer/actions/languageActions";
import type { DocumentCategory, EBClaimForm } from "@/src/shared/policies/group/claimTypes";
import { fetchEBClaimSubmitFailure, initClaimState } from "../actions/claimActions";
import { addDocument, changeClaim, removeDocument } from "./changeClaim";
import { isFormLoaded } from "./claimRules";
import { deleteClaim } from "./deleteClaim";
import { deleteOldClaims } from "./deleteOldClaims";
import { chooseConsultationType, loadClaimForm } from "./loadClaim";
import { photoFolder } from "./photoFiles";
import { sendClaim } from "./sendClaim";
import { beginClaim, claim, hasUnsentClaim, OTHER_POLICY, POLICY, prepareClaims, SERVICE, until } from "./testClaim";

let id: string;

beforeEach(async () => {
  await prepareClaims();
  id = await beginClaim();
});

/** In the phone's time zone. In UTC it may still be the day before. */
const midnight = dayjs().startOf("day");

const photo = (name: string) => `${photoFolder(id)}/${name}`;

async function addPhotos(category: DocumentCategory, ...names: string[]): Promise<void> {
  for (const name of names) {
    await writeText(photo(name), name);
    addDocument(id, category, { uri: photo(name), fileName: name });
  }
}

function fillIn(change: EBClaimForm = {}): void {
  chooseConsultationType(id, "Doctor");
  changeClaim(id, { consultationDate: midnight.toISOString(), diagnosisCode: "J00", receiptAmount: "150.50" });
  changeClaim(id, { secondClaim: "false", agreed: true, ...change });
}

interface Arrived {
  path: string;
  method: string;
  body: string;
  headers: Record<string, string>;
}

/**
 * Resolves with what the insurer has received for each claim: its data, the names of its photos, and the message's id.
 */
async function arrived() {
  const requests = (await readSandbox("/sandbox/requests")) as Arrived[];
  return requests
    .filter(({ path, method }) => path === SERVICE && method === "POST")
    .map(({ body, headers }) => {
      const { claimMetadata, claimImage = [] } = JSON.parse(body);
      return {
        metadata: JSON.parse(claimMetadata),
        photos: [claimImage].flat().map(({ fileName }: { fileName: string }) => fileName) as string[],
        messageId: headers["x-jovhk-msgid"],
      };
    });
}

describe("the insurer gets", () => {
  test("all data of the claim", async () => {
    fillIn();
    await addPhotos("receipt", "a.jpg");
    await sendClaim({ id, policy: POLICY });
    expect((await arrived())[0]).toEqual({
      metadata: {
        receiptAmount: 150.5,
        secondClaimAmount: 0,
        submittedAmount: 150.5,
        receiptAmountNoRelevantFee: 0,
        claimType: "Clinical",
        policyNumber: "EB012345",
        certificateNumber: "0001",
        dependentNumber: "00",
        totalClaimedAmount: 150.5,
        consultationDate: midnight.format("YYYYMMDD"),
        patientName: "Chan Tai Man",
        consultationType: ["GP"],
        maternityFlag: "N",
        otherInsurerFlag: "N",
        diagnosisCode: ["J00"],
        diagnoisOthers: "",
        referralLetterFlag: "N",
        additionalDocumentsFlag: "N",
        herbalistPrescriptionFlag: "N",
        receiptFlag: "Y",
        locale: "EN",
      },
      photos: ["receipt01.jpg"],
      messageId: expect.any(String),
    });
  });

  test.each<[what: string, change: () => unknown, expected: object]>([
    [
      "the amount that another insurer has paid",
      () => changeClaim(id, { secondClaim: "true", secondClaimAmount: "20.25" }),
      { otherInsurerFlag: "Y", secondClaimAmount: 20.25 },
    ],
    [
      "the consultation type after a change of language",
      () => store.dispatch(changeLocale({ lang: "zh" })),
      { consultationType: ["GP"], locale: "ZH" },
    ],
    [
      "no letter that the customer has removed",
      async () => {
        await addPhotos("referral", "a.jpg");
        removeDocument(id, "referral", { uri: photo("a.jpg") });
      },
      { referralLetterFlag: "N" },
    ],
    [
      "a diagnosis in the customer's own words",
      () => changeClaim(id, { otherDiagnosis: 'a "b"' }),
      { diagnoisOthers: 'a "b"' },
    ],
  ])("%s", async (_what, change, expected) => {
    fillIn();
    await change();
    await sendClaim({ id, policy: POLICY });
    expect((await arrived())[0]?.metadata).toMatchObject(expected);
  });

  test("photos with continuous numbers, in the order of their categories", async () => {
    fillIn();
    await addPhotos("supplementary", "s.PNG");
    await addPhotos("referral", "1.jpg", "2.jpg", "3.jpg", "4.jpg");
    // Only five are allowed, so the last one is ignored.
    await addPhotos("receipt", "5.jpg", "6.jpg", "7.jpg", "8.jpg", "9.jpg", "10.jpg");
    await sendClaim({ id, policy: POLICY });
    const receipts = ["receipt01.jpg", "receipt02.jpg", "receipt03.jpg", "receipt04.jpg", "receipt05.jpg"];
    const letters = ["referral06.jpg", "referral07.jpg", "referral08.jpg", "referral09.jpg"];
    expect((await arrived())[0]?.photos).toEqual([...receipts, ...letters, "supplementary10.PNG"]);
  });
});

test.each<[what: string, fault: object, isTaken: boolean]>([
  ["an error", { status: 500 }, false],
  ["a refusal", { status: 401 }, false],
  ["another success status", { status: 201, body: {} }, false],
  ["a web page", { body: "<h1>Maintenance</h1>" }, false],
  ["an incomplete response", { cut: true }, true],
  ["a JSON response with the content type of a page", { body: '{"claimId":"1"}' }, true],
])("after %s, the claim is only deleted if the insurer has it", async (_what, fault, isTaken) => {
  fillIn();
  await addPhotos("receipt", "a.jpg");
  await simulateFault({ route: `POST ${SERVICE}`, times: 1, ...fault });
  await sendClaim({ id, policy: POLICY });
  expect([hasUnsentClaim(), await exists(photo("a.jpg"))]).toEqual([!isTaken, !isTaken]);
});

test.each<[what: string, change: () => unknown, isSame: boolean]>([
  ["without changes keeps its message id", () => beginClaim(), true],
  ["with a correction gets a new message id", () => changeClaim(id, { receiptAmount: "15.05" }), false],
])("a claim that is sent again %s", async (_what, change, isSame) => {
  fillIn();
  await simulateFault({ route: `POST ${SERVICE}`, times: 1, status: 504 });
  await sendClaim({ id, policy: POLICY });
  await change();
  await sendClaim({ id, policy: POLICY });
  const [first, second] = (await arrived()).map(({ messageId }) => messageId);
  expect(second === first).toBe(isSame);
});

test("a second press doesn't send the claim again, even after it has arrived", async () => {
  fillIn();
  await Promise.all([sendClaim({ id, policy: POLICY }), sendClaim({ id, policy: POLICY })]);
  await sendClaim({ id, policy: POLICY });
  expect(await arrived()).toHaveLength(1);
});

describe("a claim that is opened again", () => {
  test.each<[when: string, leave: () => unknown, isUnchanged: boolean]>([
    ["is unchanged after the customer has left it", () => undefined, true],
    ["is unchanged after a change of language", () => store.dispatch(changeLocale({ lang: "zh" })), true],
    ["is unchanged after a claim on another policy was begun", () => beginClaim(OTHER_POLICY), true],
    ["is empty after it was sent", () => sendClaim({ id, policy: POLICY }), false],
    ["is empty after a sign-out", () => store.dispatch({ type: SIGN_OUT }), false],
    ["is empty after it was deleted", () => simulate({ dialogs: { alert: 1 } }) ?? deleteClaim(id), false],
    [
      "is unchanged if the customer cancels its deletion",
      () => simulate({ dialogs: { alert: 0 } }) ?? deleteClaim(id),
      true,
    ],
  ])("%s", async (_when, leave, isUnchanged) => {
    fillIn();
    await addPhotos("receipt", "a.jpg");
    await leave();
    await beginClaim();
    expect(claim().form.receiptAmount).toBe(isUnchanged ? "150.50" : undefined);
    expect(claim().form.files).toEqual(isUnchanged ? { receipt: [expect.anything()] } : undefined);
  });
});

test.each<[what: string, days: number, change: () => unknown, isKept: boolean]>([
  ["90 days ago is kept", 90, () => undefined, true],
  ["91 days ago is deleted", 91, () => undefined, false],
  [
    "today is kept, even if the phone's clock is now a year ahead",
    0,
    () => jest.useFakeTimers({ now: dayjs().add(1, "year").toDate(), advanceTimers: true }),
    true,
  ],
  [
    "91 days ago is kept if the customer hasn't read that it has failed",
    91,
    () => store.dispatch(fetchEBClaimSubmitFailure({ claimId: id })),
    true,
  ],
])("a claim that was last opened %s", async (_what, days, change, isKept) => {
  await addPhotos("receipt", "a.jpg");
  store.dispatch(initClaimState({ ...claim(), opened: dayjs().subtract(days, "day").valueOf() }));
  change();
  deleteOldClaims();
  jest.useRealTimers();
  expect([hasUnsentClaim(), await exists(photo("a.jpg"))]).toEqual([isKept, isKept]);
});

test("a removed document's photo is deleted", async () => {
  await addPhotos("receipt", "a.jpg", "b.jpg");
  removeDocument(id, "receipt", { uri: photo("a.jpg") });
  await until(() => calls("files").some(({ name }) => name === "remove"));
  expect([await exists(photo("a.jpg")), await exists(photo("b.jpg"))]).toEqual([false, true]);
});

test.each<[when: string, act: () => unknown]>([
  ["opens", () => beginClaim()],
  ["sends", () => sendClaim({ id, policy: POLICY })],
])("a customer who %s a claim with a lost photo sees which box to fill again", async (_when, act) => {
  simulate({ dialogs: { alert: 0 } });
  fillIn();
  await addPhotos("receipt", "a.jpg", "b.jpg");
  await addPhotos("supplementary", "c.jpg");
  await remove(photo("b.jpg"));
  await act();
  await until(() => claim().form.files?.receipt?.length === 1);
  expect(calls("dialogs").map(({ args }) => args[0])).toEqual([
    expect.objectContaining({ message: "ORIGINAL RECEIPT(S)" }),
  ]);
  expect(await arrived()).toEqual([]);
  await sendClaim({ id, policy: POLICY });
  expect((await arrived())[0]?.photos).toEqual(["receipt01.jpg", "supplementary02.jpg"]);
});

describe("late requests and responses", () => {
  test("a claim isn't sent after its customer has signed out", async () => {
    fillIn();
    const sent = sendClaim({ id, policy: POLICY });
    store.dispatch({ type: SIGN_OUT });
    await sent;
    expect(await arrived()).toEqual([]);
  });

  test("a response after the sign-out doesn't change the next customer's claim", async () => {
    fillIn();
    await simulateFault({ route: `POST ${SERVICE}`, delay: 300 });
    const sent = sendClaim({ id, policy: POLICY });
    await new Promise((resolve) => setTimeout(resolve, 100));
    store.dispatch({ type: SIGN_OUT });
    await requestToken(...newSignInCodes());
    await beginClaim();
    await sent;
    expect(hasUnsentClaim()).toBe(true);
  });

  test("the diagnoses of a type that is no longer chosen are ignored", async () => {
    await simulateFault({ route: `${SERVICE}/types/Doctor/diagnoses`, delay: 100 });
    chooseConsultationType(id, "Doctor");
    chooseConsultationType(id, "H");
    await until(() => !claim().isDiagnosisLoading);
    await new Promise((resolve) => setTimeout(resolve, 150));
    expect(claim().diagnosisList.map(({ code }) => code)).toContain("M79");
  });
});

test("an old claim loses the answers that the insurer no longer offers", async () => {
  fillIn({ consultationDate: midnight.subtract(100, "day").toISOString(), consultationType: "Acupuncture" });
  await beginClaim();
  const { consultationDate, consultationType, diagnosisCode, receiptAmount } = claim().form;
  expect([consultationDate, consultationType, diagnosisCode, receiptAmount]).toEqual([
    undefined,
    undefined,
    undefined,
    "150.50",
  ]);
});

test.each<[what: string, route: string, fault: object]>([
  ["a refusal", "dependents", { status: 403 }],
  ["an empty response", "dependents", { status: 204 }],
  ["a response without patients", "dependents", { body: {} }],
  ["a response without consultation types", "types", { body: { maxClaimAmount: 5 } }],
  ["a response without a limit", "types", { body: { consultationType: [{ id: "H", value: "H", desc: {} }] } }],
])("after %s, the form can't be filled in until its data was loaded again", async (_what, route, fault) => {
  await simulateFault({ route: `${SERVICE}/${route}`, times: 1, ...fault });
  await beginClaim();
  expect(isFormLoaded(claim())).toBe(false);
  await loadClaimForm(id);
  expect(isFormLoaded(claim())).toBe(true);
});
