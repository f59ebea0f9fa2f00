import { checkDisplayWebinarRedDot, getDisplayRedDotWebinarEvent } from "./redDotRules";

const event = (campaignId: string, systemTime: string) => ({
  campaignId,
  systemTime,
  enrolmentStartDate: "2026-03-02",
  enrolmentStartTime: "09:00:00",
  enrolmentEndDate: "2026-03-09",
});
const seen = (...featureIds: string[]) => ({ features: featureIds.map((featureId) => ({ featureId, clickCount: 1 })) });

test.each`
  systemTime               | isOpen
  ${"2026-03-02 09:00:00"} | ${false}
  ${"2026-03-02 09:00:01"} | ${true}
  ${"2026-03-08 23:59:59"} | ${true}
  ${"2026-03-09 00:00:00"} | ${false}
  ${"soon"}                | ${false}
  ${undefined}             | ${false}
`("at $systemTime a webinar can be joined: $isOpen", ({ systemTime, isOpen }) => {
  expect(checkDisplayWebinarRedDot("webinar", seen(), [event("12", systemTime)])).toBe(isOpen);
});

test("a webinar only counts as seen under its exact id", () => {
  const events = ["12", "123"].map((id) => event(id, "2026-03-05 12:00:00"));
  const ids = (...records: string[]) =>
    getDisplayRedDotWebinarEvent("webinar", seen(...records), events).map(({ campaignId }) => campaignId);
  expect(ids("webinar:123", "other:12")).toEqual(["12"]);
  expect(ids("webinar:12", "webinar:123")).toEqual([]);
  expect(checkDisplayWebinarRedDot("webinar", undefined, events)).toBe(false);
});
