import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getCustomerPolicies } from "@/src/modules/vimo-home-revamp/selectors";
import { getMakeAClaimLabels } from "../selectors";
import type { ClaimTerms } from "../types";
import { isMacau } from "./currency";
import type { ClaimState } from "./types";

/** Those of the place where the claimed policy was issued. */
export function getClaimTerms(state: RootState, { initForm }: Pick<ClaimState, "initForm">): ClaimTerms {
  const { tnc } = getMakeAClaimLabels(state);
  const claimed = initForm.policies?.[0];
  const policy = getCustomerPolicies(state).find(
    ({ policyNumber, certificateNumber }) =>
      policyNumber === claimed?.policyNo && certificateNumber === claimed?.certificateNo,
  );
  return (isMacau(policy?.companyCode) ? tnc?.ma : tnc?.hk) ?? emptyRecord;
}
