import { createElement } from "react";
import { os } from "../device/os";
import { DocumentPanel } from "../host/DocumentPanel";
import { showPanel } from "../host/panels";
import { markHandled } from "../markHandled";
import { recordCall } from "../simulator";
import { getViewableAddress } from "../storage/files";
import type { DocumentOptions } from "./documentViewer";

const open = new Set<() => void>();

async function show(path: string, { title, onClose }: DocumentOptions): Promise<void> {
  recordCall("documentViewer", "openDocument", path, title);
  const address = await getViewableAddress(path);
  const close = () => {
    open.delete(close);
    remove();
    onClose?.();
  };
  const remove = showPanel(
    createElement(DocumentPanel, {
      title: title || (path.split("/").at(-1) ?? ""),
      address,
      isPicture: /\.(png|jpe?g|gif|svg)$/i.test(path),
      onClose: close,
    }),
  );
  open.add(close);
}

export async function closeDocuments(): Promise<void> {
  for (const close of [...open]) close();
}

export const isDocumentOpen = (): boolean => os() === "ios" && open.size > 0;

export const openDocument = (path: string, options: DocumentOptions = {}): Promise<void> =>
  markHandled(show(path, options));
