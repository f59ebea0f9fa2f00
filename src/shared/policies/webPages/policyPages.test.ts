import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { UserSession } from "@/src/shared/customer/UserSession";
import { fetchClaimHistoryBanner, fetchCoverageBanner } from "../group/policyBannerActions";
import { closeBanner, handlePageLoaded, readWebinarPage, withBannerStatus } from "./policyPages";

const screen = { policyNumber: "P1-C1", onlyPolicyNumber: "P1" };
const policies = [{ policyNumber: "P0" }, { policyNumber: "P1", policyCategory: "JOV Group Medical Plan A" }];
const state = {
  system: { lock: { unlocked: true } },
  "vimo-home-revamp": { customer: { customer: { policies } } },
} as RootState;
const numbers = (certificateNumber: string, dependentNumber: string) => ({
  policyNumber: "P1",
  certificateNumber,
  dependentNumber,
});

const eb = "https://jov.hk/en/eb";
const coverage = `${eb}/vimo/check-coverage/a/b/C9/c/d/02?x=1`;
const card = `${eb}/policy/e-health-card?id=P1-C1&dn=01`;

let dispatch: jest.SpyInstance;

beforeEach(() => {
  jest.spyOn(store, "getState").mockReturnValue(state as ReturnType<typeof store.getState>);
  dispatch = jest.spyOn(store, "dispatch").mockImplementation((action) => action);
  UserSession.initUserSession();
});
afterEach(() => jest.restoreAllMocks());

test.each<[address: string, remembered: object, asked: object | undefined]>([
  [coverage, { ...numbers("C9", "02"), isBenefitCoverage: true }, fetchCoverageBanner(numbers("C9", "02"))],
  [`${eb}/check-coverage`, { isBenefitCoverage: true }, undefined],
  [
    `${eb}/claim-history?id=1&dn=03&x=4`,
    { ...numbers("C1", "03"), isOnEbClaimHistoryWebView: true },
    fetchClaimHistoryBanner(numbers("C1", "03")),
  ],
  [`${eb}/claim-history?id=1`, {}, undefined],
  [card, numbers("C1", "01"), undefined],
  ["https://jov.hk/home", {}, undefined],
])("the page %s changes the state by %j", (address, remembered, asked) => {
  expect(handlePageLoaded(address, screen)).toEqual(remembered);
  expect(dispatch.mock.calls).toEqual(asked ? [[asked]] : []);
});

test("a closed banner isn't requested again in the same session", () => {
  closeBanner(numbers("C9", "02"), "benefit-coverage-slide-banner");
  handlePageLoaded(coverage, screen);
  expect(dispatch).not.toHaveBeenCalled();
});

test("the addresses of pages with their own banners say which are closed", () => {
  const fund = "https://jov.hk/manage-fund";
  expect([withBannerStatus(card, screen), withBannerStatus(fund, screen)]).toEqual([`${card}&showStatus=true`, fund]);
  closeBanner(numbers("C1", "01"), "e-health-card");
  closeBanner({ policyNumber: "", certificateNumber: "", dependentNumber: "" }, "fundHistory");
  expect([withBannerStatus(card, screen), withBannerStatus(fund, screen)]).toEqual([
    `${card}&showStatus=false`,
    `${fund}?hideBanner=true`,
  ]);
});

test.each([
  [
    `${eb}/webinar/done?policy_number=P7-X&dn=01`,
    { policyNumber: "P7", certificateNumber: "C1", dependentNumber: "01" },
  ],
  [`${eb}/webinar/policy_number`, undefined],
])("the policy of the webinar page %s is %j", (address, expected) => {
  expect(readWebinarPage(address, screen)).toEqual(expected);
});
