import type { RootState } from "@/framework/state";
import { allOptions, commonOptions, fillPageAddress, webViewProps } from "./webViewProps";

const read = (query: Parameters<typeof webViewProps>[0]) => webViewProps(query, allOptions);

test.each<[query: Parameters<typeof read>[0], props: object]>([
  [{}, { isModal: false, skipToken: false, headers: {}, injectCss: {}, externalLinks: [""], blockLinks: [""] }],
  [{ injectCss: "" }, { injectCss: {} }],
  [
    { isModal: "true", isHideTopbar: "TRUE", isScrollUp: "1" },
    { isModal: true, isHideTopbar: false, isScrollUp: false },
  ],
  [{ skipToken: "false" }, { skipToken: true }],
  [{ "headers.X-Id": "1", headersX: "2" }, { headers: { "X-Id": "1" } }],
  [{ externalLinks: "https://a.hk;https://b.hk;" }, { externalLinks: ["https://a.hk", "https://b.hk", ""] }],
  [
    { method: ["POST", "GET"], url: ["https://a.hk", "https://b.hk"] },
    { httpMethod: "POST", webViewUrl: "https://a.hk" },
  ],
])("%j", (query, props) => {
  expect(read(query)).toMatchObject(props);
});

test("styles that are no JSON fail, and options that a feature doesn't take aren't read", () => {
  const query = { injectCss: "{", blockLinks: "x", label: "Claims" };
  expect(() => read(query)).toThrow();
  expect(webViewProps(query, ["label"])).toEqual({ label: "Claims" });
  expect(webViewProps({ blockLinks: "x" }, commonOptions)).not.toHaveProperty("blockLinks");
});

/** The customer "A&B". */
const token = `.${btoa('{"sub":"A&B"}')}.`;
const filled = "https://a.hk/app?id=A%26B&again=A%26B&other=${other}";
const empty = "https://a.hk/app?id=&again=&other=${other}";

test.each([
  ["an open app", true, token, filled],
  ["a locked app", false, token, empty],
  ["nobody signed in", true, "no token", empty],
])("with %s the address tells only what it may", (_when, unlocked, stored, address) => {
  const state = { system: { lock: { unlocked } }, persistedReducer: { auth: { token: stored } } } as RootState;
  const template = "https://a.hk/${env}?id=${jovId}&again=${jovId}&other=${other}";
  expect(fillPageAddress(template, state)).toBe(address);
});
