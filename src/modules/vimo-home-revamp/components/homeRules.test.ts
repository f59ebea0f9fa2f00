// Which reminders and services the home screen shows, and how much its sheet covers.
import { deepLinkParse } from "@/framework/deepLinkParse";
import type { PartnerFeature } from "@/src/modules/vimo-partners/types";
import { openReminders, remindersIn } from "@/src/shared/customer/reminders";
import type { InboxMessage } from "@/src/shared/notifications/types";
import { policyListLink } from "@/src/shared/policies/policyListLink";
import type { InsuranceFeature } from "@/src/shared/policies/types";
import type { Surroundings } from "@/src/shared/services/serviceIcon";
import { insuranceIcons, partnerIcons } from "./serviceIcons";
import { sheetHeights } from "./sheetHeights";

describe("reminders", () => {
  afterEach(() => jest.useRealTimers());

  const reminder = (id: string, patch: Partial<InboxMessage> = {}) =>
    ({
      id,
      msgDate: `2026-05-0${id}T00:00:00.000Z`,
      isExpired: false,
      isDeleted: false,
      isReminderExpired: false,
      messageType: "reminder",
      messageExpDate: "2026-06-01",
      ...patch,
    }) as InboxMessage;
  const three = [reminder("1"), reminder("3"), reminder("2")];

  const cases: [name: string, messages: InboxMessage[], closed: string[], shown: string[]][] = [
    ["the two newest show", three, [], ["3", "2"]],
    ["a closed one makes way for the next", three, ["3"], ["2", "1"]],
    ["the type counts in any case of letters", [reminder("1", { messageType: "InboxReminder" })], [], ["1"]],
    ["news remind of nothing", [reminder("1", { messageType: "news" })], [], []],
    ["without a last day it's no reminder", [reminder("1", { isReminderExpired: null })], [], []],
    ["nor after that day", [reminder("1", { isReminderExpired: true }), reminder("2", { isDeleted: true })], [], []],
  ];
  test.each(cases)("%s", (_name, messages, closed, shown) => {
    jest.useFakeTimers({ now: new Date("2026-06-01T12:00:00") });
    expect(openReminders(remindersIn(messages), closed).map(({ id }) => id)).toEqual(shown);
  });

  test("a list that was saved yesterday leaves out what was due then", () => {
    jest.useFakeTimers({ now: new Date("2026-06-02T12:00:00") });
    const list = remindersIn([reminder("1"), reminder("2", { messageExpDate: "2026-06-02" })]);
    expect(openReminders(list, []).map(({ id }) => id)).toEqual(["2"]);
  });
});

describe("icons", () => {
  const around: Surroundings = {
    owned: ["mypolicy", "claims", "webinar", "doctor"],
    language: "zh",
    policyList: "vimo-home/mypolicy",
    isNew: (id) => id === "claims",
  };
  const claims = { id: "claims", label: { en: "Claims", zh: "索償" }, deepLink: "a://claims" };
  const policies = { id: "mypolicy", label: "Policies" };
  const others = { id: "cards", label: "Not the customer's" };

  const insurance: [name: string, features: InsuranceFeature[], shown: object[], count?: number, more?: object][] = [
    ["they come in the customer's order", [claims, others, policies], [{ id: "mypolicy" }, { id: "claims" }]],
    ["as many as the configuration wants", [claims, policies], [{ id: "mypolicy" }], 1],
    ["none when it doesn't say", [claims, policies], [], 0],
    [
      "hidden ones leave their place to others",
      [{ ...policies, visible: false }, { ...policies, isHidden: true }, claims],
      [{ id: "claims" }],
      1,
    ],
    ["one with a place of its own isn't among them", [{ ...claims, isHiddenFromHomeInsuranceFeaturesList: true }], []],
    ["its own link, in the customer's language", [claims], [{ title: "索償", link: "a://claims" }]],
    [
      "without a link it opens its policies",
      [policies],
      [{ link: expect.stringMatching(/:\/\/vimo-home\/mypolicy\?id=mypolicy&label=Policies$/) }],
    ],
    ["only a service that asks for a dot has one", [claims], [{ isNew: false }]],
    ["until it was opened", [{ ...claims, enableNewFeatureDot: true }], [{ isNew: true }]],
    ["and not after that", [{ ...policies, enableNewFeatureDot: true }], [{ isNew: false }]],
    [
      "a webinar that the customer hasn't seen gives its service a dot",
      [
        { id: "webinar", enableMuleNewFeatureDot: true },
        { ...claims, enableMuleNewFeatureDot: true },
      ],
      [{ isNew: false }, { isNew: true }],
      4,
      { newWebinarId: "webinar" },
    ],
  ];
  test.each(insurance)("insurance: %s", (_name, features, shown, count = 4, more = {}) => {
    expect(insuranceIcons(features, count, { ...around, ...more })).toEqual(
      shown.map((icon) => expect.objectContaining(icon)),
    );
  });

  const doctor: PartnerFeature = { id: "doctor", label: { en: "Doctor", zh: "醫生" }, groupIds: ["root"] };
  const partners: [name: string, features: PartnerFeature[] | undefined, count: number | undefined, shown: object[]][] =
    [
      [
        "only those of the home screen show",
        [doctor, { ...doctor, groupIds: ["other"] }],
        undefined,
        [{ id: "doctor" }],
      ],
      ["all of them when no number is configured", [doctor, doctor], undefined, [{}, {}]],
      ["or as many as that", [doctor, doctor], 1, [{}]],
      [
        "without a link it opens the partners' hub",
        [doctor],
        4,
        [{ link: expect.stringContaining("://vimo-e-hub/list?") }],
      ],
      ["nothing without features", undefined, 4, []],
    ];
  test.each(partners)("partners: %s", (_name, features, numberOfIcons, shown) => {
    expect(partnerIcons({ features, numberOfIcons }, around)).toEqual(
      shown.map((icon) => expect.objectContaining(icon)),
    );
  });
});

test.each(["50% off", "Pay & claim", "A+B #1?", "我的保單"])("the title %s arrives whole with the link", (label) => {
  const { host, pathname, query } = deepLinkParse(policyListLink("vimo-home/mypolicy", "claims", label));
  expect([host, pathname, query]).toEqual(["vimo-home", "/mypolicy", { id: "claims", label }]);
});

test.each([
  ["before the top area is measured, a line of the sheet shows", 0, 8, 1, 0, 0],
  ["it ends below the top area", 500, 8, 184, 0, 130],
  ["closer below a single row of icons", 500, 4, 204, 0, 130],
  ["and never goes: the page is scrolled then", 700, 8, 70, 86, -70],
])("the sheet: %s", (_name, topHeight, iconCount, collapsed, overflow, bubbleRoom) => {
  const heights = sheetHeights({ screenHeight: 732, topHeight, iconCount, statusBarHeight: 20 });
  expect(heights).toEqual({ expanded: 732 * 0.92, collapsed, overflow, bubbleRoom });
});
