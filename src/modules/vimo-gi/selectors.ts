import type { RootState } from "@/framework/state";
import { lineSelectors } from "@/src/modules/vimo-insurance/policies/lineSelectors";

export const { getPolicyListMap, getFilterPolicyListByRegex, getDocumentAPI } = lineSelectors(
  (state) => state["vimo-gi"],
);

export const getPncUploadDocUrl = (state: RootState): string | undefined => state["vimo-gi"]?.config?.pncUploadDocUrl;
