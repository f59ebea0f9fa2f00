// The texts of the settings. Other features use some of them, too, for the trackers' row and for titles.
import { mergeTexts } from "@/framework/texts";
import "@/framework/buttonTexts";

const texts = mergeTexts({
  en: {
    UI_USER_SETTINGS: "Settings",
    UI_USER_SETTINGS_LANGUAGE: "Language",
    UI_USER_SETTINGS_CONNECT_TRACKER: "Connect Tracking Device",
    UI_USER_SETTINGS_TRACKER: "Tracking Device",
    UI_USER_SETTINGS_CONNECTED: "Connected",
    UI_USER_SETTINGS_NO_CONNECTION: "No connection",
    UI_USER_SETTINGS_ABOUT: "About Vimo by JOV",
    UI_USER_SETTING_PRIVACY_POLICY: "Privacy Policy & Data Usage",
    UI_USER_SETTING_SECURITY_AWARENESS: "Anti-Scam Tips",
    UI_VIMO_USER_SETTINGS_APP_PREF: "App Language",
    UI_VIMO_USER_PROFILE_TERMS: "Terms & Conditions",
    UI_USER_PROFILE_LANGUAGE: "Language / 語言",
    UI_USER_PROFILE_LANGUAGE_ENGLISH: "English",
    UI_USER_PROFILE_LANGUAGE_CHINESE: "中文",
    UI_PRELOGIN_SETTINGS_HELP: "Let our Customer Care help you",
    UI_PRELOGIN_SETTINGS_EB: "Employee Benefit",
    UI_PRELOGIN_SETTINGS_INDIVIDUAL_POLICY: "Individual Policy",
    UI_PRELOGIN_SETTINGS_TENHOLT: "Tenholt Plus",
    UI_PRELOGIN_SETTINGS_GI: "General Insurance",
    DELETE_ACCOUNT_TEXT: "Delete Account",
  },
  zh: {
    UI_USER_SETTINGS: "設定",
    UI_USER_SETTINGS_LANGUAGE: "語言",
    UI_USER_SETTINGS_CONNECT_TRACKER: "連接追蹤裝置",
    UI_USER_SETTINGS_TRACKER: "追蹤裝置",
    UI_USER_SETTINGS_CONNECTED: "已連接",
    UI_USER_SETTINGS_NO_CONNECTION: "未連接",
    UI_USER_SETTINGS_ABOUT: "關於Vimo by JOV",
    UI_USER_SETTING_PRIVACY_POLICY: "私隱政策及資料使用",
    UI_USER_SETTING_SECURITY_AWARENESS: "防詐騙貼士",
    UI_VIMO_USER_SETTINGS_APP_PREF: "語言選項",
    UI_VIMO_USER_PROFILE_TERMS: "條款及細則",
    UI_USER_PROFILE_LANGUAGE: "Language / 語言",
    UI_USER_PROFILE_LANGUAGE_ENGLISH: "English",
    UI_USER_PROFILE_LANGUAGE_CHINESE: "中文",
    UI_PRELOGIN_SETTINGS_HELP: "讓我們支援您",
    UI_PRELOGIN_SETTINGS_EB: "僱員福利",
    UI_PRELOGIN_SETTINGS_INDIVIDUAL_POLICY: "個人保單",
    UI_PRELOGIN_SETTINGS_TENHOLT: "穎澄超卓醫療計劃",
    UI_PRELOGIN_SETTINGS_GI: "一般保障",
    DELETE_ACCOUNT_TEXT: "刪除帳戶",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
