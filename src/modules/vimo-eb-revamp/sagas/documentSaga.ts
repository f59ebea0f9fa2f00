import { call, put, takeLatest } from "typed-redux-saga";
import { t } from "@/framework/texts";
import { openPdfFile } from "@/net/pdf";
import { plainFailure } from "@/net/plainFailure";
import { rememberPlace } from "@/platform/navigation/place";
import { jovAlert } from "@/src/components/jovAlert";
import { whilePresent } from "@/src/utils/guarded";
import * as actions from "../actions/policyActions";
import { downloadFile, fetchDocuments } from "../services/documentService";
import "@/src/modules/vimo-eb/texts";

function* fetchDocumentList({ payload }: ReturnType<typeof actions.fetchDocumentListRequest>) {
  try {
    yield* put(actions.fetchDocumentListSuccess(yield* call(fetchDocuments, payload)));
  } catch (error) {
    yield* put(actions.fetchDocumentListFailure(plainFailure(error)));
  }
}

const tellFailure = () =>
  jovAlert(undefined, t("UI_ERROR_DOCUMENT_CANNOT_BE_DOWNLOADED"), [{ text: t("UI_OK") }], { cancelable: true });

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
    if (isHere()) yield* call(tellFailure);
  }
}

export function* documentSaga() {
  yield* takeLatest(actions.fetchDocumentListRequest, whilePresent(fetchDocumentList));
  yield* takeLatest(actions.downloadDocumentRequest, whilePresent(downloadDocument));
}
