import { mergeTexts } from "@/framework/texts";

mergeTexts({
  en: {
    UI_RELOAD_BUTTON: "RELOAD",
    UI_CLOSE: "Close",
    UI_TAKE_PHOTO: "Take Photo",
    UI_CHOOSE_FORM_LIBRARY: "Choose from Library",
    UI_CHOOSE_FORM_DOCUMENT: "Choose from Document",
    UI_CANCEL: "Cancel",
  },
  zh: {
    UI_RELOAD_BUTTON: "重試",
    UI_CLOSE: "關閉",
    UI_TAKE_PHOTO: "拍攝相片",
    UI_CHOOSE_FORM_LIBRARY: "從相簿上傳",
    UI_CHOOSE_FORM_DOCUMENT: "從文件上傳",
    UI_CANCEL: "取消",
  },
});
