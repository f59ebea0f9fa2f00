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
  ["no consents were stored before", undefined, "T", { T: joined }],
  ["each plan has its own terms", {}, "TCBN", { T: joined, C: joinedLarger, B: { ...joined, ...joinedLarger } }],
  [
    "other policies keep their consents",
    { policies: [earlier] },
    "C",
    { T: { ...earlier, kept: true }, C: joinedLarger },
  ],
  ["a second consent replaces the first", { policies: [earlier] }, "T", { T: joined }],
  ["policies that have left the programme are removed", { policies: [{ policyNumber: "X" }] }, "X", {}],
  [
    "customers who accepted the older terms get no time",
    { isAcceptedDisclaimer: true },
    "TC",
    { T: { isAcceptedJovGoalTnc: true }, C: { isAcceptedCorvelTnc: true } },
  ],
])("the stored consents of the policies: %s", (_what, stored, accepted, changed) => {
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
])("the tracker's terms keep the time of the first consent: stored %j, accepted %s", (stored, isAccepted, time) => {
  expect(write(stored, "", isAccepted)).toMatchObject({ isAcceptedAktivoTnc: isAccepted, acceptedAktivoTncTime: time });
});
