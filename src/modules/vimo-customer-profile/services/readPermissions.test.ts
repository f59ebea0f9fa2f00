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
    "entries are sorted by rank as a number, and those without one come last",
    reply(grant("account", "news", "contact", "password")),
    ["contact", "password", "news", "account"],
    ["news"],
    "",
  ],
  [
    "entries that are configured twice stay, and unknown features are ignored",
    reply(grant("support", "pets"), "2026-11-02 10:20:30"),
    [],
    ["support", "support"],
    "2026-11-02 10:20:30",
  ],
  ["a response without features allows nothing", {}, [], [], ""],
  ["a response with invalid features allows nothing", reply([null, "news", { feature: 7 }], 20261102), [], [], ""],
  ["a response without a list allows nothing", reply("news"), [], [], ""],
])("%s", (_rule, body, profileFeaturesIds, profileSettingsIds, lastUpdateDate) => {
  const permissions = { data: body, profileFeaturesIds, profileSettingsIds, lastUpdateDate };
  expect(readPermissions(body, cards, buttons)).toEqual(permissions);
});

test.each([null, "news", 7])("%j isn't a valid response", (body) => {
  expect(() => readPermissions(body, cards, buttons)).toThrow();
});
