// Shares texts with other apps.
import Share, { type ShareSingleOptions } from "react-native-share";
import { os } from "../device/os";
import { markHandled } from "../markHandled";

export interface SharedText {
  title?: string;
  message: string;
  /** The address that the message is about. iOS shows a preview of it. */
  url?: string;
  /** iOS: hides the "Copy" action of the share sheet. */
  hideCopy?: boolean;
}

const COPY = "com.apple.UIKit.activity.CopyToPasteboard";

function previewed({ title, message, url }: SharedText) {
  const text = { type: "text", content: message } as const;
  return {
    // An address here would delay the sheet until its page has loaded.
    placeholderItem: text,
    item: { default: text },
    linkMetadata: url ? { originalUrl: url, url, title } : { title },
  };
}

async function showSheet(shared: SharedText): Promise<void> {
  const { title, message, hideCopy } = shared;
  await Share.open({
    ...(os() === "ios" ? { activityItemSources: [previewed(shared)] } : { title, message }),
    excludedActivityTypes: hideCopy ? [COPY] : undefined,
    failOnCancel: false,
  });
}

async function handOver(options: Readonly<Record<string, string>>): Promise<void> {
  await Share.shareSingle(options as unknown as ShareSingleOptions);
}

/** Opens the share sheet. Resolves even if the customer chooses no app. */
export const share = (shared: SharedText): Promise<void> => markHandled(showSheet(shared));

/** Shares with one app. `social` names it, such as "whatsapp". The other options depend on the app. */
export const shareTo = (options: Readonly<Record<string, string>>): Promise<void> => markHandled(handOver(options));
