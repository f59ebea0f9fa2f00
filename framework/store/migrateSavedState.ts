// Adapts the saved state of an earlier release to today's types. Otherwise, a field of the wrong type could break every
// start.
import { mapValues } from "es-toolkit/object/mapValues";
import { toMerged } from "es-toolkit/object/toMerged";
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";

/**
 * Returns true if a saved value has the type of the initial one. Null also fits a text, a number or a boolean. If
 * there's no initial value, every type fits.
 */
function fits(saved: unknown, first: unknown): boolean {
  if (first === null || first === undefined) return true;
  if (Array.isArray(first)) return Array.isArray(saved);
  if (!isPlainObject(first)) return saved === null || typeof saved === typeof first;
  return isPlainObject(saved) && Object.entries(saved).every(([key, value]) => fits(value, first[key]));
}

/** Returns the saved branches in today's shape. Branches that don't fit, and new fields, get their initial values. */
export function migrateSavedState(saved: unknown, first: object = {}): object {
  if (!isPlainObject(saved)) return first;
  return mapValues({ ...first, ...saved }, (branch, name) => {
    const begin = (first as Record<PropertyKey, unknown>)[name];
    if (!fits(branch, begin)) return begin;
    return isPlainObject(begin) && isPlainObject(branch) ? toMerged(begin, branch) : branch;
  });
}
