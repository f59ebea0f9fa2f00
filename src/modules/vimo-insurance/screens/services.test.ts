// The services on the "See All" page, and the leaflets of policies.

import type { FeatureGroup, InsuranceFeature } from "@/src/shared/policies/types";
import type { ServiceIconContext } from "@/src/shared/services/serviceIcon";
import { leafletAddress } from "./leafletAddress";
import { groupServices } from "./serviceGroups";

const around: ServiceIconContext = {
  owned: ["a", "b", "c"],
  language: "zh",
  policyList: "vimo-home/mypolicy",
  isNew: (id) => id === "a",
};

const claims: FeatureGroup = { id: "claims", label: { en: "Claims", zh: "索償" }, order: 2 };
const policies: FeatureGroup = { id: "policies", label: "Policies", order: 1 };
const feature = (id: string, featureGroup?: FeatureGroup, more: Partial<InsuranceFeature> = {}): InsuranceFeature => ({
  id,
  label: id,
  featureGroup,
  ...more,
});

const cases: [name: string, features: InsuranceFeature[], groups: [title: string, ...ids: string[]][]][] = [
  [
    "groups are sorted by their order, and services as in the customer's record",
    [feature("c", claims), feature("b", policies), feature("a", claims)],
    [
      ["Policies", "b"],
      ["索償", "a", "c"],
    ],
  ],
  [
    "services without a group, and those that the customer doesn't have, aren't shown",
    [feature("d", claims), feature("a"), feature("b", {})],
    [],
  ],
  [
    "hidden services aren't shown",
    [feature("a", claims, { visible: false }), feature("b", claims, { isHidden: true }), feature("c", claims)],
    [["索償", "c"]],
  ],
  ["hidden groups aren't shown", [feature("a", { ...claims, isHidden: true })], []],
  [
    "a group is shown if one of its services doesn't hide it",
    [feature("a", { ...claims, isHidden: true }), feature("b", { ...claims, label: "Claim & Pay" })],
    [["Claim & Pay", "a", "b"]],
  ],
];
test.each(cases)("%s", (_name, features, groups) => {
  const shown = groupServices(features, around).map(({ title, icons }) => [title, ...icons.map(({ id }) => id)]);
  expect(shown).toEqual(groups);
});

const address = "https://jov.example/leaflet.pdf";
test.each([
  ["of the larger plan", "lhk", "CORVEL", "CORVEL_LHK"],
  ["of the smaller plan", "LHK", "TRELLAN", "LHK"],
  ["of a lapsed policy, whose plan isn't known", "LHK", undefined, "LHK"],
] as const)("finds the leaflet %s", (_which, entityCode, plan, key) => {
  expect(leafletAddress({ [key]: { zh: address } }, "zh", entityCode, plan)).toBe(address);
  expect(leafletAddress({ [key]: { en: address } }, "zh", entityCode, plan)).toBeUndefined();
  expect(leafletAddress({ OTHER: { zh: address } }, "zh", entityCode, plan)).toBeUndefined();
});
