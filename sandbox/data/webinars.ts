// Webinars that customers can join.
import { dayFromNow, shownDayFromNow, toHongKongTime } from "../days";
import type { Texts } from "./configuration";
import { chanTaiMan } from "./customers";

interface Webinar {
  id: string;
  title: Texts;
  speaker: Texts;
  /** Days from today. Customers can enrol from the start of `opens` until the start of `closes`. */
  opens: number;
  closes: number;
  /** Only listed for `chanTaiMan`, as a member of a group medical plan in Hong Kong. */
  isForMembers?: boolean;
}

/** `chanTaiMan` has already seen this one, so it gets no red dot. */
export const SEEN_WEBINAR = "4120";

const webinars: readonly Webinar[] = [
  {
    id: "412",
    title: { en: "Sleep well, work well", zh: "睡得好，工作更好" },
    speaker: { en: "Dr Mak Wing Sze, sleep specialist", zh: "睡眠專科麥詠詩醫生" },
    opens: -3,
    closes: 7,
    isForMembers: true,
  },
  {
    id: SEEN_WEBINAR,
    title: { en: "Lunch boxes for busy weeks", zh: "忙碌日子的健康飯盒" },
    speaker: { en: "Joyce Tse, dietitian", zh: "註冊營養師謝佩瑜" },
    opens: -6,
    closes: 14,
    isForMembers: true,
  },
  {
    id: "431",
    title: { en: "A strong back in ten minutes a day", zh: "每日十分鐘，鍛鍊強健背部" },
    speaker: { en: "Alan Poon, physiotherapist", zh: "註冊物理治療師潘志明" },
    opens: 1,
    closes: 21,
  },
  {
    id: "398",
    title: { en: "First aid for parents", zh: "父母必學急救法" },
    speaker: { en: "Nurse Lai Ka Man", zh: "註冊護士黎嘉敏" },
    opens: -9,
    closes: 0,
  },
];

export const canEnrol = ({ opens, closes }: Webinar): boolean => opens <= 0 && closes > 0;

/** Returns the webinar's date: the first Thursday on or after the day on which the enrolment closes. */
export function talkDay({ closes }: Webinar): Texts {
  const weekday = new Date(dayFromNow(closes)).getUTCDay();
  return shownDayFromNow(closes + ((4 - weekday + 7) % 7));
}

export const webinarsFor = (jovId: string | undefined): readonly Webinar[] =>
  webinars.filter(({ isForMembers }) => !isForMembers || jovId === chanTaiMan.jovId);

/** Returns an entry of the webinar service's list. */
export const webinarEvent = ({ id, title, opens, closes }: Webinar) => ({
  campaignId: id,
  campaignName: title.en,
  systemTime: toHongKongTime(Date.now()),
  enrolmentStartDate: dayFromNow(opens),
  enrolmentStartTime: "00:00:00",
  enrolmentEndDate: dayFromNow(closes),
});
