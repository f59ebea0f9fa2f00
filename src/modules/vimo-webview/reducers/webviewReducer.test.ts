import { SIGN_OUT } from "@/framework/actionTypes";
import * as actions from "@/src/shared/webPages/actions/navAction";
import { webviewReducer } from "./webviewReducer";

const initial = webviewReducer(undefined, { type: "" });

test("pages can store values under any id, and delete them", () => {
  const ids = ["a", "__proto__", "constructor"];
  const kept = ids.reduce((state, id) => webviewReducer(state, actions.cacheValue({ id, value: id })), initial);
  expect(Object.entries(kept.cacheValues)).toEqual(ids.map((id) => [id, id]));
  const empty = ids.reduce((state, id) => webviewReducer(state, actions.clearCacheValue({ id })), kept);
  expect(Object.keys(empty.cacheValues)).toEqual([]);
});

test("a sign-out deletes the values and messages of pages", () => {
  const changes = [
    actions.cacheValue({ id: "claim", value: "A123" }),
    actions.sendPostMessageToWebView({ type: "PAID" }),
  ];
  expect([...changes, { type: SIGN_OUT }].reduce(webviewReducer, initial)).toEqual(initial);
});

test.each([
  actions.cacheValue({ id: "a", value: "" }),
  actions.cacheValue({ id: "", value: "a" }),
  actions.clearCacheValue({ id: "a" }),
])("%j changes nothing", (action) => {
  expect(webviewReducer(initial, action)).toBe(initial);
});
