// For browsers: texts of the system's dialogs, in the app's language.
const chinese: Record<string, string> = {
  Cancel: "取消",
  Close: "關閉",
  "Download it": "下載文件",
  Fail: "失敗",
  "On a phone this opens": "在手機上會開啟",
  "On a phone this opens the system settings": "在手機上會開啟系統設定",
  Recognised: "識別成功",
  Share: "分享",
  "The browser keeps this page from opening:": "瀏覽器不允許開啟此頁面：",
  "This browser can't show documents.": "此瀏覽器未能顯示文件。",
};

export const systemText = (english: string): string =>
  document.documentElement.lang.startsWith("zh") ? (chinese[english] ?? english) : english;
