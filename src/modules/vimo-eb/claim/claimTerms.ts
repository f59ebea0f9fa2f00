import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getCustomerPolicies } from "@/src/modules/vimo-home-revamp/selectors";
import { getClaim, getMakeAClaimLabels } from "../selectors";
import type { ClaimTerms } from "../types";
import { isMacau } from "./currency";

/** Those of the place where the claimed policy was issued. */
export function getClaimTerms(state: RootState): ClaimTerms {
  const { tnc } = getMakeAClaimLabels(state);
  const claimed = getClaim(state).initForm.policies?.[0];
  const policy = getCustomerPolicies(state).find(
    ({ policyNumber, certificateNumber }) =>
      policyNumber === claimed?.policyNo && certificateNumber === claimed?.certificateNo,
  );
  return (isMacau(policy?.companyCode) ? tnc?.ma : tnc?.hk) ?? emptyRecord;
}
