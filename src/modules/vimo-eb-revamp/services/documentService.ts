// Requests to the insurer's service for the documents of group policies.
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { downloadDocument } from "@/net/downloadDocument";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { fillAddress } from "@/net/fillAddress";
import { isRefusal } from "@/net/isRefusal";
import { folders, move, remove, safeName } from "@/platform/storage/files";
import { getApiUrl } from "@/src/shared/policies/groupCards/selectors";
import type { DocumentListRequest, DocumentRequest, PolicyDocument } from "@/src/shared/policies/groupCards/types";
import { assertDocument } from "@/src/shared/policies/lineDocuments";

const DOCUMENTS = "/documents";

/** Numbers that the policy doesn't have become "". */
const addressOf = (path: string, values: Readonly<Record<string, string | undefined>>): string =>
  fillAddress(`${getApiUrl(store.getState())}${DOCUMENTS}${path}`, {
    certificateNumber: "",
    dependentNumber: "",
    ...values,
  });

function readDocument(entry: unknown): PolicyDocument {
  const { documentId, documentType, description, sortOrder } = Object(entry) as Record<string, unknown>;
  const order = Number.parseInt(String(sortOrder), 10);
  return {
    documentId: String(documentId ?? ""),
    documentType: String(documentType ?? ""),
    description: String(description ?? ""),
    ...(!Number.isNaN(order) && { sortOrder: order }),
  };
}

function readDocuments(body: unknown): PolicyDocument[] {
  const { documents } = Object(Object(body).retrieveDocumentListResponse) as Record<string, unknown>;
  if (!Array.isArray(documents)) throw new Error("The response contains no list of documents");
  return documents.map(readDocument);
}

export async function fetchDocuments({ locale = "EN", ...policy }: DocumentListRequest): Promise<PolicyDocument[]> {
  const url = addressOf(
    "?policyNumber=${policyNumber}&entityCode=${entityCode}&locale=${locale}&certificateNumber=${certificateNumber}&dependentNumber=${dependentNumber}",
    { ...policy, locale: locale.toUpperCase() },
  );
  const headers = { "Accept-Language": getLanguage(store.getState()) || "en" };
  const reply = await duVirFetchWithToken(url, { method: "GET", headers }, undefined, isRefusal);
  if (reply.status !== 200) throw reply;
  return readDocuments(await reply.json());
}

/**
 * Resolves with the path of the downloaded document. Each one has its own folder: many have the same file name, and the
 * customer must never see the wrong one.
 */
export async function downloadFile({ title: _title, documentId, ...policy }: DocumentRequest): Promise<string> {
  const address = addressOf(
    "/${documentId}?policyNumber=${policyNumber}&dependentNumber=${dependentNumber}&certificateNumber=${certificateNumber}&locale=${locale}",
    { ...policy, documentId, locale: getLanguage(store.getState()).toUpperCase() },
  );
  const { path, ...reply } = await downloadDocument(address, { mark: `${DOCUMENTS}/` });
  if (!path) throw reply;
  try {
    if (reply.status !== 200) throw reply;
    assertDocument(reply);
    const folder = safeName(encodeURIComponent(documentId), "document");
    const name = safeName(reply.headers.filename ?? "", `${folder}.pdf`);
    const file = `${folders().cache}/policy-documents/${folder}/${name}`;
    await move(path, file);
    return file;
  } finally {
    await remove(path);
  }
}
