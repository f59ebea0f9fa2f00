import { call, put } from "typed-redux-saga";
import { openPdfFile } from "@/net/pdf";
import { serializeError } from "@/net/serializeError";
import { rememberPage } from "@/platform/navigation/rememberPage";
import { latest } from "@/src/utils/guarded";
import { showDocumentError } from "@/src/utils/showDocumentError";
import * as actions from "../actions/documentActions";
import { downloadFile, fetchDocuments } from "../services/documentService";

function* fetchDocumentList({ payload }: ReturnType<typeof actions.fetchDocumentListRequest>) {
  try {
    yield* put(actions.fetchDocumentListSuccess(yield* call(fetchDocuments, payload)));
  } catch (error) {
    yield* put(actions.fetchDocumentListFailure(serializeError(error)));
  }
}

function* downloadDocument({ payload }: ReturnType<typeof actions.downloadDocumentRequest>) {
  const { documentId, title } = payload;
  // If the customer has left the page, the file doesn't open. It's stored for their next press.
  const isHere = rememberPage();
  try {
    const filePath = yield* call(downloadFile, payload);
    yield* put(actions.downloadDocumentSuccess({ documentId, filePath }));
    if (isHere()) yield* call(openPdfFile, filePath, title);
  } catch (error) {
    yield* put(actions.downloadDocumentFailure(serializeError(error)));
    if (isHere()) yield* call(showDocumentError, error);
  }
}

export function* documentSaga() {
  yield* latest(actions.fetchDocumentListRequest, fetchDocumentList);
  yield* latest(actions.downloadDocumentRequest, downloadDocument);
}
