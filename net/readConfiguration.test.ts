import { readConfiguration, readCustomer, readFeatureList } from "./readConfiguration";

test("a configuration has no gaps among its entries", () => {
  const features = [null, { id: "mypolicy", groups: ["root", null], label: null }];
  expect(readConfiguration({ moduleConfig: { modules: { "vimo-insurance": { features } } } })).toEqual({
    moduleConfig: { modules: { "vimo-insurance": { features: [{ id: "mypolicy", groups: ["root"], label: null }] } } },
  });
});

test.each([null, "text", {}, { moduleConfig: { modules: [] } }, { moduleConfig: { modules: {} } }])(
  "%j is no configuration",
  (body) => expect(() => readConfiguration(body)).toThrow("names no features"),
);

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
