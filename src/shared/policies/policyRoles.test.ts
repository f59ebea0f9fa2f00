/*
 * Tests the rules for a policy's role, the keys of policy lists, the numbers read from links, and
 * the filter by patterns. Apart from employee benefits, the role cases start from one insured life
 * policy and change at most one field, so a failing case points to the rule for that field.
 */
import { filterByRegex } from "./filterByRegex";
import { getPolicyDataFromUrlQuery, getPolicyListMapKey } from "./policyKeys";
import { isInsuredPolicy, isOwnerPolicy } from "./policyRoles";

const life = { entityCode: "LHK", trusteeFlag: "N", insuredAccessFlag: "Y", partyRoleCd: ["INS"] };
test.each([
  ["employee benefits", { entityCode: "DOD" }, "insured"],
  ["a life policy, insured with access", life, "insured"],
  ["the same in Macau", { ...life, entityCode: "LMA" }, "insured"],
  ["owner and insured", { ...life, partyRoleCd: ["INS", "OWN"] }, "owner"],
  ["a trustee", { ...life, trusteeFlag: "Y" }, "owner"],
  ["insured without access", { ...life, insuredAccessFlag: "N" }, "neither"],
  ["no role", { ...life, partyRoleCd: undefined }, "owner"],
  ["general insurance", { ...life, entityCode: "GHK" }, "owner"],
])("%s, with %j: the role is %s", (_name, policy, role) => {
  // Checks both functions together, as a policy may have neither role but never both: "neither"
  // expects [false, false].
  expect([isInsuredPolicy(policy), isOwnerPolicy(policy)]).toEqual([role === "insured", role === "owner"]);
});

// Services are sorted and empty ones dropped, but several feature ids keep their order, as in
// "b,a".
test.each([
  ["mypolicy", ["LHK", "DOD", ""], "mypolicy,DOD,LHK"],
  ["mypolicy", "LHK", "mypolicy,LHK"],
  [["b", "a"], undefined, "b,a"],
])("the key for the feature %j and the services %j is %s", (feature, services, key) => {
  expect(getPolicyListMapKey(feature, services)).toBe(key);
});

test("the policy numbers in a health card's link are read by their position", () => {
  expect(getPolicyDataFromUrlQuery("card?pn=P1-C1&dn=01")).toEqual({
    policyNumber: "P1",
    certificateNumber: "C1",
    dependentNumber: "01",
  });
});

// The value `true` must match exactly, so "73" with the string "true" is left out. A field that no
// item has selects nothing, even if its pattern is undefined, whereas an empty filter selects
// everything.
test.each([
  [{ policyNumber: "^5" }, ["51"]],
  [{ active: true }, ["51", "62"]],
  [{ active: true, policyNumber: "^6" }, ["62"]],
  [{ absent: undefined }, []],
  [{}, ["51", "62", "73"]],
])("the filter %j selects the policies %j", (filter, numbers) => {
  const items = [
    { policyNumber: "51", active: true },
    { policyNumber: "62", active: true },
    { policyNumber: "73", active: "true" },
  ];
  expect(filterByRegex(items, filter).map((item) => item.policyNumber)).toEqual(numbers);
  // The filter must also accept an object whose values are the items, here under the keys "0" to
  // "2".
  expect(filterByRegex({ ...items }, filter)).toHaveLength(numbers.length);
});
