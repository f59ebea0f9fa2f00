import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { lineSelectors } from "../lineSelectors";
import type { DocumentCategory, DocumentListRequest, EbRevampPolicyState } from "./types";

export const {
  getPolicyListMap,
  getFetchPolicyErrorMap,
  getFeatures,
  getFeatureDeepLinkBase,
  getFilterPolicyListByRegex,
} = lineSelectors((state) => state["vimo-eb-revamp"]);

const config = (state: RootState) => state["vimo-eb-revamp"]?.config;

export const getApiUrl = (state: RootState): string => config(state)?.apiUrl ?? "";
export const getDocumentCategory = (state: RootState): readonly DocumentCategory[] =>
  config(state)?.documentCategory ?? emptyList;
export const getDocumentCategoryNumber = (state: RootState): number | undefined => config(state)?.maxNumberOfDocuments;

/** Includes the documents of the policy whose list was requested last. */
export const getPolicyState = (state: RootState): Partial<EbRevampPolicyState> =>
  state["vimo-eb-revamp"]?.policy ?? emptyRecord;
export const getDocumentsOwner = (state: RootState): DocumentListRequest | undefined =>
  getPolicyState(state).documentsOf;
export const getAreDocumentsLoading = (state: RootState): boolean => getPolicyState(state).documentsState === "loading";
