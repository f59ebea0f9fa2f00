// Sends the same responses to every line of policies, on the real store.
import { APP_START, SIGN_OUT, USER_CHANGE_LOCALE } from "@/framework/actionTypes";
import { defineFeature } from "@/framework/defineFeature";
import { logQueue } from "@/framework/log/LogQueue";
import { reducerRegistry, sagaRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { ebLine } from "@/src/modules/vimo-eb/policyLine";
import { ebRevampLine } from "@/src/modules/vimo-eb-revamp/policyLine";
import { giLine } from "@/src/modules/vimo-gi/policyLine";
import { policyReducer } from "@/src/modules/vimo-insurance/reducers/policyReducer";
import { lifeLine } from "@/src/modules/vimo-life/policyLine";
import { tenholtLine } from "@/src/modules/vimo-tenholt/policyLine";
import { fetchPoliciesFailure, fetchPoliciesStarted, fetchPoliciesSuccess } from "./actions/policyActions";
import { lineReducer } from "./lineReducer";
import { lineSaga } from "./lineSaga";
import type { PolicyLine } from "./policyLine";
import type { PolicyRecord, PolicyRider } from "./policyTypes";
import { getFeaturePolicies, getPolicyMapping } from "./selectors";

const lines: PolicyLine[] = [lifeLine, giLine, tenholtLine, ebLine, ebRevampLine];
const initial = { policyListMap: {}, noPolicyFound: true, error: {}, data: {} };

const configure = (line: PolicyLine, settings: object) =>
  store.dispatch(defineFeature(line.moduleName).appendServerConfig(settings));

beforeEach(() => {
  resetForTests();
  reducerRegistry.register("vimo-insurance", "policy", policyReducer);
  for (const line of lines) {
    reducerRegistry.register(line.moduleName, "config", defineFeature(line.moduleName).configReducer);
    reducerRegistry.register(line.moduleName, "policy", lineReducer(line, initial));
    sagaRegistry.register(line.moduleName, "policy", lineSaga(line));
  }
  reducerRegistry.replaceReducers();
  for (const [line, entityCode] of [
    [lifeLine, "^(LHK|LMA)"],
    [giLine, "^GHK"],
    [tenholtLine, "^G4HK$"],
    [ebLine, "^DOD"],
    [ebRevampLine, "^DOD"],
  ] as const) {
    configure(line, { filterPolicyListByRegex: { entityCode }, eligibleDependentNumbers: ["01"] });
  }
});

const policy = (policyNumber: string, entityCode: string, fields: object = {}): PolicyRecord => ({
  policy: { policyNumber, entityCode, ...fields },
});
const reply = [
  policy("L1", "LHK", { zestraFlag: "Y" }),
  policy("L2", "LMA", { jovGoalPolicy: "Y" }),
  policy("L3", "LHK", { policyCategory: "GROUP_HEALTH_PRODUCT" }),
  policy("G1", "GHK"),
  policy("G2", "GHK", { zestraFlag: "Y" }),
  policy("H1", "G4HK", { dependentNumber: "01" }),
  policy("H2", "G4HK", { dependentNumber: "02" }),
  policy("E1", "DOD", { certificateNumber: "7" }),
  policy("E2", "DOD"),
];

type Branch = Record<string, unknown> & { policyListMap: Record<string, { id: string }[]> };
const branch = ({ moduleName }: PolicyLine): Branch =>
  (store.getState() as Record<string, { policy: Branch }>)[moduleName]?.policy as Branch;
const lists = (line: PolicyLine) =>
  Object.fromEntries(Object.entries(branch(line).policyListMap).map(([key, list]) => [key, list.map(({ id }) => id)]));
const individualHealth = (featureId: string) => {
  const { ihPolicies } = getFeaturePolicies(getPolicyMapping(store.getState() as RootState), featureId);
  return [...(ihPolicies.LIFE ?? []), ...(ihPolicies.TENHOLT ?? [])].map(({ id }) => id);
};

function answer(featureId: string, services?: string, list = reply) {
  store.dispatch(fetchPoliciesStarted({ featureId, services }));
  store.dispatch(fetchPoliciesSuccess({ featureId, services, list }));
}

test.each<[name: string, line: PolicyLine, expected: Record<string, string[]>]>([
  [lifeLine.moduleName, lifeLine, { mypolicy: ["L1", "L2", "L3"], viewleaflet: ["L2"], "mypolicy,zestra": ["L1"] }],
  [giLine.moduleName, giLine, { mypolicy: ["G1", "G2"], viewleaflet: ["G1", "G2"], "mypolicy,zestra": ["G2"] }],
  [tenholtLine.moduleName, tenholtLine, { mypolicy: ["H1"], viewleaflet: ["H1"] }],
  [ebLine.moduleName, ebLine, { mypolicy: ["E1-7", "E2-"], viewleaflet: ["E1-7", "E2-"] }],
  [ebRevampLine.moduleName, ebRevampLine, { mypolicy: ["E1-7", "E2-"], viewleaflet: ["E1-7", "E2-"] }],
])("%s lists its own policies", (_name, line, expected) => {
  answer("mypolicy");
  answer("viewleaflet");
  answer("mypolicy", "zestra");
  expect(lists(line)).toEqual(expected);
});

test("individual health policies of two lines are stored together", () => {
  answer("mypolicy");
  expect(individualHealth("mypolicy")).toEqual(["L3", "H1"]);
  answer("mypolicy", undefined, []);
  expect(individualHealth("mypolicy")).toEqual([]);
});

const error = { status: 500 };
test.each<[name: string, line: PolicyLine, failed: object, empty: object]>([
  [
    lifeLine.moduleName,
    lifeLine,
    { error, fetchPolicyErrorMap: { "mypolicy,zestra": error } },
    { noPolicyFound: true },
  ],
  [giLine.moduleName, giLine, { error, fetchPolicyErrorMap: { "mypolicy,zestra": error } }, { noPolicyFound: true }],
  [tenholtLine.moduleName, tenholtLine, { error, fetchPolicyErrorMap: { mypolicy: error } }, { noPolicyFound: true }],
  [ebLine.moduleName, ebLine, { error: {} }, { data: { isNoPolicyFound: true } }],
  [ebRevampLine.moduleName, ebRevampLine, { error, fetchPolicyErrorMap: { mypolicy: error } }, { noPolicyFound: true }],
])("%s distinguishes a failed request from an empty response", (_name, line, failed, empty) => {
  answer("mypolicy", "zestra");
  store.dispatch(fetchPoliciesStarted({ featureId: "mypolicy", services: "zestra" }));
  store.dispatch(fetchPoliciesFailure({ featureId: "mypolicy", services: "zestra", error }));
  expect(branch(line)).toMatchObject({ policyListMap: {}, ...failed });
  answer("mypolicy", "zestra", []);
  expect(branch(line)).toMatchObject({ error: {}, ...empty });
  // `toMatchObject` accepts any object for an empty one.
  if (!line.keepsLastFailureOnly) expect(branch(line).fetchPolicyErrorMap).toEqual({});
});

test("an invalid pattern only affects the list of its own line", () => {
  configure(lifeLine, { filterPolicyListByRegex: { entityCode: "(" } });
  configure(ebLine, { filterPolicyListByRegex: { entityCode: "(" } });
  answer("mypolicy");
  expect(lists(lifeLine)).toEqual({});
  expect(branch(lifeLine)).toMatchObject({ fetchPolicyErrorMap: { mypolicy: { message: expect.any(String) } } });
  expect(branch(ebLine)).toMatchObject({ error: { featureId: "mypolicy", error: { message: expect.any(String) } } });
  expect(lists(giLine)).toEqual({ mypolicy: ["G1", "G2"] });
});

test("the log names the categories whose policies have no card", () => {
  configure(giLine, { policyCategory: [{ category: "HOME" }] });
  const inCategory = (policyCategory: string) => policy(policyCategory, "GHK", { policyCategory });
  answer("mypolicy", undefined, [inCategory("HOME"), inCategory("BOATS"), inCategory("BOATS")]);
  const warnings = logQueue.getLogs().filter(({ level }) => level === "WARN");
  expect(warnings).toEqual([expect.objectContaining({ message: expect.stringMatching(/vimo-gi lacks BOATS$/) })]);
});

test("lists are cleared at a sign-out and when the language changes", () => {
  for (const type of [SIGN_OUT, USER_CHANGE_LOCALE]) {
    answer("mypolicy");
    store.dispatch({ type });
    expect(lines.map(lists)).toEqual(lines.map(() => ({})));
  }
  answer("mypolicy");
  store.dispatch({ type: APP_START });
  expect(lists(ebRevampLine)).toEqual({});
  expect(lists(lifeLine)).not.toEqual({});
});

test("life policies are stored with the icon of their category, and with their riders sorted by name", () => {
  const categories = ["GROUP_HEALTH_PRODUCT", "SAVINGS", "INVESTMENT"];
  configure(lifeLine, { policyCategory: categories.map((category) => ({ category, icon: `${category}.png` })) });
  const policyRiders: PolicyRider[] = [
    { planName: { en: "B" } },
    { planName: { zh: "甲" } },
    { planName: { en: "A" } },
  ];
  const rider = { ...policy("L1", "LHK", { policyCategory: "INVESTMENT" }), policyRiders };
  answer("mypolicy", undefined, [rider, policy("L2", "LHK")]);
  expect(branch(lifeLine).policyListMap.mypolicy).toMatchObject([
    { icon: "INVESTMENT.png", policyRiders: [policyRiders[2], policyRiders[0], policyRiders[1]] },
    { icon: "SAVINGS.png" },
  ]);
});
