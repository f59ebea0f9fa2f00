// Finds the line of business for a profile tag of the content service.

const startsWith =
  (...starts: string[]) =>
  (tag: string): boolean =>
    starts.some((start) => tag.toUpperCase().startsWith(start));

const getIsEBProfile = startsWith("EB");
const getIsLifeProfile = startsWith("LIFE");
const getIsCwpProfile = startsWith("CWP");
/** General insurance. */
const getIsPncProfile = startsWith("GHK", "PNC");

/** Returns "EB", "LIFE", "CWP" or "GI", and any other tag unchanged. */
export function getProfileLob(tag?: string | null): string {
  if (!tag) return "";
  if (getIsEBProfile(tag)) return "EB";
  if (getIsLifeProfile(tag)) return "LIFE";
  if (getIsCwpProfile(tag)) return "CWP";
  return getIsPncProfile(tag) ? "GI" : tag;
}
