import { mergeTexts } from "@/framework/texts";
import "@/framework/buttonTexts";

const texts = mergeTexts({
  en: {
    UI_RELOAD_BUTTON: "RELOAD",
    UI_PAGE_MISSING: "Sorry, this page can't be shown at the moment. Please try again.",
    UI_RELOAD_FORM_TITLE: "Send your details again?",
    UI_RELOAD_FORM_TEXT:
      "They may have arrived already. If the page loads again, they can be sent a second time, and so can a payment.",
    UI_RELOAD_FORM_CONFIRM: "Load again",
    UI_FILE_COMES: "Downloading…",
    UI_FILE_REFUSED: "The file can't be saved. Please allow this app to use the storage in your phone's settings.",
    UI_FILE_UNREADABLE: "Sorry, this file can't be opened here. Please open the page in your phone's browser.",
    UI_APP_MISSING: "The app for this link isn't on your phone.",
    UI_TAKE_PHOTO: "Take Photo",
    UI_CHOOSE_FORM_LIBRARY: "Choose from Library",
    UI_CHOOSE_FORM_DOCUMENT: "Choose from Document",
  },
  zh: {
    UI_RELOAD_BUTTON: "重試",
    UI_PAGE_MISSING: "很抱歉，暫時未能顯示此頁面，請再試一次。",
    UI_RELOAD_FORM_TITLE: "再次傳送您的資料？",
    UI_RELOAD_FORM_TEXT: "您的資料可能已經送達。重新載入網頁，可能會再次傳送資料或重複付款。",
    UI_RELOAD_FORM_CONFIRM: "重新載入",
    UI_FILE_COMES: "正在下載…",
    UI_FILE_REFUSED: "無法儲存檔案，請在手機設定中允許本應用程式使用儲存空間。",
    UI_FILE_UNREADABLE: "很抱歉，此處無法開啟這個檔案，請改用手機的瀏覽器開啟此網頁。",
    UI_APP_MISSING: "您的手機未安裝此連結所需的應用程式。",
    UI_TAKE_PHOTO: "拍攝相片",
    UI_CHOOSE_FORM_LIBRARY: "從相簿上傳",
    UI_CHOOSE_FORM_DOCUMENT: "從文件上傳",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
