// Tests the offer over the home screen, among other pop-ups and with fake timers.
import { act, cleanup, fireEvent, screen } from "@testing-library/react";
import { BOTTOM_TAB_SELECTED, HOME_PAGE_LOADED, VIMO_HOME_REVAMP_APPEARED } from "@/framework/actionTypes";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { actionRegistry, homePagePopUpRegistry, reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { calls, emit } from "@/platform/simulator";
import { prepare, sent, show } from "@/src/modules/main/testPhone";
import { FETCH_READ_STATE_SUCCESS, updateReadState } from "@/src/shared/customer/actions/readStateActions";
import type { ReadStateEntry } from "@/src/shared/customer/types";
import { UserSession } from "@/src/shared/customer/UserSession";
import { OFFER_OVERLAY_ID } from "../definition";
import { appendServerConfig, init } from "../index";

const home = bindScreenInfo("vimo-home-revamp", "home")(() => null);
const overlay = { image: "a.jpg", messageHtml: { en: "<b>New</b>" }, btnLabel: { en: "Show me" } };
const EARLIER = "vimo-intro";

let readState: readonly ReadStateEntry[];
let isRead: boolean;
let tab: number;

const send = (type: string) => act(async () => void store.dispatch({ type, payload: { selectedTabIndex: tab } }));
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const isShown = () => screen.queryByText("SHOW ME") !== null;
const hasEnded = () => homePagePopUpRegistry.getIsJourneyEnded(OFFER_OVERLAY_ID);

beforeEach(async () => {
  jest.useFakeTimers({ advanceTimers: true });
  readState = [];
  isRead = true;
  tab = 0;
  prepare();
  init();
  reducerRegistry.register("vimo-home-revamp", "features", () => ({
    readState: { features: readState },
    readStateIsLoaded: isRead,
  }));
  reducerRegistry.replaceReducers();
  store.dispatch(appendServerConfig({ overlay }));
  actionRegistry.register(null, "getSelectedTabIndex", () => tab);
  UserSession.initUserSession();
  await show(home);
  await send(VIMO_HOME_REVAMP_APPEARED);
});
afterEach(() => {
  cleanup();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

async function loadHome(): Promise<void> {
  await send(HOME_PAGE_LOADED);
  await pass(1500);
}

const written = () => sent.filter(updateReadState.match).map(({ payload }) => payload.newReadStateFeatures);
const seen = (id: string) => ({ id, clickCount: 1 });

test.each<[how: string, leave: () => unknown, seen: object[], links: number]>([
  ["a touch beside the card", () => fireEvent.click(screen.getByLabelText("Close")), [seen(OFFER_OVERLAY_ID)], 0],
  ["the back key", () => emit({ type: "back" }), [seen(OFFER_OVERLAY_ID)], 0],
  [
    "a press on the card",
    () => fireEvent.click(screen.getByText("SHOW ME")),
    [seen("vimo-my-privileges"), seen(OFFER_OVERLAY_ID)],
    1,
  ],
])("%s closes the offer, which doesn't open again before the next PIN", async (_how, leave, entries, links) => {
  await loadHome();
  expect([isShown(), hasEnded()]).toEqual([true, false]);
  await act(async () => void leave());
  expect([isShown(), hasEnded()]).toEqual([false, true]);
  expect(written()).toEqual([entries]);
  expect(calls("links")).toHaveLength(links);
  await loadHome();
  expect([isShown(), hasEnded()]).toEqual([false, true]);
});

test("the offer waits for earlier pop-ups, for the home tab and for the customer's read state", async () => {
  homePagePopUpRegistry.register(EARLIER, 5);
  isRead = false;
  await loadHome();
  homePagePopUpRegistry.setJourneyEnded(EARLIER);
  await pass(1500);
  expect(isShown()).toBe(false);
  tab = 1;
  isRead = true;
  await send(FETCH_READ_STATE_SUCCESS);
  await pass(1500);
  expect(isShown()).toBe(false);
  tab = 0;
  await send(BOTTOM_TAB_SELECTED);
  expect(isShown()).toBe(true);
  // If the customer leaves the tab, the card closes, and doesn't count as seen.
  tab = 1;
  await send(BOTTOM_TAB_SELECTED);
  expect([isShown(), written()]).toEqual([false, []]);
});

test.each<[what: string, play: () => unknown]>([
  ["the customer has closed the offer before", () => (readState = [seen(OFFER_OVERLAY_ID)])],
  ["there is no offer", () => store.dispatch(appendServerConfig({ overlay: {} }))],
  ["the offer has no picture", () => store.dispatch(appendServerConfig({ overlay: { ...overlay, image: "" } }))],
])("the next pop-up can open at once if %s", async (_what, play) => {
  await act(async () => void play());
  await loadHome();
  expect([isShown(), hasEnded()]).toEqual([false, true]);
});
