// The system's own texts, and those that every feature shares.
import { mergeTexts } from "@/framework/texts";
import "@/framework/buttonTexts";
import { buildSetting } from "@/platform/device/buildSettings";

const groupHotline = buildSetting("GROUP_MEDICAL_HOTLINE");
const personalHotline = buildSetting("PERSONAL_MEDICAL_HOTLINE");

const unavailableInEnglish = `[001] Sorry, we are unable to get your policy information. Please try again later. \nIf the issue still exists, please contact our customer service team. \n\nGroup medical customer: \n${groupHotline}\nPersonal medical insurance customer:\n${personalHotline}`;
const unavailableInChinese = `[001] 對不起，我們無法取得您的保單資料。請稍後再試。\n如果您需要緊急幫助，請聯繫我們的客戶服務團隊。\n\n團體醫療客戶：\n${groupHotline}\n個人醫療保障客戶：\n${personalHotline}`;

const texts = mergeTexts({
  en: {
    APP_TITLE: "DuVIR",
    UI_ERROR_FEATURE_UNAVAILABLE: unavailableInEnglish,
    UI_APP_VERSION_ADVISED_TITLE: "A new version of Vimo By JOV is available",
    UI_APP_VERSION_MANDATORY_TITLE: "Your application must be upgraded",
    UI_MAIN_PRESS_BACK_TO_EXIT: "Press back again to exit Vimo by JOV",
    UI_CAMPAIGN_TITLE: "Welcome to Vimo by JOV",
    UI_CAMPAIGN_DESC: "Which services are you looking for?",
    UI_CAMPAIGN_INSURANCE_SERVICE: "INSURANCE AND WELLNESS",
    UI_CAMPAIGN_EXPLORE: "Explore Privileges",
    UI_CONTACT_US_TITLE: "Contact Us",
    UI_SUPPORT_GROUP_MEDICAL: "Group medical",
    UI_SUPPORT_PERSONAL_MEDICAL: "Personal medical",
    UI_REQUEST_NOTI_TOP_RIGHT_CTA_LABEL: "Remind me later",
    UI_REQUEST_NOTI_TITLE: "Don't miss a beat",
    UI_REQUEST_NOTI_DESCRIPTION: "Stay on top of your policy with Push Notifications!",
    UI_REQUEST_NOTI_LIST_ITEM_1_TITLE: "Premiums Payment Reminder",
    UI_REQUEST_NOTI_LIST_ITEM_1_DESCRIPTION:
      "Receive timely reminders about premium due dates, ensuring the continual coverage of your policy",
    UI_REQUEST_NOTI_LIST_ITEM_2_TITLE: "Policy Renewal Notification",
    UI_REQUEST_NOTI_LIST_ITEM_2_DESCRIPTION: "Get notified in advance about upcoming policy renewals",
    UI_REQUEST_NOTI_LIST_ITEM_3_TITLE: "Exclusive Limited-time Offers",
    UI_REQUEST_NOTI_LIST_ITEM_3_DESCRIPTION:
      "Be the first to receive selected offers, limited-time discounts and other privileges personalized for you.",
    UI_REQUEST_NOTI_BOTTOM_CTA_LABEL: "ENABLE PUSH NOTIFICATIONS",
    UI_REQUEST_BIOMETRIC_TOP_RIGHT_CTA_LABEL: "Remind me later",
    UI_REQUEST_BIOMETRIC_TITLE: "Faster and more secure access",
    UI_REQUEST_BIOMETRIC_DESCRIPTION:
      "After enabling Face ID, you can simply log in to Vimo by JOV with just a glance at your phone!\n\nRest assured, Face ID authentication directly connects to your mobile device. We do not collect or store customers' Face ID authentication records at any stage.",
    UI_REQUEST_BIOMETRIC_BOTTOM_CTA_LABEL: "Enable Face ID Login",
    UI_REQUEST_FINGERPRINT_DESCRIPTION:
      "After enabling Fingerprint Login, you can simply log in to Vimo by JOV with a touch of your finger!\n\nRest assured, your fingerprint stays on your mobile device. We do not collect or store customers' fingerprints at any stage.",
  },
  zh: {
    APP_TITLE: "DuVIR",
    UI_ERROR_FEATURE_UNAVAILABLE: unavailableInChinese,
    UI_APP_VERSION_ADVISED_TITLE: "可以使用新版本的 Vimo By JOV",
    UI_APP_VERSION_MANDATORY_TITLE: "您的應用程序必須進行升級",
    UI_MAIN_PRESS_BACK_TO_EXIT: "再按一次返回退出Vimo by JOV",
    UI_CAMPAIGN_TITLE: "Vimo by JOV 歡迎您",
    UI_CAMPAIGN_DESC: "您希望享用哪項服務？",
    UI_CAMPAIGN_INSURANCE_SERVICE: "保險及身心支援",
    UI_CAMPAIGN_EXPLORE: "探索貼心禮遇",
    UI_CONTACT_US_TITLE: "聯絡我們",
    UI_SUPPORT_GROUP_MEDICAL: "團體醫療",
    UI_SUPPORT_PERSONAL_MEDICAL: "個人醫療",
    UI_REQUEST_NOTI_TOP_RIGHT_CTA_LABEL: "稍後提醒",
    UI_REQUEST_NOTI_TITLE: "不要錯過我們的資訊",
    UI_REQUEST_NOTI_DESCRIPTION: "透過推送通知隨時了解您的保單狀況！",
    UI_REQUEST_NOTI_LIST_ITEM_1_TITLE: "繳交保費提醒",
    UI_REQUEST_NOTI_LIST_ITEM_1_DESCRIPTION: "提前收到繳交保費通知，確保您的保單維持生效，以及其保障得以延續",
    UI_REQUEST_NOTI_LIST_ITEM_2_TITLE: "保單續保通知",
    UI_REQUEST_NOTI_LIST_ITEM_2_DESCRIPTION: "接收最新續保資訊及最新優惠，以方便更新保單。",
    UI_REQUEST_NOTI_LIST_ITEM_3_TITLE: "獨家限時優惠",
    UI_REQUEST_NOTI_LIST_ITEM_3_DESCRIPTION: "率先收到特選優惠、限時折扣以及其他為您而設的豐富禮遇。",
    UI_REQUEST_NOTI_BOTTOM_CTA_LABEL: "啟用推送通知",
    UI_REQUEST_BIOMETRIC_TOP_RIGHT_CTA_LABEL: "稍後提醒",
    UI_REQUEST_BIOMETRIC_TITLE: "更迅速和安全的登入",
    UI_REQUEST_BIOMETRIC_DESCRIPTION:
      "啟用Face ID後，只須面向您的手機即可登入Vimo by JOV！\n\n請放心，Face ID 認證會直接與您的流動裝置銜接。我們並不會在任何階段收集或儲存客戶的Face ID 認證記錄。",
    UI_REQUEST_BIOMETRIC_BOTTOM_CTA_LABEL: "啟用 Face ID 登入",
    UI_REQUEST_FINGERPRINT_DESCRIPTION:
      "啟用指紋登入後，只須輕觸手機的感應器即可登入Vimo by JOV！\n\n請放心，您的指紋只會保留在您的流動裝置內。我們並不會在任何階段收集或儲存客戶的指紋。",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
