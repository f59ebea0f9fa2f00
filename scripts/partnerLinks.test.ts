// Tests links to partners that receive the customer's identity, from the link to the partner's page.
import { SIGN_OUT } from "@/framework/actionTypes";
import { deepLinkActionRegistry, reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { getRefreshToken } from "@/net/auth/authSelectors";
import { refreshToken } from "@/net/auth/refreshToken";
import { removeExpiredToken } from "@/net/auth/tokenActions";
import { deepLinkFormat, type LinkTemplate } from "@/net/deepLinkFormat";
import { type Link, type Origin, onLink } from "@/platform/links/links";
import { calls, getSimulatedAnswers, simulate } from "@/platform/simulator";
import { customerRecord } from "@/sandbox/data/customerRecord";
import { chanTaiMan } from "@/sandbox/data/customers";
import { handOffPartners } from "@/sandbox/data/settings/partners/handOffs";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { signIn } from "@/scripts/requestHelpers";
import { moduleList } from "@/src/modules/moduleList";
import { showWebView } from "@/src/shared/webPages/showWebView";

jest.mock("@/src/shared/webPages/showWebView", () => ({ showWebView: jest.fn() }));
const shown = jest.mocked(showWebView);

const HOST = "https://partners.example";
const UNTRUSTED_HOST = "https://thief.example";
const SERVICES = "/api/partner-services";

/** Follows redirects as phones do: the caller only gets the last response. */
function followRedirects(): void {
  const { fetch } = getSimulatedAnswers("http", { fetch: window.fetch });
  const follow: typeof fetch = async (input, init) => {
    const reply = await fetch(input, init);
    const target = reply.headers.get("location");
    if (target) return follow(target, { headers: init?.headers });
    return Object.defineProperty(reply, "url", { value: String(input) });
  };
  simulate({ http: { fetch: follow } });
}

beforeEach(async () => {
  await signIn();
  followRedirects();
  simulate({ dialogs: { alert: 0 } });
  const customer = { customer: customerRecord(chanTaiMan) };
  const partners = Object.entries(handOffPartners(HOST)).map(([name, settings]) => ({
    feature: moduleList.get(name)?.load(),
    settings,
  }));
  for (const { feature } of partners) feature?.init?.({});
  reducerRegistry.register("vimo-home-revamp", "customer", () => customer);
  reducerRegistry.replaceReducers();
  for (const { feature, settings } of partners) {
    const action = feature?.appendServerConfig?.(settings);
    if (action) store.dispatch(action);
  }
  shown.mockReset();
});
afterEach(() => jest.restoreAllMocks());

const follow = (link: LinkTemplate, origin: Origin) => {
  const url = deepLinkFormat(link);
  const path = url.split("://")[1]?.split("?")[0] ?? "";
  const action = deepLinkActionRegistry.getActionByLink(path)?.("Component1", url, origin);
  store.dispatch(action as { type: string });
};
const pass = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

interface Request {
  path: string;
  headers: Record<string, string>;
  body: string;
}
const requests = async () =>
  ((await readSandbox("/sandbox/requests")) as Request[]).filter(({ path }) => path.startsWith(SERVICES));

/** Returns the page that has opened, in the app or outside. */
const openedPage = (): unknown => shown.mock.calls[0]?.[2] ?? calls("links")[0]?.args[0];
/** Waits until a page or a message has opened. */
async function settle(): Promise<void> {
  while (!openedPage() && calls("dialogs").length === 0) await pass(5);
  await pass(30);
}

const theraTalk = (more: object = {}) => ({
  host: "vimo-ps-theratalk",
  pathname: "/thera-talk",
  query: {
    refreshTokenUrl: `${HOST}${SERVICES}/exchange/theratalk`,
    url: `${HOST}${SERVICES}/entries/theratalk`,
    theraTalkEnv: "sit",
    ...more,
  },
});
const programme = (redirectTarget: string, more: object = {}) => ({
  host: "vimo-ps-cdp",
  pathname: "/cdp",
  query: {
    redirectTarget,
    refreshTokenUrl: `${HOST}${SERVICES}/exchange/{serviceProvider}`,
    url: `${HOST}/web/en/partners/vava`,
    ...more,
  },
});
const mixcare = (more: object = {}) =>
  programme("MixCare/Enrol", { url: `${HOST}${SERVICES}/entries/mixcare`, ...more });
const clinic = { host: "vimo-ps-teleconsultation", pathname: "/heals", query: { url: "/doctors" } };
const entry = { ...clinic, query: { ...clinic.query, screenName: "healsWebView", httpMethod: "POST" } };
const draw = { host: "vimo-ps-luckydraw", pathname: "/redirect", query: {} };
const app = { url: "vava://visits", downloadUrl: `${HOST}/download` };

test.each<[name: string, link: LinkTemplate, sent: string[], page: unknown]>([
  ["the teletherapy site", theraTalk(), ["exchange/theratalk", "entries/theratalk"], { httpMethod: "GET" }],
  ["a partner's site", programme("VaVa"), ["exchange/vava"], { isModal: true, httpMethod: "POST" }],
  [
    "a partner that responds with an address",
    mixcare(),
    ["exchange/mixcare", "entries/mixcare"],
    expect.stringMatching(/^vivuzizersit:\/\/vimo-webview\?url=.*partners%2Fmixcare%3Fcode%3D.*%252B%252F/),
  ],
  ["a partner's app", programme("vava", app), ["exchange/vava"], app.url],
  ["the video clinic", entry, ["video-clinic"], { webViewUrl: `${HOST}/web/en/partners/vava`, httpMethod: "POST" }],
  ["the lucky draw", draw, ["tickets/draw"], expect.stringContaining("requestBody=ticket%3Ddraw.")],
])("%s opens, and receives the customer's identity", async (_name, link, sent, page) => {
  follow(link, "app");
  await settle();
  expect((await requests()).map(({ path }) => path.slice(SERVICES.length + 1))).toEqual(sent);
  expect(openedPage()).toEqual(
    typeof page === "string" || "asymmetricMatch" in Object(page) ? page : expect.objectContaining(page as object),
  );
  expect(calls("dialogs")).toEqual([]);
});

test("partners receive their own token and the policy, but never the refresh token", async () => {
  follow(theraTalk(), "app");
  await settle();
  const [exchange, post] = await requests();
  const refreshToken = getRefreshToken(store.getState());
  expect(exchange?.headers["x-jovhk-code"]).toBe(refreshToken);
  const visitor = JSON.parse(post?.body ?? "{}");
  expect(visitor).toMatchObject({ userId: "JOV1000001", policyId: "EB012345", lang: "en", env: "sit" });
  expect(JSON.stringify(post)).not.toContain(refreshToken);
});

test("a link waits for a running token renewal, and the partner still receives the customer's id", async () => {
  store.dispatch(removeExpiredToken());
  const renewal = refreshToken();
  follow(theraTalk(), "app");
  await renewal;
  await settle();
  const [exchange, post] = await requests();
  expect(exchange?.headers["x-jovhk-code"]).toBe(getRefreshToken(store.getState()));
  expect(JSON.parse(post?.body ?? "{}").userId).toBe("JOV1000001");
});

test.each([
  ["CDP-X1", "(CDP-X1)"],
  ["Call 1234 5678 now", "(CDP-E02)"],
  ["", "(CDP-E02)"],
])("a link that reports the error %p shows %p", async (errorCode, shownCode) => {
  follow({ host: "vimo-ps-cdp", pathname: "/error", query: { errorCode } }, "outside");
  await settle();
  expect(JSON.stringify(calls("dialogs"))).toContain(shownCode);
});

test.each<[name: string, link: LinkTemplate, origin: Origin, missingApps?: string[]]>([
  ["another app's link", theraTalk(), "outside"],
  ["an untrusted page's link", programme("vava"), "foreign"],
  ["another app's link to the clinic", entry, "outside"],
  [
    "a link with an untrusted token service",
    theraTalk({ refreshTokenUrl: `${UNTRUSTED_HOST}${SERVICES}/exchange/theratalk` }),
    "app",
  ],
  ["a link with an untrusted entry page", theraTalk({ url: `${UNTRUSTED_HOST}${SERVICES}/entries/theratalk` }), "app"],
  [
    "a link with an insecure connection",
    theraTalk({ url: `http://partners.example${SERVICES}/entries/theratalk` }),
    "app",
  ],
  ["a link with a subdomain of a trusted host", programme("vava", { url: "https://x.partners.example/" }), "app"],
  [
    "a link whose partner would become the host",
    programme(`vava@thief.example`, { refreshTokenUrl: "https://{serviceProvider}/" }),
    "app",
  ],
  ["a link without a partner", programme(""), "app"],
  ["a link without the partner's address", programme("vava", { url: undefined }), "app"],
])("%s sends nothing, and the customer sees a message", async (_name, link, origin) => {
  follow(link, origin);
  await settle();
  expect([await requests(), openedPage()]).toEqual([[], undefined]);
  expect(calls("dialogs")).toHaveLength(1);
});

test.each<[name: string, link: LinkTemplate, route: string, fault: object, message: string]>([
  ["an error of the token service", theraTalk(), "exchange/theratalk", { status: 500 }, "technical"],
  [
    "status 201 from the token service",
    theraTalk(),
    "exchange/theratalk",
    { status: 201, body: { access_token: "a" } },
    "technical",
  ],
  ["a partner's refusal", theraTalk(), "entries/theratalk", { status: 403 }, "technical"],
  ["a response without a token", programme("vava"), "exchange/vava", { body: {} }, "(CDP-DR02)"],
  ["status 404 from the partner", mixcare(), "entries/mixcare", { status: 404 }, "(CDP-MX02)"],
  [
    "only two of three tokens",
    entry,
    "video-clinic",
    { body: { data: { accessToken: "a", idToken: "i" } } },
    "technical",
  ],
  ["a refusal by the lucky draw", draw, "tickets/draw", { status: 403 }, "chance"],
])("after %s, the customer sees a message, and no page opens", async (_name, link, route, fault, message) => {
  await simulateFault({ route: `${SERVICES}/${route}`, ...fault });
  follow(link, "app");
  await settle();
  expect(openedPage()).toBeUndefined();
  expect(JSON.stringify(calls("dialogs").map(({ args }) => args))).toContain(message);
});

test.each<[name: string, pathname: string, more: object, origin: Origin, passedOn: Origin]>([
  [
    "can't open another link to sign the customer out",
    "/myprivilege",
    { host: "system/signOut", moduleName: "a" },
    "outside",
    "outside",
  ],
  ["may open the configured disclaimer", "/fad", { redirectTarget: "doctors" }, "outside", "page"],
])("an untrusted link with a policy %s", async (_name, pathname, more, origin, passedOn) => {
  const opened: Link[] = [];
  const end = onLink((link) => opened.push(link));
  follow({ host: "vimo-ps-teleconsultation", pathname, query: { policyNumber: "12345-678", ...more } }, origin);
  await settle();
  end();
  expect(opened.map((link) => link.origin)).toEqual([passedOn]);
  expect(store.getState()["vimo-ps-teleconsultation"]?.ps?.policyNumber).toBe("12345");
});

test("if the partner's app isn't installed, its download page opens", async () => {
  simulate({ links: { missingApps: ["vava"] } });
  jest.spyOn(window, "open").mockReturnValue({} as Window);
  follow(programme("vava", app), "app");
  await settle();
  expect(calls("links").map(({ args }) => args[0])).toEqual([app.downloadUrl]);
});

test("a partner's page doesn't open if the customer has opened another partner meanwhile", async () => {
  await simulateFault({ route: `${SERVICES}/entries/mixcare`, delay: 60 });
  follow(mixcare(), "app");
  await pass(30);
  follow(programme("vava"), "app");
  await settle();
  await pass(100);
  expect([shown.mock.calls.length, calls("links")]).toEqual([1, []]);
});

test("nothing opens if the customer has signed out meanwhile", async () => {
  await simulateFault({ route: `${SERVICES}/exchange/theratalk`, delay: 20 });
  follow(theraTalk(), "app");
  store.dispatch({ type: SIGN_OUT });
  await pass(150);
  expect([openedPage(), calls("dialogs")]).toEqual([undefined, []]);
});
