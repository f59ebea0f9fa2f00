// Texts of the upgrade page.
import { mergeTexts } from "@/framework/texts";

/**
 * The title and the description are fallbacks, because `AppUpdateView` prefers the texts in the
 * upgrade info. The labels of both buttons come from here.
 */
const texts = mergeTexts({
  en: {
    UI_APP_UPDATE_CANCEL: "LATER",
    UI_APP_VERSION_TITLE: "New Version Available",
    UI_APP_VERSION_DESCRIPTION:
      "Please upgrade your Vimo by JOV app to the latest version to enjoy an enhanced digital experience.",
    UI_APP_VERSION_UPGRADE_BUTTON: "UPGRADE NOW",
  },
  zh: {
    UI_APP_UPDATE_CANCEL: "稍後",
    UI_APP_VERSION_TITLE: "有新版本可供使用",
    UI_APP_VERSION_DESCRIPTION: "請升級您的 Vimo by JOV 應用程式至最新版本，以享受更佳的數碼體驗。",
    UI_APP_VERSION_UPGRADE_BUTTON: "立即升級",
  },
});

/**
 * Derives the known keys from the object above, so a new text needs no second entry here.
 */
declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
