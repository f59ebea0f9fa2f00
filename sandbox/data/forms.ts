// Forms on the web pages of the insurer and its partners, by the names under which they are sent.
import type { Texts } from "./configuration";

export interface Question {
  name: string;
  label: Texts;
  /** The customer chooses one of them. Without options they type an answer. */
  options?: readonly Texts[];
  /** The English text of the option that is selected at first. */
  preset?: string;
  type?: "text" | "date" | "tel" | "email" | "letter";
  isAmount?: boolean;
  /** The customer can only choose today or an earlier day. By default, they can only choose a later one. */
  isPast?: boolean;
  /** The field starts with the customer's own phone number. */
  isOwnNumber?: boolean;
}

export interface PageForm {
  questions: readonly Question[];
  send: Texts;
  /** Shown in place of the form, once it's sent: `done` is the heading, `next` says what happens next. */
  done: Texts;
  next: Texts;
  /** The next visit shows the form again. By default it shows a confirmation with the answers instead. */
  isEmptyOnReturn?: boolean;
  /** The next visit shows the form with the answers that were sent, and the customer can change them. */
  isEditable?: boolean;
}

const text = (en: string, zh: string): Texts => ({ en, zh });

const day: Question = { name: "day", label: text("Day", "日期"), type: "date" };
const time: Question = {
  name: "time",
  label: text("Time", "時間"),
  options: [text("Morning", "上午"), text("Afternoon", "下午"), text("Evening", "晚上")],
};
const mobile: Question = {
  name: "mobile",
  label: text("Your phone number", "您的電話號碼"),
  type: "tel",
  isOwnNumber: true,
};
const language: Question = {
  name: "language",
  label: text("Language", "語言"),
  options: [text("Cantonese", "廣東話"), text("English", "英語"), text("Mandarin", "普通話")],
};
const place = (...options: readonly Texts[]): Question => ({ name: "place", label: text("Where?", "地點"), options });

const visitNext = text(
  "The exact time comes as a message today. To change it, call 2519 0055.",
  "確實時間將於今日以訊息通知您。如需更改，請致電2519 0055。",
);

const purchase: PageForm = {
  questions: [],
  send: text("Buy", "立即投保"),
  done: text("You're covered", "保障已生效"),
  next: text(
    'The policy is on its way to your e-mail address. You can also find it in this app, under "My Policy".',
    "保單將發送至您的電郵地址，您亦可於本應用程式的「我的保單」查閱。",
  ),
};

const insurersForms = {
  enrolment: {
    questions: [
      {
        name: "people",
        label: text("How many of you are coming?", "參加人數"),
        options: [text("1", "1"), text("2", "2"), text("3", "3"), text("4", "4")],
      },
    ],
    send: text("Enrol", "立即報名"),
    done: text("You're enrolled", "報名成功"),
    next: text("Your tickets are on their way to your e-mail address.", "入場券將發送至您的電郵地址。"),
  },
  call: {
    questions: [mobile, time],
    send: text("Call me back", "請致電我"),
    done: text("We'll call you", "我們會致電您"),
    next: text(
      "Within one working day, at the time that you have chosen.",
      "我們會於一個工作天內，在您選擇的時段致電。",
    ),
  },
  claim: {
    questions: [
      { name: "day", label: text("When did it happen?", "事發日期"), type: "date", isPast: true },
      { name: "bill", label: text("How much did you pay?", "已支付金額"), isAmount: true },
      mobile,
    ],
    send: text("Send my claim", "提交索償"),
    done: text("We have your claim", "我們已收到您的索償"),
    next: text(
      "Somebody calls you within one working day and tells you which papers we need.",
      "我們會於一個工作天內致電，說明所需文件。",
    ),
    isEmptyOnReturn: true,
  },
  "second-opinion": {
    questions: [{ name: "diagnosis", label: text("What is the diagnosis?", "您的診斷是甚麼？") }, mobile],
    send: text("Ask for a second opinion", "申請第二醫療意見"),
    done: text("We have your request", "我們已收到您的申請"),
    next: text(
      "A nurse calls you within one working day and tells you which reports the specialists need.",
      "護士會於一個工作天內致電，說明專科醫生所需的報告。",
    ),
  },
  news: {
    questions: [],
    send: text("Subscribe", "立即訂閱"),
    done: text("You're on the list", "訂閱成功"),
    next: text(
      "The next letter comes on the first Monday of the month. Each has a link to unsubscribe.",
      "下一期將於下月首個星期一發出。每封電郵均設有取消訂閱連結。",
    ),
  },
  feedback: {
    questions: [{ name: "letter", label: text("Your message", "您的意見"), type: "letter" }],
    send: text("Send", "提交"),
    done: text("Thank you for your message", "多謝您的意見"),
    next: text("Somebody on our team will read it today.", "我們的團隊會於今日細閱。"),
    isEmptyOnReturn: true,
  },
  "insured-access": {
    questions: [
      { name: "name", label: text("Name of the person whom you insure", "受保人姓名") },
      { name: "mobile", label: text("That person's phone number", "受保人電話號碼"), type: "tel" },
    ],
    send: text("Give access", "授權查閱"),
    done: text("The invitation is on its way", "邀請已發出"),
    next: text("It comes as a message, with a link to this app.", "受保人將收到附有應用程式連結的訊息。"),
    isEmptyOnReturn: true,
  },
  "contact-details": {
    questions: [
      { name: "email", label: text("E-mail address", "電郵地址"), type: "email" },
      { name: "mobile", label: text("Mobile number", "手提電話號碼"), type: "tel" },
      { name: "address", label: text("Address", "地址") },
    ],
    send: text("Save", "儲存"),
    done: text("Saved", "已儲存"),
    next: text("This is how we reach you.", "我們會以上述資料聯絡您。"),
    isEmptyOnReturn: true,
  },
  "delete-account": {
    questions: [],
    send: text("Delete my account", "刪除我的賬戶"),
    done: text("We delete your account", "我們會刪除您的賬戶"),
    next: text(
      "It's gone in seven days. Until then you can call 2519 0000 and keep it.",
      "您的賬戶將於七日後刪除。如欲保留，請於限期前致電2519 0000。",
    ),
  },
  preferences: {
    questions: [
      {
        name: "documents",
        label: text("Policy documents", "保單文件"),
        options: [text("By e-mail", "電郵"), text("By post", "郵寄")],
        preset: "By post",
      },
      {
        name: "offers",
        label: text("Offers", "優惠"),
        options: [text("Once a month", "每月一次"), text("Never", "不接收")],
        preset: "Once a month",
      },
    ],
    send: text("Save", "儲存"),
    done: text("Saved", "已儲存"),
    next: text("This applies from today.", "由今日起生效。"),
    isEditable: true,
  },
  "top-up": {
    questions: [
      {
        name: "limit",
        label: text("Your new limit", "新保障額"),
        options: [
          text("HK$300,000, for HK$98 a month", "HK$300,000，每月HK$98"),
          text("HK$600,000, for HK$168 a month", "HK$600,000，每月HK$168"),
        ],
      },
    ],
    send: text("Raise my limit", "提高保障額"),
    done: text("Your limit is raised", "您的保障額已提高"),
    next: text("It applies from the first of next month.", "新保障額由下月一日起生效。"),
  },
  renewal: {
    questions: [],
    send: text("Renew", "續保"),
    done: text("Your policy is renewed", "續保成功"),
    next: text(
      "We're processing your payment, and send the new policy to your e-mail address.",
      "我們正在處理您的付款，新保單將發送至您的電郵地址。",
    ),
  },
  purchase,
  "purchase-for-two": {
    ...purchase,
    questions: [{ name: "companion", label: text("Name of the second traveller", "第二位旅客姓名") }],
  },
} satisfies Record<string, PageForm>;

const checkUp: PageForm = {
  questions: [
    place(text("Central", "中環"), text("Tsim Sha Tsui", "尖沙咀"), text("Sha Tin", "沙田"), text("Macau", "澳門")),
    day,
  ],
  send: text("Book", "立即預約"),
  done: text("Your check-up is booked", "體檢預約成功"),
  next: visitNext,
};

const partnersForms = {
  "clinic-visit": {
    questions: [
      place(text("Central", "中環"), text("Wan Chai", "灣仔"), text("Mong Kok", "旺角"), text("Macau", "澳門")),
      day,
      time,
    ],
    send: text("Book", "立即預約"),
    done: text("Your visit is booked", "預約成功"),
    next: visitNext,
  },
  "check-up": checkUp,
  "check-up-for-two": {
    ...checkUp,
    questions: [{ name: "companion", label: text("Who comes with you?", "同行者姓名") }, ...checkUp.questions],
    done: text("Your check-ups are booked", "二人體檢預約成功"),
  },
  "video-visit": {
    questions: [
      {
        name: "reason",
        label: text("What is it about?", "求診原因"),
        options: [
          text("Cold, cough or fever", "感冒、咳嗽或發燒"),
          text("Stomach", "腸胃不適"),
          text("Skin", "皮膚問題"),
          text("Something else", "其他"),
        ],
      },
    ],
    send: text("See a doctor now", "立即診症"),
    done: text("You're next", "下一位就是您"),
    next: text(
      "The doctor calls you by video in about five minutes. Keep this phone at hand.",
      "醫生將於約五分鐘後以視像致電，請留意手機。",
    ),
    isEmptyOnReturn: true,
  },
  fertility: {
    questions: [
      {
        name: "treatment",
        label: text("What would you like to book?", "預約項目"),
        options: [
          text("Fertility check-up", "生育能力檢查"),
          text("Egg freezing", "雪卵"),
          text("Semen analysis", "精液分析"),
          text("Counselling", "輔導"),
          text("A class for parents", "父母課程"),
          text("The family plan", "伴侶檢查計劃"),
        ],
      },
      day,
    ],
    send: text("Book", "立即預約"),
    done: text("Your visit is booked", "預約成功"),
    next: text("A nurse calls you within one working day.", "護士會於一個工作天內致電您。"),
  },
  counsellor: {
    questions: [language, day, time],
    send: text("Book a talk", "預約傾談"),
    done: text("Your talk is booked", "預約成功"),
    next: text("Your counsellor calls you then.", "輔導員會於該時段致電您。"),
  },
  "first-talk": {
    questions: [day, time],
    send: text("Book a talk", "預約諮詢"),
    done: text("Your talk is booked", "預約成功"),
    next: text("Somebody from the programme calls you then.", "計劃主任會於該時段致電您。"),
  },
  glasses: {
    questions: [
      {
        name: "scene",
        label: text("What would you like to practise?", "您想練習甚麼？"),
        options: [text("A lift", "乘升降機"), text("Speaking", "當眾發言"), text("A flight", "乘搭飛機")],
      },
    ],
    send: text("Send me the glasses", "寄送眼鏡給我"),
    done: text("They're on their way", "眼鏡已寄出"),
    next: text("Your coach calls you when they have arrived.", "收到眼鏡後，教練會致電您。"),
  },
  "stress-test": {
    questions: [
      {
        name: "sleep",
        label: text("How did you sleep last week?", "您上星期睡得如何？"),
        options: [text("Well", "良好"), text("So-so", "一般"), text("Badly", "欠佳")],
      },
      {
        name: "breaks",
        label: text("How often do you take a break?", "您多久休息一次？"),
        options: [text("Every hour", "每小時"), text("At lunch", "午飯時"), text("Never", "從不")],
      },
    ],
    send: text("See my plan", "查看我的計劃"),
    done: text("Your plan for two weeks", "您的兩星期計劃"),
    next: text(
      "Breathe out slowly for three minutes after lunch. Go to bed at the same time every day. Take the test again in two weeks.",
      "午飯後慢慢呼氣三分鐘，每日定時就寢。兩星期後再做一次測試。",
    ),
  },
  lesson: {
    questions: [],
    send: text("Start", "立即開始"),
    done: text("Begin with this", "由此開始"),
    next: text(
      "For one day, write down each time when you feel tense, and what happened just before. Tomorrow we look at it together.",
      "記下今天每次感到緊張的時刻，以及之前發生的事。明天我們一起回顧。",
    ),
  },
  "sleep-diary": {
    questions: [
      {
        name: "bedtime",
        label: text("When do you go to bed?", "您通常幾時就寢？"),
        options: [text("Before 11 p.m.", "晚上11時前"), text("By midnight", "午夜前"), text("Later", "午夜後")],
      },
    ],
    send: text("Start week 1", "開始第一週"),
    done: text("Your diary is open", "睡眠日記已開始"),
    next: text("We ask you each morning at eight how you slept.", "我們會於每日早上八時問候您的睡眠狀況。"),
  },
  challenge: {
    questions: [{ name: "nickname", label: text("Your name in the ranking", "排行榜上的名稱") }],
    send: text("Join", "立即參加"),
    done: text("You're in", "參加成功"),
    next: text("Your steps count from today.", "由今日起計算您的步數。"),
  },
  team: {
    questions: [{ name: "team", label: text("Name of your team", "團隊名稱") }],
    send: text("Create my team", "建立團隊"),
    done: text("Your team is ready", "團隊已建立"),
    next: text("Your friends join it with the code WALK-852.", "朋友可憑代碼WALK-852加入。"),
  },
  "team-code": {
    questions: [{ name: "code", label: text("Code of the team", "團隊代碼") }],
    send: text("Join the team", "加入團隊"),
    done: text("You're in the team", "已加入團隊"),
    next: text("Its members see your steps, and you see theirs.", "隊友可互相查看步數。"),
  },
  "app-link": {
    questions: [mobile],
    send: text("Send me the link", "傳送下載連結"),
    done: text("The link is on its way", "連結已發出"),
    next: text("Open the message on the phone that gets the app.", "請於要安裝應用程式的手機開啟訊息。"),
    isEmptyOnReturn: true,
  },
} satisfies Record<string, PageForm>;

const forms = { ...insurersForms, ...partnersForms };
export type FormName = keyof typeof forms;

export const formNamed = (name: FormName): PageForm => forms[name];

export const isForm = (name: string): name is FormName => Object.hasOwn(forms, name);
