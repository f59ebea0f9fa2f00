import type { ClosedSpeechBubbleEntry, SpeechBubbleItem } from "@/framework/system/types";
import { withoutExpired } from "./closedBubbles";
import { getSpeechBubbleContent, parseSpeechBubbleApiResponse, randomWithProbability } from "./content";

const bubble = (fields: SpeechBubbleItem = {}): SpeechBubbleItem => ({
  pageID: "home",
  startDate: "2026-01-01",
  bubbleSwitch: true,
  ...fields,
});
const HOME = "vimo-home-revamp/home";

/** Sets the time on a Wednesday, in the phone's time zone. */
const setTime = (time: string) => jest.useFakeTimers({ now: new Date(`2026-03-04T${time}:00`) });
afterEach(() => jest.useRealTimers());

test.each<[string, boolean, SpeechBubbleItem]>([
  ["a part of the page's id", true, {}],
  ["a pattern in capitals", true, { pageID: "HOME$" }],
  ["another page's id", false, { pageID: "offers" }],
  ["no page id", false, { pageID: undefined }],
  ["an invalid pattern", false, { pageID: "home(" }],
  ["its switch off", false, { bubbleSwitch: false }],
  ["an id that the customer has closed", false, { startDate: "closed" }],
  ["today's weekday", true, { occasionDay: [0, 3] }],
  ["other weekdays", false, { occasionDay: [0, 4] }],
])("a bubble with %s is shown: %s", (_name, isDue, fields) => {
  setTime("10:00");
  const closed: ClosedSpeechBubbleEntry[] = [{ sbId: "home-closed", platform: "WEB" }];
  const due = bubble(fields);
  expect(getSpeechBubbleContent([due, bubble()], HOME, true, closed)).toEqual(isDue ? [due, bubble()] : [bubble()]);
  expect(getSpeechBubbleContent([due], HOME, false, closed)).toEqual([]);
});

test.each([
  ["0900-1800", "09:00", true],
  ["0900-1800", "18:00", true],
  ["0900-1800", "18:01", false],
  ["1200-1200", "03:00", true],
  ["2200-0600", "23:30", true],
  ["2200-0600", "05:59", true],
  ["2200-0600", "12:00", false],
])("a bubble for %s is shown at %s: %s", (occassionTime, time, isDue) => {
  setTime(time);
  expect(getSpeechBubbleContent([bubble({ occassionTime })], HOME, true, [])).toHaveLength(isDue ? 1 : 0);
});

test.each([
  [3, [1, 0.5], 0],
  [2, [1, 0.5], 1],
  [2, [1, "0.05"], 0],
  [2, ["0", 0.5], 1],
  [2, [-1, 0.05], undefined],
  // The sine of 4 is negative.
  [4, [1, 1], 1],
  [0, [0.05, undefined], 1],
])("at minute %i, the weights %j select the bubble at index %s", (minute, weights, picked) => {
  setTime(`10:0${minute}`);
  const bubbles = weights.map((showProbability) => bubble({ showProbability }));
  const choice = randomWithProbability(bubbles);
  expect(choice && bubbles.indexOf(choice)).toBe(picked);
});

test("the response's groups become one list, with the group's profile in each bubble", () => {
  const reply = (speechBubbleBanner?: unknown) => ({
    retrieveSpeechBubbleResponse: { speechBubbleBanners: { speechBubbleBanner } },
  });
  const groups = [
    { profile: "EB", items: [bubble()] },
    { profile: "LIFE", items: [bubble({ pageID: "offers" })] },
  ];
  expect(parseSpeechBubbleApiResponse(reply(groups))).toEqual([
    bubble({ lobProfile: "EB" }),
    bubble({ pageID: "offers", lobProfile: "LIFE" }),
  ]);
  // Some texts are records by language, which React can't render.
  const translated = { ...bubble(), content: { en: "Walk more", zh: "多走路" } };
  expect(parseSpeechBubbleApiResponse(reply([null, {}, { items: [translated, null] }]))).toEqual([
    bubble({ content: "Walk more" }),
  ]);
  expect(() => parseSpeechBubbleApiResponse(reply())).toThrow("unexpected speech bubble response");
  expect(() => parseSpeechBubbleApiResponse(null)).toThrow("unexpected speech bubble response");
});

const HOUR = 3_600_000;

test.each<[Partial<ClosedSpeechBubbleEntry>, isNewLogin: boolean, isKept: boolean]>([
  [{ closeMode: "1", closeTime: 0 }, true, true],
  [{ closeMode: "2" }, false, true],
  [{ closeMode: 2 }, true, false],
  [{ closeMode: "3", closeTime: Date.now() - 71 * HOUR }, true, true],
  [{ closeMode: "3", closeTime: Date.now() - 73 * HOUR }, false, false],
  [{ closeMode: "3" }, false, true],
  [{ closeMode: "4", platform: "ALL" }, false, false],
  [{ closeMode: "4", platform: "WEB" }, false, true],
  [{ closeMode: "forever" }, true, true],
])("a bubble closed with %j (new sign-in: %s) is still closed: %s", (fields, isNewLogin, isKept) => {
  const entry = { sbId: "a", platform: "APP", ...fields };
  expect(withoutExpired([entry, null as never], isNewLogin)).toEqual(isKept ? [entry] : []);
});
