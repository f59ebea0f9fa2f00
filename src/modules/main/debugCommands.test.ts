import { reducerRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { fetchAccessTokenSuccess } from "@/net/auth/tokenActions";
import { calls } from "@/platform/simulator";
import { registerPersistedReducer } from "@/src/modules/vimo-login/persistedReducer";
import { registerDebugCommands } from "./debugCommands";

beforeEach(() => {
  resetForTests();
  registerDebugCommands();
});
afterEach(() => jest.restoreAllMocks());

const run = (name: string, ...args: unknown[]) => globalThis.commands?.[name]?.(...(args as never[]));

test("the sign-in can be inspected, without its secrets", () => {
  registerPersistedReducer();
  reducerRegistry.replaceReducers();
  const fetchTime = "2024-01-01T00:00:00+08:00";
  const lifetimes = { expiresIn: 900, refreshTokenExpiresIn: 1000 };
  store.dispatch(fetchAccessTokenSuccess({ token: "SECRET", refreshToken: "SECRET", ...lifetimes, fetchTime }));
  const warn = jest.spyOn(console, "warn").mockImplementation(() => undefined);
  for (const key of ["token", "additionalAccessTokens.0.token"]) run("Mobile Get persistedReducer auth", key);
  const [[stored], [missing]] = warn.mock.calls as [[string], [string]];
  expect(stored).toContain(fetchTime);
  expect(stored).not.toContain("SECRET");
  expect(missing).toBe("persistedReducer auth additionalAccessTokens.0.token:\nNo state found");
});

test.each([
  [["USER_CHANGE_LOCALE", "zh"], "zh"],
  [["USER_CHANGE_LOCALE", '{"lang": "en", "isPrelogin": true}'], { lang: "en", isPrelogin: true }],
  [["USER_CHANGE_LOCALE", ""], undefined],
])("an action is dispatched from the arguments %j", (args, payload) => {
  const dispatch = jest.spyOn(store, "dispatch");
  run("Dispatch action", ...args);
  expect(dispatch).toHaveBeenCalledWith({ type: "USER_CHANGE_LOCALE", payload });
});

test.each([
  [
    "Vimo Webview",
    ["https://a.b/?c=d"],
    ["vivuzizersit://vimo-webview?url=https%3A%2F%2Fa.b%2F%3Fc%3Dd&isModal=false"],
  ],
  [
    "Mobile Json Deeplink",
    ['{"host": "a", "query": {"label": {"en": "E", "zh": "Z"}}}', "zh"],
    ["vivuzizersit://a?label=Z"],
  ],
  ["EB Banner deeplink", [""], []],
])("%s with %j opens %j", (name, args, urls) => {
  run(name, ...args);
  expect(calls("links").map((call) => call.args[0])).toEqual(urls);
});
