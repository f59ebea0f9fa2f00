import { act, fireEvent, screen } from "@testing-library/react";
import * as types from "@/framework/actionTypes";
import { navigate, popToRoot } from "@/framework/navigation/navigationService";
import { reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { getComponentId } from "@/framework/system/navigationSelectors";
import * as plainStore from "@/platform/plainStore";
import { withGaClickBanner } from "@/src/modules/google-analytics/actions/withGaClickBanner";
import { play, prepare, sent, show } from "@/src/modules/main/testPhone";
import { screen as sampleScreen } from "@/src/modules/main/testScreens";
import { fetchJovBlogRequest } from "@/src/modules/vimo-jov-blog/actions/JovBlogActions";
import { getGreetingMessage } from "@/src/utils/greeting";
import { fetchReadStateRequest } from "../actions/featuresActions";
import { fetchMuleRedDotStateRequest } from "../actions/muleCustStateActions";
import { fetchTncDisclaimerState } from "../actions/tncDisclaimerStateActions";
import { homeScreen } from "./homeScreen";
import "../homeTexts";

jest.mock("@/src/utils/greeting");
jest.mock("@/src/modules/google-analytics/actions/withGaClickBanner");

const observed = new Set<Element>();
let tell: (entries: ResizeObserverEntry[]) => void;

/** What the browser measures of every view. */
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
const messages = ["old", "new"].map((id) => ({
  ...flags,
  id,
  msgDate: "2026-05-01",
  messageShortDes: `The ${id} one`,
}));
const articles = ["One", "Two", "Three"].map((title) => ({ uid: title, articleTitle: title }));

beforeEach(() => {
  layOut(700);
  prepare();
  reducerRegistry.register("sfmc-push", "sfmc", () => ({ inbox: { messages } }));
  reducerRegistry.register("vimo-jov-blog", "jovBlog", () => ({ fetchJovBlog: { data: articles } }));
  reducerRegistry.replaceReducers();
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

  await play(() => navigate(getComponentId(store.getState()), { screenId: "sample/list" }));
  await play(() => popToRoot(getComponentId(store.getState())));
  const since = sent.map(({ type }) => type).filter((type) => [...inTurn, ...comings].includes(type));
  expect(since).toEqual([types.VIMO_HOME_REVAMP_DISAPPEARED, types.VIMO_HOME_REVAMP_APPEARED]);
});

test("while the rows turn, the top of the screen isn't drawn again", async () => {
  jest.useFakeTimers({ advanceTimers: true });
  await show(homeScreen);
  jest.mocked(getGreetingMessage).mockClear();
  act(() => jest.advanceTimersByTime(8100));
  expect(jest.mocked(withGaClickBanner).mock.lastCall).toEqual([expect.objectContaining({ title: "Two" })]);
  expect(getGreetingMessage).not.toHaveBeenCalled();
});

test("the sheet stays as it is while another screen covers it", async () => {
  await show(homeScreen);
  jest.mocked(withGaClickBanner).mockClear();
  await play(() => layOut(0));
  await play(() => layOut(700));
  expect(screen.getByText("Three")).toBeTruthy();
  expect(withGaClickBanner).not.toHaveBeenCalled();
});

test("a closed reminder joins those that were closed before, however early it's closed", async () => {
  const key = "dismissed-reminder-message-list";
  await plainStore.set(key, JSON.stringify(["old"]));
  let answer = (_list: string) => {};
  jest.spyOn(plainStore, "get").mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  await show(homeScreen);
  fireEvent.click(screen.getByTestId(/dismiss-new/));
  await play(() => answer('["old"]'));
  expect(screen.queryByText(/The .* one/)).toBeNull();
  jest.restoreAllMocks();
  expect(await plainStore.get(key)).toBe('["old","new"]');
});
