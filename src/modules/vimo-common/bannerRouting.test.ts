// Tests the banners and the pages that they open, with the sandbox's shop.
import { waitFor } from "@testing-library/react";
import { PASSCODE_NOT_PASS } from "@/framework/actionTypes";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { reducerRegistry, sagaRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { systemReducer } from "@/framework/system/systemReducer";
import { getIsAutoRedirecting } from "@/framework/system/systemSelectors";
import { getToken } from "@/net/auth/authSelectors";
import type { Origin } from "@/platform/links/links";
import { calls, simulate } from "@/platform/simulator";
import { getOfferBanners } from "@/platform/vendors/content";
import { chanTaiMan } from "@/sandbox/data/customers";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { applySettings, signIn } from "@/scripts/requestHelpers";
import { deeplinkToBannerRouting } from "./actions/bannerRoutingActions";
import { appendServerConfig, configReducer } from "./definition";
import { bannerRoutingSaga } from "./sagas/bannerRoutingSaga";

const ORIGIN = "http://localhost";
const TOKEN = "/api/vimo/ecomm/app/token";
const VHIS = "/en/vhis-eselling/api/eb-submit";
const banner = {
  aioDomain: ORIGIN,
  vhisIntermediaryPageLink: `${ORIGIN}/web/\${language}/questions`,
  eCommerceTokenApiKey: "sandbox-key",
};

const lock = (state = { unlocked: true }, { type }: { type: string }) =>
  type === PASSCODE_NOT_PASS ? { unlocked: false } : state;

beforeEach(async () => {
  await signIn();
  reducerRegistry.register("system", "system", systemReducer);
  reducerRegistry.register("system", "lock", lock);
  reducerRegistry.register("vimo-common", "config", configReducer);
  reducerRegistry.replaceReducers();
  applySettings({ system: { systemDomain: ORIGIN, fetchRetryCount: 1, fetchRetryDelay: [0.01] } });
  store.dispatch(appendServerConfig({ corpWebDomain: "https://www.jov.example", banner }));
  sagaRegistry.register("vimo-common", "bannerRouting", bannerRoutingSaga);
  simulate({ dialogs: { alert: 0 } });
});

function press(link: Record<string, string>, origin: Origin = "app"): void {
  const url = `vivuzizersit://vimo-banner-routing?${new URLSearchParams(link)}`;
  store.dispatch(deeplinkToBannerRouting("Component1", url, origin));
}
/** Resolves when a page has opened, or an error is shown. */
const whenOver = () => waitFor(() => expect(calls("links").length + alerts()).toBeGreaterThan(0), { timeout: 5000 });
const opened = () => calls("links").map(({ args: [url, origin] }) => ({ ...deepLinkParse(String(url)), origin }));
const alerts = () => calls("dialogs").length;

/** Resolves with the paths of all requests to the shop. */
async function requestedPaths(): Promise<string[]> {
  const requests = (await readSandbox("/sandbox/requests")) as { path: string }[];
  return requests.map(({ path }) => path).filter((path) => /ecomm|eselling|aio|search/.test(path));
}

const answers = { dob: "1984-06-12", gender: "M", habbit: "N" };
const member = { policyNumber: "EB 1&x=2", entityCode: "DOD", certificateNumber: "7", dependentNumber: "1" };
const label = "Offer";

test.each<[string, Record<string, string>, host: string, page: string, more?: object]>([
  [
    "a health plan after the questions",
    { landingUrl: "/aio/api/vhis-series", promoCode: "A B", ...answers },
    "vimo-webview",
    `${ORIGIN}/web/en/offers/health?promote=A%20B&channel=eb&hide=1&dob=1984-06-12&gender=M&habit=N&customer=${chanTaiMan.jovId}`,
    { isModal: "true" },
  ],
  [
    "a plan in the shop",
    { landingUrl: "/aio/api/travel?x=1", hide: "", habbit: "N" },
    "vimo-webview",
    `${ORIGIN}/web/en/offers/travel?promote=&channel=eb&hide=&customer=${chanTaiMan.jovId}`,
  ],
  [
    "a product whose address names the promotion code",
    { landingUrl: "/aio/api/product/travel/TWO4HALF" },
    "vimo-webview",
    `${ORIGIN}/web/en/offers/travel?promote=TWO4HALF&customer=${chanTaiMan.jovId}`,
  ],
  [
    "the top-up journey",
    { landingUrl: "/x", productType: "topUpMedical", label: "${token}", ...member },
    "vimo-webview",
    `${ORIGIN}/en/duvir/eb/vimo/top-up-journey?policy_number=EB%201%26x%3D2&entity_code=DOD&certificate_number=7&dependentNo=1`,
    { label: "${token}" },
  ],
  [
    "a path on the insurer's site",
    { landingUrl: "/en/care", productType: "TopUp", label },
    "vimo-webview",
    "https://www.jov.example/en/care",
  ],
  [
    "a path that tries to change the domain",
    { landingUrl: ".evil.example/pin", label },
    "vimo-webview",
    "https://www.jov.example/.evil.example/pin",
  ],
  ["a web address", { landingUrl: "HTTPS://a.hk/x", label }, "vimo-webview", "HTTPS://a.hk/x", { label }],
])("a banner opens %s", async (_what, link, host, page, more = {}) => {
  press(link);
  await whenOver();
  expect(opened()).toMatchObject([{ host, query: { url: page, ...more }, origin: "app" }]);
  expect(alerts()).toBe(0);
});

test("only the top-up journey gets the customer's token", async () => {
  press({ landingUrl: "/x", productType: "topUp" });
  await waitFor(() => expect(opened()).toHaveLength(1));
  press({ landingUrl: "https://a.hk/" });
  await waitFor(() => expect(opened()).toHaveLength(2));
  const tokens = opened().map(({ query }) => query["headers.x-jov-context"]);
  expect(tokens).toEqual([getToken(store.getState()), undefined]);
});

test("questions open first, and return to the shop with the banner's promotion code", async () => {
  const offers = await getOfferBanners({
    lang: "en",
    tags: [],
    platform: "APP",
    preloginOnly: "POSTLOGIN_ONLY",
    myPrivilegesTab: "JOV_PRODUCT_OFFERS",
    limit: 15,
  }).call();
  const { id = "" } = offers.find(({ uid }) => uid === "health-for-life") ?? {};
  press({ landingUrl: "/en/vhis-series", label, bannerPrismicId: id });
  await whenOver();
  const [questions] = opened();
  expect(questions).toMatchObject({ pathname: "/urlChange", query: { url: `${ORIGIN}/web/en/questions`, label } });
  const back = deepLinkParse(String(questions?.query["urlChangeMonitor.deepLink"]));
  expect(back).toMatchObject({
    host: "vimo-banner-routing",
    query: { promoCode: "HEALTH27", landingUrl: "/en/vhis-series", dob: "${dob}", label: "${label}" },
  });
  expect(await requestedPaths()).toEqual(Array(2).fill("/content/api/v2/documents/search"));
});

test.each<[string, object, string[]]>([
  ["refuses a token", { route: TOKEN, status: 403 }, [TOKEN]],
  ["returns nothing", { route: TOKEN, status: 204 }, [TOKEN]],
  ["returns a web page", { route: TOKEN, body: "<h1>Sorry</h1>" }, [TOKEN]],
  ["fails", { route: VHIS, status: 500 }, [TOKEN, VHIS, VHIS]],
  ["isn't ready", { route: VHIS, status: 202 }, [TOKEN, VHIS]],
])("the customer sees an error if the shop %s", async (_what, fault, requests) => {
  await simulateFault(fault as { route: string });
  press({ landingUrl: "/vhis-series", ...answers });
  await whenOver();
  expect([alerts(), opened()]).toEqual([1, []]);
  expect(await requestedPaths()).toEqual(requests);
});

test("an unavailable promotion code shows an error, and a banner without a page does nothing", async () => {
  press({ label });
  await simulateFault({ route: "/content/api/v2/documents/search", status: 500 });
  press({ landingUrl: "/vhis-series", bannerPrismicId: "1" });
  await whenOver();
  expect([alerts(), opened()]).toEqual([1, []]);
});

test("the shop's token isn't sent to other hosts", async () => {
  store.dispatch(appendServerConfig({ banner: { ...banner, aioDomain: "https://shop.example" } }));
  press({ landingUrl: ".evil.example/aio/api/travel" }, "outside");
  await whenOver();
  expect([alerts(), opened(), await requestedPaths()]).toEqual([1, [], []]);
});

test("the lock cancels a banner that is opening, and a locked app only opens public pages", async () => {
  await simulateFault({ route: TOKEN, delay: 100 });
  press({ landingUrl: "/vhis-series", ...answers });
  await waitFor(() => expect(getIsAutoRedirecting(store.getState())).toBe(true));
  store.dispatch({ type: PASSCODE_NOT_PASS });
  expect(getIsAutoRedirecting(store.getState())).toBe(false);
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect([alerts(), opened()]).toEqual([0, []]);

  press({ landingUrl: "/vhis-series", productType: "topUp", ...answers });
  await whenOver();
  expect(opened()).toMatchObject([{ host: "vimo-webview", query: { url: "https://www.jov.example/vhis-series" } }]);
  expect(await requestedPaths()).toEqual([TOKEN]);
});

test("an app link keeps its origin, and a second banner replaces the first", async () => {
  press({ landingUrl: "/vhis-series", ...answers });
  press({ landingUrl: "vivuzizersit://sfmc-push/home" }, "outside");
  await whenOver();
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(opened()).toMatchObject([{ host: "sfmc-push", pathname: "/home", origin: "outside" }]);
});
