// Tests when the step bonus introduces itself on the home screen, with the app's real order of pop-ups.
import { waitFor } from "@testing-library/react";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { homePagePopUpRegistry, sagaRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { calls } from "@/platform/simulator";
import { readSandbox, simulateFault } from "@/scripts/connectSandbox";
import { applySettings } from "@/scripts/requestHelpers";
import { begin, sent, visitHome, whenIdle } from "@/src/modules/aktivo-onboarding/testTracker";
import { fetchReadStateRequest } from "@/src/shared/customer/actions/readStateActions";
import { onCloseDisclaimer } from "@/src/shared/stepBonus/actions/consentActions";

const JOURNEY = "vimo-vhis";
const PUI_SHAN = "puishan.yip@example.com";
const CONSENTS = "/api/customer-state/vimo/jovGoalDisclaimer";

const opened = () =>
  calls("links").filter(({ name, args }) => name === "openUrl" && /vimo-vhis\/intro/.test(`${args[0]}`));
const outcome = () => [opened().length, homePagePopUpRegistry.getIsJourneyEnded(JOURNEY)];

/** Ends all pop-ups that come before the introduction. */
function endEarlierJourneys(): void {
  for (const { moduleName, priority } of homePagePopUpRegistry.popUpModules) {
    if (priority < 200) homePagePopUpRegistry.setJourneyEnded(moduleName);
  }
}

async function comeHome(loginId = PUI_SHAN): Promise<void> {
  await begin(loginId);
  applySettings({ system: { fetchRetryCount: 1, fetchRetryDelay: [0.01] } });
  ScreenIdStack.screenAppear("vimo-home-revamp/home");
}

async function visit(): Promise<void> {
  await visitHome();
  store.dispatch(fetchReadStateRequest());
  await waitFor(() => expect(sent).toContain("FETCH_READ_STATE_SUCCESS"));
  endEarlierJourneys();
  await whenIdle(1200);
}

afterEach(() => jest.restoreAllMocks());

test("the introduction waits for its turn, and doesn't open again once the customer has closed it", async () => {
  await comeHome();
  await visitHome();
  store.dispatch(fetchReadStateRequest());
  await whenIdle(300);
  expect(outcome()).toEqual([0, false]);
  endEarlierJourneys();
  await whenIdle(1200);
  expect(outcome()).toEqual([1, false]);

  store.dispatch(onCloseDisclaimer());
  expect(homePagePopUpRegistry.getIsJourneyEnded(JOURNEY)).toBe(true);
  const isStored = async () =>
    ((await readSandbox("/sandbox/requests")) as { path: string; body: string }[]).some(
      ({ path, body }) => path === "/api/customer-state" && body.includes("jovGoalDisclaimer"),
    );
  await waitFor(async () => expect(await isStored()).toBe(true));
  await visit();
  expect(outcome()).toEqual([1, true]);
});

test.each<[string, loginId: string, () => unknown]>([
  ["who has joined", "waikeung.ng@example.com", () => undefined],
  ["who has no policy of the step bonus", "85366234567", () => undefined],
  ["whose consents can't be read", PUI_SHAN, () => simulateFault({ route: CONSENTS, status: 500 })],
])("the introduction doesn't open for a customer %s", async (_who, loginId, prepare) => {
  await comeHome(loginId);
  await prepare();
  await visit();
  expect(outcome()).toEqual([0, true]);
});

test("without the tracker's feature, the introduction opens after a second", async () => {
  const register = sagaRegistry.register.bind(sagaRegistry);
  jest.spyOn(sagaRegistry, "register").mockImplementation((module, name, saga) => {
    if (module !== "aktivo-onboarding") register(module, name, saga);
  });
  await comeHome();
  store.dispatch({ type: "HOME_PAGE_LOADED" });
  store.dispatch(fetchReadStateRequest());
  await whenIdle(300);
  endEarlierJourneys();
  expect(outcome()).toEqual([0, false]);
  await waitFor(() => expect(outcome()).toEqual([1, false]), { timeout: 3000 });
});

test("if the consents take too long, the other pop-ups don't wait, and the introduction doesn't open", async () => {
  const { setTimeout } = globalThis;
  // Shortens the wait of ten seconds.
  jest
    .spyOn(globalThis, "setTimeout")
    .mockImplementation(((run: () => void, ms?: number) => setTimeout(run, ms === 10_000 ? 50 : ms)) as never);
  await comeHome();
  await simulateFault({ route: CONSENTS, delay: 600 });
  store.dispatch({ type: "HOME_PAGE_LOADED" });
  store.dispatch(fetchReadStateRequest());
  endEarlierJourneys();
  await whenIdle(300);
  expect(outcome()).toEqual([0, true]);
  await waitFor(() => expect(sent).toContain("CHECK_AGREE_AKTIVO_TNC_SUCCESS"), { timeout: 3000 });
  await whenIdle(1500);
  expect(outcome()).toEqual([0, true]);
});
