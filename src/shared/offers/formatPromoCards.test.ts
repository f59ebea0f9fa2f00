import type { OfferDocument } from "@/platform/vendors/content";
import { formatPromoCards } from "./formatPromoCards";

const offer = (data: object, id = "run"): OfferDocument => ({ id, uid: null, tags: [], data: { ...data } });
const format = (data: object) => formatPromoCards([offer(data)], jest.fn(), ["CWP"])?.[0];

test("a press opens the link with the editor's queue and sign-in mode", () => {
  const open = jest.fn();
  const data = {
    title: "Harbour Run",
    "link-APP": { link: "https://jov.hk/run?km=5" },
    "link-queue": "campaign",
    "link-type": "login",
  };
  formatPromoCards([offer(data)], open, ["CWP"])?.[0]?.onPress();
  const target = encodeURIComponent(`vimo-webview?url=${encodeURIComponent("https://jov.hk/run")}&km=5`);
  expect(open.mock.calls).toEqual([[`system/deeplink?target=${target}&queue=campaign&mode=login`]]);
});

test.each([
  [{ display_date: "14 March", display_time: "08:00" }, "14 March 08:00"],
  [{ display_date: "14 March" }, "14 March"],
  [{ display_time: "08:00" }, "08:00"],
  [{}, ""],
])("%j is shown as %j", (data, time) => {
  expect(format(data)).toMatchObject({ datetime: time, dateTime: time });
});

test("an offer whose fields are all empty still becomes a card", () => {
  const empty = { campaign_notice: [], thumbnail: [{}] };
  expect(format(empty)).toMatchObject({ uid: "run", src: {}, language: "", deeplink: "system/deeplink" });
  expect(format({ duration: 8 })?.durationInMs).toBe(8000);
});

test("cards keep the documents' order, up to the limit", () => {
  const documents = ["a", "b", "c"].map((id) => offer({}, id));
  const uids = (limit?: number) => formatPromoCards(documents, jest.fn(), [], limit)?.map(({ uid }) => uid);
  expect([uids(2), uids(0), uids()]).toEqual([
    ["a", "b"],
    ["a", "b", "c"],
    ["a", "b", "c"],
  ]);
  expect(formatPromoCards(undefined, jest.fn(), [])).toBeUndefined();
});
