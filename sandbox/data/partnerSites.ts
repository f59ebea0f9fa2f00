// The first pages of the partners' sites, by the names in their addresses.
import type { SitePage } from "./sitePage";

/**
 * The map pairs a site name with the content of that site's first page, with English and Chinese
 * texts side by side. A page leads on through a `form` or through `buttons`: "steps" and
 * "quiet-minutes" have a button each, "draw" has neither because it only announces something, and
 * the other entries name a form. Names of forms may repeat, as "lesson" does for "mind-course" and
 * "mood-workout". The explicit type arguments check each entry against `SitePage`, although the
 * entries differ in shape. Keys must be unique, since a later duplicate would silently replace the
 * earlier page, and a lookup of an unknown name gives undefined.
 */
export const partnerSites: ReadonlyMap<string, SitePage> = new Map<string, SitePage>([
  [
    "vava",
    {
      illustration: "doctorOnline",
      title: { en: "Video clinic", zh: "視像診所" },
      text: {
        en: "A doctor sees you within fifteen minutes, wherever you are.",
        zh: "無論身在何處，醫生於十五分鐘內為您診症。",
      },
      points: [
        { en: "Every day from 9 a.m. to 9 p.m.", zh: "每日上午九時至晚上九時" },
        { en: "Medicine at your door within four hours", zh: "藥物四小時內送抵府上" },
        { en: "Sick leave certificate by e-mail", zh: "病假證明書以電郵發送" },
      ],
      form: "video-visit",
    },
  ],
  [
    "clinic",
    {
      illustration: "clinicVisit",
      title: { en: "Book a visit", zh: "預約診症" },
      text: { en: "Choose a clinic near you and a time that suits you.", zh: "選擇鄰近診所及合適時間，無須久候。" },
      points: [
        { en: "Central, Wan Chai, Mong Kok and Macau", zh: "中環、灣仔、旺角及澳門" },
        { en: "Appointments from Monday to Saturday", zh: "星期一至六均可預約" },
        { en: "Bring your health card and your identity card", zh: "請帶備醫療卡及身份證" },
      ],
      form: "clinic-visit",
    },
  ],
  [
    "check-up",
    {
      illustration: "checkUp",
      title: { en: "Book a check-up", zh: "預約體檢" },
      text: { en: "It takes a morning. Your report comes a week later.", zh: "需時一個上午，一星期後可收到報告。" },
      points: [
        { en: "Eat nothing for eight hours before", zh: "檢查前八小時請勿進食" },
        { en: "Bring your identity card and your glasses", zh: "請帶備身份證及眼鏡" },
      ],
      form: "check-up",
    },
  ],
  [
    "steps",
    {
      illustration: "stepBonus",
      title: { en: "Join the step bonus", zh: "參加步數獎賞" },
      text: {
        en: "Walk 9,000 steps on 200 days of a policy year, and your plan pays you a bonus.",
        zh: "於保單年度內有200日達到9,000步，您的計劃將送上獎賞。",
      },
      points: [
        { en: "Your phone or your watch counts", zh: "手機或手錶自動記錄步數" },
        { en: "Your days show in the app each morning", zh: "每日早上於應用程式更新達標日數" },
        { en: "You can leave at any time", zh: "您可隨時退出" },
      ],
      buttons: [{ label: { en: "Join", zh: "立即參加" }, to: "aktivo-onboarding/jov-goal" }],
    },
  ],
  [
    "fertility",
    {
      illustration: "maternity",
      title: { en: "Harbour Fertility Centre", zh: "海港生育中心" },
      text: {
        en: "A nurse finds a time for your first visit and stays with you from then on.",
        zh: "護士會為您安排首次就診時間，並全程跟進。",
      },
      points: [
        { en: "20% off check-ups and treatments", zh: "檢查及療程八折" },
        { en: "Doctors and counsellors under one roof in Central", zh: "醫生及輔導員同駐中環" },
        { en: "Reports in English and Chinese", zh: "提供中英文報告" },
      ],
      form: "fertility",
    },
  ],
  [
    "sleep",
    {
      illustration: "sleep",
      title: { en: "Sleep coach", zh: "睡眠教練" },
      text: { en: "Four weeks to better nights, with ten minutes a day.", zh: "每日十分鐘，四星期改善睡眠。" },
      points: [
        { en: "Week 1: your sleep diary", zh: "第一週：睡眠日記" },
        { en: "Week 2: a fixed hour for bed", zh: "第二週：定時就寢" },
        { en: "Week 3: a calm evening", zh: "第三週：平靜的晚上" },
      ],
      form: "sleep-diary",
    },
  ],
  [
    "clear-view",
    {
      illustration: "virtualReality",
      title: { en: "Clear View", zh: "清晰視野" },
      text: {
        en: "Practise in a safe place what frightens you outside.",
        zh: "在安全的虛擬環境中，逐步面對令您緊張的場景。",
      },
      points: [
        { en: "A crowded lift", zh: "擠擁的升降機" },
        { en: "Speaking before others", zh: "在眾人面前發言" },
        { en: "A flight through clouds", zh: "穿越雲層的航班" },
      ],
      form: "glasses",
    },
  ],
  [
    "stress-care",
    {
      illustration: "breathing",
      title: { en: "Stress Care", zh: "減壓加油站" },
      text: {
        en: "Short exercises for the office, the train and the hour before bed.",
        zh: "適合辦公室、車廂及睡前的簡短練習。",
      },
      points: [
        { en: "Three minutes: breathe out slowly", zh: "三分鐘：慢慢呼氣" },
        { en: "Five minutes: let your shoulders fall", zh: "五分鐘：放鬆肩膀" },
        { en: "Ten minutes: a walk with open eyes", zh: "十分鐘：留心漫步" },
      ],
      form: "stress-test",
    },
  ],
  [
    "mind-course",
    {
      illustration: "course",
      title: { en: "Mind Course", zh: "心靈課程" },
      text: {
        en: "Six lessons that explain what stress does, and what helps.",
        zh: "六節課堂，了解壓力的影響及應對方法。",
      },
      points: [
        { en: "Lesson 1: how stress begins", zh: "第一課：壓力從何而來" },
        { en: "Lesson 2: what your body tells you", zh: "第二課：聆聽身體訊號" },
        { en: "Lesson 3: thoughts aren't facts", zh: "第三課：想法不等於事實" },
      ],
      form: "lesson",
    },
  ],
  [
    "quiet-minutes",
    {
      illustration: "breathing",
      title: { en: "Five Quiet Minutes", zh: "五分鐘靜心" },
      text: { en: "Sit down, close your eyes, and listen.", zh: "安坐下來，閉上雙眼，細心聆聽。" },
      points: [
        { en: "Monday: arrive", zh: "星期一：安頓身心" },
        { en: "Wednesday: from head to toe", zh: "星期三：由頭到腳放鬆" },
        { en: "Friday: be kind to yourself", zh: "星期五：善待自己" },
      ],
      buttons: [{ label: { en: "Listen now", zh: "立即收聽" }, to: "/audio/meditation" }],
    },
  ],
  [
    "mood-workout",
    {
      illustration: "moodWorkout",
      title: { en: "Mood Workout", zh: "心情健身室" },
      text: {
        en: "Five weeks, two short sessions a week. Begin where you like.",
        zh: "為期五週，每週兩節簡短練習，隨時開始。",
      },
      points: [
        { en: "Notice what you tell yourself", zh: "留意內心的說話" },
        { en: "Test whether it's true", zh: "檢視想法是否屬實" },
        { en: "Plan things that do you good", zh: "安排令您愉快的事" },
      ],
      form: "lesson",
    },
  ],
  [
    "theratalk",
    {
      illustration: "talkAboutIt",
      title: { en: "Your counsellor", zh: "您的輔導員" },
      text: {
        en: "Choose a day, and a counsellor calls you. Three talks a year are free.",
        zh: "選定日子，輔導員便會致電您。每年首三次免費。",
      },
      points: [
        { en: "Cantonese, English and Mandarin", zh: "廣東話、英語及普通話" },
        { en: "In the evening and on Saturdays, too", zh: "設晚間及星期六時段" },
        { en: "What you say stays between you", zh: "談話內容絕對保密" },
      ],
      form: "counsellor",
    },
  ],
  [
    "mixcare",
    {
      illustration: "healthForLife",
      title: { en: "Health programme", zh: "健康計劃" },
      text: {
        en: "A check-up, a plan that suits you, and somebody who asks how it goes.",
        zh: "身體檢查、個人化計劃，並由專人跟進。",
      },
      points: [
        { en: "A first talk of twenty minutes, free of charge", zh: "首次二十分鐘免費諮詢" },
        { en: "Two visits to a dietitian", zh: "兩次營養師諮詢" },
        { en: "A flu vaccine within twelve months", zh: "十二個月內接種流感疫苗" },
      ],
      form: "first-talk",
    },
  ],
  [
    "app-store",
    {
      illustration: "partnersApp",
      title: { en: "Get the app", zh: "下載應用程式" },
      text: { en: "You need the programme's own app for appointments.", zh: "預約服務須使用該計劃的應用程式。" },
      points: [
        { en: "For iPhone and Android phones", zh: "適用於 iPhone 及 Android 手機" },
        { en: "Your JOV login works there, too", zh: "可使用 JOV 賬戶登入" },
      ],
      form: "app-link",
    },
  ],
  [
    "draw",
    {
      illustration: "luckyDraw",
      title: { en: "Lucky draw", zh: "幸運大抽獎" },
      text: {
        en: "Your ticket is in the drum. We draw on the first of next month, and call the winners.",
        zh: "您的抽獎券已投入抽獎箱。我們將於下月一日抽獎，並致電通知得獎者。",
      },
      points: [
        { en: "Three weekends in Coloane", zh: "路環週末住宿三份" },
        { en: "200 boxes of egg rolls", zh: "蛋卷禮盒200份" },
      ],
    },
  ],
]);
