import { readConfiguration, readCustomer, readFeatureList } from "./readConfiguration";

test("null entries are removed from a configuration's lists", () => {
  const swiper = [null, { id: "offers", groups: ["root", null], label: null }];
  expect(readConfiguration({ moduleConfig: { modules: { "vimo-login": { swiper } } } })).toEqual({
    moduleConfig: { modules: { "vimo-login": { swiper: [{ id: "offers", groups: ["root"], label: null }] } } },
  });
});

test.each([null, "text", {}, { moduleConfig: { modules: [] } }, { moduleConfig: { modules: {} } }])(
  "%j isn't a configuration",
  (body) => expect(() => readConfiguration(body)).toThrow("names no features"),
);

const claims = { id: "claimsubmit", label: { en: "Make a Claim" }, deepLink: "a://claims" };
const tabs = (screens: unknown) => ({ ui: { bottomTab: { screens }, swiper: [1] } });

test.each<[what: string, settings: unknown, known: object | null | undefined, warnings: string[]]>([
  ["one screen without a list", tabs("home"), tabs(["home"]), []],
  ["screens of the wrong type", tabs({ home: true }), tabs(undefined), ["screens"]],
  ["tabs of the wrong type", { ui: { bottomTab: "home" } }, { ui: { bottomTab: undefined } }, ["bottomTab"]],
  ["a text instead of settings", "on", undefined, ["a"]],
  ["no settings", null, undefined, []],
  [
    "a broken service among others",
    { features: [null, "mypolicy", claims, { id: 7, label: { en: {} }, groupIds: true }], apiUrl: null },
    { features: [claims, { id: "7", label: {} }], apiUrl: null },
    ["groupIds"],
  ],
  ["services without a list", { features: { claims }, other: 1 }, { features: undefined, other: 1 }, ["features"]],
  ["no services yet", { features: null, other: null }, { features: undefined, other: null }, []],
  ["pages without a list", { ui: { featureList: "claims" } }, { ui: { featureList: undefined } }, ["featureList"]],
])("a feature with %s doesn't affect others, and the console names what can't be read", (_what, a, known, warnings) => {
  const warn = jest.spyOn(console, "warn").mockImplementation();
  const entryPoint = { module: "b", screen: "home" };
  const read = readConfiguration({ moduleConfig: { version: 3, entryPoint, modules: { a, b: tabs(["home"]) } } });
  const modules = { a: known, b: tabs(["home"]) };
  expect(read).toStrictEqual({ moduleConfig: { version: "3", entryPoint, modules } });
  expect(warn.mock.calls).toEqual(warnings.map((name) => [expect.stringContaining(`"${name}"`)]));
  warn.mockRestore();
});

test.each([
  ["no data", null, undefined],
  ["a text instead of a list", { features: "mypolicy", lobs: null }, { features: ["mypolicy"] }],
  [
    "null entries",
    { features: [null, "a", {}], policies: [null, { policyNumber: 7 }] },
    { features: ["a"], policies: [{ policyNumber: "7" }] },
  ],
  [
    "a name by language",
    { profile: [{ englishName: { en: "Chan" } }], other: 1 },
    { profile: [{ englishName: "Chan" }], other: 1 },
  ],
  ["fields of the wrong type", { profile: "Chan", policies: {} }, {}],
])("a customer's record with %s is usable", (_what, record, expected) => {
  expect(readCustomer(record)).toEqual(expected);
});

test("a feature without lines of policies gets an empty list", () => {
  expect(readFeatureList([{ feature: "claimsubmit", lobs: null }, null, { feature: "mycards", lobs: "DOD" }])).toEqual([
    { feature: "claimsubmit", lobs: [] },
    { feature: "mycards", lobs: ["DOD"] },
  ]);
});
