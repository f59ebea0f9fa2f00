/*
 * Checks how the reducer cleans the list of services and adds one server configuration to another.
 */
import type { InsuranceConfig } from "@/src/shared/policies/types";
import { appendServerConfig, configReducer } from "./definition";

const claims = { id: "claimsubmit", label: { en: "Make a Claim" }, deepLink: "a://claims" };

// Entries that aren't objects are dropped, a numeric `id` becomes text, and a label loses
// translations that aren't text. Anything but an array gives an empty list.
test.each<[what: string, features: unknown, known: object[]]>([
  ["a list", [claims], [claims]],
  [
    "an odd record among them",
    [null, "mypolicy", claims, { id: 7, label: { en: {} } }],
    [claims, { id: "7", label: {} }],
  ],
  ["no list", { claimsubmit: claims }, []],
])("services that come as %s", (_what, features, known) => {
  const config = { apiUrl: "https://a.hk", features } as InsuranceConfig;
  // The second configuration has no `features`, so the cleaned list must survive it.
  const state = configReducer({}, appendServerConfig(config));
  // Settings add up.
  expect(configReducer(state, appendServerConfig({ numberOfIcons: 4 }))).toEqual({
    apiUrl: "https://a.hk",
    numberOfIcons: 4,
    features: known,
  });
});
