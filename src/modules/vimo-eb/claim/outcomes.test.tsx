// Tests that customers read the outcome of each claim that they have sent, wherever they are by then.
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { type ReactNode, useState } from "react";
import { Provider } from "react-redux";
import { END } from "redux-saga";
import { SIGN_OUT, USER_CHANGE_LOCALE, VIMO_HOME_REVAMP_APPEARED } from "@/framework/actionTypes";
import {
  dismissAllOverlays,
  dismissCustomOverlay,
  navigate,
  registerComponentsWithRedux,
  setCurrentTabIndex,
  setSimpleRoot,
  showCustomOverlay,
} from "@/framework/navigation/navigationService";
import { useScreenEvents } from "@/framework/navigation/useScreenEvents";
import { reducerRegistry, sagaRegistry, screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { navigationReducer } from "@/framework/system/navigationReducer";
import { requestToken } from "@/net/auth/requestToken";
import { WindowProvider } from "@/platform/device/os";
import type { AlertOptions } from "@/platform/dialogs/dialogs";
import { askQuestion } from "@/platform/dialogs/questions";
import { NavigationHost } from "@/platform/navigation/NavigationHost";
import { frontScreenId, isInFront, registerScreen, setRoot } from "@/platform/navigation/navigation";
import { calls, emit, simulate } from "@/platform/simulator";
import { simulateFault } from "@/scripts/connectSandbox";
import { newSignInCodes } from "@/scripts/requestHelpers";
import type { EBClaimForm } from "@/src/shared/policies/group/claimTypes";
import { getSentClaims } from "@/src/shared/policies/group/selectors";
import { HOME_SCREEN_ID } from "@/src/utils/homeScreenId";
import { ScreenCovered } from "@/src/utils/useStatusBar";
import { moduleList } from "../../moduleList";
import { init } from "..";
import { fetchEBClaimSubmitStarted } from "../actions/claimActions";
import { SENDING_OVERLAY_ID } from "../definition";
import { showLastOutcome } from "../onSignOut";
import { changeClaim } from "./changeClaim";
import { abortUploads, resetUploads } from "./claimUploads";
import { openOutpatientClaim } from "./openOutpatientClaim";
import { sendClaim } from "./sendClaim";
import { beginClaim, claim, hasUnsentClaim, OTHER_POLICY, POLICY, prepareClaims, SERVICE } from "./testClaim";

function Home({ componentId }: { componentId: string }) {
  useScreenEvents(componentId, { componentDidAppear: () => store.dispatch({ type: VIMO_HOME_REVAMP_APPEARED }) });
  return null;
}

let loseNetwork = () => {};

/** Covers all screens, like the page that reports a lost network. */
function Network({ children }: { children: ReactNode }) {
  const [isLost, setIsLost] = useState(false);
  loseNetwork = () => setIsLost(true);
  return <ScreenCovered value={isLost}>{children}</ScreenCovered>;
}

let unlocked: boolean;

const pause = (ms = 50) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

/** Locks or unlocks the app. Both build all screens again. */
async function setUnlocked(isUnlocked: boolean): Promise<void> {
  unlocked = isUnlocked;
  await act(async () => {
    dismissAllOverlays();
    store.dispatch({ type: "lock" });
    await setSimpleRoot(isUnlocked ? HOME_SCREEN_ID : "locked");
  });
  await pause();
}

beforeEach(async () => {
  await prepareClaims();
  unlocked = true;
  reducerRegistry.register("system", "lock", () => ({ unlocked }));
  reducerRegistry.register("system", "navigation", navigationReducer);
  reducerRegistry.replaceReducers();
  registerComponentsWithRedux(screenRegistry.getScreensByModule("vimo-eb"));
  registerScreen(HOME_SCREEN_ID, () => Home);
  registerScreen("locked", () => () => null);
  render(
    <Provider store={store}>
      <WindowProvider>
        <Network>
          <NavigationHost>{null}</NavigationHost>
        </Network>
      </WindowProvider>
    </Provider>,
  );
  await setUnlocked(true);
});
afterEach(cleanup);

const shownOutcomes = () =>
  ["Success!", /^Oops/].flatMap((text) => screen.queryAllByText(text)).map(({ textContent }) => textContent);

/** Begins a claim and sends it. Resolves before the insurer responds, unless `fault` contains a shorter `delay`. */
async function send(policy = POLICY, fault: object = {}, entries: Partial<EBClaimForm> = {}): Promise<void> {
  await simulateFault({ route: `POST ${SERVICE}`, times: 1, delay: 200, ...fault });
  const claimId = await beginClaim(policy);
  changeClaim(claimId, entries);
  await act(async () => void sendClaim({ id: claimId, policy }));
  await pause();
}

/** Presses a button of the outcome page, which builds the first screen again. */
async function press(name: string): Promise<void> {
  fireEvent.click(await screen.findByRole("button", { name }));
  await setUnlocked(true);
}

async function lockAndUnlock(): Promise<void> {
  await setUnlocked(false);
  await pause(300);
  expect(shownOutcomes()).toEqual([]);
  await setUnlocked(true);
}

test.each<[who: string, meanwhile: () => unknown]>([
  ["waits", () => undefined],
  ["has continued in the app", () => setUnlocked(true)],
  ["was locked out", lockAndUnlock],
  ["opens the claim again", () => act(async () => void openOutpatientClaim("", POLICY))],
])("a customer who %s sees the outcome once, both for a success and for a failure", async (_who, meanwhile) => {
  await send();
  await meanwhile();
  await screen.findByText("Success!");
  await press("GOT IT");
  await send(POLICY, { status: 500 });
  await meanwhile();
  await screen.findByText(/^Oops/);
  await pause();
  expect(shownOutcomes()).toHaveLength(1);
  await press("GO TO HOMEPAGE");
  expect(shownOutcomes()).toEqual([]);
});

test("a new claim from the outcome page, or from a page above it, returns to the outcome page", async () => {
  await send();
  await screen.findByText("Success!");
  const last = frontScreenId();
  for (const from of [last, (await act(() => navigate(last, { screenId: "locked" }))) ?? ""]) {
    await act(() => openOutpatientClaim(from, POLICY));
    await pause();
    expect([shownOutcomes(), isInFront(last)]).toEqual([["Success!"], true]);
  }
});

test("a claim that has arrived shows its success again if it's submitted from another tab", async () => {
  await act(() => sendClaim({ id: "has arrived", policy: POLICY }));
  expect(shownOutcomes()).toEqual(["Success!"]);
});

test.each<[who: string, meanwhile: () => unknown]>([
  ["waits", () => undefined],
  ["has continued in the app", () => act(dismissAllOverlays)],
])(
  "after a claim has failed in one tab, a customer who %s only sees its success in another",
  async (_who, meanwhile) => {
    const children = ["locked", HOME_SCREEN_ID].map((name) => ({ children: [{ name }] }));
    await act(() => setRoot({ bottomTabs: { id: "BottomTabs", children } }));
    await send(POLICY, { status: 500 });
    await screen.findByText(/^Oops/);
    act(() => setCurrentTabIndex(1));
    await simulateFault({ route: `POST ${SERVICE}`, delay: 200 });
    await act(async () => void sendClaim(claim()));
    await meanwhile();
    await screen.findByText("Success!");
    await pause();
    expect(shownOutcomes()).toEqual(["Success!"]);
  },
);

test("an outcome waits until the overlay on the home screen has closed", async () => {
  registerScreen("note", () => () => null);
  await send(POLICY, { delay: 1500 });
  await setUnlocked(true);
  act(() => showCustomOverlay("note"));
  await waitFor(() => expect(getSentClaims(store.getState())).toMatchObject([{ outcome: "sent" }]));
  await pause();
  expect(shownOutcomes()).toEqual([]);
  act(() => dismissCustomOverlay("note"));
  await screen.findByText("Success!");
});

/** Ends the process and starts a new one, which only has the saved state. */
async function endProcess(): Promise<void> {
  await setUnlocked(false);
  resetUploads();
  sagaRegistry.clearAll();
  store.dispatch(END);
  init();
  await setUnlocked(true);
}

test.each<[what: string, fault: object | undefined, outcome: string | RegExp, button: string]>([
  ["has arrived", {}, "Success!", "GOT IT"],
  ["has failed", { status: 500 }, /^Oops/, "GO TO HOMEPAGE"],
  ["is being sent", undefined, /^Oops/, "GO TO HOMEPAGE"],
])(
  "if the app is killed when a claim %s, the next start shows the outcome, and so does a new claim",
  async (...row) => {
    const [, fault, outcome, button] = row;
    if (fault) await send(POLICY, fault);
    else store.dispatch(fetchEBClaimSubmitStarted({ claimId: await beginClaim(), messageId: "1" }));
    await setUnlocked(false);
    await pause(300);
    await endProcess();
    await screen.findByText(outcome);
    await act(() => openOutpatientClaim("", POLICY));
    expect(shownOutcomes()).toHaveLength(1);
    await press(button);
    await endProcess();
    expect([shownOutcomes(), hasUnsentClaim()]).toEqual([[], outcome !== "Success!"]);
  },
);

const leaveApp = () => emit({ type: "appState", state: "background" });

test.each<[what: string, fault: object, before: () => void, ms: number, times: number]>([
  ["success that the customer has read isn't shown again", {}, () => {}, 1000, 0],
  ["success is shown again if the app locked before it could be read", {}, () => {}, 0, 1],
  ["success is shown again if the app was in the background", {}, leaveApp, 1000, 1],
  ["success is shown again if there was no network", {}, () => loseNetwork(), 1000, 1],
  ["failure is shown again until the customer presses its button", { status: 500 }, () => {}, 1000, 1],
])("a %s", async (_what, fault, before, ms, times) => {
  act(before);
  await send(POLICY, fault);
  await screen.findByText(/^Success!|^Oops/);
  await pause(ms);
  await lockAndUnlock();
  expect(shownOutcomes()).toHaveLength(times);
  await endProcess();
  expect(shownOutcomes()).toHaveLength(times);
});

const LOST = "We may not have received your claim";
const titles = () => calls("dialogs").map(({ args }) => (args[0] as AlertOptions).title);

/** Signs the customer out, and another one in. Resolves with the titles of all alerts that were shown by then. */
async function signOut(): Promise<(string | undefined)[]> {
  const onSignOut = moduleList.get("vimo-eb")?.onSignOut?.();
  await setUnlocked(false);
  await act(async () => {
    await onSignOut;
    store.dispatch({ type: SIGN_OUT });
  });
  await pause();
  await act(async () => void (await requestToken(...newSignInCodes("waikeung.ng@example.com"))));
  await setUnlocked(true);
  await pause(300);
  expect([shownOutcomes(), hasUnsentClaim()]).toEqual([[], false]);
  return titles();
}

/**
 * Sends a claim while a question is open. The outcome page opens below the question, long before the customer answers
 * it.
 */
async function sendBehindQuestion(): Promise<void> {
  let close = () => {};
  void askQuestion<string>((answer) => {
    close = () => answer("");
    return undefined;
  });
  await send();
  await screen.findByText("Success!");
  await pause(1200);
  act(close);
}

test.each<[what: string, play: () => unknown, titles: string[]]>([
  ["is just arriving", () => send(), ["Success!"]],
  ["is about to fail", () => send(POLICY, { status: 500 }), [LOST]],
  ["has failed, but wasn't read", () => send(POLICY, { status: 500 }).then(() => lockAndUnlock()), [LOST]],
  ["was being sent when the app was killed", () => send().then(resetUploads), [LOST]],
  ["has arrived, and was read", () => send().then(() => press("GOT IT")), []],
  ["has arrived while an alert covered the outcome", () => sendBehindQuestion(), ["Success!"]],
  ["hasn't been sent", () => beginClaim(), []],
])("the alert after a sign-out fits a claim that %s", async (_what, play, expected) => {
  simulate({ dialogs: { alert: 0 } });
  await play();
  expect(await signOut()).toEqual(expected);
  await showLastOutcome();
  expect(titles()).toEqual(expected);
});

test.each<[what: string, play: () => unknown, isLost: boolean]>([
  ["has only been opened", () => beginClaim(), false],
  ["is half filled in", async () => changeClaim(await beginClaim(), { receiptAmount: "80" }), true],
  ["is being sent", () => send(POLICY, {}, { receiptAmount: "80" }), false],
  ["has arrived", () => send(POLICY, { delay: 0 }, { receiptAmount: "80" }), false],
  ["has failed", () => send(POLICY, { delay: 0, status: 500 }, { receiptAmount: "80" }), true],
])("the sign-out only warns about claims that would be lost: one that %s", async (_what, play, isLost) => {
  await play();
  await pause();
  expect(moduleList.get("vimo-eb")?.signOutWarning?.()).toBe(
    isLost ? "Claims that you haven't sent yet will be deleted." : undefined,
  );
});

test("a claim that is reported as lost can't arrive any more", async () => {
  const claimId = await beginClaim();
  const fetch = jest.fn((_url: unknown, _init?: RequestInit) => new Promise<never>(() => undefined));
  simulate({ http: { fetch } });
  await act(async () => void sendClaim({ id: claimId, policy: POLICY }));
  await pause();
  expect(await abortUploads(10)).toBe("failed");
  expect(fetch.mock.calls.map(([, init]) => init?.signal?.aborted)).toEqual([true]);
});

test("the alert on the claim waits until the customer has read why they were signed out", async () => {
  simulate({ dialogs: { alert: 0 } });
  let read = () => {};
  askQuestion<string>((answer) => {
    read = () => answer("");
    return undefined;
  });
  await send(POLICY, { status: 500 });
  expect(await signOut()).toEqual([]);
  read();
  await pause();
  expect(titles()).toEqual([LOST]);
});

test("an outcome that wasn't read before the app was killed is shown at the next start", async () => {
  simulate({ dialogs: { alert: null } });
  await send(POLICY, { status: 500 });
  await signOut();
  simulate({ dialogs: { alert: 0 } });
  for (let starts = 0; starts < 2; starts += 1) await showLastOutcome();
  expect(titles()).toEqual([LOST, LOST]);
});

test("each outcome page shows the claim that it was opened for", async () => {
  await send();
  await screen.findByText("Success!");
  await send(OTHER_POLICY, { status: 500 });
  await screen.findByText(/^Oops/);
  expect(shownOutcomes()).toHaveLength(2);
  for (const { policyNumber } of [POLICY, OTHER_POLICY]) screen.getByText(new RegExp(`PN.${policyNumber}\\b`));
  expect([hasUnsentClaim(), hasUnsentClaim(OTHER_POLICY)]).toEqual([false, true]);
  await press("GO TO HOMEPAGE");
  await press("GOT IT");
});

test("a link to the outcome page shows no outcome", async () => {
  await act(() => setSimpleRoot("vimo-eb/makeNewClaimConfirmation"));
  expect([shownOutcomes(), screen.queryAllByRole("button", { name: "OK" }).length]).toEqual([[], 1]);
});

test("the button to continue appears after 15 seconds", async () => {
  const dispatch = jest.spyOn(store, "dispatch");
  jest.useFakeTimers();
  act(() => showCustomOverlay(SENDING_OVERLAY_ID));
  const continueButton = () => screen.queryByRole("button", { name: "Go on while we send it" });
  act(() => jest.advanceTimersByTime(14_900));
  expect(continueButton()).toBeNull();
  act(() => jest.advanceTimersByTime(100));
  fireEvent.click(continueButton() ?? document.body);
  jest.useRealTimers();
  await waitFor(() => expect(continueButton()).toBeNull());
  expect(dispatch).toHaveBeenCalledWith({ type: USER_CHANGE_LOCALE });
});
