import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { PolicyListMap } from "@/src/utils/policyLists";

export const getPolicyListMap = (state: RootState): PolicyListMap =>
  state["vimo-gi"]?.policy?.policyListMap ?? emptyRecord;

export const getDocumentAPI = (state: RootState): readonly string[] =>
  state["vimo-gi"]?.config?.documentAPI ?? emptyList;

export const getPncUploadDocUrl = (state: RootState): string | undefined => state["vimo-gi"]?.config?.pncUploadDocUrl;
