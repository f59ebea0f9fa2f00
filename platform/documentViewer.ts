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

/** Above the app. Touches don't reach it there. */
let isCovered = false;

async function show(path: string, { title, onClose }: DocumentOptions): Promise<void> {
  // The package keeps the listener of a document that failed to open, and calls it when the next one closes.
  let isOpen = true;
  const onDismiss = () => {
    isCovered = false;
    if (isOpen) onClose?.();
    isOpen = false;
  };
  isCovered = native !== null;
  try {
    await open(plainPath(path), { displayName: title, onDismiss });
  } catch (error) {
    isCovered = false;
    isOpen = false;
    throw error;
  }
}

/** Resolves once the document is shown, rejects when it can't be. */
export const openDocument = (path: string, options: DocumentOptions = {}): Promise<void> => quiet(show(path, options));

/** For the lock and the sign-out: the viewer lies above the whole app, and whoever holds the phone could read on. */
export function closeDocuments(): void {
  isCovered = false;
  if (native) quiet(native.close());
}

/** The customer may be reading, and can't touch anything of the app's. Never on Android. */
export const isDocumentOpen = (): boolean => isCovered;
