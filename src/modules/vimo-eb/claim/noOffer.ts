import { emptyList, emptyRecord } from "@/framework/empty";
import type { ClaimState } from "./types";

export const noClaim: ClaimState = {
  error: emptyRecord,
  initForm: emptyRecord,
  form: emptyRecord,
  diagnosisList: emptyList,
  isLoading: false,
  isDiagnosisLoading: false,
};
