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
  ["all policies count before the consents were read", undefined, all, "TCBN", true],
  ["a customer without a policy can't join", undefined, [], "", false],
  ["lapsed policies don't count", {}, [{ ...corvel, isLapsedPolicy: "Y" }], "", false],
  ["once the consents are known, other plans don't count", { policies: [] }, all, "TCB", true],
  ["the larger plan needs one consent", accepted("C", { isAcceptedCorvelTnc: true }), [corvel], "", false],
  ["the smaller plan needs two consents", accepted("T", { isAcceptedJovGoalTnc: true }), [trellan], "T", true],
  [
    "the smaller plan has both consents",
    accepted("T", { isAcceptedJovGoalTnc: true, isAcceptedTivaraTnc: true }),
    [trellan],
    "",
    false,
  ],
  [
    "a policy of both plans only needs the larger plan's consent",
    accepted("B", { isAcceptedCorvelTnc: true }),
    [both],
    "",
    false,
  ],
  ["the tracker's terms weren't accepted yet", { policies: [] }, [neither], "", true],
  ["joining isn't possible after a failed read", { policies: [], error: { status: 500 } }, [corvel], "C", false],
  ["joining isn't possible with an invalid document", { policies: {} as never }, [corvel], "C", false],
])("joining the step bonus: %s", (_what, consents, policies, stillToJoin, canJoin) => {
  const state = stateWith(consents, policies);
  const numbers = getPoliciesForJoinJovGoal(state).map(({ policyNumber }) => policyNumber);
  expect([numbers.join(""), getCanJoinJovGoal(state)]).toEqual([stillToJoin, canJoin]);
});

test("a failed read keeps the earlier consents, and the next successful one clears the error", () => {
  const consents = { policies: [{ policyNumber: "C" }] };
  const failure = { status: 500 };
  const steps = [
    actions.vhisDisclaimerFetchRequest(),
    actions.fetchVhisDisclaimStateSuccess(consents),
    actions.fetchVhisDisclaimStateFailure(failure),
  ];
  const failed = steps.reduce(vhisDisclaimerReducer, undefined as never);
  expect(failed).toMatchObject({ disclaimer: { ...consents, error: failure }, error: failure, loadingVhis: false });
  const recovered = vhisDisclaimerReducer(failed, actions.fetchVhisDisclaimStateSuccess(consents));
  expect([recovered.disclaimer, recovered.error]).toEqual([consents, null]);
});
