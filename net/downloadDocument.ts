import { type Download, download } from "@/platform/storage/files";
import { isTrustedAddress } from "./isTrustedAddress";
import { tokenHeaders } from "./tokenHeaders";
import { isGenericDocuments } from "./webAddress";

interface DocumentOptions {
  /** The file to write. Without it, a new one. */
  to?: string;
  /** A part of the address by which a feature knows its own documents. */
  mark?: string;
  /** The only hosts that count, in place of the trusted ones and those below them. */
  hosts?: readonly string[];
}

function needsToken(address: string, { mark, hosts }: DocumentOptions): boolean {
  if (!isGenericDocuments(address) && !(mark && address.includes(mark))) return false;
  return hosts ? isTrustedAddress(address, hosts, { exact: true }) : isTrustedAddress(address);
}

/**
 * Downloads any document. The customer's token goes along only where a trusted service asks for it. A status of 400
 * or more resolves without a file.
 */
export async function downloadDocument(address: string, options: DocumentOptions = {}): Promise<Download> {
  const headers = needsToken(address, options) ? await tokenHeaders() : undefined;
  return download(address, { headers, to: options.to });
}
