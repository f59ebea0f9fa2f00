// Links to the life and general-insurance features, and what they open.
import { OPEN_SYSTEM_MESSAGE_OVERLAY } from "@/framework/actionTypes";
import { loadModules, setModuleList } from "@/framework/loadModules";
import { setSimpleRoot } from "@/framework/navigation/navigationService";
import { deepLinkActionRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { currentTree, registerScreen } from "@/platform/navigation/navigation";
import { calls } from "@/platform/simulator";
import { getPolicyLoading } from "@/src/shared/policies/selectors";
import { moduleList } from "../moduleList";

const settings = (line: string) => ({
  screensDeepLink: { webView: `${line}/document` },
  featuresDeepLinkHook: line,
  featureDeepLinkBase: {
    host: "base",
    query: { number: "${policyNumber}", entity: "${entityCode}", type: "${docType}", label: "${label}" },
  },
  features: [{ id: "claimsubmit", label: { en: "Make\na Claim" }, deepLink: { pathname: "claim" } }, { id: "other" }],
});

let dispatch: jest.SpyInstance;

beforeEach(async () => {
  resetForTests();
  dispatch = jest.spyOn(store, "dispatch");
  setModuleList(moduleList);
  const lines = ["vimo-life", "vimo-gi"];
  await loadModules({ modules: { "vimo-insurance": {}, ...Object.fromEntries(lines.map((l) => [l, settings(l)])) } });
  registerScreen("home", () => () => null);
  setSimpleRoot("home");
});
afterEach(() => jest.restoreAllMocks());

/** Resolves with the names of the actions that follow, or with undefined if the link has no handler. */
async function follow(link: string): Promise<string[] | undefined> {
  await new Promise((resolve) => setTimeout(resolve, 0));
  const home = currentTree().tabs[0]?.[0]?.id ?? "";
  const action = deepLinkActionRegistry.getActionByLink(link.split("?")[0] ?? "")?.(home, `a://${link}`, "app");
  if (!action) return undefined;
  dispatch.mockClear();
  store.dispatch(action);
  await new Promise((resolve) => setTimeout(resolve, 0));
  return dispatch.mock.calls.map(([{ type }]) => type.split("/").at(-1));
}

test.each([
  ["vimo-life/claimsubmit?policy_number=1%262&entity_code=LHK", "base/claim?number=1%262&entity=LHK&type=6"],
  ["vimo-life/other?policy_number=1&entity_code=LMA&docType=8", "base?number=1&entity=LMA&type=8"],
  ["vimo-gi/claimsubmit?policy_number=1&entityCode=GHK", "base/claim?number=1&entity="],
])("%s opens the link that is configured for the service", async (link, expected) => {
  const actions = await follow(link);
  expect(actions?.at(-1)).toMatch(/^DEEPLINK_.*_SUCCESS$/);
  expect(calls("links").at(-1)?.args[0]).toContain(`://${expected}`);
  expect(getPolicyLoading(store.getState())).toBe(false);
});

test.each(["vimo-life/document", "vimo-gi/document", "vimo-gi/document/other"])(
  "%s opens a web page",
  async (address) => {
    await follow(
      `${address}?url=https%3A%2F%2Fa.hk%2F%3Fin%3D%24%7Benv%7D&label=Plan&isModal=true&isHideBottomTabs=true`,
    );
    const [, page] = currentTree().tabs[0] ?? [];
    const properties = { webViewUrl: "https://a.hk/?in=app", label: "Plan", isHideBottomTabs: true };
    expect(page).toMatchObject({ name: `${address.split("/")[0]}/webView`, passProps: properties });
    expect(page?.passProps).not.toHaveProperty("isModal");
  },
);

test("links without a valid page show a message, and addresses that aren't configured have no handler", async () => {
  for (const link of ["vimo-life/document", "vimo-gi/document?url=https://a.hk&injectCss=%7B"]) {
    const actions = await follow(link);
    expect(actions).toContain(OPEN_SYSTEM_MESSAGE_OVERLAY);
    expect(currentTree().tabs[0]).toHaveLength(1);
  }
  expect(await follow("vimo-life/document/other")).toBeUndefined();
  expect(await follow("/other")).toBeUndefined();
});
