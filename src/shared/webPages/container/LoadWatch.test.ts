import type { NavigationType } from "@/platform/webView/WebView";
import { LoadWatch } from "./LoadWatch";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function watch() {
  const state = { loading: false, loadEndOnce: false, canGoBack: false };
  const onEnd = jest.fn();
  const { events } = new LoadWatch({
    getState: () => state,
    setState(patch, done) {
      Object.assign(state, patch);
      done?.();
    },
    onEnd,
  });
  const event = { url: "https://www.jov.example/", canGoBack: false };
  return {
    begin: (navigationType?: NavigationType) => events.onLoadStart({ ...event, navigationType }),
    arrive: events.onArrive,
    report: () => events.onLoadEnd(event),
    /** Lets this time pass. Returns whether the page is loading, and how often `onEnd` has run. */
    after(ms: number) {
      jest.advanceTimersByTime(ms);
      return [state.loading, onEnd.mock.calls.length];
    },
  };
}

/** Starts with a page that has finished loading. */
function opened() {
  const page = watch();
  page.begin();
  page.arrive();
  page.report();
  expect(page.after(500)).toEqual([false, 1]);
  return page;
}

test("a page that leads on keeps its cover for the next one, which gets the app's scripts", () => {
  const page = watch();
  page.begin();
  page.arrive();
  page.report();
  expect(page.after(200)).toEqual([true, 0]);
  page.begin();
  expect(page.after(3000)).toEqual([true, 0]);
  page.arrive();
  page.report();
  expect(page.after(500)).toEqual([false, 1]);
});

test("what brings no page uncovers the one before, which has had its end", () => {
  const page = opened();
  page.begin();
  expect([page.after(9999), page.after(1)]).toEqual([
    [true, 1],
    [false, 1],
  ]);
});

test("nobody can press the button of a form whose answer is late", () => {
  const page = opened();
  page.begin("formsubmit");
  expect(page.after(59_000)).toEqual([true, 1]);
  page.arrive();
  page.report();
  expect(page.after(500)).toEqual([false, 2]);
});

test("a page that leads to a file before its end still gets that", () => {
  const page = watch();
  page.begin();
  page.arrive();
  page.report();
  page.begin();
  expect(page.after(10_000)).toEqual([false, 1]);
});

test("a page that comes late is covered until its end, and the first one as long as it takes", () => {
  const page = opened();
  page.begin();
  page.after(15_000);
  page.arrive();
  expect(page.after(1000)).toEqual([true, 1]);
  page.report();
  expect(page.after(500)).toEqual([false, 2]);

  const first = watch();
  first.begin();
  expect(first.after(59_000)).toEqual([true, 0]);
});
