import { store } from "@/framework/store/storeIndex";
import { type Download, download } from "@/platform/files";
import { uuidV1 } from "@/platform/uuid";
import { getToken } from "./auth/authSelectors";
import { refreshToken, renewalEnd } from "./auth/refreshToken";
import { tokenRefreshRequired } from "./auth/tokenAge";
import { isTrustedAddress } from "./isTrustedAddress";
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

/** The customer may have read for longer than the token holds. */
async function tokenHeaders(): Promise<Record<string, string> | undefined> {
  if (tokenRefreshRequired()) await refreshToken(0).catch(() => undefined);
  if (!getToken(store.getState())) await renewalEnd().catch(() => undefined);
  const token = getToken(store.getState());
  return token ? { Authorization: `Bearer ${token}`, "x-jovhk-msgid": uuidV1() } : undefined;
}

/**
 * Downloads any document. The customer's token goes along only where a trusted service asks for it. A status of 400
 * or more resolves without a file.
 */
export async function downloadDocument(address: string, options: DocumentOptions = {}): Promise<Download> {
  const headers = needsToken(address, options) ? await tokenHeaders() : undefined;
  return download(address, { headers, to: options.to });
}
