import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getCustomerPolicies } from "@/src/shared/customer/selectors";
import type { ClaimState } from "@/src/shared/policies/group/claimTypes";
import { getMakeAClaimLabels } from "@/src/shared/policies/group/selectors";
import type { ClaimTerms } from "@/src/shared/policies/group/types";
import { isMacau } from "./currency";

/** Returns the terms for Macau or Hong Kong, depending on where the policy was issued. */
export function getClaimTerms(state: RootState, { initForm }: Pick<ClaimState, "initForm">): ClaimTerms {
  const { tnc } = getMakeAClaimLabels(state);
  const claimed = initForm.policies?.[0];
  const policy = getCustomerPolicies(state).find(
    ({ policyNumber, certificateNumber }) =>
      policyNumber === claimed?.policyNo && certificateNumber === claimed?.certificateNo,
  );
  return (isMacau(policy?.companyCode) ? tnc?.ma : tnc?.hk) ?? emptyRecord;
}
