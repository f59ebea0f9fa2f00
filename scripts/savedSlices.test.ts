// Checks that the next customer finds no data of the one before.
import { CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL, SIGN_OUT } from "@/framework/actionTypes";
import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { persistedReducerName } from "@/framework/store/savedState";
import { moduleList } from "@/src/modules/moduleList";
import { UserSession } from "@/src/shared/customer/UserSession";

/** Saved reducers that keep some data after a sign-out. They delete only the customer's part of it, by themselves. */
const OUTLIVE = [
  "aktivoPhone",
  "deviceInfo",
  "main-log-log",
  "main-logger-appinsight-log",
  "vimo-login",
  "vimo-profile",
];

/** Like `OUTLIVE`, for state that isn't saved. */
const OUTLIVE_IN_MEMORY = ["vimo-webview/webview", "qualtrics-analytics/qualtrics-analytics"];

test("all saved reducers delete the customer's data at a sign-out, apart from those listed here", () => {
  resetForTests();
  for (const { registerPersistedReducer } of moduleList.values()) registerPersistedReducer?.();
  const slices = [...(reducerRegistry.getReducers().modules.get(persistedReducerName) ?? [])];
  const remembering = [SIGN_OUT, CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL].flatMap((type) =>
    slices
      .filter(([, reducer]) => JSON.stringify(reducer({ name: "Chan Tai Man" }, { type })).includes("Chan Tai Man"))
      .map(([key]) => key),
  );
  expect(remembering.filter((key) => !OUTLIVE.includes(key))).toEqual([]);
  expect(slices.length).toBeGreaterThan(OUTLIVE.length);
});

test("reducers that aren't saved delete the customer's data, too, apart from the features' settings", () => {
  resetForTests();
  for (const [name, feature] of moduleList) feature.load().init?.({ [name]: { config: {} } });
  // Some reducers take their initial state from the session.
  UserSession.setUserSession({ consumerLogin: { profile: [{ englishName: "Chan Tai Man" }] } });
  const slices = [...reducerRegistry.getReducers().modules].flatMap(([name, reducers]) =>
    [...reducers].map(([key, reducer]) => [`${name}/${key}`, reducer] as const),
  );
  const remembering = slices.filter(([key, reducer]) => {
    if (key.endsWith("/config")) return false;
    const state = { ...reducer(undefined, { type: "" }), name: "Chan Tai Man" };
    return JSON.stringify(reducer(state, { type: SIGN_OUT })).includes("Chan Tai Man");
  });
  expect(remembering.map(([key]) => key)).toEqual(OUTLIVE_IN_MEMORY);
});
