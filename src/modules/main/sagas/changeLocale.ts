import { call } from "typed-redux-saga";
import { I18n } from "@/framework/texts";
import type { changeLocale } from "@/src/modules/vimo-profile/actions/profileActions";

function setLocale(language: string): void {
  I18n.locale = language;
}

/** The texts follow the customer's choice. The profile keeps it. */
export function* changeLocaleSaga({ payload }: ReturnType<typeof changeLocale>) {
  // Web pages send this action, too, with whatever they like.
  const language: unknown = typeof payload === "string" ? payload : payload?.lang;
  if (typeof language === "string" && language) yield* call(setLocale, language);
}
