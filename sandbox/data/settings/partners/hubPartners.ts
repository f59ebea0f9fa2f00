// Partners with a card on the mind-health page: the texts of the card, and of the partner's page in the app.
import type { Texts } from "../../configuration";
import { pageLink } from "../pageLink";

interface Card {
  title: Texts;
  subtitle: Texts;
  shortDesc: Texts;
}

export const picturesOf = (name: string) => ({
  icon: `images/mh-${name}-icon.png`,
  lockedIcon: `images/mh-${name}-lock.png`,
  picture: `images/mh-${name}-picture.png`,
});

/**
 * Returns the link to a partner's own site, and the address from which the app gets a ticket. The app posts the ticket
 * to the site to identify the customer.
 */
function site(origin: string, id: string, title: Texts) {
  return {
    deepLink: {
      host: "vimo-webview",
      query: { url: `${origin}/web/\${language}/partners/${id}`, label: title, method: "POST" },
    },
    ehubAuthToken: {
      url: `${origin}/api/partner-services/tickets/${id}?lang=\${language}`,
      authTokenParamName: "ticket",
    },
  };
}

/** Returns a link to the page that explains which customers may use these services. */
const mindHealth = (origin: string) => pageLink(origin, "services/mindhealth", { en: "Mind Health", zh: "心理健康" });

const go = { en: "Go to the partner", zh: "前往合作夥伴網站" };

const clearView: Card = {
  title: { en: "Clear View", zh: "清晰視野" },
  subtitle: { en: "Training with virtual reality", zh: "虛擬實境訓練" },
  shortDesc: {
    en: "Heights, lifts, crowds: practise at home what frightens you.",
    zh: "畏高、怕乘升降機或人群？在家中循序練習。",
  },
};
const stressCare: Card = {
  title: { en: "Stress Care", zh: "減壓加油站" },
  subtitle: { en: "For tense weeks", zh: "陪您度過繁忙日子" },
  shortDesc: { en: "Find out what wears you out, and what helps.", zh: "了解壓力來源，找出適合您的減壓方法。" },
};
const mindCourse: Card = {
  title: { en: "Mind Course", zh: "心靈課程" },
  subtitle: { en: "Six lessons of ten minutes", zh: "六節課，每節十分鐘" },
  shortDesc: { en: "Learn how low spirits begin, and how they end.", zh: "認識情緒低落的成因及改善方法。" },
};
const quietMinutes: Card = {
  title: { en: "Five Quiet Minutes", zh: "五分鐘靜心" },
  subtitle: { en: "Mindfulness for every day", zh: "每日靜觀練習" },
  shortDesc: { en: "Short exercises for the train, the desk and the bed.", zh: "乘車、工作或睡前均適用的簡短練習。" },
};
const moodWorkout: Card = {
  title: { en: "Mood Workout", zh: "心情健身室" },
  subtitle: { en: "Exercises for a lighter mind", zh: "輕鬆心情練習" },
  shortDesc: { en: "Change the thoughts that hold you back, step by step.", zh: "逐步改變困擾您的想法。" },
};

/** Partners whose page in the app belongs to the `vimo-e-hub` feature. */
export const hubPartners = (origin: string) => ({
  "vimo-ps-moodgym": {
    ...moodWorkout,
    ...picturesOf("moodgym"),
    ...site(origin, "mood-workout", moodWorkout.title),
    btnLabel: { en: "Start training", zh: "開始練習" },
    deepLinkLock: mindHealth(origin),
    fullDesc: {
      en: `<p>The course takes five weeks, with two short sessions a week. Thousands of people have taken it, and most felt better after the third week.</p>
<ul><li>Notice what you tell yourself</li><li>Test whether it's true</li><li>Find a kinder answer</li><li>Plan things that do you good</li></ul>
<p>You can stop at any time and go on later. What you write stays with our partner; neither JOV nor your employer can read it.</p>
<p><b>Not for emergencies.</b> If you think of hurting yourself, call <a href="tel:999">999</a> or talk with somebody near you now.</p>`,
      zh: `<p>課程為期五星期，每星期兩節。數以千計的參加者中，大部分在第三個星期後感覺改善。</p>
<ul><li>留意內心的說話</li><li>驗證是否屬實</li><li>尋找更溫柔的答案</li><li>安排對自己有益的活動</li></ul>
<p>您可隨時暫停，稍後繼續。您所填寫的內容只由合作夥伴保存，JOV恆曜及您的僱主均無法查閱。</p>
<p><b>不適用於緊急情況。</b>如有傷害自己的念頭，請立即致電 <a href="tel:999">999</a> 或向身邊的人求助。</p>`,
    },
  },
  "vimo-ps-oxford-vr": {
    ...clearView,
    ...picturesOf("oxford-vr"),
    ...site(origin, "clear-view", clearView.title),
    btnLabel: go,
    fullDesc: {
      en: "<p>We lend you the glasses for six weeks. A coach is with you on the phone, and you decide how far you go.</p>",
      zh: "<p>我們借出虛擬實境眼鏡六星期。教練會以電話陪伴您，進度由您決定。</p>",
    },
  },
  "vimo-ps-stress-care": {
    ...stressCare,
    ...picturesOf("stress-care"),
    ...site(origin, "stress-care", stressCare.title),
    btnLabel: { en: "Take the test", zh: "開始測試" },
    deepLinkLock: mindHealth(origin),
    fullDesc: {
      en: "<p>Twelve questions show where your stress comes from. Then you get a plan for two weeks.</p>",
      zh: "<p>十二條問題助您找出壓力來源，其後可獲兩星期的減壓計劃。</p>",
    },
  },
  "vimo-ps-mental-health-guru": {
    ...mindCourse,
    ...picturesOf("mental-health-guru"),
    // Without `ehubAuthToken`: the course is open to everybody, so the partner needn't know the customer.
    deepLink: site(origin, "mind-course", mindCourse.title).deepLink,
    btnLabel: { en: "See the lessons", zh: "查看課程" },
    fullDesc: {
      en: "<p>For everybody at work: how to notice that a colleague isn't well, and what to say.</p>",
      zh: "<p>為在職人士而設：如何察覺同事的情緒變化，以及如何關心對方。</p>",
    },
    deepLinkLock: mindHealth(origin),
  },
  "vimo-ps-smiling-mind": {
    ...quietMinutes,
    ...picturesOf("smiling-mind"),
    // Without `ehubAuthToken`: the exercises are open to everybody, so the partner needn't know the customer.
    deepLink: site(origin, "quiet-minutes", quietMinutes.title).deepLink,
    btnLabel: go,
    fullDesc: {
      en: "<p>Sit down, close your eyes, and let the voice lead you. New exercises come every Monday.</p>",
      zh: "<p>坐下，閉上眼睛，跟隨聲音引導。每逢星期一更新練習。</p>",
    },
  },
});
