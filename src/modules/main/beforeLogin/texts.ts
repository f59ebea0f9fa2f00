/*
 * Provides the login button's two labels in English and Chinese, between which `loginLabel`
 * chooses by whether the customer is signed in.
 */
import { mergeTexts } from "@/framework/texts";

const texts = mergeTexts({
  en: {
    UI_BEFORE_LOGIN_LOGIN_OR_REGISTER: "LOGIN / REGISTER",
    UI_BEFORE_LOGIN_UNLOCK: "LOGIN",
  },
  zh: {
    UI_BEFORE_LOGIN_LOGIN_OR_REGISTER: "登入 / 註冊",
    UI_BEFORE_LOGIN_UNLOCK: "登入",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
