import { mergeTexts } from "@/framework/texts";

const texts = mergeTexts({
  en: {
    UI_EB_REVAMP_TITLE: "Employee Benefits",
    UI_DOWNLOAD_DOCUMENT_POLICY_LABEL: "Policy",
    UI_DOWNLOAD_DOCUMENTS_LABEL: "Documents",
  },
  zh: {
    UI_EB_REVAMP_TITLE: "僱員福利",
    UI_DOWNLOAD_DOCUMENT_POLICY_LABEL: "保單",
    UI_DOWNLOAD_DOCUMENTS_LABEL: "表格及文件",
  },
});

declare module "@/framework/texts" {
  interface KnownTexts extends Readonly<typeof texts> {}
}
