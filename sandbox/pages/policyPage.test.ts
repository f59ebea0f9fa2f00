import { type Policy, policiesOfChanTaiMan, policiesOfHoSukYi } from "../data/policies";
import { healthCards } from "./healthCard";
import { policyPage } from "./policyPage";

const health = policiesOfChanTaiMan.find(({ policyNumber }) => policyNumber === "G7654321");

test.each([
  ["healthcard", "Lee Mei Ling"],
  ["checkcoverage", "Visits to a specialist"],
  ["claimhistory", "HK$ 1,280 paid"],
  ["claimsubmit", "How to claim"],
  ["documents", "Table of benefits"],
  ["policyrenewal", "Pay the premium"],
  ["mypolicy", "Update my details"],
])("a policy's page shows what the service %s is about, and nobody else sees it", async (feature, text) => {
  expect(String(await policyPage("en", { feature }, health))).toContain(text);
  expect(String(await policyPage("en", { feature }, undefined))).not.toContain(text);
});

test("everybody whom the policy insures today has a card", async () => {
  const cards = String(await healthCards("zh", policiesOfHoSukYi[0] as Policy));
  expect(cards.match(/Lei \w+ \w+/g)).toEqual(["Lei Chi Kin", "Lei Hoi Ching"]);
});
