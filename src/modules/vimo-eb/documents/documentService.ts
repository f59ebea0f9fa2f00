// The old service for documents. It sends each file as Base64 text in a JSON record.
import { store } from "@/framework/store/storeIndex";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { fillAddress } from "@/net/fillAddress";
import { isRefusal } from "@/net/isRefusal";
import { serializeError } from "@/net/serializeError";
import { stillOnPage, stillUnlocked } from "@/net/stillUnlocked";
import { openDocument } from "@/platform/media/documentViewer";
import { folders, safeName, writeBase64 } from "@/platform/storage/files";
import * as actions from "@/src/shared/policies/group/documentReducer";
import { getApiUrl } from "@/src/shared/policies/group/selectors";

type Fields = Readonly<Record<string, unknown>>;

async function fetchJson(path: string, values: Readonly<Record<string, string>>, headers = {}): Promise<unknown> {
  const url = fillAddress(`${getApiUrl(store.getState()) ?? ""}/documents/${path}`, values);
  const reply = await duVirFetchWithToken(url, { method: "GET", headers }, undefined, isRefusal);
  if (reply.status !== 200) throw reply;
  return reply.json();
}

async function fetchEBDocuments(language: string, policyId: string): Promise<actions.EbDocument[]> {
  const list = await fetchJson("?policyId=${policyId}", { policyId }, { "Accept-Language": language });
  if (!Array.isArray(list)) throw new Error("The reply holds no list of documents");
  return list.map((entry) => {
    const { id, description } = Object(entry) as Fields;
    return { id: String(id), description: String(description ?? "") };
  });
}

export async function loadEBDocuments(language: string, policyId: string): Promise<void> {
  store.dispatch(actions.fetchEBDocumentStarted());
  const outcome = await stillUnlocked(fetchEBDocuments(language, policyId)).then(
    actions.fetchEBDocumentSuccess,
    (error) => actions.fetchEBDocumentFailure(serializeError(error)),
  );
  store.dispatch(outcome);
}

/**
 * Rejects if the document can't be loaded or opened, or if the customer has cancelled, left the page or locked the app
 * meanwhile.
 */
export async function openEBDocument(documentId: string): Promise<void> {
  const { name, content } = Object(await stillOnPage(fetchJson("${documentId}", { documentId }))) as Fields;
  if (!name || !content) throw new Error("The reply holds no document");
  const path = `${folders().cache}/${safeName(String(name), "document")}`;
  await writeBase64(path, String(content));
  await openDocument(path);
}
