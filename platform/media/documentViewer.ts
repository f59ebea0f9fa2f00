// Opens PDFs and pictures in the system's own viewer.
import { requireOptionalNativeModule } from "expo";
import { open } from "react-native-file-viewer-turbo";
import { markHandled } from "../markHandled";
import { plainPath } from "../storage/paths";

export interface DocumentOptions {
  title?: string;
  /** Called once, when the viewer closes. */
  onClose?(): void;
}

/** iOS only, from `modules/document-viewer`. Android opens documents in other apps. */
const native = requireOptionalNativeModule<{ close(): Promise<void> }>("DocumentViewer");

/** True while the viewer covers the app, which gets no touches then. */
let isCovered = false;

/** Resolves when the last document has closed and its `onClose` has run. */
let lastEnd = Promise.resolve();

const MAX_CLOSING_MS = 1000;

async function show(path: string, { title, onClose }: DocumentOptions): Promise<void> {
  // If a document fails to open, the package keeps its listener and calls it when the next document closes.
  let isOpen = true;
  let end = () => {};
  const onDismiss = () => {
    isCovered = false;
    if (isOpen) onClose?.();
    isOpen = false;
    end();
  };
  isCovered = native !== null;
  lastEnd = new Promise((resolve) => (end = resolve));
  try {
    await open(plainPath(path), { displayName: title, onDismiss });
  } catch (error) {
    isCovered = false;
    isOpen = false;
    end();
    throw error;
  }
}

/** Resolves when the document is shown. Rejects if it can't be opened. */
export const openDocument = (path: string, options: DocumentOptions = {}): Promise<void> =>
  markHandled(show(path, options));

/**
 * iOS: closes the viewer, and resolves when it has gone, or after a second. The viewer covers the whole app, so after a
 * lock or a sign-out, somebody else could read the document. Android: does nothing.
 */
export async function closeDocuments(): Promise<void> {
  isCovered = false;
  if (!native) return;
  markHandled(native.close());
  await Promise.race([lastEnd, new Promise((resolve) => setTimeout(resolve, MAX_CLOSING_MS))]);
}

/** Returns true while the customer may be reading a document and so can't touch the app. Always false on Android. */
export const isDocumentOpen = (): boolean => isCovered;
