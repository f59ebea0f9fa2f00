import { simulate } from "@/platform/simulator";
import { loadEndScripts } from "./pageScripts";

const device = { os: "ios", model: "iPhone15,2" };
const plain = { corpWebCookieName: "" };
const page = { url: window.location.href, isTrusted: true };
const posted = jest.fn();

function run(options: Partial<Parameters<typeof loadEndScripts>[1]>, at = page): void {
  for (const text of loadEndScripts(at, { ...plain, ...options }, device)) {
    document.head.append(Object.assign(document.createElement("script"), { text }));
  }
}

beforeEach(() => {
  jest.clearAllMocks();
  document.head.innerHTML = "";
  simulate({ buildSettings: { CORPORATE_WEB_DOMAIN: "jov.hk" } });
  Object.assign(window, { ReactNativeWebView: { postMessage: posted }, scrollTo: jest.fn() });
});

test("styles go by the device, and can't end the script", () => {
  const rule = (value: string) => ({ "h1, .a": { color: value } });
  run({
    injectCss: {
      "*": rule("red"),
      "os:ios": rule("blue"),
      "os:android": rule("green"),
      "model:^iPhone15": rule('"</style>\u2028"'),
      "model:(": rule("pink"),
      "constructor:.": rule("grey"),
    },
  });
  const rules = document.querySelector("style")?.textContent;
  expect(rules).toBe('h1, .a{color:red;}h1, .a{color:blue;}h1, .a{color:"</style>\u2028";}');
});

test("the page keeps cookies by the app's functions", () => {
  run({});
  const { setCookie, getCookie, deleteCookie } = window as unknown as Record<string, (...args: unknown[]) => string>;
  setCookie?.("user", "大文; a=b");
  expect(getCookie?.("user")).toBe("大文; a=b");
  deleteCookie?.("user");
  expect(getCookie?.("user")).toBe("");
});

test.each([
  ["a trusted page", page, "JOV1"],
  ["a foreign page", { ...page, isTrusted: false }, ""],
  ["a page that took its place", { url: "https://jov.hk/", isTrusted: true }, ""],
])("%s learns the customer's id: %s", (_name, at, jovId) => {
  // The cookie is `secure`, but the test's browser has no HTTPS.
  const cookies: string[] = [];
  const spy = jest.spyOn(document, "cookie", "set").mockImplementation((text) => cookies.push(text));
  run({ corpWebCookieName: "uid", jovId: "JOV1" }, at);
  expect(cookies.map((text) => text.split(/[=;]/)[1]).join()).toBe(jovId);
  if (jovId) expect(cookies[0]).toMatch(/; secure; path=\/; sameSite=Lax$/);
  spy.mockRestore();
});

test("a second end of the load doubles no report", () => {
  run({});
  run({});
  posted.mockClear();
  window.dispatchEvent(new Event("hashchange"));
  document.dispatchEvent(new Event("fullscreenchange"));
  const actions = posted.mock.calls.map(([text]) => JSON.parse(text).action);
  expect(actions).toEqual(["@VIMO_JS/POP_STATE", "@VIMO_JS/EXIT_FULL_SCREEN"]);
});
