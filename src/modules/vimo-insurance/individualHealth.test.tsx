// Cards of individual health policies, which come from two lines, and the links that they open.
import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { moduleList } from "@/src/modules/moduleList";
import { openSensitiveDeeplink } from "@/src/shared/links/actions/deepLinkActions";
import { IH_TYPES, storeIhPolicies } from "@/src/shared/policies/actions/policyActions";
import type { SectionProps } from "@/src/shared/policies/PolicyListSection";
import type { Policy } from "@/src/shared/policies/policyTypes";
import { IndividualHealthPolicySection, LapsedIndividualHealthPolicySection } from "./individualHealth";

/**
 * The placeholders are literal text, not template strings. The code under test fills them in, so
 * the opened link shows which policy, plan and feature it used.
 */
const page = (host: string) => ({
  host,
  query: { number: "${policyNumber}", plan: "${planCode}", id: "${featureId}" },
});
/**
 * Each source of a link has its own mark: "claims" is the feature's policy link, "services" the
 * common base. The claim link of "vimo-tenholt" has only a query, so its host must come from the
 * base, while its `plan` replaces that of the base.
 */
const modules = {
  "vimo-insurance": {
    features: [{ id: "mypolicy" }, { id: "claimsubmit", policyDeepLink: page("claims") }],
    featureDeepLinkBase: page("services"),
    ownershipType: { owner: { label: "As owner" }, insured: { label: "As insured" } },
  },
  "vimo-life": { features: [{ id: "mypolicyjovgoal" }] },
  "vimo-tenholt": { features: [{ id: "claimsubmit", deepLink: { query: { plan: "none", more: "1" } } }] },
};

let dispatch: jest.SpyInstance;

beforeEach(async () => {
  resetForTests();
  // The spy lets actions through to the store, and records them so that the tests can find opened
  // links.
  dispatch = jest.spyOn(store, "dispatch");
  setModuleList(moduleList);
  await loadModules({ modules });
});
afterEach(() => {
  cleanup();
  // Gives the store its own `dispatch` back, so that the next test doesn't start with recorded
  // calls.
  jest.restoreAllMocks();
});

/**
 * By default a life policy in force, whose holder is both owner and insured. Such a policy appears
 * under "As owner" only.
 */
const policy = (id: string, fields: Partial<Policy> = {}): Policy => ({
  id,
  policyNumber: id,
  entityCode: "LHK",
  policyName: { en: `Plan ${id}` },
  partyRoleCd: ["OWN", "INS"],
  ...fields,
});
/**
 * `entityCode` is what makes the section use the links of the health line.
 */
const tenholt = { entityCode: "G4HK", certificateNumber: "7", dependentNumber: "01", planCode: "T1" };
/**
 * The role alone isn't enough for the group "As insured": the first test has a policy without
 * these flags, "L3", which gets no card.
 */
const insured = { partyRoleCd: ["INS"], insuredAccessFlag: "Y", trusteeFlag: "N" };

/**
 * Stores both lists and renders both sections. A list that isn't given is stored as empty.
 */
function show(lists: { LIFE?: Policy[]; TENHOLT?: Policy[] }, list: Partial<SectionProps> = {}) {
  const props = { componentId: "list", featureId: "mypolicy", ...list };
  // The health line is stored first, so that life policies can't come first merely because they
  // arrived first.
  for (const type of [IH_TYPES.TENHOLT, IH_TYPES.LIFE]) {
    store.dispatch(storeIhPolicies({ featureId: props.featureId, filteredList: lists[type] ?? [], type }));
  }
  render(
    <Provider store={store}>
      <IndividualHealthPolicySection {...props} />
      <hr />
      <LapsedIndividualHealthPolicySection {...props} />
    </Provider>,
  );
}

// The 4 in the first title counts L1, L2, L3 and T1, although L3 has no card. T2 is lapsed and so
// counts in the second section.
test("policies of both lines are in one section, life policies first, and lapsed ones in another", () => {
  const lapsed = { isLapsedPolicy: "Y" };
  show({
    LIFE: [policy("L1"), policy("L2", insured), policy("L3", { partyRoleCd: ["INS"] })],
    TENHOLT: [policy("T1", tenholt), policy("T2", { ...tenholt, ...lapsed })],
  });
  // The query returns elements in document order. The `hr` between the sections has no text and
  // gives the empty entry in the expected list.
  const texts = [...document.querySelectorAll("[dir=auto], hr")].map(({ textContent }) => textContent);
  // Lines that begin with "PN" are left out, as this test is about titles, groups and names.
  expect(texts.filter((text) => !text?.startsWith("PN"))).toEqual([
    "Individual Health & Protection (4)",
    ...["As owner", "Plan L1", "Plan T1"],
    ...["As insured", "Plan L2"],
    "",
    ...["Individual Health & Protection (1)", "Plan T2"],
  ]);
});

/**
 * With the base plan's flag at "N", the claim link takes the plan of the rider whose flag is "Y":
 * "R1", not "R0" or that of the base plan.
 */
const rider = { planCode: "R1", isRiderPlanCheckCoverageFlag: "Y" };
// Each case has the list, the policy's fields, and the host and values expected in the link.
// `jovGoalPolicy` changes the link of a life policy, but not that of the health line.
test.each<[string, string, Partial<Policy>, string, object]>([
  ["a life policy", "mypolicy", {}, "vimo-life/mypolicy", { policy_number: "501", entityCode: "LHK" }],
  ["a step-bonus policy", "mypolicy", { jovGoalPolicy: "Y" }, "services", { number: "501", id: "mypolicyjovgoal" }],
  [
    "a claim of a life policy",
    "claimsubmit",
    { isBasePlanCheckCoverageFlag: "N", policyRiders: [{ planCode: "R0" }, rider] },
    "claims",
    { number: "501", plan: "R1", id: "claimsubmit" },
  ],
  [
    "a policy of the health line",
    "mypolicy",
    { ...tenholt, jovGoalPolicy: "Y" },
    "vimo-tenholt/mypolicy",
    { policy_number: "501", memberNumber: "7", dependentNumber: "01", entityCode: "G4HK" },
  ],
  [
    "a claim of the health line",
    "claimsubmit",
    tenholt,
    "services",
    { number: "501", plan: "none", id: "claimsubmit", more: "1" },
  ],
])("a press on %s in the list %j opens its link", async (_what, featureId, fields, address, query) => {
  // Policies of the health line are stored in the life list here too, so only their fields can
  // decide on the links.
  show({ LIFE: [policy("501", fields)] }, { featureId });
  fireEvent.click(screen.getByText("Plan 501"));
  // Picks the addresses of opened links from all recorded actions, including those that stored the
  // policies.
  const opened = () =>
    dispatch.mock.calls.flatMap(([action]) => (openSensitiveDeeplink.match(action) ? action.payload.url : []));
  // The link isn't expected right after the press, so the test waits until exactly one has been
  // dispatched.
  await waitFor(() => expect(opened()).toHaveLength(1));
  const [link = ""] = opened();
  const [, host, values] = /^\w+:\/\/([^?]+)\?(.*)/.exec(link) ?? [];
  // Compares parsed values, so their order doesn't matter and the link may have more of them.
  expect([host, Object.fromEntries(new URLSearchParams(values))]).toEqual([address, expect.objectContaining(query)]);
});

test("`onPressPolicy` gets the plan of policies in force, but not of lapsed ones", () => {
  const onPressPolicy = jest.fn();
  // The flag makes the plan "CORVEL", and without it the plan is "TRELLAN". Policy "3" has the
  // flag too, so its missing plan can only come from the lapse.
  const larger = { corvelPolicyFlag: "Y" };
  show(
    { LIFE: [policy("1", larger), policy("2"), policy("3", { ...larger, isLapsedPolicy: "Y" })] },
    { onPressPolicy },
  );
  for (const id of ["1", "2", "3"]) fireEvent.click(screen.getByText(`Plan ${id}`));
  expect(onPressPolicy.mock.calls).toEqual([
    ["1", "LHK", "CORVEL"],
    ["2", "LHK", "TRELLAN"],
    ["3", "LHK", undefined],
  ]);
});
