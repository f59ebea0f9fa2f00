// Reads the saved claims, which may come from another release of the app. Drops those that this release can't show.
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import {
  documentCategories,
  type PhotoPlace,
  type UnsentClaim,
  type UnsentClaims,
} from "@/src/shared/policies/group/claimTypes";

export const noUnsentClaims: UnsentClaims = { claims: [] };

const isText = (value: unknown): value is string => typeof value === "string";

const isDocument = (value: unknown): boolean => isPlainObject(value) && isText(value.uri) && isText(value.fileName);

const areFiles = (value: unknown): boolean =>
  isPlainObject(value) &&
  Object.values(value).every((list) => list === undefined || (Array.isArray(list) && list.every(isDocument)));

const isAnswer = (value: unknown): boolean => ["string", "boolean", "undefined"].includes(typeof value);

const isForm = (value: unknown): boolean =>
  isPlainObject(value) &&
  Object.entries(value).every(([name, entry]) => (name === "files" && areFiles(entry)) || isAnswer(entry));

function isClaim(value: unknown): value is UnsentClaim {
  if (!isPlainObject(value) || !isPlainObject(value.policy)) return false;
  const { id, customer, policy, form, lastSent } = value;
  const isSendable = lastSent === undefined || (isPlainObject(lastSent) && isText(lastSent.messageId));
  return [id, customer, policy.id].every(isText) && isForm(form) && isSendable;
}

const isPlace = (value: unknown): value is PhotoPlace =>
  isPlainObject(value) && isText(value.claimId) && documentCategories.some((category) => category === value.category);

/** Returns the saved claims that this release can show. Returns `saved` itself if that's all of them. */
export function readUnsentClaims(saved: unknown): UnsentClaims {
  if (!isPlainObject(saved) || !Array.isArray(saved.claims)) return noUnsentClaims;
  const { claims, photoPlace } = saved;
  const hasPlace = photoPlace === undefined || isPlace(photoPlace);
  if (claims.every(isClaim) && hasPlace) return saved as unknown as UnsentClaims;
  return { claims: claims.filter(isClaim), ...(isPlace(photoPlace) && { photoPlace }) };
}
