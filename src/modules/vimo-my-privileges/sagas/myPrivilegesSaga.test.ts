import { waitFor } from "@testing-library/react";
import { PASSCODE_NOT_PASS } from "@/framework/actionTypes";
import * as navigation from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import { currentTree, push, registerScreen, setRoot } from "@/platform/navigation/navigation";
import { calls, simulate } from "@/platform/simulator";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import * as actions from "@/src/shared/offers/actions/myPrivilegesActions";
import {
  getIsDetailsPageInfoLoading,
  getMyPrivilegesReferralEnrollmentState,
  getSubmittedFormState,
} from "@/src/shared/offers/selectors";
import { CDP_MODULE_NAME, getDetailsPageStage } from "../privilegesSource";
import * as service from "../services/privilegesService";
import { signInForPrivileges } from "../testCustomer";

const PURCHASES = "/api/vorne/vendorPurchaseStatus";
const popToRoot = jest.spyOn(navigation, "popToRoot").mockResolvedValue(undefined as never);
const state = () => store.getState();
const isCovered = () => getIsDetailsPageInfoLoading(state(), CDP_MODULE_NAME);
const isUncovered = () => waitFor(() => expect(isCovered()).toBe(false));

beforeEach(async () => {
  await signInForPrivileges();
  simulate({ dialogs: { alert: 0 } });
  popToRoot.mockClear();
  for (const name of ["programme", "other"]) registerScreen(name, () => () => null);
  await setRoot({ stack: { children: [{ name: "programme" }] } });
});
const leave = () => push(currentTree().tabs[0]?.[0]?.id ?? "", { name: "other" });
afterEach(() => jest.useRealTimers());
afterAll(() => jest.restoreAllMocks());

const refusal = { retrievePurchaseStatus: { reasonCode: "CDP-1042" } };

test.each<[what: string, fault: object, code: string | undefined]>([
  ["loads", {}, undefined],
  ["is refused with a code", { status: 400, body: refusal }, "CDP-1042"],
  ["is refused without a code", { status: 403 }, "CDP-DR02"],
  ["is a web page", { body: "<h1>Sorry</h1>" }, "CDP-DR02"],
])("the purchase status %s", async (_what, fault, code) => {
  await simulateFault({ route: PURCHASES, ...fault });
  store.dispatch(actions.fetchDetailsPageInfo(CDP_MODULE_NAME));
  expect(isCovered()).toBe(true);
  await isUncovered();
  const alerts = calls("dialogs").map(({ args }) => (args[0] as { message: string }).message);
  expect(alerts).toEqual(code ? [expect.stringContaining(`\n (${code})`)] : []);
  expect(popToRoot).toHaveBeenCalledTimes(code ? 1 : 0);
  // None of these requests is repeated.
  const requests = (await readSandbox("/sandbox/requests")) as { path: string }[];
  expect(requests.filter(({ path }) => path === PURCHASES)).toHaveLength(1);
});

test("a customer who has left the page sees no error, and their screens stay open", async () => {
  await simulateFault({ route: PURCHASES, status: 403 });
  store.dispatch(actions.fetchDetailsPageInfo(CDP_MODULE_NAME));
  await leave();
  await isUncovered();
  expect([calls("dialogs"), popToRoot.mock.calls]).toEqual([[], []]);
  expect(getDetailsPageStage(state(), CDP_MODULE_NAME)).toBe("NoSubscribed");
});

test("another partner's page doesn't cancel the request, and a later visit repeats it", async () => {
  await simulateFault({ route: PURCHASES, delay: 100, times: 1, body: { retrievePurchaseStatus: { vendors: [] } } });
  store.dispatch(actions.fetchDetailsPageInfo(CDP_MODULE_NAME));
  store.dispatch(actions.fetchDetailsPageInfo("vimo-ps-moodgym"));
  expect(isCovered()).toBe(true);
  await isUncovered();
  expect(state()["vimo-my-privileges"]?.privileges?.detailsPageInfo).toHaveProperty(CDP_MODULE_NAME);

  const bought = { retrievePurchaseStatus: { vendors: [{ vendorId: "VAVA", purchaseStatus: "Y" }] } };
  await simulateFault({ route: PURCHASES, body: bought });
  store.dispatch(actions.fetchDetailsPageInfo(CDP_MODULE_NAME));
  expect(isCovered()).toBe(true);
  await isUncovered();
  expect(getDetailsPageStage(state(), CDP_MODULE_NAME)).toBe("C");
});

test("a purchase status that takes too long counts as failed", async () => {
  jest.useFakeTimers();
  jest.spyOn(service, "fetchPurchaseStatus").mockReturnValueOnce(new Promise(() => {}));
  store.dispatch(actions.fetchDetailsPageInfo(CDP_MODULE_NAME));
  await jest.advanceTimersByTimeAsync(14_000);
  expect([isCovered(), calls("dialogs")]).toEqual([true, []]);
  await jest.advanceTimersByTimeAsync(2000);
  expect([isCovered(), calls("dialogs").length, popToRoot.mock.calls.length]).toEqual([false, 1, 1]);
});

test.each<[what: string, stored: object[], isSubmitted: boolean]>([
  ["a record", [{ custValue: '{"sportsPaOfferForm":1}' }], true],
  ["an encoded record", [{ custValue: encodeURI('{"sportsPaOfferForm":1}') }], true],
  ["nothing", [], false],
  ["invalid JSON", [{ custValue: "{" }], false],
])(
  "the app reads from the server which forms were sent: the server has stored %s",
  async (_what, body, isSubmitted) => {
    store.dispatch(actions.updateSubmittedForm({ goGreenSurvey: 1 }));
    await simulateFault({ route: "/api/customer-state/*", body });
    await simulateFault({ route: "/api/customer-state", body });
    store.dispatch(actions.myPrivilegesGetCustomerState());
    await waitFor(() => expect(getSubmittedFormState(state(), "goGreenSurvey")).toBe(false));
    expect(getSubmittedFormState(state(), "sportsPaOfferForm")).toBe(isSubmitted);
  },
);

test.each<[what: string, featureId: string, fault: object, entry: object]>([
  ["responds", "friendsreferral", {}, { eligible: "Y", campaignStatus: "Open", loading: false }],
  ["refuses the request", "friendsreferral", { status: 403 }, { loading: false }],
  ["isn't configured", "womenscare", {}, { loading: false }],
])("the referral service %s", async (_what, featureId, fault, entry) => {
  await simulateFault({ route: "/api/referrals", ...fault });
  store.dispatch(actions.fetchReferralStateRequest(featureId));
  expect(getMyPrivilegesReferralEnrollmentState(state(), featureId)).toEqual({ loading: true });
  await waitFor(() => expect(getMyPrivilegesReferralEnrollmentState(state(), featureId)).toEqual(entry));
});

test.each([
  ["Enrolled", { eligible: "Y", campaignStatus: "Enrolled", referralCode: "C1", loading: false }],
  ["Open", { loading: false }],
])(
  "after a failed request, only customers with a referral code keep their status: it was '%s'",
  async (status, left) => {
    const entry = () => getMyPrivilegesReferralEnrollmentState(state(), "friendsreferral");
    const response = { eligible: "Y", campaignStatus: status, referralCode: "C1" };
    store.dispatch(actions.fetchReferralStateSuccess({ featureId: "friendsreferral", response }));
    await simulateFault({ route: "/api/referrals", status: 403 });
    store.dispatch(actions.fetchReferralStateRequest("friendsreferral"));
    await waitFor(() => expect(entry().loading).toBe(false));
    expect(entry()).toEqual(left);
  },
);

test("no loading view stays open when the app locks itself", async () => {
  await simulateFault({ route: "/api/*", delay: 200 });
  store.dispatch(actions.fetchDetailsPageInfo(CDP_MODULE_NAME));
  store.dispatch(actions.fetchReferralStateRequest("friendsreferral"));
  store.dispatch({ type: PASSCODE_NOT_PASS });
  expect(isCovered()).toBe(false);
  expect(getMyPrivilegesReferralEnrollmentState(state(), "friendsreferral").loading).toBe(false);
});
