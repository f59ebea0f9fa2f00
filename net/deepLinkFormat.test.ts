import { deepLinkParse } from "@/framework/deepLinkParse";
import type { RootState } from "@/framework/state";
import { deepLinkFormat, simpleDeeplinkToVimoDeeplink } from "./deepLinkFormat";

const scheme = "vivuzizersit";

test.each([
  ["", ""],
  [undefined, ""],
  ["vimo-eb?a=${language}", "vimo-eb?a=${language}"],
  [{}, `${scheme}://`],
  [JSON.parse('{ "host": "vimo-eb", "pathname": null, "query": null }'), `${scheme}://vimo-eb`],
  [JSON.parse('{ "host": {}, "pathname": ["claim"] }'), `${scheme}://`],
  [{ host: "vimo-eb", pathname: "claim?#", query: {} }, `${scheme}://vimo-eb/claim%3F%23`],
  [
    {
      host: "vimo-eb",
      pathname: "/claim",
      query: { policyNumber: "P 1", isModal: true, count: 0, none: undefined, nil: null, empty: "" },
    },
    `${scheme}://vimo-eb/claim?policyNumber=P%201&isModal=true&count=0&empty=`,
  ],
  [{ host: "a", query: { list: ["a", "b"] } }, `${scheme}://a?list=a%3Bb`],
  [
    { host: "a", query: { injectCss: "x", "injectCss:json": { a: [1] } } },
    `${scheme}://a?injectCss=%7B%22a%22%3A%5B1%5D%7D`,
  ],
  [{ host: "a", query: { "token:getToken": "x", ":b": 1 } }, `${scheme}://a?token=&%3Ab=1`],
  [{ host: "a", query: { t: "${language}${deviceId}${id}${other}${nil}" } }, `${scheme}://a?t=zh42%24%7Bother%7D`],
])("%j becomes '%s'", (link, text) => {
  expect(deepLinkFormat(link, "zh", { id: 42, nil: undefined })).toBe(text);
});

test.each([
  [{ en: "Hi", zh: "你好" }, "zh", "你好"],
  [{ en: "Hi ${name}" }, "zh", "Hi Ann"],
  [{ en: "Hi" }, "constructor", "Hi"],
  [{ zh: "你好" }, "en", ""],
])("texts by language: %j in %s", (label, language, expected) => {
  const text = deepLinkFormat({ host: "a", query: { label } }, language, { name: "Ann" });
  expect(deepLinkParse(text).query).toEqual({ label: expected });
});

test("the device's id comes from the state, and the redirect target is added at the end", () => {
  const state = { persistedReducer: { deviceInfo: { uuid: "u1" } } } as RootState;
  const link = { host: "a", query: { id: "${deviceId}" } };
  expect(deepLinkFormat(link, "en", {}, state, "x/y")).toBe(`${scheme}://a?id=u1&redirectTarget=x%2Fy`);
});

test.each([
  [
    "vimo-eb/claim?a=1&a=2&url=https%3A%2F%2Fx.hk%2F%3Fl%3D${language}",
    "vimo-eb/claim?a=1%3B2&url=https%3A%2F%2Fx.hk%2F%3Fl%3Den",
  ],
  ["any://vimo-eb/claim", "vimo-eb/claim"],
  ["vimo-webview?injectCss:json=x", "vimo-webview?injectCss%3Ajson=x"],
])("%s gets the app's scheme", (link, text) => {
  expect(simpleDeeplinkToVimoDeeplink(link)).toBe(`${scheme}://${text}`);
});
