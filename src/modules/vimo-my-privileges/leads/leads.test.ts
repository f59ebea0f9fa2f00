// What becomes of a lead, on the real store, with the sandbox.
import { waitFor } from "@testing-library/react";
import { PASSCODE_NOT_PASS } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { currentTree, push, register, setRoot } from "@/platform/navigation/navigation";
import { calls } from "@/platform/simulator";
import { playFault, readSandbox } from "@/scripts/connectSandbox";
import { getIsSubmittingMeetOurConsultantForm, getLeadFormConfig } from "@/src/shared/offers/selectors";
import { submitMeetOurConsultantFormLeadGeneration } from "../actions/meetOurConsultantActions";
import { appendServerConfig } from "../definition";
import { signInForPrivileges } from "../testCustomer";

const LEADS = "/api/leads/*";
const TERMS_KEY = "VimoTnc2026";
const lead = { name: "Chan & Co", countryCode: "+852", mobile: "51234567", preferredContactTime: "Lunch Time" };

interface Request {
  method: string;
  path: string;
  body: string;
  status: number;
}
const requests = async (path: string) =>
  ((await readSandbox("/sandbox/requests")) as Request[]).filter(
    (request) => request.path.startsWith(path) && request.method === "POST",
  );

/** The records of accepted terms that were written. */
const consents = async () =>
  (await requests("/api/customer-state"))
    .map(({ body }) => JSON.parse(body).insertCustomerStateRequest)
    .filter(({ custKey }) => custKey === TERMS_KEY)
    .map(({ custValue }) => JSON.parse(decodeURI(custValue)));

beforeEach(signInForPrivileges);

const isSubmitting = () => getIsSubmittingMeetOurConsultantForm(store.getState());
const opened = () => calls("links").map(({ args }) => args[0]);

function submit(): void {
  store.dispatch(submitMeetOurConsultantFormLeadGeneration(lead));
  expect(isSubmitting()).toBe(true);
}

const noAnswer = () => {
  const leadGeneration = { ...getLeadFormConfig(store.getState(), "leadGeneration"), submissionUrl: "http://[" };
  store.dispatch(appendServerConfig({ leadGeneration }));
};

test.each<[what: string, play: () => unknown, thanks: number, alerts: number, arrived: number]>([
  ["that arrives", () => undefined, 1, 0, 1],
  ["that is refused", () => playFault({ route: LEADS, status: 500 }), 0, 1, 1],
  ["that gets no answer", noAnswer, 0, 1, 0],
])("a lead %s", async (_what, play, thanks, alerts, arrived) => {
  await play();
  submit();
  await waitFor(() => expect([opened().length, calls("dialogs").length]).toEqual([thanks, alerts]));
  expect(isSubmitting()).toBe(false);
  for (const link of opened()) {
    expect(link).toMatch(/lead-generation\/success\?name=Chan%20%26%20Co&preferredContactTime=Lunch/);
  }

  const sent = await requests("/api/leads/lumora");
  expect(sent.map(({ body }) => JSON.parse(body))).toEqual(
    Array(arrived).fill(
      expect.objectContaining({ campaign: "lumora", isipro: true, prefix: "", telephone: "51234567" }),
    ),
  );
  // His consent goes on top of what he has accepted before, which is only read now.
  const consent = { terms: "Y", news: "N", PIPL: "N", DM: "Y" };
  await waitFor(async () => expect(await consents()).toEqual(Array(arrived).fill(consent)));
});

test.each([
  ["arrives", undefined],
  ["is refused", 500],
])("who has left the form hears nothing of a lead that %s, which counts all the same", async (_what, status) => {
  for (const name of ["form", "claim"]) register(name, () => () => null);
  await setRoot({ stack: { children: [{ name: "form" }] } });
  await playFault({ route: LEADS, status, delay: 50 });
  submit();
  await push(currentTree().tabs[0]?.[0]?.id ?? "", { name: "claim" });
  await waitFor(() => expect(isSubmitting()).toBe(false));
  await waitFor(async () => expect(await consents()).toHaveLength(1));
  expect([opened(), calls("dialogs")]).toEqual([[], []]);
});

test("an app that locks itself meanwhile opens nothing, and its forms can be used again", async () => {
  await playFault({ route: LEADS, delay: 100 });
  submit();
  store.dispatch({ type: PASSCODE_NOT_PASS });
  expect(isSubmitting()).toBe(false);
  await waitFor(async () => expect((await requests("/api/leads"))[0]?.status).toBe(200));
  await new Promise((resolve) => setTimeout(resolve));
  expect([opened(), calls("dialogs")]).toEqual([[], []]);
});

test("where the terms can't be read, none are written, and the customer is thanked at once", async () => {
  await playFault({ route: "/api/customer-state", status: 500 });
  submit();
  await waitFor(() => expect(opened()).toHaveLength(1));
  expect(await consents()).toEqual([]);
});
