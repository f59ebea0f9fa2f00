// Events that customers see after the sign-in.
import type { Texts } from "../configuration";
import { TESTERS } from "./document";
import type { Promotion } from "./promotion";

/**
 * Shared by the events held in this language, so that their wording stays the same. An event in
 * another one, like retirement-talk, spells out its own pair.
 */
const CANTONESE = { en: "Cantonese", zh: "廣東話" };
/**
 * Text and icon belong together and are used as one notice. The events that show it refer to this
 * same object, so an edit here changes all of them.
 */
const fewPlaces = { text: { en: "Few places left", zh: "名額有限" }, icon: "functional/clock" };
/**
 * The call to action of the events whose page has the enrolment form. Events that lead to a page
 * of the site have wording of their own.
 */
const enrol = { en: "Enrol", zh: "立即報名" };

/** Returns an event's page with its place and the enrolment form. */
const at = (en: string, zh: string, ...more: readonly (readonly [Texts, Texts])[]): Promotion["page"] => ({
  facts: [
    [
      { en: "Where", zh: "地點" },
      { en, zh },
    ],
    ...more,
  ],
  form: "enrolment",
});
/**
 * Makes one more row for the facts of a page, to be passed to "at" after the place. Without "as
 * const", the result would be inferred as an array of any length, which doesn't fit the pairs that
 * "at" accepts. For harbour-run, the facts become two rows: "Where", then "Bring".
 */
const bring = (en: string, zh: string) =>
  [
    { en: "Bring", zh: "請帶備" },
    { en, zh },
  ] as const;

/**
 * An event has either a page built by "at", with its place and form, or a sitePage with a path, as
 * flu-vaccines and new-headers do. The date is a number for a single event and a pair of texts for
 * a repeated one, such as "Every Tuesday". Each uid becomes part of a document's id, so it must
 * differ from those of the offers and other kinds too.
 */
export const events: readonly Promotion[] = [
  {
    uid: "harbour-run",
    illustration: "harbourRun",
    mode: "passcode",
    isForAnybody: true,
    title: { en: "Harbour Run", zh: "海濱同樂跑" },
    text: { en: "Five or ten kilometres along the water, with your family", zh: "與家人沿海濱跑五或十公里" },
    focus: enrol,
    notice: fewPlaces,
    date: 12,
    time: "08:00",
    page: at("Quarry Bay Promenade", "鰂魚涌海濱長廊", bring("Running shoes and water", "跑鞋及飲用水")),
  },
  {
    uid: "tai-chi",
    illustration: "taiChi",
    duration: 6,
    mode: "login",
    isForAnybody: true,
    title: { en: "Tai chi at sunrise", zh: "晨曦太極" },
    text: { en: "An hour in the park before work, for beginners too", zh: "上班前到公園練太極一小時，初學者亦歡迎" },
    focus: enrol,
    date: { en: "Every Tuesday", zh: "逢星期二" },
    time: "07:00",
    spoken: CANTONESE,
    page: at("Victoria Park, by the pavilion", "維多利亞公園涼亭旁"),
  },
  {
    uid: "flu-vaccines",
    illustration: "vaccine",
    mode: "passcode",
    title: { en: "Flu vaccines for members", zh: "會員流感疫苗" },
    text: { en: "At all clinics of our network, without an appointment", zh: "於所有網絡診所接種，無須預約" },
    focus: { en: "Find a clinic", zh: "尋找診所" },
    sitePage: "/clinics",
  },
  {
    uid: "cooking-class",
    illustration: "cooking",
    mode: "login",
    queue: "campaign",
    isForAnybody: true,
    title: { en: "Cook light, eat well", zh: "輕盈煮意" },
    text: { en: "A dietitian shows six dishes with little salt and plenty of taste", zh: "營養師示範六道少鹽惹味菜式" },
    focus: enrol,
    notice: fewPlaces,
    date: 19,
    time: "14:30",
    spoken: CANTONESE,
    page: at("Harbour Tower, 3rd floor", "海港大樓3樓", bring("An apron", "圍裙")),
  },
  {
    uid: "parents-evening",
    illustration: "newParents",
    mode: "passcode",
    title: { en: "Evening for new parents", zh: "新手父母之夜" },
    text: { en: "A midwife and a children's doctor answer your questions", zh: "助產士及兒科醫生為您解答疑問" },
    focus: enrol,
    date: 24,
    time: "19:00",
    page: at("Harbour Tower, 3rd floor", "海港大樓3樓"),
  },
  {
    uid: "beach-clean-up",
    illustration: "cleanBeach",
    mode: "guest",
    isForAnybody: true,
    title: { en: "Beach clean-up on Lamma", zh: "南丫島清潔沙灘日" },
    text: {
      en: "We bring gloves, bags and lunch. You bring your friends",
      zh: "我們準備手套、垃圾袋和午餐，您只需帶同朋友",
    },
    focus: enrol,
    date: 41,
    time: "10:00",
    page: at("Ferry pier, Yung Shue Wan", "榕樹灣碼頭"),
  },
  {
    uid: "retirement-talk",
    illustration: "retirement",
    mode: "passcode",
    isForAnybody: true,
    title: { en: "Retire when you want to", zh: "退休由您話事" },
    text: { en: "How much you need, and how to get there", zh: "計算所需儲備，逐步實現目標" },
    focus: enrol,
    date: 47,
    time: "11:00",
    spoken: { en: "English", zh: "英語" },
    page: at("Harbour Tower, 3rd floor", "海港大樓3樓"),
  },
  {
    uid: "new-headers",
    illustration: "newServices",
    mode: "passcode",
    profiles: [TESTERS],
    sitePage: "/headers",
    title: { en: "Help us with this app", zh: "助我們改良應用程式" },
    text: { en: "Try its next headers and tell us which you like", zh: "試用全新頁首，選出您的心水設計" },
    focus: { en: "Take a look", zh: "立即試用" },
  },
];
