// Opens PDFs in the phone's viewer.
import { store } from "@/framework/store/storeIndex";
import { setStatusBar } from "@/platform/device/statusBar";
import { openDocument } from "@/platform/media/documentViewer";
import { download, folders, safeName, writeBase64 } from "@/platform/storage/files";
import { downloadDocument } from "./downloadDocument";
import { ensurePdf } from "./ensurePdf";
import { type MultiLanguageText, resolveMultiLangStringByState } from "./multiLanguage";
import { stillOnPage } from "./stillUnlocked";
import { encodeUrlIfNeed } from "./webAddress";

const newPath = () => `${folders().cache}/${Date.now()}.pdf`;

/** Writes the PDF to a new file and resolves with its path. */
export async function base64ToPdf(base64Text: string): Promise<string> {
  const path = newPath();
  await writeBase64(path, base64Text);
  return path;
}

/** Resolves with the path when the file is shown. */
export async function openPdfFile(path: string, displayName = ""): Promise<string> {
  // The viewer is white, but the app's own bars are dark.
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
  /** One title for all languages, or one for each. */
  pdfTitle?: MultiLanguageText;
}

/** Opens a public document. Rejects if there's none. */
export async function openRemotePdf({ pdfUrl, pdfTitle }: RemotePdf): Promise<string> {
  const title =
    typeof pdfTitle === "string" ? pdfTitle : resolveMultiLangStringByState(() => pdfTitle, store.getState());
  const path = await stillOnPage(download(pdfUrl, { to: newPath() }).then(ensurePdf));
  return openPdfFile(path, title);
}

export const openPdf = (url: string, displayName: string): Promise<string> =>
  openRemotePdf({ pdfUrl: url, pdfTitle: displayName });

interface PdfRequest {
  payload: { pdfUrl: string; title?: string };
}

/** Adds ".pdf" if it's missing, since viewers go by the extension. */
function nameOf(address: string): string {
  const name = safeName(address.split(/[?#]/)[0] ?? "", "document");
  return /\.pdf$/i.test(name) ? name : `${name}.pdf`;
}

/** Opens one of the customer's documents, which need their token. Rejects if there's no such document. */
export async function downloadAndOpenPdf({ payload: { pdfUrl, title } }: PdfRequest): Promise<void> {
  const to = `${folders().cache}/${nameOf(pdfUrl)}`;
  const path = await stillOnPage(downloadDocument(encodeUrlIfNeed(pdfUrl), { to }).then(ensurePdf));
  await openPdfFile(path, title);
}
