// Actions for a policy's documents. The actions for the lists of policies are in `lineActions`, as for all lines of
// business.
import { createAction } from "@reduxjs/toolkit";
import type { SerializedError } from "@/net/serializeError";
import type { DocumentListRequest, DocumentRequest, PolicyDocument } from "@/src/shared/policies/groupCards/types";

const type = (name: string) => `app/vimo-eb-revamp/actions/policyActions/${name}`;

export const fetchDocumentListRequest = createAction<DocumentListRequest>(type("FETCH_DOCUMENT_LIST_REQUEST"));
export const fetchDocumentListSuccess = createAction<readonly PolicyDocument[]>(type("FETCH_DOCUMENT_LIST_SUCCESS"));
export const fetchDocumentListFailure = createAction<SerializedError>(type("FETCH_DOCUMENT_LIST_FAILURE"));

export const downloadDocumentRequest = createAction<DocumentRequest>(type("DOWNLOAD_DOCUMENT_REQUEST"));
export const downloadDocumentSuccess = createAction<{ documentId: string; filePath: string }>(
  type("DOWNLOAD_DOCUMENT_SUCCESS"),
);
export const downloadDocumentFailure = createAction<SerializedError>(type("DOWNLOAD_DOCUMENT_FAILURE"));
