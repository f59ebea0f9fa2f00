// The list of a policy's documents in the older employee-benefit feature.
import { createAction } from "@reduxjs/toolkit";
import { emptyList, emptyRecord } from "@/framework/empty";
import type { Action } from "@/framework/state";
import type { SerializedError } from "@/net/serializeError";

export interface EbDocument {
  id: string;
  description: string;
}

export interface EbDocumentState {
  /** The error of the last request. Empty if it succeeded. */
  error: SerializedError;
  ebDocumentList: readonly EbDocument[];
  isLoading: boolean;
}

const type = (name: string) => `@hk-myjov-app-vimo-eb/documentReducer/${name}`;

const initDocumentState = createAction(type("INIT_DOCUMENT_STATE"));
export const fetchEBDocumentStarted = createAction(type("FETCH_EB_DOCUMENTS_STARTED"));
export const fetchEBDocumentSuccess = createAction<readonly EbDocument[]>(type("FETCH_EB_DOCUMENTS_SUCCESS"));
export const fetchEBDocumentFailure = createAction<SerializedError>(type("FETCH_EB_DOCUMENTS_FAILURE"));

export const noDocuments: EbDocumentState = { error: emptyRecord, ebDocumentList: emptyList, isLoading: false };

export function documentReducer(state: EbDocumentState = noDocuments, action: Action): EbDocumentState {
  if (initDocumentState.match(action)) return noDocuments;
  if (fetchEBDocumentStarted.match(action)) return { ...noDocuments, isLoading: true };
  if (fetchEBDocumentSuccess.match(action)) return { ...noDocuments, ebDocumentList: action.payload };
  if (fetchEBDocumentFailure.match(action)) return { ...noDocuments, error: action.payload };
  return state;
}
