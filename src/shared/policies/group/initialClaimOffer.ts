import { emptyList, emptyRecord } from "@/framework/empty";
import type { ClaimOffer } from "./claimTypes";

/** The initial value, until the insurer's data has loaded. */
export const initialClaimOffer: ClaimOffer = {
  initForm: emptyRecord,
  diagnosisList: emptyList,
  isLoading: false,
  isDiagnosisLoading: false,
};
