import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { frontendAlert } from "@/src/shared/messages/frontendAlert";
import { showCommonError } from "@/src/shared/messages/showCommonError";

export interface AlertTexts {
  title?: MultiLanguageText;
  content?: MultiLanguageText;
  button?: MultiLanguageText;
}

/** Shows the partner's own texts if all three are configured, or else the common error. */
export async function showPartnerError(texts: AlertTexts | undefined, code?: string): Promise<void> {
  const language = getLanguage(store.getState());
  const [title, content, button] = [texts?.title, texts?.content, texts?.button].map((text) =>
    resolveMultiLangStringByLang(text, language),
  );
  if (!title || !content || !button) return showCommonError(code);
  await frontendAlert({
    title,
    message: code ? `${content}\n (${code})` : content,
    buttons: [{ buttonTitle: button, buttonIndex: 0 }],
    isCancellable: true,
  });
}
