// Tests which pages the links of the step bonus open, and with which parameters.
import { deepLinkParse } from "@/framework/deepLinkParse";
import { setSimpleRoot } from "@/framework/navigation/navigationService";
import { deepLinkActionRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { openUnavailableOverlay } from "@/framework/system/requests";
import type { Origin } from "@/platform/links/links";
import { currentTree, registerScreen } from "@/platform/navigation/navigation";
import { calls } from "@/platform/simulator";
import { begin, sent, whenIdle } from "@/src/modules/aktivo-onboarding/testTracker";
import { openSensitiveDeeplink } from "@/src/shared/links/actions/deepLinkActions";
import { fetchJovGoalPoliciesFailure } from "@/src/shared/stepBonus/actions/consentActions";
import { appendServerConfig } from "./definition";

const TAI_MAN = "taiman.chan@example.com";
const WAI_KEUNG = "waikeung.ng@example.com";

const home = () => currentTree().tabs[0]?.[0]?.id ?? "";
const shown = () => [...(currentTree().tabs[0]?.slice(1) ?? []), ...currentTree().modals.flat()];

async function follow(url: string, componentId = home(), origin: Origin = "app"): Promise<void> {
  const { host, pathname } = deepLinkParse(url);
  const handler = deepLinkActionRegistry.getActionByLink(host + pathname);
  if (!handler) throw new Error(`There is no handler for ${url}`);
  store.dispatch(handler(componentId, url, origin));
  await whenIdle(20);
}

/** Passes links that contain a token to their handlers. The feature that normally does this isn't loaded. */
async function followSecret(): Promise<void> {
  const actions = (store.dispatch as unknown as jest.SpyInstance).mock.calls.map(([action]) => action);
  for (const action of actions.filter(openSensitiveDeeplink.match)) await follow(action.payload.url);
}

async function arrive(loginId: string): Promise<void> {
  await begin(loginId);
  registerScreen("home", () => () => null);
  registerScreen("vimo-vhis/rulesWebView", () => () => null);
  setSimpleRoot("home");
  await whenIdle(0);
}

afterEach(() => jest.restoreAllMocks());

const summary = "/web/en/step-bonus/summary";
const crafted = encodeURIComponent("1&token=x#${token}{entityCode}");

test.each<[link: string, path: string, query: Record<string, string>]>([
  ["vimo-vhis/summary?policyNumber=1&entityCode=LHK", summary, { policy: "1", entity: "LHK", plan: "TRELLAN" }],
  ["vimo-vhis/summary-CORVEL?policyNumber=1&entityCode=LHK", summary, { policy: "1", entity: "LHK", plan: "CORVEL" }],
  [
    "vimo-vhis-membership/summary?policyNumber=1&entityCode=LMA&membershipYear=2025",
    summary,
    { policy: "1", entity: "LMA", year: "2025" },
  ],
  ["vimo-vhis/membership?policyNo=1&entityCode=LHK", "/web/en/step-bonus/membership", { policy: "1", entity: "LHK" }],
  [
    `vimo-vhis/summary?policyNumber=${crafted}&entityCode=LHK`,
    summary,
    { policy: "1&token=x#${token}{entityCode}", entity: "LHK", plan: "TRELLAN" },
  ],
])("%s opens its page", async (link, path, expected) => {
  await arrive(WAI_KEUNG);
  await follow(`vivuzizersit://${link}`);
  await followSecret();
  const [page, ...others] = shown();
  const address = new URL((page?.passProps as { webViewUrl?: string } | undefined)?.webViewUrl ?? "");
  const { token, ...query } = Object.fromEntries(address.searchParams);
  expect([page?.name, address.pathname, query, others]).toEqual(["vimo-vhis/rulesWebView", path, expected, []]);
  // It's the customer's own token, and appears only once.
  expect(token?.split(".")).toHaveLength(3);
  expect(address.searchParams.getAll("token")).toHaveLength(1);
});

test.each([
  [TAI_MAN, "corvel"],
  [WAI_KEUNG, "both"],
  ["wong.kayan", ""],
])("the rules for %s cover the customer's plans (%s), and open the terms", async (loginId, plans) => {
  await arrive(loginId);
  await follow("vivuzizersit://vimo-vhis/rules?url=https%3A%2F%2Fevil.example");
  const [page] = shown();
  expect(page?.passProps).toMatchObject({ webViewUrl: expect.stringMatching(`/step-bonus/rules\\?plans=${plans}$`) });

  await follow("vivuzizersit://vimo-vhis/rules-clicked", page?.id);
  expect(shown()).toEqual([]);
  expect(calls("links").at(-1)?.args[0]).toBe("vivuzizersit://vimo-vhis/multi-policy-tnc?disclaimer=step-bonus");
});

test("without the customer's policies, the rules close and don't open the terms", async () => {
  await arrive(TAI_MAN);
  await follow("vivuzizersit://vimo-vhis/rules");
  store.dispatch(fetchJovGoalPoliciesFailure({}));
  await follow("vivuzizersit://vimo-vhis/rules-clicked", shown()[0]?.id);
  expect([shown(), calls("links")]).toEqual([[], []]);
});

test("a link from outside to the terms doesn't close the customer's pages", async () => {
  await arrive(TAI_MAN);
  await follow("vivuzizersit://vimo-vhis/rules");
  await follow("vivuzizersit://vimo-vhis/rules-clicked", shown()[0]?.id, "outside");
  expect([shown().length, calls("links").length]).toEqual([1, 1]);
});

test("links to missing pages, or with invalid options, open nothing, and the next link works", async () => {
  await arrive(TAI_MAN);
  store.dispatch(appendServerConfig({ deeplink: {} }));
  for (const link of ["rules", "membership", "summary", "vhis-support"])
    await follow(`vivuzizersit://vimo-vhis/${link}`);
  await follow("vivuzizersit://vhis-webview?url=https%3A%2F%2Fa.hk&injectCss=%7B");
  expect([shown(), calls("links").filter(({ name }) => name === "openUrl")]).toEqual([[], []]);
  expect(sent.filter((type) => type.endsWith("WEBVIEW_FAILURE"))).toHaveLength(3);
  expect(sent.filter((type) => type === openUnavailableOverlay().type)).toHaveLength(3);

  await follow("vivuzizersit://vhis-webview?url=https%3A%2F%2Fa.hk&moduleName=vimo-vhis&screenName=rulesWebView");
  expect(shown()[0]?.passProps).toMatchObject({ webViewUrl: "https://a.hk" });
});
