import { createAction, createReducer } from "@reduxjs/toolkit";
import { calls, emit, simulate } from "@/platform/simulator";
import * as secureStore from "@/platform/storage/secureStore";
import { reducerRegistry } from "../registries";
import { resetForTests } from "../resetForTests";
import { persistedReducerName } from "./savedState";
import { persistor, persistStore, store } from "./storeIndex";

const setNote = createAction<string>("test/SET_NOTE");
const note = (initial: string) =>
  createReducer({ text: initial }, (builder) =>
    builder.addCase(setNote, (state, { payload }) => {
      state.text = payload;
    }),
  );

// biome-ignore lint/suspicious/noExplicitAny: branches of the tests' own
const state = () => store.getState() as any;
const savedNote = () => state().persistedReducer?.note?.text;

function launch() {
  resetForTests();
  reducerRegistry.register(persistedReducerName, "note", note("first"));
  reducerRegistry.register("memo", "draft", note("draft"));
  reducerRegistry.replaceReducers();
  return persistStore();
}

const writes = () => calls("secureStore").filter(({ name, args }) => name === "set" && args[0] !== "persist-key");

beforeEach(resetForTests);

test("branches match the registered reducers, and a replaced reducer keeps its state", () => {
  expect(state()).toEqual({ default: {} });
  reducerRegistry.register("memo", "draft", note("one"));
  expect(state()).toEqual({ default: {} });

  reducerRegistry.replaceReducers();
  expect(state()).toEqual({ memo: { draft: { text: "one" } } });

  store.dispatch(setNote("two"));
  reducerRegistry.register("memo", "draft", note("three"));
  reducerRegistry.register("memo", "other", note("new"));
  reducerRegistry.replaceReducers();
  expect(state().memo).toEqual({ draft: { text: "two" }, other: { text: "new" } });
});

test("the saved branch survives a launch, encrypted on the device, and the rest is reset", async () => {
  await launch();
  expect(savedNote()).toBe("first");
  store.dispatch(setNote("customer 4711"));
  await persistor()?.flush();

  const records = await Promise.all((await secureStore.keys()).map(secureStore.get));
  expect(records).toHaveLength(2);
  expect(records.join()).not.toMatch(/4711|customer|note/);

  await launch();
  expect(savedNote()).toBe("customer 4711");
  store.dispatch({ type: "anything" });
  expect(state().memo.draft.text).toBe("draft");
});

test("saving continues when features load, and an unchanged branch isn't written again", async () => {
  await launch();
  reducerRegistry.register("late", "config", note(""));
  reducerRegistry.replaceReducers();
  store.dispatch(setNote("after loading"));
  await persistor()?.flush();
  const written = writes().length;

  store.dispatch(setNote("changed"));
  store.dispatch(setNote("after loading"));
  await persistor()?.flush();
  expect(writes()).toHaveLength(written);

  await launch();
  expect(savedNote()).toBe("after loading");
});

test.each([
  ["of another installation", "00".repeat(32)],
  ["that is damaged", "not a key"],
  ["that is too short", "abcd"],
])("the app starts with a key %s, and the next change replaces the saved record", async (_what, key) => {
  await launch();
  store.dispatch(setNote("lost"));
  await persistor()?.flush();
  await secureStore.set("persist-key", key);

  await launch();
  expect(savedNote()).toBe("first");
  store.dispatch(setNote("new"));
  await persistor()?.flush();
  await launch();
  expect(savedNote()).toBe("new");
});

test.each([
  ["a text", "note", { text: "first", size: 1 }],
  ["a field of another type", { text: 7, size: 2 }, { text: "first", size: 1 }],
  ["a missing field", { text: "kept" }, { text: "kept", size: 1 }],
])("a saved branch with %s is repaired", async (_what, saved, found) => {
  const begin = (text: unknown) => {
    resetForTests();
    reducerRegistry.register(persistedReducerName, "note", (state = text) => state);
    reducerRegistry.register(persistedReducerName, "other", note(""));
    reducerRegistry.replaceReducers();
    return persistStore();
  };
  await begin(saved);
  store.dispatch(setNote("other"));
  await persistor()?.flush();
  await begin({ text: "first", size: 1 });
  expect(state().persistedReducer).toEqual({ note: found, other: { text: "other" } });
});

test("a read that fails once doesn't delete the customer's data", async () => {
  await launch();
  store.dispatch(setNote("kept"));
  await persistor()?.flush();

  simulate({ fail: { secureStore: "locked" } });
  await launch();
  expect(savedNote()).toBe("kept");
});

test("a key that can't be read at first doesn't delete the customer's data, either", async () => {
  await launch();
  store.dispatch(setNote("kept"));
  await persistor()?.flush();
  const { get } = secureStore;
  let isLocked = true;
  const read = jest.spyOn(secureStore, "get").mockImplementation(async (key) => {
    if (key !== "persist-key" || !isLocked) return get(key);
    isLocked = false;
    throw new Error("locked");
  });
  await launch();
  read.mockRestore();
  expect([savedNote(), isLocked]).toEqual(["kept", false]);
});

test("a change is saved at once when the customer leaves the app", async () => {
  await launch();
  store.dispatch(setNote("last"));
  emit({ type: "appState", state: "background" });
  await new Promise((resolve) => setTimeout(resolve, 50));
  await launch();
  expect(savedNote()).toBe("last");
});

test("a second launch in one process waits for the same read", async () => {
  expect(persistor()).toBeUndefined();
  const first = launch();
  expect(persistStore()).toBe(first);
  await first;
  await persistStore();
});
