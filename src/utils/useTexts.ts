import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { type TextKey, t } from "@/framework/texts";

/**
 * Returns `t` for the current language, and renders the component again when the language changes. Screens before the
 * sign-in need it, since a change doesn't rebuild them.
 */
export function useTexts(): (key: TextKey) => string {
  const locale = useSelector(getLanguage);
  return (key) => t(key, { locale });
}
