import { mergeTexts } from "@/framework/texts";

mergeTexts({
  en: {
    UI_HOME_TABS_NOTIFICATIONS: "Notifications",
    UI_NOTIFICATIONS: "Notifications",
    UI_HAVE_NO_NOTIFICATIONS: "No new notifications",
  },
  zh: {
    UI_HOME_TABS_NOTIFICATIONS: "通知",
    UI_NOTIFICATIONS: "通知",
    UI_HAVE_NO_NOTIFICATIONS: "没有新通知",
  },
});
