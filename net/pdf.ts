// PDFs in the phone's viewer.
import { store } from "@/framework/store/storeIndex";
import { openDocument } from "@/platform/documentViewer";
import { download, folders, safeName, writeBase64 } from "@/platform/files";
import { quiet } from "@/platform/quiet";
import { setStatusBar } from "@/platform/statusBar";
import { downloadDocument } from "./downloadDocument";
import { type MultiLanguageText, resolveMultiLangStringByState } from "./multiLanguage";
import { stillPresent } from "./stillPresent";
import { encodeUrlIfNeed } from "./webAddress";

const newPath = () => `${folders().cache}/${Date.now()}.pdf`;

/** Gives the new file's path. */
export async function base64ToPdf(base64Text: string): Promise<string> {
  const path = newPath();
  await writeBase64(path, base64Text);
  return path;
}

/** Gives the path back, once the file shows. */
export async function openPdfFile(path: string, displayName = ""): Promise<string> {
  // The viewer is white, the app's own bars are dark.
  const onClose = () => setStatusBar({ style: "light" });
  setStatusBar({ style: "dark" });
  try {
    await openDocument(path, { title: displayName, onClose });
  } catch (error) {
    onClose();
    throw error;
  }
  return path;
}

interface RemotePdf {
  pdfUrl: string;
  /** For all languages, or by language. */
  pdfTitle?: MultiLanguageText;
}

/** For documents that anybody may read. Rejects with the reply when there is none. */
export async function openRemotePdf({ pdfUrl, pdfTitle }: RemotePdf): Promise<string> {
  const title =
    typeof pdfTitle === "string" ? pdfTitle : resolveMultiLangStringByState(() => pdfTitle, store.getState());
  const reply = await stillPresent(download(pdfUrl, { to: newPath() }));
  if (!reply.path) throw reply;
  return openPdfFile(reply.path, title);
}

export const openPdf = (url: string, displayName: string): Promise<string> =>
  openRemotePdf({ pdfUrl: url, pdfTitle: displayName });

interface PdfRequest {
  payload: { pdfUrl: string; title?: string; onStartDownload?(): void; onEndDownload?(): void; isAwaited?(): boolean };
}

/** Viewers go by the extension. */
function nameOf(address: string): string {
  const name = safeName(address.split(/[?#]/)[0] ?? "", "document");
  return /\.pdf$/i.test(name) ? name : `${name}.pdf`;
}

async function downloadAndOpen(address: string, title?: string, isAwaited?: () => boolean): Promise<void> {
  const to = `${folders().cache}/${nameOf(address)}`;
  const { path } = await stillPresent(downloadDocument(encodeUrlIfNeed(address), { to }), isAwaited);
  if (path) await openPdfFile(path, title);
}

/** For the customer's documents. The caller goes on at once; whatever comes of it, `onEndDownload` follows. */
export function downloadAndOpenPdf({ payload }: PdfRequest): void {
  const { pdfUrl, title, onStartDownload, onEndDownload, isAwaited } = payload;
  onStartDownload?.();
  quiet(downloadAndOpen(pdfUrl, title, isAwaited).finally(onEndDownload));
}
