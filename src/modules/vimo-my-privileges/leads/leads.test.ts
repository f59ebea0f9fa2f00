// What becomes of a lead, on the real store, with the sandbox.
import { pick } from "es-toolkit/object/pick";
import { PASSCODE_NOT_PASS } from "@/framework/actionTypes";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { store } from "@/framework/store/storeIndex";
import type { ModuleConfig } from "@/framework/system/types";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { calls } from "@/platform/simulator";
import { playFault, readSandbox } from "@/scripts/connectSandbox";
import { signIn } from "@/scripts/tryRequests";
import { moduleList } from "@/src/modules/moduleList";
import { registerPersistedReducer } from "@/src/modules/vimo-tnc/persistedReducer";
import { submitMeetOurConsultantFormLeadGeneration } from "../actions/meetOurConsultantActions";
import { appendServerConfig } from "../definition";
import { getIsSubmittingMeetOurConsultantForm, getLeadFormConfig } from "../selectors";

const LEADS = "/api/leads/*";
const TERMS_KEY = "VimoTnc2026";
const lead = { name: "Chan & Co", countryCode: "+852", mobile: "51234567", preferredContactTime: "Lunch Time" };

interface Request {
  method: string;
  path: string;
  body: string;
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

const modulesOf = async (reply: Promise<unknown>) =>
  ((await reply) as { moduleConfig: ModuleConfig }).moduleConfig.modules ?? {};

beforeEach(async () => {
  await signIn();
  registerPersistedReducer();
  setModuleList(moduleList);
  const before = await modulesOf(readSandbox("/api/app-info"));
  const config = duVirFetchWithToken("http://localhost/api/user-config", { method: "GET" });
  const after = await modulesOf(config.then((reply) => reply.json()));
  await loadModules({
    modules: { ...pick(before, ["vimo-tnc"]), ...pick(after, ["vimo-common", "vimo-my-privileges"]) },
  });
});

const isSubmitting = () => getIsSubmittingMeetOurConsultantForm(store.getState());
const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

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
  await pause(300);
  expect(isSubmitting()).toBe(false);
  const links = calls("links").map(({ args }) => args[0]);
  expect(links).toHaveLength(thanks);
  if (thanks > 0) expect(links[0]).toMatch(/lead-generation\/success\?name=Chan%20%26%20Co&preferredContactTime=Lunch/);
  expect(calls("dialogs")).toHaveLength(alerts);

  const sent = await requests("/api/leads/lumora");
  expect(sent.map(({ body }) => JSON.parse(body))).toEqual(
    Array(arrived).fill(
      expect.objectContaining({ campaign: "lumora", isipro: true, prefix: "", telephone: "51234567" }),
    ),
  );
  // His consent goes on top of what he has accepted before, which is only read now.
  expect(await consents()).toEqual(arrived > 0 ? [{ terms: "Y", news: "N", PIPL: "N", DM: "Y" }] : []);
});

test("an app that locks itself meanwhile opens nothing, and its forms can be used again", async () => {
  await playFault({ route: LEADS, delay: 100 });
  submit();
  store.dispatch({ type: PASSCODE_NOT_PASS });
  expect(isSubmitting()).toBe(false);
  await pause(300);
  expect([calls("links"), calls("dialogs")]).toEqual([[], []]);
});

test("where the terms can't be read, none are written", async () => {
  await playFault({ route: "/api/customer-state", status: 403 });
  submit();
  await pause(300);
  expect(calls("links")).toHaveLength(1);
  expect(await consents()).toEqual([]);
});
