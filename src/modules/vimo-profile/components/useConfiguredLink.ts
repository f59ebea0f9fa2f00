import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat, type LinkTemplate } from "@/net/deepLinkFormat";
import { openIfPossible } from "@/src/utils/openIfPossible";

/** Opens a link of the configuration. Where that has none, nothing happens. */
export function useConfiguredLink(selector: (state: RootState) => string | LinkTemplate): () => void {
  const link = useSelector(selector);
  const language = useSelector(getLanguage);
  return () => openIfPossible(deepLinkFormat(link, language));
}
