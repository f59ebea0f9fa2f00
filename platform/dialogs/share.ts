// Hands texts to other apps.
import Share, { type ShareSingleOptions } from "react-native-share";
import { os } from "../device/os";
import { markHandled } from "../markHandled";

export interface SharedText {
  title?: string;
  message: string;
  /** What the message is about. iPhones show a preview of it. */
  url?: string;
  /** Leaves out the sheet's own "Copy", on iPhones. */
  hideCopy?: boolean;
}

const COPY = "com.apple.UIKit.activity.CopyToPasteboard";

function previewed({ title, message, url }: SharedText) {
  const text = { type: "text", content: message } as const;
  return {
    // With an address here, the sheet would wait until its page has come.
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

/** Lets the customer choose an app. Resolves also when he chose none. */
export const share = (shared: SharedText): Promise<void> => markHandled(showSheet(shared));

/** Opens one app with what is shared. `social` names it, such as "whatsapp"; it also decides what else it takes. */
export const shareTo = (options: Readonly<Record<string, string>>): Promise<void> => markHandled(handOver(options));
