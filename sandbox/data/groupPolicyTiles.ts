// The services for members of a group policy. The app knows them by these ids.
import type { Texts } from "./configuration";

export const groupPolicyTiles = {
  claimsubmit: { en: "Make a Claim", zh: "申請索償" },
  checkcoverage: { en: "Check Coverage", zh: "查閱保障" },
  claimhistory: { en: "Claim History", zh: "索償紀錄" },
  healthcard: { en: "E-Health Card", zh: "電子醫療卡" },
  documents: { en: "Documents", zh: "文件" },
  searchdoctor: { en: "See a Doctor", zh: "視像診症" },
  webinar: { en: "Webinars", zh: "網上講座" },
  exploremore: { en: "Office Exercises", zh: "辦公室運動" },
  changecontact: { en: "Contact Details", zh: "聯絡資料" },
} satisfies Record<string, Texts>;
