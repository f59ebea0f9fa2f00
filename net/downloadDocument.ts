import { type Download, download } from "@/platform/storage/files";
import { isTrustedAddress } from "./isTrustedAddress";
import { tokenHeaders } from "./tokenHeaders";
import { isGenericDocuments } from "./webAddress";

interface DocumentOptions {
  /** The path of the file to write. By default, a new file. */
  to?: string;
  /** Documents whose address contains this text need the customer's token, too. */
  mark?: string;
  /** The only hosts that may get the token, instead of the trusted hosts. Their subdomains get none. */
  hosts?: readonly string[];
}

function needsToken(address: string, { mark, hosts }: DocumentOptions): boolean {
  if (!isGenericDocuments(address) && !(mark && address.includes(mark))) return false;
  return hosts ? isTrustedAddress(address, hosts, { exact: true }) : isTrustedAddress(address);
}

/**
 * Downloads any document. Sends the customer's token only for documents that need it, and only to trusted hosts.
 * Resolves without a file if the status is 400 or more.
 */
export async function downloadDocument(address: string, options: DocumentOptions = {}): Promise<Download> {
  const headers = needsToken(address, options) ? await tokenHeaders() : undefined;
  return download(address, { headers, to: options.to });
}
