// Opens the documents that a line's pages link to. Each line's service has its own format for them.
import { getLogger } from "@/framework/log/getLogger";
import { downloadDocument } from "@/net/downloadDocument";
import { serializeError } from "@/net/serializeError";
import { stillOnPage } from "@/net/stillUnlocked";
import { decode, parseWebAddress } from "@/net/webAddress";
import { openDocument } from "@/platform/media/documentViewer";
import { type Download, download, folders, move, remove, safeName, writeBase64 } from "@/platform/storage/files";
import { extensionFor } from "@/platform/storage/paths";

/** A response with its body in a file. */
type DocumentReply = Download & { path: string };

/** The parts of a response that describe its document. */
interface ReceivedDocument {
  name?: string;
  /** The MIME type, if the name has no extension. */
  type?: string;
  /** The document's content, if the body contains more than that. */
  base64?: string;
}

export type ReadReply = (reply: DocumentReply) => ReceivedDocument | Promise<ReceivedDocument>;

interface Options {
  /** The part of the address that identifies the line's documents. */
  mark: string;
  /** Reads responses of the line's own service. */
  read: ReadReply;
  /** The feature that logs the result. */
  loggedBy?: string;
  hasCustomer: boolean;
  onClose?(): void;
}

/** Returns true for documents from the service that all lines share. It sends plain files. */
const isGeneric = (address: string): boolean => address.includes("type=genericDoc");
const readGeneric: ReadReply = ({ headers }) => ({ name: headers.filename });

/**
 * Throws if the response is a web page or JSON. Some services send these with status 200 if they can't find a document.
 */
export function assertDocument({ headers }: Pick<DocumentReply, "headers">): void {
  const type = headers["content-type"] ?? "";
  if (/^(text\/html|application\/json)\b/i.test(type)) throw new Error(`Expected a document, but received ${type}`);
}

/** Returns the file's name, with an extension if the response names a type. Viewers need it to recognise the type. */
function fileName(address: string, { name, type }: ReceivedDocument, { headers }: DocumentReply): string {
  if (name) return `${name}${extensionFor("", { "content-type": type ?? "" })}`;
  const last = decode(parseWebAddress(address)?.pathname.split("/").at(-1) ?? "");
  const extension = extensionFor("", { "content-type": type ?? headers["content-type"] ?? "" });
  return /\.[a-z0-9]{1,5}$/i.test(last) ? last : `${last || "document"}${extension}`;
}

async function save(address: string, { mark, read, hasCustomer }: Options): Promise<string> {
  const { path, ...rest } = await (hasCustomer ? downloadDocument(address, { mark }) : download(address));
  if (!path) throw rest;
  const reply = { ...rest, path };
  try {
    const document = await (isGeneric(address) ? readGeneric : read)(reply);
    const target = `${folders().cache}/${safeName(fileName(address, document, reply), "document")}`;
    if (document.base64 !== undefined) {
      await writeBase64(target, document.base64);
    } else {
      assertDocument(reply);
      await move(path, target);
    }
    return target;
  } finally {
    await remove(path);
  }
}

/**
 * Shows a document in the phone's viewer. Rejects if there is none, or if the customer has left the page or the app is
 * locked.
 */
export async function openLineDocument(address: string, options: Options): Promise<void> {
  const logger = options.loggedBy ? getLogger(options.loggedBy) : undefined;
  const path = await stillOnPage(save(address, options)).catch((error) => {
    const { status = "", message = "" } = serializeError(error);
    logger?.error(`Failed to fetch generic document - statusCode: ${status}, msg: ${message}`);
    throw error;
  });
  await openDocument(path, { title: "", onClose: options.onClose }).catch((error) => {
    logger?.error(`Failed to open file viewer - error: ${serializeError(error).message}, path: ${path}`);
    throw error;
  });
  logger?.info(`File opened - path: ${path}`);
}
