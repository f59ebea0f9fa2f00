// The system's own viewer for PDFs and pictures.
import { requireOptionalNativeModule } from "expo";
import { open } from "react-native-file-viewer-turbo";
import { markHandled } from "../markHandled";
import { plainPath } from "../storage/paths";

export interface DocumentOptions {
  title?: string;
  /** Called once, when the customer closes the viewer. */
  onClose?(): void;
}

/** On iPhones only, in `modules/document-viewer`: Android shows documents in apps of their own. */
const native = requireOptionalNativeModule<{ close(): Promise<void> }>("DocumentViewer");

/** Above the app. Touches don't reach it there. */
let isCovered = false;

/** The end of the document that was opened last, and of what its `onClose` does. */
let lastEnd = Promise.resolve();

/** In ms. */
const MAX_CLOSING_MS = 1000;

async function show(path: string, { title, onClose }: DocumentOptions): Promise<void> {
  // The package keeps the listener of a document that failed to open, and calls it when the next one closes.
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

/** Resolves once the document is shown, rejects when it can't be. */
export const openDocument = (path: string, options: DocumentOptions = {}): Promise<void> =>
  markHandled(show(path, options));

/**
 * The viewer lies above the whole app, and whoever holds the phone after a lock or a sign-out could read on. Resolves
 * once it has gone.
 */
export async function closeDocuments(): Promise<void> {
  isCovered = false;
  if (!native) return;
  markHandled(native.close());
  await Promise.race([lastEnd, new Promise((resolve) => setTimeout(resolve, MAX_CLOSING_MS))]);
}

/** The customer may be reading, and can't touch anything of the app's. Never on Android. */
export const isDocumentOpen = (): boolean => isCovered;
