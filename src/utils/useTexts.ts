import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { type TextKey, t } from "@/framework/texts";

/** For what has to change at once with the language: before the sign-in, no screen is built anew. */
export function useTexts(): (key: TextKey) => string {
  const locale = useSelector(getLanguage);
  return (key) => t(key, { locale });
}
