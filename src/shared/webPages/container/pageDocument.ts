import { t } from "@/framework/texts";
import { downloadDocument } from "@/net/downloadDocument";
import { ensurePdf } from "@/net/ensurePdf";
import { CancelledError, stillOnPage } from "@/net/stillUnlocked";
import { encodeUrlIfNeed } from "@/net/webAddress";
import { alert } from "@/platform/dialogs/dialogs";
import { openUrl } from "@/platform/links/links";
import { openDocument } from "@/platform/media/documentViewer";
import { type Download, download, folders, safeName } from "@/platform/storage/files";
import { extensionFor } from "@/platform/storage/paths";
import { openTemporaryFile, writeToCache } from "../bridge/files";
import "../texts";

function fileName(title: string | undefined): string {
  const now = String(Date.now());
  return !title || title.includes("/") ? now : safeName(title, now);
}

interface Viewer {
  /** True if a customer is signed in and the app is unlocked. The document may be their own. */
  hasCustomer: boolean;
  onClose?(): void;
}

/** Rejects if there is no document, or with `CancelledError` if the customer leaves or cancels meanwhile. */
export type OpenDocument = (viewer: Viewer) => Promise<void>;

interface Options extends Viewer {
  title?: string;
  /** Addresses that contain one of these parts are already URL-encoded. */
  encoded: readonly string[];
  /** If set, only these hosts get the customer's token, instead of all trusted ones. */
  hosts?: readonly string[];
}

async function show(loading: Promise<Download>, onClose: Viewer["onClose"]): Promise<void> {
  await openDocument(await stillOnPage(loading.then(ensurePdf)), { title: "", onClose });
}

/** Shows a page's PDF in the phone's viewer. */
export async function openPageDocument(
  address: string,
  { title, encoded, hosts, hasCustomer, onClose }: Options,
): Promise<void> {
  const to = `${folders().cache}/${fileName(title)}.pdf`;
  const source = encodeUrlIfNeed(address, encoded);
  await show(hasCustomer ? downloadDocument(source, { to, hosts }) : download(source, { to }), onClose);
}

/** Opens a file that the page itself has created, such as a ticket's picture. `content` is a data URL of any type. */
async function openMade(content: string): Promise<void> {
  const type = /^data:([^,]*)/.exec(content)?.[1] ?? "";
  await openTemporaryFile(writeToCache(content, extensionFor("", { "content-type": type }).slice(1)));
}

interface DownloadOptions {
  userAgent: string;
  /**
   * Called when the customer closes the PDF, or if the app can't show the file. Not called if a file that the page
   * itself has created opens.
   */
  onClose?(): void;
}

/**
 * Opens a file that a link has returned instead of a page. PDFs open in the document viewer, files that the page itself
 * has created in an app for their type, and all others in the phone's browser.
 */
export async function openDownload(address: string, { userAgent, onClose }: DownloadOptions): Promise<void> {
  const to = `${folders().cache}/${fileName(undefined)}.pdf`;
  const isMade = !/^https?:/i.test(address);
  try {
    if (isMade) await openMade(address);
    else await show(download(address, { to, asPage: userAgent }), onClose);
  } catch (error) {
    if (!(error instanceof CancelledError)) {
      if (isMade) alert({ title: t("UI_FILE_UNREADABLE"), buttons: [{ text: t("UI_OK") }] });
      else openUrl(address, "foreign");
    }
    onClose?.();
  }
}
