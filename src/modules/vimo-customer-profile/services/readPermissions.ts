import { replyPart } from "@/net/readFields";
import type { Permissions, ProfileFeatureEntry } from "@/src/shared/customer/profileTypes";
import { sortByRank } from "../entries";

type Fields = Readonly<Record<string, unknown>>;

const fields = (value: unknown): Fields => Object(value);

const granted = (entries: readonly ProfileFeatureEntry[], features: ReadonlySet<unknown>): readonly string[] =>
  sortByRank(entries.filter(({ id }) => features.has(id))).map(({ id }) => id);

/**
 * Returns the ids of the configured entries that the service's response allows, sorted by rank. Throws if the response
 * isn't an object.
 */
export function readPermissions(
  body: unknown,
  profileFeatures: readonly ProfileFeatureEntry[],
  settingFeatures: readonly ProfileFeatureEntry[],
): Permissions & { data: object } {
  if (typeof body !== "object" || body === null) throw new Error("The response contains no permissions");
  const reply = fields(replyPart(body, "retrieveCustomerProfilePermissionResponse"));
  const list: readonly unknown[] = Array.isArray(reply.features) ? reply.features : [];
  const features = new Set(list.map((entry) => fields(entry).feature));
  return {
    data: body,
    lastUpdateDate: typeof reply.lastUpdateDate === "string" ? reply.lastUpdateDate : "",
    profileFeaturesIds: granted(profileFeatures, features),
    profileSettingsIds: granted(settingFeatures, features),
  };
}
