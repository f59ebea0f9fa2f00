import { mergeTexts } from "@/framework/texts";
import "@/framework/buttonTexts";

const texts = mergeTexts({
  en: {
    UI_HOME_TABS_MY_PROFILE: "My Profile",
    UI_USER_PROFILE_PRIVACY_REMINDER_TITLE: "A privacy reminder from Vimo:",
    UI_USER_PROFILE_PRIVACY_REMINDER_MESSAGE:
      "\nIs your screen visible to others?\n\nYour privacy details will be displayed on the next page. ",
    UI_USER_PROFILE_PASSCODE_ENTER_PASSCODE_TITLE: "Edit Policy Info",
  },
  zh: {
    UI_HOME_TABS_MY_PROFILE: "我的賬戶",
    UI_USER_PROFILE_PRIVACY_REMINDER_TITLE: "私隱提示",
    UI_USER_PROFILE_PRIVACY_REMINDER_MESSAGE: "\n下一頁將顯示您的詳細個人資料。",
    UI_USER_PROFILE_PASSCODE_ENTER_PASSCODE_TITLE: "編輯保單信息",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
