import { downloadDocument } from "@/net/downloadDocument";
import { pdfOf } from "@/net/pdfOf";
import { stillHere } from "@/net/stillPresent";
import { encodeUrlIfNeed } from "@/net/webAddress";
import { openDocument } from "@/platform/documentViewer";
import { download, folders, safeName } from "@/platform/files";

function fileName(title: string | undefined): string {
  const now = String(Date.now());
  return !title || title.includes("/") ? now : safeName(title, now);
}

interface Viewer {
  /** Whether it may be one of the customer's own. */
  hasCustomer: boolean;
  onClose?(): void;
}

/** Rejects when there is no document to show, or when the customer has gone meanwhile. */
export type OpenDocument = (viewer: Viewer) => Promise<void>;

interface Options extends Viewer {
  title?: string;
  /** Parts of addresses whose document names are encoded already. */
  encoded: readonly string[];
  /** The only ones that get the customer's token, in place of the trusted ones. */
  hosts?: readonly string[];
}

/** Shows a page's PDF in the phone's viewer. */
export async function openPageDocument(
  address: string,
  { title, encoded, hosts, hasCustomer, onClose }: Options,
): Promise<void> {
  const to = `${folders().cache}/${fileName(title)}.pdf`;
  const source = encodeUrlIfNeed(address, encoded);
  const loading = hasCustomer ? downloadDocument(source, { to, hosts }) : download(source, { to });
  await openDocument(await stillHere(loading.then(pdfOf)), { title: "", onClose });
}
