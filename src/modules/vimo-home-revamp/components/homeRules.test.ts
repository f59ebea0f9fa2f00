// Tests which reminders and services the home screen shows, and how much of it the sheet covers.
import { deepLinkParse } from "@/framework/deepLinkParse";
import type { PartnerFeature } from "@/src/modules/vimo-partners/types";
import { getDueReminders, toReminders } from "@/src/shared/customer/reminders";
import type { InboxMessage } from "@/src/shared/notifications/types";
import { policyListLink } from "@/src/shared/policies/policyListLink";
import type { InsuranceFeature } from "@/src/shared/policies/types";
import type { ServiceIconContext } from "@/src/shared/services/serviceIcon";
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
    ["the next reminder takes the place of a closed one", three, ["3"], ["2", "1"]],
    ["the type can be in upper or lower case", [reminder("1", { messageType: "InboxReminder" })], [], ["1"]],
    ["news messages aren't reminders", [reminder("1", { messageType: "news" })], [], []],
    ["messages without an end date aren't reminders", [reminder("1", { isReminderExpired: null })], [], []],
    [
      "expired and deleted reminders don't show",
      [reminder("1", { isReminderExpired: true }), reminder("2", { isDeleted: true })],
      [],
      [],
    ],
  ];
  test.each(cases)("%s", (_name, messages, closed, shown) => {
    jest.useFakeTimers({ now: new Date("2026-06-01T12:00:00") });
    expect(getDueReminders(toReminders(messages), closed).map(({ id }) => id)).toEqual(shown);
  });

  test("reminders that have expired since the list was saved don't show", () => {
    jest.useFakeTimers({ now: new Date("2026-06-02T12:00:00") });
    const list = toReminders([reminder("1"), reminder("2", { messageExpDate: "2026-06-02" })]);
    expect(getDueReminders(list, []).map(({ id }) => id)).toEqual(["2"]);
  });
});

describe("icons", () => {
  const around: ServiceIconContext = {
    owned: ["mypolicy", "claims", "webinar", "doctor"],
    language: "zh",
    policyList: "vimo-home/mypolicy",
    isNew: (id) => id === "claims",
  };
  const claims = { id: "claims", label: { en: "Claims", zh: "索償" }, deepLink: "a://claims" };
  const policies = { id: "mypolicy", label: "Policies" };
  const others = { id: "cards", label: "Not the customer's" };

  const insurance: [name: string, features: InsuranceFeature[], shown: object[], count?: number, more?: object][] = [
    [
      "the icons are in the order of the customer's record",
      [claims, others, policies],
      [{ id: "mypolicy" }, { id: "claims" }],
    ],
    ["the configuration limits their number", [claims, policies], [{ id: "mypolicy" }], 1],
    ["none show if that number is 0", [claims, policies], [], 0],
    [
      "other services take the places of hidden ones",
      [{ ...policies, visible: false }, { ...policies, isHidden: true }, claims],
      [{ id: "claims" }],
      1,
    ],
    [
      "services that are hidden from this list don't show",
      [{ ...claims, isHiddenFromHomeInsuranceFeaturesList: true }],
      [],
    ],
    [
      "an icon has its own link, and a title in the customer's language",
      [claims],
      [{ title: "索償", link: "a://claims" }],
    ],
    [
      "an icon without a link opens its policies",
      [policies],
      [{ link: expect.stringMatching(/:\/\/vimo-home\/mypolicy\?id=mypolicy&label=Policies$/) }],
    ],
    ["there is no red dot if the configuration doesn't ask for one", [claims], [{ isNew: false }]],
    ["a new service has a red dot", [{ ...claims, enableNewFeatureDot: true }], [{ isNew: true }]],
    ["an opened service has no red dot", [{ ...policies, enableNewFeatureDot: true }], [{ isNew: false }]],
    [
      "an unseen webinar puts a red dot on its service",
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
        "only services in the group of the home screen show",
        [doctor, { ...doctor, groupIds: ["other"] }],
        undefined,
        [{ id: "doctor" }],
      ],
      ["all of them show if no number is configured", [doctor, doctor], undefined, [{}, {}]],
      ["the configuration can limit their number", [doctor, doctor], 1, [{}]],
      [
        "an icon without a link opens the partners' hub",
        [doctor],
        4,
        [{ link: expect.stringContaining("://vimo-e-hub/list?") }],
      ],
      ["nothing shows if no services are configured", undefined, 4, []],
    ];
  test.each(partners)("partners: %s", (_name, features, numberOfIcons, shown) => {
    expect(partnerIcons({ features, numberOfIcons }, around)).toEqual(
      shown.map((icon) => expect.objectContaining(icon)),
    );
  });
});

test.each(["50% off", "Pay & claim", "A+B #1?", "我的保單"])("the link contains the complete title %s", (label) => {
  const { host, pathname, query } = deepLinkParse(policyListLink("vimo-home/mypolicy", "claims", label));
  expect([host, pathname, query]).toEqual(["vimo-home", "/mypolicy", { id: "claims", label }]);
});

test.each([
  ["only a line of it shows until the top area is measured", 0, 8, 1, 0, 0],
  ["it ends below the top area", 500, 8, 184, 0, 130],
  ["it comes closer to a single row of icons", 500, 4, 204, 0, 130],
  ["it keeps a minimum height, and the page scrolls behind it", 700, 8, 70, 86, -70],
])("the sheet: %s", (_name, topHeight, iconCount, collapsed, overflow, bubbleRoom) => {
  const heights = sheetHeights({ screenHeight: 732, topHeight, iconCount, statusBarHeight: 20 });
  expect(heights).toEqual({ expanded: 732 * 0.92, collapsed, overflow, bubbleRoom });
});
