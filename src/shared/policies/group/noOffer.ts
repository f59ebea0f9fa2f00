import { emptyList, emptyRecord } from "@/framework/empty";
import type { ClaimOffer } from "./claimTypes";

/** Before the insurer has said anything. */
export const noOffer: ClaimOffer = {
  initForm: emptyRecord,
  diagnosisList: emptyList,
  isLoading: false,
  isDiagnosisLoading: false,
};
