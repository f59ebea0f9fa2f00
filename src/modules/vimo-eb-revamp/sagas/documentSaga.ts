import { call, put } from "typed-redux-saga";
import { openPdfFile } from "@/net/pdf";
import { plainFailure } from "@/net/plainFailure";
import { rememberPlace } from "@/platform/navigation/place";
import { latest } from "@/src/utils/guarded";
import { tellMissingDocument } from "@/src/utils/tellMissingDocument";
import * as actions from "../actions/documentActions";
import { downloadFile, fetchDocuments } from "../services/documentService";

function* fetchDocumentList({ payload }: ReturnType<typeof actions.fetchDocumentListRequest>) {
  try {
    yield* put(actions.fetchDocumentListSuccess(yield* call(fetchDocuments, payload)));
  } catch (error) {
    yield* put(actions.fetchDocumentListFailure(plainFailure(error)));
  }
}

function* downloadDocument({ payload }: ReturnType<typeof actions.downloadDocumentRequest>) {
  const { documentId, title } = payload;
  // It stays for the next press, also when he reads something else by then.
  const isHere = rememberPlace();
  try {
    const filePath = yield* call(downloadFile, payload);
    yield* put(actions.downloadDocumentSuccess({ documentId, filePath }));
    if (isHere()) yield* call(openPdfFile, filePath, title);
  } catch (error) {
    yield* put(actions.downloadDocumentFailure(plainFailure(error)));
    if (isHere()) yield* call(tellMissingDocument, error);
  }
}

export function* documentSaga() {
  yield* latest(actions.fetchDocumentListRequest, fetchDocumentList);
  yield* latest(actions.downloadDocumentRequest, downloadDocument);
}
