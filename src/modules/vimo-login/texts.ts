import { mergeTexts } from "@/framework/texts";

mergeTexts({
  en: {
    VIMO_APP_TITLE: "Vimo by JOV",
    UI_OK: "OK",
    UI_ERROR_REFRESH_TOKEN_FAILED: "Your login session has expired, please try to login again.",
  },
  zh: {
    VIMO_APP_TITLE: "Vimo by JOV",
    UI_OK: "確定",
    UI_ERROR_REFRESH_TOKEN_FAILED: "登入連線逾時，請重新登入",
  },
});
