// The cards that a list shows, the state of the whole list, and the links that cards open.
import { resetForTests } from "@/framework/resetForTests";
import type { RootState } from "@/framework/state";
import type { PolicySectionRef } from "./getSectionState";
import { combineSectionStates, initialListState } from "./listState";
import { chooseCards, groupByCategory } from "./policyGroups";
import { policyLink } from "./policyLink";
import { policyTitle } from "./policyTitle";
import type { Policy } from "./policyTypes";
import type { PolicyLinks } from "./sectionOptions";

beforeEach(resetForTests);

// ---- groups ----

const insured = { entityCode: "LHK", trusteeFlag: "N", insuredAccessFlag: "Y", partyRoleCd: ["INS"] };
const withoutAccess = { ...insured, insuredAccessFlag: "N" };
const policy = (id: string, policyCategory: string | undefined, en: string, fields: object = {}): Policy => ({
  id,
  policyNumber: id,
  policyCategory,
  policyName: { en },
  ...fields,
});
const policies = [
  policy("1", undefined, "A"),
  policy("2", "UNIT_LINK_PRODUCT", "C"),
  policy("3", "SAVINGS", "B", insured),
  policy("4", "UNIT_LINK_PRODUCT", "B"),
  policy("5", "SAVINGS", "A", { jovGoalPolicy: "Y" }),
  policy("6", "UNKNOWN", "A"),
  policy("7", "LOST", "A", withoutAccess),
];
const categories = ["UNIT_LINK_PRODUCT", "SAVINGS", "LOST"].map((category) => ({ category }));

test.each([
  ["no filter", {}, {}, ["4 2 1 |", "5 | 3"]],
  ["groups in which the customer has no role, too", { showsAllGroups: true }, {}, ["4 2 1 |", "5 | 3", "|"]],
  ["groups with a step-bonus policy", {}, { isMyPrivilegeEntry: true }, ["5 | 3"]],
  ["some numbers", {}, { includePolicyNumbers: ["1", "3", "6"] }, ["1 |", "| 3"]],
  ["no numbers", {}, { includePolicyNumbers: [] }, []],
  ["the section's own filter", { shows: ({ id }: Policy) => id > "3" }, {}, ["4 |", "5 |"]],
])("cards by category: %s", (_what, rules, choice, expected) => {
  const ids = (list: readonly Policy[]) => list.map(({ id }) => id).join(" ");
  const groups = chooseCards(groupByCategory(policies, categories), rules, "mypolicy", choice);
  expect(groups.map((group) => `${ids(group.owned)} | ${ids(group.insured)}`.trim())).toEqual(expected);
});

test("a list is only sorted once, even if several screens show it", () => {
  expect(groupByCategory(policies, categories)).toBe(groupByCategory(policies, categories));
  expect(groupByCategory([...policies], categories)).not.toBe(groupByCategory(policies, categories));
});

test.each([
  ["DOD", "Group Medical"],
  ["DOD1", "Group Medical"],
  ["LHK", ""],
])("a policy of %s without a name is called %j", (entityCode, title) => {
  expect(policyTitle({ id: "1", entityCode, policyCategory: "Group Medical" }, "en")).toBe(title);
});

// ---- state of the list ----

type Answer = "waits" | "has" | "none" | "failed";
const section = (answer: Answer): PolicySectionRef => ({
  hasPolicy: () => answer === "has",
  hasInsuredPolicy: () => false,
  isNoPolicyFound: () => answer === "none",
  hasFetchPolicyError: () => answer === "failed",
  getLogSummary: () => "",
});
const shown = ({ hasPolicy, noPolicyFound, hasFailed }: typeof initialListState) => {
  if (hasPolicy) return "cards";
  if (!noPolicyFound) return "loading";
  return hasFailed ? "unavailable" : "ineligible";
};

test.each<[string, ...Answer[][]]>([
  ["loading cards cards", ["waits", "waits"], ["has", "waits"], ["has", "none"]],
  ["loading ineligible", ["none", "waits"], ["none", "none"]],
  ["unavailable", ["failed", "none"]],
  ["cards", ["failed", "has"]],
  // The home screen's request fails before the list's own request succeeds.
  ["unavailable loading cards", ["failed", "failed"], ["waits", "waits"], ["has", "has"]],
  // A later request of another screen fails, and the cards stay.
  ["cards cards cards", ["has", "none"], ["waits", "waits"], ["failed", "none"]],
  ["ineligible"],
])("a list shows, one after the other: %s", (expected, ...answers) => {
  let state = initialListState;
  const steps = (answers.length > 0 ? answers : [[]]).map((step) => {
    state = combineSectionStates(step.map(section), state);
    return shown(state);
  });
  expect(steps.join(" ")).toBe(expected);
});

// ---- links ----

const riders = [{ planCode: "R1" }, { planCode: "R2", isRiderPlanCheckCoverageFlag: "Y" }];
const card = { ...policy("501-1", "SAVINGS", "Plan & Co"), entityCode: "LHK", planCode: "P" };
const query = { number: "${policyNumber}", plan: "${planCode}", for: "${featureId}", label: "${label}" };
const links: PolicyLinks = {
  host: "vimo-life",
  getFeatures: () => [{ id: "mypolicy", deepLink: { pathname: "page" } }, { id: "claimsubmit" }],
  getFeatureDeepLinkBase: () => ({ host: "base", query }),
};
const state = {
  "vimo-insurance": {
    config: {
      features: [
        { id: "mycards", policyDeepLink: { host: "card", query: { url: "https://a.hk/?name=${policyName}" } } },
      ],
    },
  },
} as RootState;

test.each<[string, Partial<Policy>, Partial<PolicyLinks>, string]>([
  ["mypolicy", {}, {}, "base/page?number=501-1&plan=P&for=mypolicy&label=My%20policy"],
  ["claimsubmit", {}, {}, "base?number=501-1&plan=P&for=claimsubmit&label=My%20policy"],
  ["mypolicy", { jovGoalPolicy: "Y" }, {}, "vimo-life/mypolicyjovgoal?policy_number=501-1&entityCode=LHK"],
  [
    "mypolicy",
    { jovGoalPolicy: "Y" },
    { hasOwnLinksOnly: true },
    "base/page?number=501-1&plan=P&for=mypolicy&label=My%20policy",
  ],
  [
    "claimsubmit",
    { isBasePlanCheckCoverageFlag: "N", policyRiders: riders },
    {},
    "base?number=501-1&plan=R2&for=claimsubmit&label=My%20policy",
  ],
  [
    "claimsubmit",
    { isBasePlanCheckCoverageFlag: "N" },
    {},
    "base?number=501-1&plan=P&for=claimsubmit&label=My%20policy",
  ],
  ["claimsubmit", { policyRiders: riders }, {}, "base?number=501-1&plan=P&for=claimsubmit&label=My%20policy"],
  // The policy's name can't add parameters to the address of the page.
  ["mycards", {}, {}, "card?url=https%3A%2F%2Fa.hk%2F%3Fname%3DPlan%2520%2526%2520Co"],
  ["mycards", {}, { hasOwnLinksOnly: true }, "vimo-life/mycards?policy_number=501-1&entityCode=LHK"],
  [
    "new",
    { entityCode: undefined },
    { entityCode: "G4HK", query: () => ({ memberNumber: "00001" }) },
    "vimo-life/new?policy_number=501-1&memberNumber=00001&entityCode=G4HK",
  ],
])("the link of a card in the list %s, with %j and %j", (featureId, fields, line, expected) => {
  const link = policyLink({ ...links, ...line }, { ...card, ...fields }, { featureId, label: "My\npolicy" }, state);
  expect(link.split("://")[1]).toBe(expected);
});
