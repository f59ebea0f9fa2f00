import { fromBase64 } from "@/platform/crypto/base64";
import { readBase64 } from "@/platform/storage/files";
import type { ReadReply } from "@/src/shared/policies/lineDocuments";

interface DocumentRecord {
  documentDownloadResponse?: {
    result?: {
      /** Without an extension. */
      fileName?: unknown;
      retrieveDocumentDetailsResponse?: { documentBase?: { MIMEType?: unknown; documentContent?: unknown } };
    };
  };
}

const text = (value: unknown): string | undefined => (typeof value === "string" && value ? value : undefined);

/** Reads a document that the service sends as Base64 text, inside a JSON record. */
export const readDocumentRecord: ReadReply = async ({ path }) => {
  const json = new TextDecoder().decode(fromBase64(await readBase64(path)));
  const result = (JSON.parse(json) as DocumentRecord | null)?.documentDownloadResponse?.result;
  const { MIMEType, documentContent } = result?.retrieveDocumentDetailsResponse?.documentBase ?? {};
  const [type, base64] = [text(MIMEType), text(documentContent)];
  if (!type || !base64) throw new Error("The response contains no document");
  return { name: text(result?.fileName), type, base64 };
};
