import { renderHook, waitFor } from "@testing-library/react";
import { connectSandbox, simulateFault } from "@/scripts/connectSandbox";
import { calls, simulate } from "../simulator";
import * as plainStore from "../storage/plainStore";
import { clearCache, getCustomerSupport, getOfferBanners, getPromoCode, getQuickLinks } from "./content";

beforeEach(connectSandbox);

const banners = {
  platform: "APP",
  tags: ["CWP"],
  preloginOnly: "PRELOGIN_ONLY",
  myPrivilegesTab: "",
  limit: 2,
} as const;

test("content has the requested language, profile and number", async () => {
  const titles = async (args: object) =>
    (await getOfferBanners({ ...banners, lang: "zh", ...args }).call()).map(({ data }) => data.title);
  expect(await titles({})).toEqual(["每年一次身體檢查", "輕裝出行，保障周全"]);
  expect(await titles({ tags: ["somebody else"] })).toEqual([]);
  const offers = { preloginOnly: "POSTLOGIN_ONLY", myPrivilegesTab: "JOV_PRODUCT_OFFERS" };
  expect(await titles(offers)).toEqual(["旅遊保險", "家居及家傭保險"]);
});

test("fields that the editors left empty are missing", async () => {
  const data = { title: null, link: null, pictures: [{ src: "a", text: null }] };
  await simulateFault({ route: "/content/api/v2/documents/search", body: { results: [{ id: "1", uid: null, data }] } });
  const [document] = await getQuickLinks({ lang: "en", tags: ["CWP"] }).call();
  expect(document).toEqual({ id: "1", uid: null, data: { pictures: [{ src: "a" }] } });
});

test("a screen shows stored content, even while the service is down", async () => {
  const links = getQuickLinks({ lang: "en", tags: ["CWP"] });
  await links.call();
  await simulateFault({ route: "/content/*", status: 503 });
  const { result } = renderHook(() => links.useHook());
  await waitFor(() => expect(result.current.data).toHaveLength(4));
  await result.current.refetch();
  expect(result.current).toMatchObject({ isError: false, isLoading: false });
});

test("a request is aborted if the service never responds", async () => {
  jest.useFakeTimers();
  const neverAnswers: typeof fetch = (_url, init) =>
    new Promise((_, reject) => init?.signal?.addEventListener("abort", () => reject(new Error("Aborted"))));
  simulate({ http: { fetch: neverAnswers } });
  const asked = getPromoCode({ lang: "en", tags: ["CWP"], bannerId: "1" }).call();
  const refused = expect(asked).rejects.toThrow("Aborted");
  await jest.advanceTimersByTimeAsync(60_000);
  await refused;
  jest.useRealTimers();
});

test("clearCache leaves nothing on the phone, even if the app ends right after it", async () => {
  const kept = () => plainStore.get("prismic-api-client");
  await getQuickLinks({ lang: "en", tags: ["CWP"] }).call();
  await getOfferBanners({ ...banners, lang: "en" }).call();
  await waitFor(async () => expect(await kept()).toContain("yearly-check-up"), { timeout: 3000 });
  // The cache saves at most once a second. After this pause, it would save at once.
  await new Promise((resolve) => setTimeout(resolve, 1000));
  await clearCache();
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(await kept()).toBeNull();
});

test("content that wasn't used for a week is deleted, and the rest is kept", async () => {
  const kept = () => plainStore.get("prismic-api-client");
  await getQuickLinks({ lang: "en", tags: ["CWP"] }).call();
  await waitFor(async () => expect(await kept()).toContain("getQuickLinks"), { timeout: 3000 });
  const { now } = Date;
  jest.spyOn(Date, "now").mockImplementation(() => now() + 8 * 24 * 60 * 60 * 1000);
  await getOfferBanners({ ...banners, lang: "en" }).call();
  await waitFor(async () => expect(await kept()).toContain("getOfferBanners"), { timeout: 3000 });
  jest.restoreAllMocks();
  expect(await kept()).not.toContain("getQuickLinks");
});

test("content that arrived while the phone's clock was ahead is requested again", async () => {
  const links = getQuickLinks({ lang: "en", tags: ["CWP"] });
  const { now } = Date;
  jest.spyOn(Date, "now").mockImplementation(() => now() + 30 * 24 * 60 * 60 * 1000);
  await links.call();
  jest.restoreAllMocks();
  await links.call();
  expect(calls("content")).toHaveLength(2);
});

test("a missing support document rejects, and a missing promotion code is null", async () => {
  await expect(getCustomerSupport({ slug: "other", lang: "en" }).call()).rejects.toThrow("no support document");
  expect(await getPromoCode({ lang: "en", tags: ["CWP"], bannerId: "none" }).call()).toBeNull();
});
