import { mergeTexts } from "@/framework/texts";

// Each text is in both languages: the app may fail before it knows the customer's.
const texts = {
  UI_APP_START_FAILURE_HEADER: "錯誤\nError",
  UI_APP_START_FAILURE_TITLE: "對不起! 網路問題。\nSorry! There was a network issue.",
  UI_APP_START_FAILURE_MESSAGE: "請稍後再試。\nPlease try again later.",
  UI_APP_START_FAILURE_VERSION: "版本 Version",
  UI_APP_START_FAILURE_RETRY: "重試 Retry",
  UI_APP_START_FAILURE_SIGN_OUT: "登出 Sign Out",
};
mergeTexts({ en: texts, zh: texts });

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
