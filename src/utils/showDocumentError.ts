import { mergeTexts, t } from "@/framework/texts";
import { CancelledError } from "@/net/stillUnlocked";
import { jovAlert } from "@/src/components/jovAlert";

const texts = mergeTexts({
  en: { UI_ERROR_DOCUMENT_CANNOT_BE_DOWNLOADED: "Is not possible download this file." },
  zh: { UI_ERROR_DOCUMENT_CANNOT_BE_DOWNLOADED: "無法下載文件" },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}

/** Tells the customer that a document couldn't load, unless they have cancelled it or left the page. */
export function showDocumentError(error: unknown): void {
  if (error instanceof CancelledError) return;
  jovAlert(undefined, t("UI_ERROR_DOCUMENT_CANNOT_BE_DOWNLOADED"), [{ text: t("UI_OK") }], { cancelable: true });
}
