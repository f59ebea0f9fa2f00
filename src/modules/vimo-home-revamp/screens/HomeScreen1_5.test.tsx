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
import { prepareDismissed } from "../services/dismissedReminders";
import { homeScreen } from "./homeScreen";
import "@/src/shared/services/homeTexts";

jest.mock("@/src/shared/customer/greeting");
jest.mock("@/src/shared/analytics/actions/withGaClickBanner");

const observed = new Set<Element>();
let tell: (entries: ResizeObserverEntry[]) => void;

/** Sets the height that the browser measures for every view. */
function layOut(height: number): void {
  Object.defineProperty(HTMLElement.prototype, "offsetHeight", { configurable: true, value: height });
  if (observed.size > 0) tell([...observed].map((target) => ({ target }) as ResizeObserverEntry));
}

beforeAll(() => {
  Element.prototype.scrollTo = () => undefined;
  window.ResizeObserver = class {
    constructor(callback: ResizeObserverCallback) {
      tell = (entries) => callback(entries, this);
    }
    observe(target: Element) {
      observed.add(target);
      tell([{ target } as ResizeObserverEntry]);
    }
    unobserve(target: Element) {
      observed.delete(target);
    }
    disconnect() {}
  };
});

const flags = { isExpired: false, isDeleted: false, isReminderExpired: false, messageType: "reminder" };
const message = (id: string) => ({ ...flags, id, msgDate: "2026-05-01", messageShortDes: `The ${id} one` });
/** Simulates a response of the inbox. */
const bring = (...ids: string[]) =>
  act(async () => {
    store.dispatch(fetchAllInboxMessagesSuccess({ messages: ids.map(message) as InboxMessage[] }));
  });
/** The sheet's position is measured in several steps, which take time. */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const shown = () => screen.queryAllByText(/^The .* one$/).map((text) => text.textContent);
const articles = ["One", "Two", "Three"].map((title) => ({ uid: title, articleTitle: title }));

beforeEach(async () => {
  layOut(700);
  prepare();
  reducerRegistry.register("sfmc-push", "config", () => ({ sfmc: {} }));
  registerPersistedReducer();
  reducerRegistry.register("vimo-jov-blog", "jovBlog", () => ({ fetchJovBlog: { data: articles } }));
  reducerRegistry.replaceReducers();
  await prepareDismissed();
  await bring("old");
});

afterEach(() => jest.useRealTimers());

test("a new home screen asks for its data before it announces itself, and then only comes and goes", async () => {
  const inTurn = [
    fetchJovBlogRequest().type,
    fetchReadStateRequest().type,
    fetchTncDisclaimerState().type,
    fetchMuleRedDotStateRequest().type,
    types.HOME_PAGE_LOADED,
    types.VIMO_HOME_REVAMP_APPEARED,
  ];
  const comings = [types.VIMO_HOME_REVAMP_APPEARED, types.VIMO_HOME_REVAMP_DISAPPEARED];
  const known = () => jest.mocked(store.dispatch).mock.calls.map(([{ type }]) => type);
  await show(homeScreen, sampleScreen("sample", "list"));
  expect(
    known()
      .filter((type) => inTurn.includes(type))
      .slice(0, 6),
  ).toEqual(inTurn);

  await play(() => navigate(frontScreenId(), { screenId: "sample/list" }));
  await play(() => popToRoot(frontScreenId()));
  const since = sent.map(({ type }) => type).filter((type) => [...inTurn, ...comings].includes(type));
  expect(since).toEqual([types.VIMO_HOME_REVAMP_DISAPPEARED, types.VIMO_HOME_REVAMP_APPEARED]);
});

test("while the rows turn, the top of the screen isn't drawn again", async () => {
  jest.useFakeTimers({ advanceTimers: true });
  await show(homeScreen);
  await pass(100);
  jest.mocked(getGreetingMessage).mockClear();
  await pass(8000);
  expect(jest.mocked(withGaClickBanner).mock.lastCall).toEqual([expect.objectContaining({ title: "Two" })]);
  expect(getGreetingMessage).not.toHaveBeenCalled();
});

test("the sheet stays as it is while another screen covers it", async () => {
  await show(homeScreen);
  await play(() => layOut(700));
  jest.mocked(withGaClickBanner).mockClear();
  await play(() => layOut(0));
  await play(() => layOut(700));
  expect(screen.getByText("Three")).toBeTruthy();
  expect(withGaClickBanner).not.toHaveBeenCalled();
});

test("the saved to-do list is there at once, and a newer one only at the next visit", async () => {
  await show(homeScreen, sampleScreen("sample", "list"));
  expect(shown()).toEqual(["The old one"]);
  await bring("new", "old");
  expect(shown()).toEqual(["The old one"]);
  await play(() => navigate(frontScreenId(), { screenId: "sample/list" }));
  await play(() => popToRoot(frontScreenId()));
  expect(shown()).toEqual(["The new one", "The old one"]);
});

test("what the customer has done on another page goes from the list when he comes back, and nothing else changes", async () => {
  await bring("paid", "open");
  await show(homeScreen, sampleScreen("sample", "list"));
  render(<TapBlocker />);
  const isCovered = () => screen.queryByTestId("tapBlocker") !== null;
  await bring("open");
  expect([shown(), countSent(fetchAllInboxMessages().type)]).toEqual([["The paid one", "The open one"], 0]);

  await bring("paid", "open");
  await play(() => navigate(frontScreenId(), { screenId: "sample/list" }));
  await play(() => popToRoot(frontScreenId()));
  await waitFor(() => expect(countSent(fetchAllInboxMessages().type)).toBe(1));
  await waitFor(() => expect(isCovered()).toBe(false));
  await bring("new", "open");
  expect([shown(), isCovered()]).toEqual([["The open one"], true]);
});

test.each<[what: string, language: string | undefined, expected: string[]]>([
  ["in another language doesn't show the list of the last one", "zh", []],
  ["that is only built anew has its list at once", undefined, ["The old one"]],
])("a home screen %s", async (_what, language, expected) => {
  await act(async () => void store.dispatch(changeLocale(language)));
  await show(homeScreen);
  expect(shown()).toEqual(expected);
});

test("what the phone was asked while the features loaded is there with the first picture", async () => {
  const silence = jest.spyOn(plainStore, "get").mockReturnValue(new Promise(() => undefined));
  await show(homeScreen);
  silence.mockRestore();
  expect(shown()).toEqual(["The old one"]);
});

describe("a phone that knows no list", () => {
  /** Returns true if the articles show. They wait until the to-do list above them has its place. */
  const hasPlaces = () => screen.queryByText("Three") !== null;

  beforeEach(async () => {
    await act(async () => void store.dispatch({ type: types.SIGN_OUT }));
    jest.useFakeTimers({ advanceTimers: true });
    await show(homeScreen);
    expect(hasPlaces()).toBe(false);
  });

  test("waits for the inbox", async () => {
    await bring("new");
    await pass(100);
    expect([shown(), hasPlaces()]).toEqual([["The new one"], true]);
  });

  test("waits for two seconds, and a later list for the next visit", async () => {
    await pass(2000);
    await pass(100);
    expect(hasPlaces()).toBe(true);
    await bring("new");
    expect(shown()).toEqual([]);
  });
});

test("a closed reminder joins those that were closed before, and makes way for the next", async () => {
  const key = "dismissed-reminder-message-list";
  await plainStore.set(key, JSON.stringify(["old"]));
  await prepareDismissed();
  await bring("old", "newest", "newer", "new");
  await show(homeScreen);
  expect(shown()).toEqual(["The newest one", "The newer one"]);
  await play(() => fireEvent.click(screen.getByTestId(/dismiss-newest/)));
  expect(shown()).toEqual(["The newer one", "The new one"]);
  expect(await plainStore.get(key)).toBe('["old","newest"]');
});
