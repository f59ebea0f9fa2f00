import { readPermissions } from "./readPermissions";

const cards = [
  { id: "news", rank: "10" },
  { id: "password", rank: "9" },
  { id: "account", rank: "soon" },
  { id: "contact", rank: 2 },
];
const buttons = [
  { id: "support", rank: 1 },
  { id: "news", rank: 1 },
  { id: "support", rank: 0 },
];

const reply = (features?: unknown, lastUpdateDate?: unknown) => ({
  retrieveCustomerProfilePermissionResponse: { features, lastUpdateDate },
});
const grant = (...ids: string[]) => ids.map((feature) => ({ feature }));

test.each<[string, unknown, shown: string[], settings: string[], date: string]>([
  [
    "ranks count as numbers, and what has none comes last",
    reply(grant("account", "news", "contact", "password")),
    ["contact", "password", "news", "account"],
    ["news"],
    "",
  ],
  [
    "an entry that is listed twice stays so, and unknown features don't count",
    reply(grant("support", "pets"), "2026-11-02 10:20:30"),
    [],
    ["support", "support"],
    "2026-11-02 10:20:30",
  ],
  ["a reply without features allows nothing", {}, [], [], ""],
  ["nor does one with broken features", reply([null, "news", { feature: 7 }], 20261102), [], [], ""],
  ["nor one without a list", reply("news"), [], [], ""],
])("%s", (_rule, body, profileFeaturesIds, profileSettingsIds, lastUpdateDate) => {
  const permissions = { data: body, profileFeaturesIds, profileSettingsIds, lastUpdateDate };
  expect(readPermissions(body, cards, buttons)).toEqual(permissions);
});

test.each([null, "news", 7])("%j is no reply", (body) => {
  expect(() => readPermissions(body, cards, buttons)).toThrow();
});
