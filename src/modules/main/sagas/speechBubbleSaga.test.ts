import { HOME_PAGE_LOADED } from "@/framework/actionTypes";
import { reducerRegistry, sagaRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import * as bubble from "@/framework/system/speechBubbleActions";
import { fetchPostLoginConfigSuccess } from "@/framework/system/stateActions";
import { newLoginSessionStart } from "@/framework/system/systemActions";
import { systemReducer } from "@/framework/system/systemReducer";
import * as system from "@/framework/system/systemSelectors";
import type { ClosedSpeechBubbleState } from "@/framework/system/types";
import { type Service, settle, simulateServices } from "@/scripts/simulateServices";
import {
  fetchMuleCustStateRequest,
  UPDATE_MULE_CUST_STATE_REQUEST,
} from "@/src/shared/customer/actions/muleCustStateActions";
import { speechBubbleSaga } from "./speechBubbleSaga";

const KEY = "closedSpeechBubbleV2";
const item = { pageID: "home", startDate: "1", content: "Hello" };
const content = {
  retrieveSpeechBubbleResponse: {
    speechBubbleBanners: { speechBubbleBanner: [{ profile: "EB", items: [item] }] },
  },
};
const entry = (sbId: string, closeMode: string) => ({ sbId, closeMode, platform: "APP", closeTime: 1 });

const service = jest.fn<ReturnType<Service>, Parameters<Service>>();
const answer = (status: number, body: unknown) => service.mockImplementation(() => Response.json(body, { status }));

let dispatch: jest.SpyInstance;
const sent = () => dispatch.mock.calls.map(([action]) => action);
const written = () => sent().filter(({ type }) => type === UPDATE_MULE_CUST_STATE_REQUEST);

/** Simulates that the home screen loads and the customer-state store responds. */
async function loadHome(closed?: ClosedSpeechBubbleState) {
  store.dispatch({ type: HOME_PAGE_LOADED });
  store.dispatch(
    closed
      ? bubble.fetchClosedSpeechBubbleCustStateSuccess(closed)
      : bubble.fetchClosedSpeechBubbleCustStateFailure(undefined),
  );
  await settle();
}

beforeEach(() => {
  resetForTests();
  reducerRegistry.register("system", "system", systemReducer);
  reducerRegistry.replaceReducers();
  simulateServices(service);
  answer(200, content);
  dispatch = jest.spyOn(store, "dispatch");
  sagaRegistry.register("system", "sbState", speechBubbleSaga);
  store.dispatch(fetchPostLoginConfigSuccess({ avators: { speechBubbleUrl: "https://a.hk/bubbles?a=1" } }));
});
afterEach(() => jest.restoreAllMocks());

test("the home screen fetches the bubbles in the customer's language", async () => {
  await loadHome({});
  expect(service.mock.lastCall?.[0]).toBe("https://a.hk/bubbles?a=1&language=EN&device=APP");
  expect(system.getSpeechBubbleList(store.getState())).toEqual([{ ...item, lobProfile: "EB" }]);
  expect(system.getFetchedClosedSpeechBubbleCustState(store.getState())).toBe(true);
});

test.each<[string, () => void]>([
  ["an error status", () => answer(500, content)],
  ["a response of another shape", () => answer(200, {})],
  ["no response", () => service.mockRejectedValue(new Error("offline"))],
  ["no address", () => store.dispatch(fetchPostLoginConfigSuccess({ avators: {} }))],
])("with %s there are no bubbles, and the next load brings them back", async (_name, spoil) => {
  await loadHome({});
  spoil();
  await loadHome({});
  expect(system.getSpeechBubbleList(store.getState())).toEqual([]);

  answer(200, content);
  store.dispatch(fetchPostLoginConfigSuccess({ avators: { speechBubbleUrl: "https://a.hk/bubbles?a=1" } }));
  await loadHome({});
  expect(system.getSpeechBubbleList(store.getState())).toHaveLength(1);
});

test("bubbles that were closed for one session are removed from the list at the next sign-in, in the app and in the store", async () => {
  const closed = { closedSpeechBubble: [entry("a", "1"), entry("b", "2")] };
  await loadHome(closed);
  expect(sent()).toContainEqual(
    fetchMuleCustStateRequest(
      KEY,
      bubble.FETCH_CLOSED_SPEECH_BUBBLE_CUST_STATE_SUCCESS,
      bubble.FETCH_CLOSED_SPEECH_BUBBLE_CUST_STATE_FAILURE,
      true,
    ),
  );
  expect(system.getClosedSpeechBubble(store.getState())).toHaveLength(2);

  store.dispatch(newLoginSessionStart());
  await loadHome(closed);
  const kept = { closedSpeechBubble: [entry("a", "1")] };
  expect(system.getClosedSpeechBubbleCustState(store.getState())).toEqual(kept);
  const payload = {
    custKey: KEY,
    originalValue: JSON.stringify(closed),
    newValue: JSON.stringify(kept),
    withoutEncodeURI: true,
  };
  expect(written().at(-1)).toMatchObject({ refreshAction: "", payload });
});

test.each([
  ["couldn't be read", undefined],
  ["isn't an array", { closedSpeechBubble: {} as never }],
  ["is in an invalid record", [] as never],
])("if the list of closed bubbles %s, nothing is written and no bubble is shown", async (_name, closed) => {
  await loadHome(closed);
  expect(system.getFetchedClosedSpeechBubbleCustState(store.getState())).toBe(false);
  expect(system.getClosedSpeechBubbleCustState(store.getState())).toEqual({});
  expect(written()).toEqual([]);
});

test("a closed bubble is saved only once, and only for the modes that last", async () => {
  await loadHome({});
  const count = written().length;
  store.dispatch(bubble.recordCloseSpeechBubble("home-1", "forever", item));
  expect(written()).toHaveLength(count);

  store.dispatch(bubble.recordCloseSpeechBubble("home-1", "3", item));
  store.dispatch(bubble.recordCloseSpeechBubble("home-1", "3", item));
  const [closed, ...others] = system.getClosedSpeechBubble(store.getState());
  expect(others).toEqual([]);
  expect(closed).toEqual({
    sbId: "home-1",
    closeMode: "3",
    closeTime: expect.any(Number),
    platform: "APP",
    sbDetails: item,
  });
  const { originalValue, newValue } = written()[count].payload;
  expect([JSON.parse(originalValue), JSON.parse(newValue)]).toEqual([
    { closedSpeechBubble: [] },
    { closedSpeechBubble: [closed] },
  ]);
});
