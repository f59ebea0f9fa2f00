// Tests what happens to a lead, with the real store and the sandbox.

import { cleanup, fireEvent, screen, waitFor } from "@testing-library/react";
import { PASSCODE_NOT_PASS } from "@/framework/actionTypes";
import { navigate, popToRoot } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { navigationReducer } from "@/framework/system/navigationReducer";
import { requestToken } from "@/net/auth/requestToken";
import type { AlertOptions } from "@/platform/dialogs/dialogs";
import { dismissQuestions } from "@/platform/dialogs/questions";
import { frontScreenId } from "@/platform/navigation/navigation";
import { calls, simulate } from "@/platform/simulator";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { newSignInCodes } from "@/scripts/requestHelpers";
import { lockReducer } from "@/src/modules/main/reducers/lockReducer";
import { play, show } from "@/src/modules/main/testPhone";
import { moduleList } from "@/src/modules/moduleList";
import { localAuthPasscodeSuccess } from "@/src/shared/identity/actions/authActions";
import { showOnHome } from "@/src/shared/messages/showOnHome";
import { getIsSubmittingMeetOurConsultantForm, getLeadFormConfig } from "@/src/shared/offers/selectors";
import { submitMeetOurConsultantFormLeadGeneration } from "../actions/meetOurConsultantActions";
import { appendServerConfig } from "../definition";
import { leadSent } from "../reducers/pendingLeadsReducer";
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

/** Resolves with the records of accepted terms that the app has stored. */
const consents = async () =>
  (await requests("/api/customer-state"))
    .map(({ body }) => JSON.parse(body).insertCustomerStateRequest)
    .filter(({ custKey }) => custKey === TERMS_KEY)
    .map(({ custValue }) => JSON.parse(decodeURI(custValue)));

const home = bindScreenInfo("vimo-home-revamp", "home")(() => null);
const form = bindScreenInfo("vimo-my-privileges", "form")(() => null);
const claim = bindScreenInfo("vimo-eb", "claim")(() => null);

beforeEach(async () => {
  await signInForPrivileges();
  reducerRegistry.register("system", "navigation", navigationReducer);
  reducerRegistry.register("system", "lock", lockReducer);
  reducerRegistry.replaceReducers();
  store.dispatch(localAuthPasscodeSuccess());
  simulate({ dialogs: { alert: 0 } });
  await show(home, form, claim);
  await open(form);
});
afterEach(cleanup);

const open = (screen: typeof form) => play(() => navigate(frontScreenId(), screen));
const goHome = () => play(() => popToRoot(frontScreenId()));

const isSubmitting = () => getIsSubmittingMeetOurConsultantForm(store.getState());
const opened = () => calls("links").map(({ args }) => args[0]);

function submit(): void {
  store.dispatch(submitMeetOurConsultantFormLeadGeneration(lead));
  expect(isSubmitting()).toBe(true);
}

const withoutResponse = () => {
  const leadGeneration = { ...getLeadFormConfig(store.getState(), "leadGeneration"), submissionUrl: "http://[" };
  store.dispatch(appendServerConfig({ leadGeneration }));
};

test.each<[what: string, play: () => unknown, thanks: number, alerts: number, arrived: number]>([
  ["that arrives", () => undefined, 1, 0, 1],
  ["that is refused", () => simulateFault({ route: LEADS, status: 500 }), 0, 1, 1],
  ["that gets a maintenance page in response", () => simulateFault({ route: LEADS, body: "<html>" }), 0, 1, 1],
  ["that gets no response", withoutResponse, 0, 1, 0],
])("the customer sees thanks or an error after a lead %s", async (_what, play, thanks, alerts, arrived) => {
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
  // The app stores the new consent (`DM`) together with all earlier ones, which it has to load first.
  const consent = { terms: "Y", news: "N", PIPL: "N", DM: "Y" };
  await waitFor(async () => expect(await consents()).toEqual(Array(arrived).fill(consent)));
});

const shownMessages = () => calls("dialogs").map(({ args }) => (args[0] as AlertOptions).message);

const unlock = () => play(() => store.dispatch(localAuthPasscodeSuccess()));
const lock = () => play(() => store.dispatch({ type: PASSCODE_NOT_PASS }));

test.each<[what: string, leave: () => unknown, status: number | undefined, message: RegExp]>([
  ["is on another page, and the lead arrives", () => open(claim), undefined, /^Thank you Chan & Co .* lunch time\.$/],
  ["is on another page, and the lead fails", () => open(claim), 500, /once more/],
  ["has locked the app, and the lead arrives", lock, undefined, /^Thank you/],
  ["has locked the app, and the lead fails", lock, 500, /once more/],
])("the home screen shows the lead's result: the customer %s", async (_what, leave, status, message) => {
  await simulateFault({ route: LEADS, status, delay: 200 });
  submit();
  await leave();
  await waitFor(async () => expect((await requests("/api/leads"))[0]?.status).toBe(status ?? 200));
  await play(() => undefined);
  expect([opened(), shownMessages(), isSubmitting()]).toEqual([[], [], false]);
  await unlock();
  await goHome();
  await waitFor(() => expect(shownMessages()).toEqual([expect.stringMatching(message)]));
  await open(claim);
  await goHome();
  expect([opened(), shownMessages().length]).toEqual([[], 1]);
});

test("a message that the lock has closed is shown again, but not to the next customer", async () => {
  simulate({ dialogs: { alert: null } });
  await simulateFault({ route: LEADS, delay: 200 });
  submit();
  await open(claim);
  await waitFor(() => expect(isSubmitting()).toBe(false));
  for (let visits = 1; visits < 3; visits += 1) {
    await goHome();
    await waitFor(() => expect(shownMessages()).toHaveLength(visits));
    await open(claim);
  }
  await requestToken(...newSignInCodes("waikeung.ng@example.com"));
  await goHome();
  expect(shownMessages()).toHaveLength(2);
});

const LOST = "We may not have received your request for a call.";
const feature = moduleList.get("vimo-my-privileges");
const isDone = () => waitFor(() => expect(isSubmitting()).toBe(false));
async function failElsewhere(): Promise<void> {
  await open(claim);
  await isDone();
}

test.each<[what: string, fault: object, meanwhile: () => unknown, loss: string | undefined]>([
  ["is being sent", { delay: 200 }, () => undefined, LOST],
  ["has failed while the customer was on another page", { status: 500 }, failElsewhere, LOST],
  ["has failed, as the customer has read", { status: 500 }, isDone, undefined],
  ["has arrived", {}, isDone, undefined],
])("the sign-out warning for a lead that %s", async (_what, fault, meanwhile, loss) => {
  await simulateFault({ route: LEADS, ...fault });
  submit();
  await meanwhile();
  await play(() => undefined);
  expect(feature?.signOutWarning?.()).toBe(loss);
  await isDone();
  await goHome();
  await waitFor(() => expect(feature?.signOutWarning?.()).toBeUndefined());
});

test("the next start shows a message for a lead that was being sent when the system killed the app", async () => {
  store.dispatch(leadSent("of the last process"));
  for (let launches = 0; launches < 2; launches += 1) await play(() => feature?.launched?.());
  await goHome();
  await waitFor(() => expect(feature?.signOutWarning?.()).toBeUndefined());
  expect(shownMessages()).toEqual(["Please fill in the form once more."]);
});

test("a customer who sends the form twice sees only the second result", async () => {
  await simulateFault({ route: LEADS, delay: 200 });
  submit();
  submit();
  await waitFor(() => expect(opened()).toHaveLength(1));
  expect(feature?.signOutWarning?.()).toBeUndefined();
});

test("an error that the lock has closed is shown again after the PIN", async () => {
  simulate({ dialogs: { alert: undefined } });
  await simulateFault({ route: LEADS, status: 500 });
  submit();
  await waitFor(() => expect(shownMessages()).toHaveLength(1));
  await play(() => {
    dismissQuestions();
    store.dispatch({ type: PASSCODE_NOT_PASS });
  });
  simulate({ dialogs: { alert: 0 } });
  await unlock();
  await goHome();
  await waitFor(() => expect(shownMessages()).toEqual([expect.any(String), "Please fill in the form once more."]));
});

test("messages that arrive while another one is open are shown right after it", async () => {
  simulate({ dialogs: { alert: undefined } });
  await goHome();
  await play(() => showOnHome(() => ({ title: "", message: "Walk" })));
  await play(() => showOnHome(() => ({ title: "", message: "Run" })));
  expect(shownMessages()).toEqual(["Walk"]);
  await play(() => fireEvent.click(screen.getByRole("button", { name: "OK" })));
  expect(shownMessages()).toEqual(["Walk", "Run"]);
  await play(() => fireEvent.click(screen.getByRole("button", { name: "OK" })));
  expect(shownMessages()).toHaveLength(2);
});

test("if the terms can't be read, none are stored, and the customer is thanked at once", async () => {
  await simulateFault({ route: "/api/customer-state", status: 500 });
  submit();
  await waitFor(() => expect(opened()).toHaveLength(1));
  expect(await consents()).toEqual([]);
});
