/*
 * Turns the settings of a pop-up, with each text in several languages, into flat props with the
 * texts of one language. Links and the `hasRemark` flags pass through unchanged.
 */
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { OptionPopup } from "@/src/shared/offers/privilegesTypes";
import { resolveHtml } from "@/src/shared/partners/htmlTexts";

/** Returns the content of the pop-up in the customer's language. */
export function makeSimpleMessagePopupProps(popup: OptionPopup = {}, language: string) {
  const text = (value?: MultiLanguageText) => resolveMultiLangStringByLang(value, language);
  // Keeps an absent text undefined instead of handing it to the resolver, for the texts that a
  // pop-up can lack.
  const ifSet = (value?: MultiLanguageText) => (value ? text(value) : undefined);
  return {
    title: text(popup.title),
    subTitle: text(popup.subtitle),
    icon: text(popup.icon),
    description: resolveHtml(popup.desc, language),
    checkList: popup.checkList?.map((item) => ({ text: text(item.text), hasRemark: item.hasRemark })),
    caption: ifSet(popup.caption),
    remarks: popup.remarks?.map(text),
    banner: text(popup.banner),
    btnLabel: text(popup.btnText),
    btnGaText: ifSet(popup.btnGaText),
    deeplink: popup.deepLink,
    subBtnLabel: ifSet(popup.subBtnText),
    subBtnDeeplink: popup.subBtnDeepLink,
  };
}

/**
 * Follows the function's result, so a new prop needs no second declaration.
 */
export type SimpleMessagePopupProps = ReturnType<typeof makeSimpleMessagePopupProps>;
