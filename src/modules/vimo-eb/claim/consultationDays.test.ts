import dayjs from "dayjs";
import { consultationDays } from "./consultationDays";

const TODAY = dayjs("2026-12-23T10:00:00");
const day = (offset: number) => TODAY.add(offset, "day");

test.each<[what: string, start: number | undefined, end: number | undefined, first: number, last: number]>([
  ["for years", -500, 200, -90, 0],
  ["for a month", -30, 200, -30, 0],
  ["until ten days ago", -500, -10, -90, -10],
  ["until long ago", -500, -200, -200, -200],
  ["from tomorrow", 1, 200, 0, 0],
  ["without known dates", undefined, undefined, -90, 0],
])("the consultation days of a patient who is insured %s", (_what, start, end, first, last) => {
  const dateOf = (offset: number | undefined) => (offset === undefined ? undefined : day(offset).toISOString());
  const insured = { id: "1", englishName: "A", number: "00", startDate: dateOf(start), endDate: dateOf(end) };
  const policies = [{ id: "P-1", policyNo: "P", certificateNo: "1", insureds: [insured] }];
  expect(consultationDays({ systemDate: TODAY.toISOString(), policies }, "1")).toEqual({
    min: day(first).startOf("day").toDate(),
    max: day(last).endOf("day").toDate(),
  });
});
