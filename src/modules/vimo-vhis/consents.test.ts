import { resetForTests } from "@/framework/resetForTests";
import type { RootState } from "@/framework/state";
import type { CustomerPolicy } from "@/framework/system/types";
import type { ConsentDocument, PolicyConsent } from "@/src/shared/customer/consents";
import * as actions from "@/src/shared/stepBonus/actions/consentActions";
import { getCanJoinJovGoal, getPoliciesForJoinJovGoal } from "@/src/shared/stepBonus/selectors";
import { vhisDisclaimerReducer } from "./reducers/vhisDisclaimerReducer";

beforeEach(resetForTests);

const programme = { jovGoalPolicy: "Y", isLapsedPolicy: "N", isInsuredFlag: "Y" } as const;
const trellan: CustomerPolicy = { ...programme, policyNumber: "T", isTrellanProPolicyFlag: "Y" };
const corvel: CustomerPolicy = { ...programme, policyNumber: "C", isCorvelPolicyFlag: "Y" };
const both: CustomerPolicy = { ...programme, policyNumber: "B", isCorvelPolicyFlag: "Y", isTrellanProPolicyFlag: "Y" };
const neither: CustomerPolicy = { ...programme, policyNumber: "N" };
const all = [trellan, corvel, both, neither];

const stateWith = (disclaimer: ConsentDocument | undefined, policies: CustomerPolicy[]) =>
  ({
    "vimo-home-revamp": { customer: { customer: { policies }, error: {} } },
    "vimo-vhis": { vhisDisclaimer: { disclaimer } },
  }) as unknown as RootState;

const accepted = (policyNumber: string, consent: PolicyConsent): ConsentDocument => ({
  policies: [{ policyNumber, ...consent }],
  isAcceptedAktivoTnc: true,
});

test.each<[string, ConsentDocument | undefined, CustomerPolicy[], stillToJoin: string, canJoin: boolean]>([
  ["before the first read all count", undefined, all, "TCBN", true],
  ["nobody joins without a policy", undefined, [], "", false],
  ["lapsed policies don't count", {}, [{ ...corvel, isLapsedPolicy: "Y" }], "", false],
  ["a list of consents leaves out other plans", { policies: [] }, all, "TCB", true],
  ["the larger plan needs one consent", accepted("C", { isAcceptedCorvelTnc: true }), [corvel], "", false],
  ["the smaller one needs two", accepted("T", { isAcceptedJovGoalTnc: true }), [trellan], "T", true],
  ["and has them here", accepted("T", { isAcceptedJovGoalTnc: true, isAcceptedTivaraTnc: true }), [trellan], "", false],
  ["a policy of both goes by the larger", accepted("B", { isAcceptedCorvelTnc: true }), [both], "", false],
  ["the tracker's own terms are open", { policies: [] }, [neither], "", true],
  ["a failed read keeps everybody out", { policies: [], error: { status: 500 } }, [corvel], "C", false],
  ["so does a document that nobody can read", { policies: {} as never }, [corvel], "C", false],
])("who can join the step bonus: %s", (_what, consents, policies, stillToJoin, canJoin) => {
  const state = stateWith(consents, policies);
  const numbers = getPoliciesForJoinJovGoal(state).map(({ policyNumber }) => policyNumber);
  expect([numbers.join(""), getCanJoinJovGoal(state)]).toEqual([stillToJoin, canJoin]);
});

test("after a failed read the earlier consents are still there, and the next good one forgets the failure", () => {
  const consents = { policies: [{ policyNumber: "C" }] };
  const failure = { status: 500 };
  const steps = [
    actions.vhisDisclaimerFetchRequest(),
    actions.fetchVhisDisclaimStateSuccess(consents),
    actions.fetchVhisDisclaimStateFailure(failure),
  ];
  const failed = steps.reduce(vhisDisclaimerReducer, undefined as never);
  expect(failed).toMatchObject({ disclaimer: { ...consents, error: failure }, error: failure, loadingVhis: false });
  const mended = vhisDisclaimerReducer(failed, actions.fetchVhisDisclaimStateSuccess(consents));
  expect([mended.disclaimer, mended.error]).toEqual([consents, null]);
});
