// The system's own viewer for PDFs and pictures.
import { requireOptionalNativeModule } from "expo";
import { open } from "react-native-file-viewer-turbo";
import { plainPath } from "./paths";
import { quiet } from "./quiet";

export interface DocumentOptions {
  title?: string;
  /** Called once, when the customer closes the viewer. */
  onClose?(): void;
}

/** On iPhones only, in `modules/document-viewer`: Android shows documents in apps of their own. */
const native = requireOptionalNativeModule<{ close(): Promise<void> }>("DocumentViewer");

async function show(path: string, { title, onClose }: DocumentOptions): Promise<void> {
  // The package keeps the listener of a document that failed to open, and calls it when the next one closes.
  let isOpen = true;
  const onDismiss = () => {
    if (isOpen) onClose?.();
    isOpen = false;
  };
  try {
    await open(plainPath(path), { displayName: title, onDismiss });
  } catch (error) {
    isOpen = false;
    throw error;
  }
}

/** Resolves once the document is shown, rejects when it can't be. */
export const openDocument = (path: string, options: DocumentOptions = {}): Promise<void> => quiet(show(path, options));

/** For the lock and the sign-out: the viewer lies above the whole app, and whoever holds the phone could read on. */
export function closeDocuments(): void {
  if (native) quiet(native.close());
}
