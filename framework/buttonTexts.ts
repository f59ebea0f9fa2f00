// Labels of buttons that many features use.
import { mergeTexts } from "./texts";

const texts = mergeTexts({
  en: {
    UI_OK: "OK",
    UI_CONFIRM: "Confirm",
    UI_SUBMIT: "Submit",
    UI_CANCEL: "Cancel",
    UI_CLOSE: "Close",
    UI_DONE: "Done",
    UI_YES: "YES",
    UI_NO: "NO",
  },
  zh: {
    UI_OK: "確定",
    UI_CONFIRM: "確定",
    UI_SUBMIT: "提交",
    UI_CANCEL: "取消",
    UI_CLOSE: "關閉",
    UI_DONE: "完成",
    UI_YES: "是",
    UI_NO: "否",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
