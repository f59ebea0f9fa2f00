// Texts of the home screen and related screens. The greetings are in `src/shared/customer/texts.ts`, since the first
// screen shows them, too.
import { mergeTexts } from "@/framework/texts";

const texts = mergeTexts({
  en: {
    UI_HOME_TABS_HOME: "Home",
    UI_CWP_CUSTOMER_WELCOME_TEXT: "Welcome to Vimo by JOV",
    UI_HEADER_GREETING_CWP: "Welcome to Vimo by JOV",
    UI_ERROR_CONSUMER_LOGIN_API_ERROR_TOP_BAR_TITLE: "Session Expired",
    UI_ERROR_CONSUMER_LOGIN_API_ERROR_TITLE: "Oops...",
    UI_ERROR_CONSUMER_LOGIN_API_ERROR_MESSAGE:
      "Sorry, your session expired. Please come back later.(Ref. code LISEXP3)",
    UI_ERROR_INELIGIBLE_SERVICE_TITLE: "The selected service is unavailable",
    UI_ERROR_INELIGIBLE_SERVICE_CONTENT:
      "You may not be eligible for the selected service, or it is currently unavailable.  Please contact our Customer Service Hotline if you require urgent assistance.",
    UI_REMINDER_MESSAGE_TITLE: "To-Do List",
    UI_REMINDER_VIEW_ALL_TITLE: "See All",
    UI_MY_SERVICES_TITLE: "My Services",
    UI_MY_SERVICES_SEE_ALL_TITLE: "See All",
    UI_LATEST_PROMOTIONS_TITLE: "My Privileges",
    UI_ARTICLE_BLOGS_TITLE: "Zestra Blog",
    UI_ARTICLE_BLOGS_SEE_ALL_TITLE: "See All",
    UI_ARTICLE_BLOGS_READ_TIME: "%{minutes} mins read",
    UI_PROMOTION_TAB_EVENTS_TITLE: "Latest Events",
    UI_PROMOTION_TAB_OFFERS_TITLE: "Exclusive Offers",
    UI_PROMOTION_TAB_SEE_ALL_TITLE: "See All",
    UI_REFRESHING_TITLE: "Release to refresh",
    UI_OOPS: "Oops...",
  },
  zh: {
    UI_HOME_TABS_HOME: "主頁",
    UI_CWP_CUSTOMER_WELCOME_TEXT: "歡迎來到Vimo by JOV！",
    UI_HEADER_GREETING_CWP: "歡迎來到 Vimo by JOV",
    UI_ERROR_CONSUMER_LOGIN_API_ERROR_TOP_BAR_TITLE: "登錄時段超時",
    UI_ERROR_CONSUMER_LOGIN_API_ERROR_TITLE: "噢！",
    UI_ERROR_CONSUMER_LOGIN_API_ERROR_MESSAGE: "對不起，你的登錄時段超時。請稍後回來。(參考編號\u00A0LISEXP3)",
    UI_ERROR_INELIGIBLE_SERVICE_TITLE: "無法使用所選服務",
    UI_ERROR_INELIGIBLE_SERVICE_CONTENT:
      "您可能不符合所選服務的資格，或該服務暫時無法使用。 如需緊急協助，請致電我們的客戶服務熱線。",
    UI_REMINDER_MESSAGE_TITLE: "待辦事項",
    UI_REMINDER_VIEW_ALL_TITLE: "查看全部",
    UI_MY_SERVICES_TITLE: "我的服務",
    UI_MY_SERVICES_SEE_ALL_TITLE: "查看全部",
    UI_LATEST_PROMOTIONS_TITLE: "貼心禮遇",
    UI_ARTICLE_BLOGS_TITLE: "Zestra Blog",
    UI_ARTICLE_BLOGS_SEE_ALL_TITLE: "查看全部",
    UI_ARTICLE_BLOGS_READ_TIME: "%{minutes} 分鐘閱讀",
    UI_PROMOTION_TAB_EVENTS_TITLE: "最新活動",
    UI_PROMOTION_TAB_OFFERS_TITLE: "精彩優惠",
    UI_PROMOTION_TAB_SEE_ALL_TITLE: "查看全部",
    UI_REFRESHING_TITLE: "放開以重試",
    UI_OOPS: "噢！",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
