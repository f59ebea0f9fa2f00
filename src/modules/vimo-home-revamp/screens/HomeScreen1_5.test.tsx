/*
 * Tests the home screen in a simulated browser, against the real store and a fake
 * `ResizeObserver`. The helpers at the top play the outside world: `layOut` sets heights,
 * `receiveReminders` delivers an inbox response, and `pass` moves the fake clock. Before each
 * test, the store gets one saved reminder, "old", and three articles. Most checks compare the
 * reminder texts on the screen or the actions that reached the store.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import * as types from "@/framework/actionTypes";
import { navigate, popToRoot } from "@/framework/navigation/navigationService";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { TapBlocker } from "@/platform/input/TapBlocker";
import { frontScreenId } from "@/platform/navigation/navigation";
import * as plainStore from "@/platform/storage/plainStore";
import { countSent, play, prepare, sent, show } from "@/src/modules/main/testPhone";
import { screen as sampleScreen } from "@/src/modules/main/testScreens";
import { fetchJovBlogRequest } from "@/src/modules/vimo-jov-blog/actions/JovBlogActions";
import { withGaClickBanner } from "@/src/shared/analytics/actions/withGaClickBanner";
import { changeLocale } from "@/src/shared/customer/actions/languageActions";
import { fetchMuleRedDotStateRequest } from "@/src/shared/customer/actions/muleCustStateActions";
import { fetchReadStateRequest } from "@/src/shared/customer/actions/readStateActions";
import { fetchTncDisclaimerState } from "@/src/shared/customer/actions/tncDisclaimerStateActions";
import { getGreetingMessage } from "@/src/shared/customer/greeting";
import { fetchAllInboxMessages, fetchAllInboxMessagesSuccess } from "@/src/shared/notifications/actions/sfmcActions";
import type { InboxMessage } from "@/src/shared/notifications/types";
import { registerPersistedReducer } from "../persistedReducer";
import { preloadDismissedReminders } from "../services/dismissedReminders";
import { homeScreen } from "./homeScreen";
import "@/src/shared/services/homeTexts";

jest.mock("@/src/shared/customer/greeting");
jest.mock("@/src/shared/analytics/actions/withGaClickBanner");

/**
 * The views under observation, so that `layOut` can report a new height for each of them.
 */
const observed = new Set<Element>();
/**
 * Calls the callback of the observer that was constructed last. It's undefined until then, which
 * is why `layOut` first checks that something is observed.
 */
let notifyObserver: (entries: ResizeObserverEntry[]) => void;

/** Sets the height that the browser measures for every view. */
function layOut(height: number): void {
  // The test browser does no layout, so the height has to be faked. `configurable` lets later
  // calls define the property again.
  Object.defineProperty(HTMLElement.prototype, "offsetHeight", { configurable: true, value: height });
  if (observed.size > 0) notifyObserver([...observed].map((target) => ({ target }) as ResizeObserverEntry));
}

beforeAll(() => {
  Element.prototype.scrollTo = () => undefined;
  window.ResizeObserver = class {
    constructor(callback: ResizeObserverCallback) {
      notifyObserver = (entries) => callback(entries, this);
    }
    observe(target: Element) {
      observed.add(target);
      // A real observer also reports a view when it starts to observe it. Without this, a view
      // that is mounted after `layOut` would never be measured.
      notifyObserver([{ target } as ResizeObserverEntry]);
    }
    unobserve(target: Element) {
      observed.delete(target);
    }
    disconnect() {}
  };
});

const flags = { isExpired: false, isDeleted: false, isReminderExpired: false, messageType: "reminder" };
/**
 * The text follows from the id: "old" becomes "The old one", which is the pattern that `shown`
 * looks for.
 */
const message = (id: string) => ({ ...flags, id, msgDate: "2026-05-01", messageShortDes: `The ${id} one` });
/** Simulates a response of the inbox. */
const receiveReminders = (...ids: string[]) =>
  act(async () => {
    store.dispatch(fetchAllInboxMessagesSuccess({ messages: ids.map(message) as InboxMessage[] }));
  });
/** Advances the clock. The sheet's position is measured in several steps, which take time. */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Returns the reminders in the order in which they stand on the page, so the tests check the order
 * too.
 */
const shown = () => screen.queryAllByText(/^The .* one$/).map((text) => text.textContent);
const articles = ["One", "Two", "Three"].map((title) => ({ uid: title, articleTitle: title }));

beforeEach(async () => {
  // Must come before the first render, which would otherwise measure the height of an earlier test
  // or none.
  layOut(700);
  prepare();
  reducerRegistry.register("sfmc-push", "config", () => ({ sfmc: {} }));
  registerPersistedReducer();
  reducerRegistry.register("vimo-jov-blog", "jovBlog", () => ({ fetchJovBlog: { data: articles } }));
  reducerRegistry.replaceReducers();
  // The module keeps its list in a variable that outlives a test, so it's read anew here.
  await preloadDismissedReminders();
  // Needs the reducers from above, because the response is stored by dispatching an action.
  await receiveReminders("old");
});

afterEach(() => jest.useRealTimers());

test("a new home screen requests its data before it reports that it has loaded, and does both only once", async () => {
  const expectedOrder = [
    fetchJovBlogRequest().type,
    fetchReadStateRequest().type,
    fetchTncDisclaimerState().type,
    fetchMuleRedDotStateRequest().type,
    types.HOME_PAGE_LOADED,
    types.VIMO_HOME_REVAMP_APPEARED,
  ];
  const visits = [types.VIMO_HOME_REVAMP_APPEARED, types.VIMO_HOME_REVAMP_DISAPPEARED];
  const dispatchedTypes = () => jest.mocked(store.dispatch).mock.calls.map(([{ type }]) => type);
  await show(homeScreen, sampleScreen("sample", "list"));
  // Only the expected types are kept, and only the first six of them are compared. A further
  // report of an appearance doesn't matter here.
  expect(
    dispatchedTypes()
      .filter((type) => expectedOrder.includes(type))
      .slice(0, 6),
  ).toEqual(expectedOrder);

  await play(() => navigate(frontScreenId(), { screenId: "sample/list" }));
  await play(() => popToRoot(frontScreenId()));
  // The requests and `HOME_PAGE_LOADED` are part of the filter, so fetching again on the way back
  // would add entries and fail the test.
  const typesOfVisit = sent.map(({ type }) => type).filter((type) => [...expectedOrder, ...visits].includes(type));
  expect(typesOfVisit).toEqual([types.VIMO_HOME_REVAMP_DISAPPEARED, types.VIMO_HOME_REVAMP_APPEARED]);
});

test("the top of the screen doesn't render again when the sheet's cards change", async () => {
  // With `advanceTimers`, the fake clock also moves along with real time, so code that waits for a
  // timer doesn't hang.
  jest.useFakeTimers({ advanceTimers: true });
  await show(homeScreen);
  await pass(100);
  // The first render calls this too. Clearing it leaves only the calls made while the cards
  // change.
  jest.mocked(getGreetingMessage).mockClear();
  await pass(8000);
  // Proves that the cards did move on, from the first article to "Two". Otherwise the next check
  // would pass for a sheet that stands still.
  expect(jest.mocked(withGaClickBanner).mock.lastCall).toEqual([expect.objectContaining({ title: "Two" })]);
  expect(getGreetingMessage).not.toHaveBeenCalled();
});

test("the sheet doesn't change while another screen covers it", async () => {
  await show(homeScreen);
  await play(() => layOut(700));
  jest.mocked(withGaClickBanner).mockClear();
  // A browser reports 0 for a covered view. The heights go 700, 0, 700, and the screen should
  // behave as if they had stayed at 700.
  await play(() => layOut(0));
  await play(() => layOut(700));
  expect(screen.getByText("Three")).toBeTruthy();
  expect(withGaClickBanner).not.toHaveBeenCalled();
});

test("the saved to-do list shows at once, and a newer one at the next visit", async () => {
  await show(homeScreen, sampleScreen("sample", "list"));
  expect(shown()).toEqual(["The old one"]);
  // This response arrives while the customer looks at the screen, so the list must not move under
  // their finger. It's taken over after the trip to the other screen.
  await receiveReminders("new", "old");
  expect(shown()).toEqual(["The old one"]);
  await play(() => navigate(frontScreenId(), { screenId: "sample/list" }));
  await play(() => popToRoot(frontScreenId()));
  expect(shown()).toEqual(["The new one", "The old one"]);
});

test("reminders that were completed on another page disappear, and nothing else changes", async () => {
  await receiveReminders("paid", "open");
  await show(homeScreen, sampleScreen("sample", "list"));
  // Rendered separately, so that the test can see whether taps are blocked.
  render(<TapBlocker />);
  const areTapsBlocked = () => screen.queryByTestId("tapBlocker") !== null;
  // The response lacks "paid", but the customer hasn't left the screen, so both reminders stay and
  // the inbox isn't asked.
  await receiveReminders("open");
  expect([shown(), countSent(fetchAllInboxMessages().type)]).toEqual([["The paid one", "The open one"], 0]);

  // Puts "paid" back into the store, so that the coming visit starts with both reminders.
  await receiveReminders("paid", "open");
  await play(() => navigate(frontScreenId(), { screenId: "sample/list" }));
  await play(() => popToRoot(frontScreenId()));
  // The return to the screen asks the inbox once. The test has to see that request before it plays
  // the response.
  await waitFor(() => expect(countSent(fetchAllInboxMessages().type)).toBe(1));
  await waitFor(() => expect(areTapsBlocked()).toBe(false));
  // The response lacks "paid" and adds "new". The first disappears, the second isn't added during
  // this visit, and taps are blocked while the list changes.
  await receiveReminders("new", "open");
  expect([shown(), areTapsBlocked()]).toEqual([["The open one"], true]);
});

test.each<[what: string, language: string | undefined, expected: string[]]>([
  ["in a new language doesn't show the old to-do list", "zh", []],
  ["that is built again in the same language shows its to-do list at once", undefined, ["The old one"]],
])("a home screen %s", async (_what, language, expected) => {
  await act(async () => void store.dispatch(changeLocale(language)));
  await show(homeScreen);
  expect(shown()).toEqual(expected);
});

test("data that was read while the features loaded shows in the first render", async () => {
  // This read never finishes, so the list can only come from what `preloadDismissedReminders` read
  // before the test.
  const pendingRead = jest.spyOn(plainStore, "get").mockReturnValue(new Promise(() => undefined));
  await show(homeScreen);
  pendingRead.mockRestore();
  expect(shown()).toEqual(["The old one"]);
});

describe("without a saved to-do list, the home screen", () => {
  /** Returns true if the articles show. They wait until the to-do list above them has its place. */
  const hasArticles = () => screen.queryByText("Three") !== null;

  beforeEach(async () => {
    // Signing out removes the saved list that the outer `beforeEach` has stored.
    await act(async () => void store.dispatch({ type: types.SIGN_OUT }));
    // Has to happen before the screen shows, or its waiting time would run on the real clock.
    jest.useFakeTimers({ advanceTimers: true });
    await show(homeScreen);
    expect(hasArticles()).toBe(false);
  });

  test("waits for the inbox", async () => {
    await receiveReminders("new");
    // The list is already there. This time is for measuring the sheet, after which the articles
    // show.
    await pass(100);
    expect([shown(), hasArticles()]).toEqual([["The new one"], true]);
  });

  test("waits for two seconds, and shows a later list at the next visit", async () => {
    // The first step ends the wait for the inbox, the second gives the sheet time to be measured.
    await pass(2000);
    await pass(100);
    expect(hasArticles()).toBe(true);
    await receiveReminders("new");
    expect(shown()).toEqual([]);
  });
});

test("a closed reminder is stored with the earlier ones, and the next one takes its place", async () => {
  const key = "dismissed-reminder-message-list";
  await plainStore.set(key, JSON.stringify(["old"]));
  // The outer `beforeEach` read the list before "old" was stored in it, so it has to be read
  // again.
  await preloadDismissedReminders();
  await receiveReminders("old", "newest", "newer", "new");
  await show(homeScreen);
  // "old" is hidden as closed. Of the three that remain, two show at a time, and "new" waits until
  // one of them is closed.
  expect(shown()).toEqual(["The newest one", "The newer one"]);
  await play(() => fireEvent.click(screen.getByTestId(/dismiss-newest/)));
  expect(shown()).toEqual(["The newer one", "The new one"]);
  expect(await plainStore.get(key)).toBe('["old","newest"]');
});
