// Tests what the feature's links open, and what the customer sees if a page can't open.
import { pickBy } from "es-toolkit/object/pickBy";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { deepLinkActionRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import type { Origin } from "@/platform/links/links";
import { isScreenOpen } from "@/platform/navigation/navigation";
import { calls, simulate } from "@/platform/simulator";
import { holdResponses, simulateFault } from "@/scripts/connectSandbox";
import { getDeviceConfig } from "@/src/shared/tracker/selectors";
import type { IntroModalConfig } from "@/src/shared/tracker/types";
import * as actions from "./actions/aktivoActions";
import { showIntroModal } from "./actions/modalAction";
import { alerts, begin, SETTINGS, sent, showPage, visitHome, whenIdle } from "./testTracker";

const LOGIN = "/api/tracker/wellness/login";

function follow(link: string, origin?: Origin, componentId = "Component1"): void {
  const handler = deepLinkActionRegistry.getActionByLink(link.split("?")[0] ?? "");
  if (!handler) throw new Error(`There is no handler for ${link}`);
  store.dispatch(handler(componentId, `vivuzizersit://${link}`, origin));
}

/**
 * Returns the opened links in short form: host, path and screen name. For web pages, the path and `page` of their
 * address.
 */
const opened = () =>
  calls("links")
    .filter(({ name }) => name === "openUrl")
    .map(({ args }) => {
      const { host, pathname, query } = deepLinkParse(String(args[0]));
      if (typeof query.url !== "string") return host + pathname + (query.screenName ? `:${query.screenName}` : "");
      const { pathname: path, searchParams } = new URL(query.url);
      return [path, searchParams.get("page")].filter(Boolean).join(":");
    });

const accept = (tracker: boolean, bonus: boolean, hasBonus: boolean) => {
  store.dispatch(actions.agreedAktivoTnc(tracker, bonus, hasBonus));
  const policies = [{ policyNumber: "P1" }, { policyNumber: "P2", isAcceptedCorvelTnc: true }];
  store.dispatch(actions.checkAgreeAktivoTncSuccess({ customerState: { policies } }));
};

beforeEach(() => simulate({ dialogs: { alert: 0 } }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ["", "/web/en/wellness/app:home"],
  ["/tracker-createaccount", "/web/en/wellness/app:home"],
  ["?screenName=challengeNew", "/web/en/wellness/app:home"],
  ["?moduleName=x&screenName=constructor&showView=constructor", "/web/en/wellness/app:home"],
  ["?moduleName=x&screenName=challengeNew", "/web/en/wellness/app:challenges"],
  ["?moduleName=x&screenName=challengeNew&showView=joinTeamModal", "/web/en/wellness/app:join-team"],
  ["?moduleName=x&screenName=confidentiality&url=https%3A%2F%2Fevil.example", "/web/en/wellness/confidentiality"],
])("aktivo-onboarding%s opens the web app's page", async (link, page) => {
  await begin(undefined, "android");
  follow(`aktivo-onboarding${link}`);
  await whenIdle();
  expect(opened()).toEqual([page]);
});

test.each<[string, object, string[], isErrorShown: boolean]>([
  ["there is no account", { status: 404 }, ["vimo-vhis/multi-tnc"], false],
  ["the account isn't active", { body: { enabled: false } }, ["vimo-vhis/multi-tnc"], false],
  ["the service fails", { status: 500 }, [], true],
  ["the response has no token", { body: { enabled: true } }, [], true],
  ["the response isn't JSON", { body: "<h1>Sorry</h1>" }, [], true],
])("the customer never gets an empty web app: %s", async (_what, fault, expected, isErrorShown) => {
  await begin(undefined, "android");
  await simulateFault({ route: LOGIN, ...fault });
  follow("aktivo-onboarding");
  await whenIdle();
  expect([opened(), sent.includes("OPEN_SYSTEM_MESSAGE_OVERLAY")]).toEqual([expected, isErrorShown]);
});

test.each<[tracker: boolean, hasBonus: boolean, bonus: boolean, link: string, expected: string]>([
  [true, true, true, "my-wellness", "aktivo-onboarding:myWellness"],
  [true, false, false, "my-challenge", "aktivo-onboarding:challengeNew"],
  [true, true, false, "activity-summary", "jovGoalNewUser"],
  [false, true, true, "my-wellness", "jovGoalExistsUser"],
  [false, true, false, "my-wellness", "jovGoalNewUser"],
  [false, false, false, "my-challenge", "wellnessCompanionUser"],
  [true, true, true, "jov-goal", "vimo-vhis/trigger-vhis"],
  [true, true, true, "jov-goal?policyNumber=P1", "vimo-vhis/multi-policy-tnc"],
  [true, true, true, "jov-goal?policyNumber=P2", "vimo-vhis/trigger-vhis"],
  [false, true, true, "jov-goal?policyNumber=P1", "jovGoalExistsUser"],
  [true, true, true, "intro", ""],
  [true, false, false, "intro", ""],
])(
  "tracker's terms accepted: %s, step-bonus policy: %s, its terms accepted: %s. The link %s opens '%s'",
  async (tracker, hasBonus, bonus, link, expected) => {
    await begin(undefined, "android");
    accept(tracker, bonus, hasBonus);
    const introductions = store.getState()["aktivo-onboarding"]?.config?.introModal ?? {};
    const shown: IntroModalConfig[] = [];
    jest.mocked(store.dispatch).mockClear();
    follow(`aktivo-onboarding/${link}`);
    await whenIdle();
    for (const [action] of jest.mocked(store.dispatch).mock.calls) {
      if (showIntroModal.match(action)) shown.push(action.payload.modalConfig ?? {});
    }
    const names = Object.entries(introductions).filter(([, config]) => shown.includes(config));
    expect([...opened(), ...names.map(([name]) => name)].join()).toBe(expected);
  },
);

const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);

test("if the consents aren't known after 10 s, the customer sees an error, and the app reads them again", async () => {
  await begin(undefined, "android");
  jest.useFakeTimers();
  follow("aktivo-onboarding/my-wellness");
  await wait(9900);
  expect([alerts(), sent.includes("VHIS_DISCLAIMER_FETCH_REQUEST")]).toEqual([[], false]);
  await wait(200);
  expect([alerts(), opened(), sent.includes("VHIS_DISCLAIMER_FETCH_REQUEST")]).toEqual([["(EXP-E01)"], [], true]);
});

test("if the web app's service doesn't respond, the customer sees an error after 10 s", async () => {
  await begin(undefined, "android");
  holdResponses(LOGIN);
  jest.useFakeTimers();
  follow("aktivo-onboarding");
  await wait(10_100);
  expect(sent).toContain("OPEN_SYSTEM_MESSAGE_OVERLAY");
});

test("a link that needs the consents waits until they are known", async () => {
  await begin("85366234567", "android");
  follow("aktivo-onboarding/my-challenge");
  await whenIdle();
  expect(opened()).toEqual([]);
  await visitHome();
  await whenIdle();
  expect([opened(), alerts()]).toEqual([["aktivo-onboarding:challengeNew"], []]);
});

test.each<[Origin, areTermsAccepted: boolean, expected: string[]]>([
  ["app", true, ["permission prompts"]],
  ["app", false, ["introduction"]],
  ["outside", true, ["settings screen"]],
])("connecting the phone by a link from '%s', terms accepted (%s): %j", async (origin, areAccepted, expected) => {
  await begin();
  const page = await showPage();
  accept(areAccepted, false, false);
  simulate({ health: { answer: true } });
  follow("aktivo-onboarding/tracker/connect?device=AppleHealth", origin, page);
  await whenIdle(150);
  const shown = {
    "permission prompts": calls("tracker").some(({ name }) => name === "requestHealthData"),
    introduction: sent.includes("SHOW_INTRO_MODAL"),
    "settings screen": isScreenOpen(SETTINGS),
  };
  expect(Object.keys(pickBy(shown, Boolean))).toEqual(expected);
});

test("links connect only known sources, and disconnect only watches that the partner has revoked", async () => {
  await begin("waikeung.ng@example.com");
  await visitHome();
  await whenIdle(150);
  const before = store.getState()["aktivo-onboarding"]?.aktivo;
  for (const query of ["", "?device=", "?device=accessToken"]) follow(`aktivo-onboarding/tracker/connect${query}`);
  expect(store.getState()["aktivo-onboarding"]?.aktivo).toBe(before);

  follow("aktivo-onboarding/revoke-tracker");
  await whenIdle();
  const revoked = (["Fitbit", "Garmin"] as const).map((device) => getDeviceConfig(store.getState(), device).revoked);
  expect([revoked, sent.filter((type) => type === "DISCONNECT_TRACKER").length]).toEqual([[false, false], 1]);
});

test("a partner's page doesn't open if its link contains invalid CSS", async () => {
  await begin();
  follow("aktivo-onboarding/webview?url=https%3A%2F%2Fpartner.example&injectCss=notjson", "app");
  await whenIdle();
  expect(sent).toContain("DEEPLINK_AKTIVO_WEBVIEW_FAILURE");
});
