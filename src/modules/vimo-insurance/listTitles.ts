import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { type TextKey, t } from "@/framework/texts";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { removeLineBreaks } from "@/src/shared/policies/removeLineBreaks";
import { getFeatures } from "@/src/shared/policies/selectors";

/**
 * Creates a selector for a list's title: the label in the link, or the name of the feature whose policies the list
 * shows. If both are missing, the title is the text of `titleKey`.
 */
const listTitle =
  (ownFeature: string, titleKey: TextKey) =>
  (state: RootState, featureId = ownFeature, linkLabel?: MultiLanguageText): string => {
    const locale = getLanguage(state);
    const label = linkLabel || getFeatures(state).find(({ id }) => id === featureId)?.label;
    return removeLineBreaks(resolveMultiLangStringByLang(label, locale) || t(titleKey, { locale }), locale);
  };

export const policiesTitle = listTitle("mypolicy", "UI_INSURANCE_POLICY_TITLE");
export const leafletsTitle = listTitle("viewleaflet", "UI_INSURANCE_VIEW_LEAFLET_TITLE");
