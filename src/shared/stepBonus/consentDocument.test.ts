import type { RootState } from "@/framework/state";
import type { CustomerPolicy } from "@/framework/system/types";
import type { ConsentDocument } from "@/src/shared/customer/consents";
import { getUpdateCustomerStatePayload } from "./consentDocument";
import type { ConsentRequest } from "./types";

const programme = { jovGoalPolicy: "Y", isLapsedPolicy: "N", isInsuredFlag: "Y" } as const;
const trellan: CustomerPolicy = { ...programme, policyNumber: "T", isTrellanProPolicyFlag: "Y" };
const corvel: CustomerPolicy = { ...programme, policyNumber: "C", isCorvelPolicyFlag: "Y" };
const both: CustomerPolicy = { ...programme, policyNumber: "B", isCorvelPolicyFlag: "Y", isTrellanProPolicyFlag: "Y" };
const neither: CustomerPolicy = { ...programme, policyNumber: "N" };
const policies = [trellan, corvel, both, neither];

const write = (disclaimer: ConsentDocument | undefined, accepted: string, isAcceptedAktivoTnc = true) => {
  const state = {
    "vimo-home-revamp": { customer: { customer: { policies }, error: {} } },
    "vimo-vhis": { vhisDisclaimer: { disclaimer } },
  } as unknown as RootState;
  const request: ConsentRequest = {
    policyStates: [...accepted].map((policyNumber) => ({
      policyNumber,
      isAcceptedJovGoalTnc: true,
      isAcceptedTivaraTnc: true,
    })),
    version: "2",
    lastUpdateTime: "now",
    isWellness: false,
    isAcceptedAktivoTnc,
  };
  return getUpdateCustomerStatePayload(state, request);
};

const joined = { isAcceptedJovGoalTnc: true, acceptedJovGoalTncTime: "now" };
const joinedLarger = { isAcceptedCorvelTnc: true, acceptedCorvelTncTime: "now" };
const earlier = { policyNumber: "T", version: "1", isAcceptedJovGoalTnc: true, acceptedJovGoalTncTime: "then" };

test.each<[string, ConsentDocument | undefined, accepted: string, changed: Record<string, object>]>([
  ["nothing was ever read", undefined, "T", { T: joined }],
  ["the plans have terms of their own", {}, "TCBN", { T: joined, C: joinedLarger, B: { ...joined, ...joinedLarger } }],
  ["others keep what they have", { policies: [earlier] }, "C", { T: { ...earlier, kept: true }, C: joinedLarger }],
  ["a second consent renews the first", { policies: [earlier] }, "T", { T: joined }],
  ["policies that have left are forgotten", { policies: [{ policyNumber: "X" }] }, "X", {}],
  [
    "those who accepted the older terms have no time",
    { isAcceptedDisclaimer: true },
    "TC",
    { T: { isAcceptedJovGoalTnc: true }, C: { isAcceptedCorvelTnc: true } },
  ],
])("what is stored of the policies: %s", (_what, stored, accepted, changed) => {
  const expected = policies.map(({ policyNumber = "" }) => {
    const { kept, ...entry } = { kept: false, ...changed[policyNumber] };
    return kept ? entry : { policyNumber, version: "2", lastUpdateTime: "now", ...entry };
  });
  expect(write(stored, accepted).policies).toEqual(expected);
});

test.each([
  [undefined, true, "now"],
  [undefined, false, ""],
  [{ isAcceptedAktivoTnc: true, acceptedAktivoTncTime: "then" }, true, "then"],
])("the tracker's terms count from the first time: %j, accepted %s", (stored, isAccepted, time) => {
  expect(write(stored, "", isAccepted)).toMatchObject({ isAcceptedAktivoTnc: isAccepted, acceptedAktivoTncTime: time });
});
