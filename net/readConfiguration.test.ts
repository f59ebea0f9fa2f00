import { readConfiguration, readCustomer, readFeatureList } from "./readConfiguration";

test("a configuration has no gaps among its entries", () => {
  const swiper = [null, { id: "offers", groups: ["root", null], label: null }];
  expect(readConfiguration({ moduleConfig: { modules: { "vimo-login": { swiper } } } })).toEqual({
    moduleConfig: { modules: { "vimo-login": { swiper: [{ id: "offers", groups: ["root"], label: null }] } } },
  });
});

test.each([null, "text", {}, { moduleConfig: { modules: [] } }, { moduleConfig: { modules: {} } }])(
  "%j is no configuration",
  (body) => expect(() => readConfiguration(body)).toThrow("names no features"),
);

const claims = { id: "claimsubmit", label: { en: "Make a Claim" }, deepLink: "a://claims" };
const tabs = (screens: unknown) => ({ ui: { bottomTab: { screens }, swiper: [1] } });

test.each<[what: string, settings: unknown, known: object | null | undefined, told: string[]]>([
  ["one screen without a list", tabs("home"), tabs(["home"]), []],
  ["screens of another kind", tabs({ home: true }), tabs(undefined), ["screens"]],
  ["tabs of another kind", { ui: { bottomTab: "home" } }, { ui: { bottomTab: undefined } }, ["bottomTab"]],
  ["text for its settings", "on", undefined, ["a"]],
  ["nothing", null, undefined, []],
  [
    "an odd service among the others",
    { features: [null, "mypolicy", claims, { id: 7, label: { en: {} }, groupIds: true }], apiUrl: null },
    { features: [claims, { id: "7", label: {} }], apiUrl: null },
    ["groupIds"],
  ],
  ["services without a list", { features: { claims }, other: 1 }, { features: undefined, other: 1 }, ["features"]],
  ["no services yet", { features: null, other: null }, { features: undefined, other: null }, []],
  ["pages without a list", { ui: { featureList: "claims" } }, { ui: { featureList: undefined } }, ["featureList"]],
])("a feature with %s costs no other, and the console says what can't be read", (_what, a, known, told) => {
  const warn = jest.spyOn(console, "warn").mockImplementation();
  const entryPoint = { module: "b", screen: "home" };
  const read = readConfiguration({ moduleConfig: { version: 3, entryPoint, modules: { a, b: tabs(["home"]) } } });
  const modules = { a: known, b: tabs(["home"]) };
  expect(read).toStrictEqual({ moduleConfig: { version: "3", entryPoint, modules } });
  expect(warn.mock.calls).toEqual(told.map((name) => [expect.stringContaining(`"${name}"`)]));
  warn.mockRestore();
});

test.each([
  ["nothing", null, undefined],
  ["a text for a list", { features: "mypolicy", lobs: null }, { features: ["mypolicy"] }],
  [
    "gaps",
    { features: [null, "a", {}], policies: [null, { policyNumber: 7 }] },
    { features: ["a"], policies: [{ policyNumber: "7" }] },
  ],
  [
    "a name per language",
    { profile: [{ englishName: { en: "Chan" } }], other: 1 },
    { profile: [{ englishName: "Chan" }], other: 1 },
  ],
  ["other kinds", { profile: "Chan", policies: {} }, {}],
])("a customer's record with %s can be drawn", (_what, record, expected) => {
  expect(readCustomer(record)).toEqual(expected);
});

test("a feature for no line of policies hides none of its pages", () => {
  expect(readFeatureList([{ feature: "claimsubmit", lobs: null }, null, { feature: "mycards", lobs: "DOD" }])).toEqual([
    { feature: "claimsubmit", lobs: [] },
    { feature: "mycards", lobs: ["DOD"] },
  ]);
});
