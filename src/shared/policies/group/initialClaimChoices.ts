import { emptyList, emptyRecord } from "@/framework/empty";
import type { ClaimChoices } from "./claimTypes";

/** The initial value, until the insurer's data has loaded. */
export const initialClaimChoices: ClaimChoices = {
  initForm: emptyRecord,
  diagnosisList: emptyList,
  isLoading: false,
  isDiagnosisLoading: false,
};
