/*
 * Runs the tab's screen against the simulated server and checks what the customer sees and what is
 * reported to analytics. Other tests skip the screen and send actions to the real store, then read
 * the result through selectors or the action registry. The set-up before each test has to finish
 * first, because it connects the server and registers the feature's reducers and actions.
 */
import { cleanup, fireEvent, screen, waitFor } from "@testing-library/react";
import { SIGN_OUT } from "@/framework/actionTypes";
import { actionRegistry, reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { connectSandbox, simulateFault } from "@/scripts/connectSandbox";
import { isVisible, prepare, send, show } from "@/src/modules/main/testPhone";
import { firebaseAnalyticsEvent } from "@/src/shared/analytics/actions/analyticsEvents";
import { setTabState } from "@/src/shared/offers/actions/myPrivilegesActions";
import { getTabState } from "@/src/shared/offers/selectors";
import { appendServerConfig, init } from "./index";
import { myPrivilegesScreen } from "./screens/myPrivilegesScreen";

beforeEach(async () => {
  prepare();
  await connectSandbox();
  init();
  // Comes after `init` so that the store includes the reducers registered there.
  reducerRegistry.replaceReducers();
});
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

/**
 * A list that isn't selected may still be in the document, so finding its text isn't enough.
 * Returns false if there is no match.
 */
const isShown = (text: string) => screen.queryAllByText(text).some(isVisible);

/** Returns the titles of all banners that were reported as displayed. */
const reported = () =>
  jest.mocked(store.dispatch).mock.calls.flatMap(([action]) => {
    // `flatMap` drops the empty lists, so other actions leave no gaps in the result.
    if (!firebaseAnalyticsEvent.match(action)) return [];
    const { params } = action.payload;
    return params?.banner_action === "display" ? [params.banner_title] : [];
  });

test("each list is reported when it's shown, without its placeholders", async () => {
  await show(myPrivilegesScreen);
  await waitFor(() => expect(isShown("Harbour Run")).toBe(true));
  await waitFor(() => expect(reported()).toContain("events - Retire when you want to"));
  expect(reported()[0]).toBe("events - Harbour Run");
  // Fails for a title with nothing after the dash, and for any report from the offers, which
  // aren't on display yet.
  expect(reported().filter((title) => !/^events - \w/.test(String(title)))).toEqual([]);

  fireEvent.click(screen.getByText("Exclusive Offers"));
  const offers = () => reported().filter((title) => String(title).startsWith("offers"));
  // Only the first two reports are compared, so the order matters here but the number of further
  // offers doesn't.
  await waitFor(() => expect(offers().slice(0, 2)).toEqual(["offers - Travel insurance", "offers - Home & helper"]));
  expect([isShown("Harbour Run"), isShown("Travel insurance")]).toEqual([false, true]);
});

test.each([
  ["events", "events"],
  ["offers", "offers"],
  ["privileges", "offers"],
])("selecting the %s shows the %s until the customer signs out", async (wanted, shown) => {
  // Any name other than "events" selects the offers, as the row with "privileges" shows.
  await send(setTabState({ tabState: wanted }));
  expect(getTabState(store.getState())).toBe(shown);
  // The feature's own reducer has no case for this action, so the return to the first tab comes
  // from outside it.
  await send({ type: SIGN_OUT });
  expect(getTabState(store.getState())).toBe("events");
});

test("the settings define how often the tab and its offer count as new", async () => {
  // Looks up the functions by name on each call. An unregistered name would give undefined and
  // fail the comparison.
  const counts = () =>
    (["getMyPrivilegesRedDotMaxCount", "getMyPrivilegesOverlayRedDotMaxCount"] as const).map((name) =>
      actionRegistry.getActionByName(name)?.(store.getState()),
    );
  expect(counts()).toEqual([1, 1]);
  await send(appendServerConfig({ ui: { bottomTab: { redDotMaxCount: 2 } }, overlay: { redDotMaxCount: 3 } }));
  expect(counts()).toEqual([2, 3]);
});

test("one invalid offer doesn't hide the others", async () => {
  const rich = [{ type: "paragraph", text: "no plain text" }];
  // Every field has a shape that a plain reader of strings and addresses doesn't expect. This
  // entry comes first in the results, so the valid one appears only if processing continues after
  // it.
  const broken = { title: rich, content: rich, key_focus: rich, display_date: {}, thumbnail: [{ image: { src: {} } }] };
  const results = [
    { id: "1", data: broken },
    { id: "2", data: { title: "Harbour Run" } },
  ];
  // Must precede `show`, so that the screen's search already gets this reply.
  await simulateFault({ route: "/content/api/v2/documents/search", body: { results } });
  await show(myPrivilegesScreen);
  await waitFor(() => expect(isShown("Harbour Run")).toBe(true));
});
