import { REGISTER_NOTIFICATION_SUCCESS, SIGN_OUT, USER_CHANGE_LOCALE } from "@/framework/actionTypes";
import { languageReducer } from "./languageReducer";

const initial = languageReducer(undefined, { type: "" });

test.each([
  ["zh", "zh"],
  [{ lang: "zh", isPrelogin: true }, "zh"],
  [undefined, "en"],
  ["", "en"],
  [{ isPrelogin: true }, "en"],
  [{ lang: ["zh"] }, "en"],
  ["pt", "en"],
])("after a change to %j, the language is %s", (payload, language) => {
  expect(languageReducer(initial, { type: USER_CHANGE_LOCALE, payload }).language).toBe(language);
});

test("a sign-out keeps the language, but not the push id", () => {
  const used = [
    { type: USER_CHANGE_LOCALE, payload: "zh" },
    { type: REGISTER_NOTIFICATION_SUCCESS, payload: "push-1" },
    { type: REGISTER_NOTIFICATION_SUCCESS, payload: "" },
  ].reduce(languageReducer, initial);
  expect(used).toMatchObject({ language: "zh", deviceId: "push-1" });
  expect(languageReducer(used, { type: SIGN_OUT })).toEqual({ ...initial, language: "zh" });
});
