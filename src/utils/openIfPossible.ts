import { canOpenUrl, type Origin, openUrl } from "@/platform/links/links";
import { markHandled } from "@/platform/markHandled";

async function open(url: string, origin?: Origin): Promise<void> {
  if (url && (await canOpenUrl(url))) await openUrl(url, origin);
}

/** Opens a link. Does nothing if the phone can't open it. */
export function openIfPossible(url: string, origin?: Origin): void {
  markHandled(open(url, origin));
}
