import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat, type LinkTemplate } from "@/net/deepLinkFormat";
import { openIfPossible } from "@/src/utils/openIfPossible";

/** Returns a function that opens a link from the configuration. It does nothing if the link isn't configured. */
export function useConfiguredLink(selector: (state: RootState) => string | LinkTemplate): () => void {
  const link = useSelector(selector);
  const language = useSelector(getLanguage);
  return () => openIfPossible(deepLinkFormat(link, language));
}
