import { policiesOfChanTaiMan, policiesOfHoSukYi } from "../data/policies";
import type { Policy } from "../data/policy";
import { healthCards } from "./healthCard";
import { policyPage } from "./policyPage";

const policyNumbered = (number: string) => policiesOfChanTaiMan.find(({ policyNumber }) => policyNumber === number);
const health = policyNumbered("G7654321");
const home = policyNumbered("20241180HC");

test.each([
  ["healthcard", "Lee Mei Ling", health],
  ["checkcoverage", "Visits to a specialist", health],
  ["claimhistory", "HK$720 paid", health],
  ["claimsubmit", "Send my claim", health],
  ["searchdoctor", "Kowloon Bay Medical Centre", health],
  ["documents", "Table of benefits", health],
  ["policyrenewal", "Renew for HK$2,480", home],
  ["mypolicy", "Renew for HK$2,480", home],
  ["mypolicy", "Change contact details", health],
])("a policy's page for the service %s shows '%s', but only to its customer", async (feature, text, policy) => {
  expect(String(await policyPage("en", { feature }, policy))).toContain(text);
  expect(String(await policyPage("en", { feature }, undefined))).not.toContain(text);
});

test("each person whom the policy covers today has a health card", async () => {
  const cards = String(await healthCards("zh", policiesOfHoSukYi[0] as Policy));
  expect(cards.match(/Lei \w+ \w+/g)).toEqual(["Lei Chi Kin", "Lei Hoi Ching"]);
});
