import { t } from "@/framework/texts";
import { downloadDocument } from "@/net/downloadDocument";
import { pdfOf } from "@/net/pdfOf";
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

async function show(loading: Promise<Download>, onClose: Viewer["onClose"]): Promise<void> {
  await openDocument(await stillOnPage(loading.then(pdfOf)), { title: "", onClose });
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

/** Other pages' ways to a file, such as a ticket's picture. Of any type that an app on the phone can show. */
async function openMade(content: string): Promise<void> {
  const type = /^data:([^,]*)/.exec(content)?.[1] ?? "";
  await openTemporaryFile(writeToCache(content, extensionFor("", { "content-type": type }).slice(1)));
}

interface DownloadOptions {
  userAgent: string;
  /** Called once, when the customer is done with it. */
  onClose?(): void;
}

/**
 * What a link has brought in place of a page. A PDF shows as others do, the phone's browser takes all else, but for what
 * the page has made itself.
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
