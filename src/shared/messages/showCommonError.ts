import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { getBannerErrorMessage } from "./bannerSettings";
import { frontendAlert } from "./frontendAlert";

/**
 * Shows an alert for errors on the insurer's side. Resolves when the customer has closed it. `code` is for the hotline.
 */
export async function showCommonError(code?: string): Promise<void> {
  const state = store.getState();
  const { title, content, button } = getBannerErrorMessage(state);
  const text = (value?: MultiLanguageText) => resolveMultiLangStringByLang(value, getLanguage(state));
  await frontendAlert({
    title: text(title),
    message: code ? `${text(content)}\n (${code})` : text(content),
    buttons: [{ buttonTitle: text(button), buttonIndex: 0 }],
    isCancellable: true,
  });
}
