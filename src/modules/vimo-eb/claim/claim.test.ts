// A claim from its beginning to the insurer, with all that can come between.
import { SIGN_OUT } from "@/framework/actionTypes";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { requestToken } from "@/net/auth/requestToken";
import { writeText } from "@/platform/files";
import { calls } from "@/platform/simulator";
import { playFault, readSandbox } from "@/scripts/connectSandbox";
import { newCodes } from "@/scripts/tryRequests";
import { changeLocale } from "@/src/modules/vimo-profile/actions/profileActions";
import { addDocument, changeClaim, removeDocument } from "./changeClaim";
import { canFillIn } from "./claimRules";
import { chooseConsultationType, loadClaimForm } from "./loadClaim";
import * as openClaimStep from "./openClaimStep";
import { openOutpatientClaim } from "./openOutpatientClaim";
import { sendClaim } from "./sendClaim";
import { begin, claim, POLICY, prepareClaims, SERVICE, until } from "./testClaim";
import type { DocumentCategory, EBClaimForm } from "./types";

beforeEach(prepareClaims);
afterEach(() => jest.restoreAllMocks());

/** Of the phone. In UTC it may still be the day before. */
const MIDNIGHT = new Date(2026, 11, 20).toISOString();

const signInAgain = () => requestToken(...newCodes());

const photo = (name: string) => `/cache/temporary/pictures/${name}`;

async function addPhotos(category: DocumentCategory, ...names: string[]): Promise<void> {
  for (const name of names) {
    await writeText(photo(name), name);
    addDocument(category, { uri: photo(name), fileName: name });
  }
}

async function fillIn(change: EBClaimForm = {}): Promise<void> {
  await begin();
  chooseConsultationType("Doctor");
  changeClaim({ consultationDate: MIDNIGHT, diagnosisCode: "J00", receiptAmount: "150.50" });
  changeClaim({ secondClaim: "false", agreed: true, ...change });
}

interface Arrived {
  path: string;
  method: string;
  body: string;
}

/** What the insurer got: the claim, and the names of its photos. */
async function arrived(): Promise<{ metadata: object; photos: string[] }[]> {
  const requests = (await readSandbox("/sandbox/requests")) as Arrived[];
  return requests
    .filter(({ path, method }) => path === SERVICE && method === "POST")
    .map(({ body }) => {
      const { claimMetadata, claimImage = [] } = JSON.parse(body);
      return {
        metadata: JSON.parse(claimMetadata),
        photos: [claimImage].flat().map(({ fileName }: { fileName: string }) => fileName),
      };
    });
}

describe("the insurer gets", () => {
  test("all of the claim", async () => {
    await fillIn();
    await addPhotos("receipt", "a.jpg");
    await sendClaim();
    expect(await arrived()).toEqual([
      {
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
          consultationDate: "20261220",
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
      },
    ]);
  });

  test.each<[what: string, change: () => unknown, expected: object]>([
    [
      "another insurer's share",
      () => changeClaim({ secondClaim: "true", secondClaimAmount: "20.25" }),
      { otherInsurerFlag: "Y", secondClaimAmount: 20.25 },
    ],
    [
      "the type in the language of now",
      () => store.dispatch(changeLocale({ lang: "zh" })),
      { consultationType: ["GP"], locale: "ZH" },
    ],
    [
      "no letter that was taken out again",
      async () => {
        await addPhotos("referral", "a.jpg");
        removeDocument("referral", { uri: photo("a.jpg"), fileName: "" });
      },
      { referralLetterFlag: "N" },
    ],
    ["the customer's own words", () => changeClaim({ otherDiagnosis: 'a "b"' }), { diagnoisOthers: 'a "b"' }],
  ])("%s", async (_what, change, expected) => {
    await fillIn();
    await change();
    await sendClaim();
    expect((await arrived())[0]?.metadata).toMatchObject(expected);
  });

  test("photos under one numbering, in the order of their categories", async () => {
    await fillIn();
    await addPhotos("supplementary", "s.PNG");
    await addPhotos("referral", "1.jpg", "2.jpg", "3.jpg", "4.jpg");
    // The sixth is one too many.
    await addPhotos("receipt", "5.jpg", "6.jpg", "7.jpg", "8.jpg", "9.jpg", "10.jpg");
    await sendClaim();
    const receipts = ["receipt01.jpg", "receipt02.jpg", "receipt03.jpg", "receipt04.jpg", "receipt05.jpg"];
    const letters = ["referral06.jpg", "referral07.jpg", "referral08.jpg", "referral09.jpg"];
    expect((await arrived())[0]?.photos).toEqual([...receipts, ...letters, "supplementary10.PNG"]);
  });
});

test.each<[what: string, fault: object]>([
  ["an error", { status: 500 }],
  ["a refusal", { status: 401 }],
  ["another success", { status: 201, body: {} }],
  ["a page", { body: "<h1>Maintenance</h1>" }],
  ["half an answer", { cut: true }],
])("after %s the claim is still there, and can be sent again", async (_what, fault) => {
  await fillIn();
  await addPhotos("receipt", "a.jpg");
  const before = claim().form;
  await playFault({ route: `POST ${SERVICE}`, times: 1, ...fault });
  await sendClaim();
  expect(claim().claimSubmitStatus).toBeUndefined();

  await begin();
  expect(claim().form).toEqual(before);
  await sendClaim();
  expect(claim().claimSubmitStatus).toBe("ok");
  expect((await arrived()).at(-1)?.photos).toEqual(["receipt01.jpg"]);
});

test("two presses send one claim, and so does one that comes when it has arrived", async () => {
  await fillIn();
  await Promise.all([sendClaim(), sendClaim()]);
  await sendClaim();
  expect(await arrived()).toHaveLength(1);
});

test.each([
  ["is on its way", 0],
  ["has arrived", 400],
])("who comes back after a lock hears of a claim that %s", async (_what, away) => {
  let unlocked = true;
  reducerRegistry.register("system", "lock", () => ({ unlocked }));
  reducerRegistry.replaceReducers();
  const shown = jest.spyOn(openClaimStep, "openClaimStep").mockResolvedValue("");
  await fillIn();
  await playFault({ route: `POST ${SERVICE}`, delay: 200 });
  const sent = sendClaim();
  const turn = (isUnlocked: boolean) => {
    unlocked = isUnlocked;
    store.dispatch({ type: "lock" });
  };
  turn(false);
  await new Promise((resolve) => setTimeout(resolve, away));
  turn(true);

  await openOutpatientClaim("", POLICY);
  await sent;
  await openOutpatientClaim("", POLICY);
  expect(shown.mock.calls.map(([, step]) => step)).toEqual(["makeNewClaimConfirmation", "makeNewClaim"]);
  expect(await arrived()).toHaveLength(1);
});

describe("who enters the claim again", () => {
  const removals = () => calls("pickers").filter(({ name }) => name === "removePickedPictures").length;

  test.each<[when: string, leave: () => unknown, next: typeof POLICY, goesOn: boolean]>([
    ["has left it", () => undefined, POLICY, true],
    ["has changed the language", () => store.dispatch(changeLocale({ lang: "zh" })), POLICY, true],
    ["has sent it", sendClaim, POLICY, false],
    ["chooses another policy", () => undefined, { ...POLICY, id: "EB2-1", policyNumber: "EB2" }, false],
    ["has signed out", () => store.dispatch({ type: SIGN_OUT }), POLICY, false],
  ])("and %s", async (_when, leave, next, goesOn) => {
    await fillIn();
    await addPhotos("receipt", "a.jpg");
    await leave();
    const before = removals();
    await begin(next);
    expect(claim().form.receiptAmount).toBe(goesOn ? "150.50" : undefined);
    expect(claim().form.files).toEqual(goesOn ? { receipt: [expect.anything()] } : undefined);
    expect(removals() - before).toBe(goesOn ? 0 : 1);
  });
});

describe("too late", () => {
  test("a claim whose customer has signed out before it left isn't sent", async () => {
    await fillIn();
    const sent = sendClaim();
    store.dispatch({ type: SIGN_OUT });
    await sent;
    expect(await arrived()).toEqual([]);
  });

  test("the answer to a claim whose customer has signed out says nothing of the next one", async () => {
    await fillIn();
    await playFault({ route: `POST ${SERVICE}`, delay: 300 });
    const sent = sendClaim();
    await new Promise((resolve) => setTimeout(resolve, 100));
    store.dispatch({ type: SIGN_OUT });
    await signInAgain();
    await begin();
    await sent;
    expect([claim().form.policy, claim().claimSubmitStatus]).toEqual([POLICY.id, undefined]);
  });

  test("the diagnoses of a type that is no longer chosen", async () => {
    await begin();
    await playFault({ route: `${SERVICE}/types/Doctor/diagnoses`, delay: 100 });
    chooseConsultationType("Doctor");
    chooseConsultationType("H");
    await until(() => !claim().isDiagnosisLoading);
    await new Promise((resolve) => setTimeout(resolve, 150));
    expect(claim().diagnosisList.map(({ code }) => code)).toContain("M79");
  });
});

test.each<[what: string, route: string, fault: object]>([
  ["refused", "dependents", { status: 403 }],
  ["empty", "dependents", { status: 204 }],
  ["without patients", "dependents", { body: {} }],
  ["without types", "types", { body: { maxClaimAmount: 5 } }],
  ["without a limit", "types", { body: { consultationType: [{ id: "H", value: "H", desc: {} }] } }],
])("without its data, %s, the form can't be filled in until they come", async (_what, route, fault) => {
  await playFault({ route: `${SERVICE}/${route}`, times: 1, ...fault });
  await begin();
  expect(canFillIn(claim())).toBe(false);
  await loadClaimForm();
  expect(canFillIn(claim())).toBe(true);
});
