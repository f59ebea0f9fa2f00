import { emptyList, emptyRecord } from "@/framework/empty";
import type { Action } from "@/framework/state";
import type { EbRevampPolicyState } from "@/src/shared/policies/groupCards/types";
import { lineReducer } from "@/src/shared/policies/lineReducer";
import * as actions from "../actions/documentActions";
import { ebRevampLine } from "../policyLine";

const initial: EbRevampPolicyState = {
  error: emptyRecord,
  policyListMap: emptyRecord,
  fetchPolicyErrorMap: emptyRecord,
  noPolicyFound: false,
  documents: emptyList,
  documentsState: "loaded",
  downloadingDocumentId: "",
  documentFiles: emptyRecord,
};

const listReducer = lineReducer(ebRevampLine, initial);

function changes(state: EbRevampPolicyState, action: Action): Partial<EbRevampPolicyState> | undefined {
  if (actions.fetchDocumentListRequest.match(action)) {
    return { documents: emptyList, documentsOf: action.payload, documentsState: "loading" };
  }
  if (actions.fetchDocumentListSuccess.match(action)) return { documents: action.payload, documentsState: "loaded" };
  if (actions.fetchDocumentListFailure.match(action)) return { error: action.payload, documentsState: "failed" };

  if (actions.downloadDocumentRequest.match(action)) return { downloadingDocumentId: action.payload.documentId };
  if (actions.downloadDocumentSuccess.match(action)) {
    const { documentId, filePath } = action.payload;
    return { documentFiles: { ...state.documentFiles, [documentId]: filePath }, downloadingDocumentId: "" };
  }
  if (actions.downloadDocumentFailure.match(action)) return { error: action.payload, downloadingDocumentId: "" };
  return undefined;
}

export function policyReducer(state: EbRevampPolicyState = initial, action: Action): EbRevampPolicyState {
  const changed = changes(state, action);
  return changed ? { ...state, ...changed } : listReducer(state, action);
}
