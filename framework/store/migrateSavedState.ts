// What an earlier release has saved may have another shape than this one expects, and the customer's way in reads it.
import { mapValues } from "es-toolkit/object/mapValues";
import { toMerged } from "es-toolkit/object/toMerged";
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";

/** Whether a value can stand where this one stood at first. Nothing says nothing of what was to come. */
function fits(saved: unknown, first: unknown): boolean {
  if (first === null || first === undefined) return true;
  if (Array.isArray(first)) return Array.isArray(saved);
  if (!isPlainObject(first)) return saved === null || typeof saved === typeof first;
  return isPlainObject(saved) && Object.entries(saved).every(([key, value]) => fits(value, first[key]));
}

/** The saved branches. One of another shape counts as missing, and fields that are new since begin as they do at first. */
export function migrateSavedState(saved: unknown, first: object = {}): object {
  if (!isPlainObject(saved)) return first;
  return mapValues({ ...first, ...saved }, (branch, name) => {
    const begin = (first as Record<PropertyKey, unknown>)[name];
    if (!fits(branch, begin)) return begin;
    return isPlainObject(begin) && isPlainObject(branch) ? toMerged(begin, branch) : branch;
  });
}
