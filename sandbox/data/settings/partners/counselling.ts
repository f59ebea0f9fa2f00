/*
 * Describes a counselling partner's page as one record of texts, sections and links. The origin
 * goes into a single value, the link to the nurse hotline, which pageLinkTexts returns as a
 * finished string for each language. ctaBtnOnPressSectionAnchor and the anchorName of the second
 * section both say "topics" and must stay equal, or the button has no section to scroll to. The
 * sections' texts are HTML, while the summary is plain text.
 */
import { pageLinkTexts } from "../pageLink";

// A partner's page with few parts. Its main button only scrolls down to a section.
export const counselling = (origin: string) => {
  // Becomes the label inside the link, encoded as label=Ask+a+nurse in the English one.
  // enquiryLinkLabel is a separate text with a small first letter, which fits the middle of the
  // sentence where {contactUs} stands.
  const contact = { en: "Ask a nurse", zh: "向護士查詢" };
  return {
    subtitle: { en: "TheraTalk", zh: "TheraTalk 心理輔導" },
    subjectDesc: { en: "Somebody to talk to, today", zh: "今天就有人聆聽您的心聲" },
    supportDesc: { en: "Mind health", zh: "心理健康" },
    icon: "/assets/images/thera-talk.png",
    ctaBtnText: { en: "What you can talk about", zh: "可以傾談的話題" },
    ctaBtnOnPressSectionAnchor: "topics",
    summary: {
      en: "Three talks with a counsellor are free each year. Nobody at your company learns of them.",
      zh: "每年三次免費心理輔導，內容絕對保密，僱主不會知悉。",
    },
    section: [
      {
        title: { en: "How it works", zh: "使用方法" },
        desc: {
          en: "<p>Counsellors speak Cantonese, English and Mandarin. You talk by phone, by video or in their rooms in Wan Chai, in the evening and on Saturdays, too.</p><p>The first talk takes an hour. After it you both decide how to go on. You may change your counsellor at any time, without saying why.</p><p>What you say stays between you. Notes are destroyed a year after the last talk.</p>",
          zh: "<p>輔導員以廣東話、英語及普通話提供服務。您可透過電話、視像或親臨灣仔中心傾談，晚上及星期六亦照常服務。</p><p>首次傾談約一小時，其後由雙方決定下一步。您可隨時更換輔導員，無須解釋原因。</p><p>談話內容絕對保密，紀錄會於最後一次傾談一年後銷毀。</p>",
        },
      },
      {
        anchorName: "topics",
        title: { en: "What you can talk about", zh: "可以傾談的話題" },
        desc: {
          en: "<ul><li>Stress at work</li><li>Sleep</li><li>Family and friends</li><li>Loss</li><li>A child who worries you</li><li>Life with an illness</li></ul>",
          zh: "<ul><li>工作壓力</li><li>睡眠</li><li>家人與朋友</li><li>失去親友</li><li>令您擔心的孩子</li><li>與疾病共處</li></ul>",
        },
      },
    ],
    remark: {
      title: { en: "In an emergency", zh: "緊急情況" },
      content: [
        {
          en: "Call 999 if somebody is in danger. Counsellors can't come to you.",
          zh: "如有人身處危險，請致電999。輔導員不會上門。",
        },
      ],
    },
    enquiry: { en: "Not sure?", zh: "尚未決定？" },
    enquiryDesc: { en: "You can {contactUs} before you book.", zh: "預約前，您可以先{contactUs}。" },
    enquiryLink: pageLinkTexts(origin, "services/nursehotline", contact),
    enquiryLinkLabel: { en: "ask a nurse", zh: "向護士查詢" },
    morePrivileges: { en: "There is more for you", zh: "更多為您而設" },
    morePrivilegesBtnText: { en: "See all privileges", zh: "查看所有禮遇" },
  };
};
