import { canOpenUrl, type Origin, openUrl } from "@/platform/links/links";
import { markHandled } from "@/platform/markHandled";

async function open(url: string, origin?: Origin): Promise<void> {
  if (url && (await canOpenUrl(url))) await openUrl(url, origin);
}

/** Who can't open a link stays where he is. */
export function openIfPossible(url: string, origin?: Origin): void {
  markHandled(open(url, origin));
}
