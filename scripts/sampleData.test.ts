// Checks that the sandbox's data are consistent and fit the app.
import { deepLinkParse } from "@/framework/deepLinkParse";
import { deepLinkFormat, type LinkTemplate } from "@/net/deepLinkFormat";
import { parseCustValue } from "@/net/parseCustValue";
import { stringFormatter } from "@/net/stringFormatter";
import * as content from "@/platform/vendors/content";
import { contentDocuments } from "@/sandbox/data/content/contentDocuments";
import * as customers from "@/sandbox/data/customers";
import { plansForSale } from "@/sandbox/data/plansForSale";
import { preLoginConfiguration } from "@/sandbox/data/preLoginConfiguration";
import { API_KEY } from "@/sandbox/data/serviceSettings";
import { contentSettings } from "@/sandbox/data/settings/vimo-cms";
import { homeSettings } from "@/sandbox/data/settings/vimo-home-revamp";
import { userConfiguration } from "@/sandbox/data/userConfiguration";
import { createSandbox } from "@/sandbox/server";
import { trackerAssetsMapping } from "@/src/modules/aktivo-onboarding/trackerAssetsMapping";
import { moduleList } from "@/src/modules/moduleList";
import { privilegesImageMap } from "@/src/modules/vimo-my-privileges/privilegesImageMap";
import { maskPN, POLICY_NUMBER_PATTERN } from "@/src/shared/analytics/maskPN";
import { ehubAssetsMapping } from "@/src/shared/partners/ehubAssetsMapping";
import { assetsMapping } from "@/src/utils/assets/assetsMapping";
import { iconPaths } from "@/vimo-mobile-stylesheet/inner/iconPaths.generated";
import { connectSandbox } from "./connectSandbox";

const ORIGIN = "http://localhost";
const sandbox = createSandbox();
const { chanTaiMan, wongKaYan, lamChiWai, hoSukYi, ngWaiKeung, yipPuiShan } = customers;

/** Returns all records in a value, at any depth. */
function recordsIn(value: unknown): Record<string, unknown>[] {
  if (typeof value !== "object" || value === null) return [];
  return [value as Record<string, unknown>, ...Object.values(value).flatMap(recordsIn)];
}

const settings = recordsIn(userConfiguration(ORIGIN, chanTaiMan).moduleConfig.modules);
const documents = recordsIn(contentDocuments(ORIGIN));
const valuesOf = (key: string) => [...settings, ...documents].flatMap((record) => record[key] ?? []).map(String);

/**
 * Returns the address that a link opens, even if it's in a link within the link. Paths without a host are on the
 * content site.
 */
function pageOf(link: string): string {
  const { url, pdfUrl = url } = deepLinkParse(link).query;
  if (pdfUrl) return pageOf(String(pdfUrl));
  return link.startsWith("/") ? stringFormatter(contentSettings(ORIGIN).baseUrl, { language: "zh" }) + link : link;
}

test("the pages and files behind links exist, in both languages", async () => {
  const opensPage = ({ host, pathname }: LinkTemplate) =>
    host === "vimo-webview" || host === "cms-webview" || pathname === "/open-pdf";
  const templates = (settings as LinkTemplate[]).filter(opensPage);
  const values = { uid: "flu-season", title: "News" };
  const links = ["en", "zh"].flatMap((language) => templates.map((link) => deepLinkFormat(link, language, values)));
  const addresses = ["link", "videoUrl", "videoThumbnailMobile"].flatMap(valuesOf);
  const pages = new Set([...links, ...addresses].map(pageOf).filter((page) => page.startsWith(ORIGIN)));
  const replies = await Promise.all([...pages].map(async (page) => [(await sandbox.request(page)).status, page]));
  expect(replies.length).toBeGreaterThan(50);
  expect(replies.filter(([status]) => status !== 200)).toEqual([]);
});

test("every advertised promotion code changes a price, and no other code does", () => {
  const advertised = documents.flatMap(({ link, code }) => {
    const { url } = deepLinkParse(String(link)).query;
    return code ?? deepLinkParse(String(url)).query.promoCode ?? [];
  });
  const known = [...plansForSale.values()].flatMap(({ codes }) => [...codes.keys()]);
  expect([...new Set(advertised)].sort()).toEqual(known.sort());
});

test("the app has all icons and pictures that the configuration and the content name", () => {
  const isPicture = (key: string) => assetsMapping.get(key) || ehubAssetsMapping.has(key);
  const icons = [...valuesOf("iconKey"), ...valuesOf("icon")].filter((key) => !isPicture(key));
  const assets = [
    "image",
    "lockedIcon",
    "picture",
    "smallViewPointImage",
    "localImagePath",
    "titleImage",
    "src",
    "thumbnail",
    "tipIcon",
  ].flatMap((field) => settings.map((record) => String(record[field] ?? "")));
  const isUnknown = (key: string) =>
    key &&
    !isPicture(key) &&
    !trackerAssetsMapping.get(key) &&
    !assetsMapping.animation(key) &&
    !privilegesImageMap.has(key);
  expect(icons.filter((key) => !Object.hasOwn(iconPaths, key))).toEqual([]);
  expect(assets.filter((key) => !key.startsWith(ORIGIN)).filter(isUnknown)).toEqual([]);
});

test("customers' services are configured, and analytics masks their policy numbers", () => {
  const configured = valuesOf("id");
  const numbers = customers.customers.flatMap(({ policies }) => policies.map(({ policyNumber }) => policyNumber));
  const services = customers.customers.map(({ features }) => features);
  expect(services.flat().filter((id) => !configured.includes(id))).toEqual([]);
  // Customers with a health card also need the search for doctors who accept it.
  expect(services.filter((own) => own.includes("mycards") !== own.includes("findclinic"))).toEqual([]);
  expect(numbers.filter((number) => !/^X+$/.test(maskPN(number, POLICY_NUMBER_PATTERN)))).toEqual([]);
  expect(new Set(numbers).size).toBe(numbers.length);
});

test("chanTaiMan has all features, apart from those for testers and for a failed start", () => {
  const lacking = (isForTesters: boolean) => {
    const own = userConfiguration(ORIGIN, chanTaiMan, isForTesters).moduleConfig.modules;
    const named = { ...preLoginConfiguration(ORIGIN).moduleConfig.modules, ...own };
    return [...moduleList.keys()].filter((name) => !Object.hasOwn(named, name));
  };
  expect(lacking(false)).toEqual(["app-start-failure", "vimo-jov-promotional-offer", "vimo-mock-date"]);
  expect(lacking(true)).toEqual(["app-start-failure"]);
});

/** Resolves with the ids of the features that the customer has already seen, as the app receives them. */
async function idsSeenBy({ loginId }: customers.Customer): Promise<string[]> {
  const headers = { apikey: API_KEY, "x-jovhk-code": `${loginId}:${crypto.randomUUID()}` };
  const { access_token: token } = await (await sandbox.request("/api/tokens/vimo/exchange", { headers })).json();
  const { muleCustState, custKey } = homeSettings(ORIGIN);
  const address = stringFormatter(muleCustState.getApi, { channel: muleCustState.channel, custKey });
  const [entry] = await (await sandbox.request(address, { headers: { authorization: `Bearer ${token}` } })).json();
  return entry ? Object(parseCustValue(entry.custValue)).features.map(({ id }: { id: string }) => id) : [];
}

test("only the first two customers have marks for new features, and only the second one sees the intro", async () => {
  expect(await idsSeenBy(wongKaYan)).toEqual([]);
  const seen = await idsSeenBy(chanTaiMan);
  expect(seen).toContain("vimo-intro");
  expect(seen.filter((id) => chanTaiMan.features.includes(id))).toEqual([]);
  for (const customer of [lamChiWai, hoSukYi, ngWaiKeung]) {
    expect(await idsSeenBy(customer)).toEqual(expect.arrayContaining(["vimo-intro", ...customer.features]));
  }
});

test.each([
  ["has everything", chanTaiMan, [7, 14, 2, 0]],
  ["has no profile", wongKaYan, [7, 11, 0, 0]],
  ["has lapsed policies", lamChiWai, [5, 3, 0, 0]],
  ["is an employee", hoSukYi, [7, 11, 0, 0]],
  ["has 500 policies", ngWaiKeung, [7, 12, 0, 0]],
  ["has every pop-up", yipPuiShan, [7, 12, 2, 3]],
] as const)("events, offers, tutorials and banners for the customer who %s", async (_who, customer, expected) => {
  await connectSandbox();
  const tags = customer.profileCMS ?? ["CWP"];
  const offers = { tags, lang: "zh", platform: "APP", preloginOnly: "POSTLOGIN_ONLY", limit: 15 } as const;
  const found = await Promise.all([
    content.getOfferBanners({ ...offers, myPrivilegesTab: "EVENTS_AND_CAMPAIGNS" }).call(),
    content.getOfferBanners({ ...offers, myPrivilegesTab: "JOV_PRODUCT_OFFERS" }).call(),
    content.getTutorialCards({ tags: customer.servicingProfile ?? ["placeholder"], lang: "zh" }).call(),
    content.getPopupBanners({ tags, lang: "zh" }).call(),
  ]);
  expect(found.map(({ length }) => length)).toEqual(expected);
});
