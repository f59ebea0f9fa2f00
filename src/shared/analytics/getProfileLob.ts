// Lines of business, which content names by its profile tags.

const startsWith =
  (...starts: string[]) =>
  (tag: string): boolean =>
    starts.some((start) => tag.toUpperCase().startsWith(start));

const getIsEBProfile = startsWith("EB");
const getIsLifeProfile = startsWith("LIFE");
const getIsCwpProfile = startsWith("CWP");
/** General insurance. */
const getIsPncProfile = startsWith("GHK", "PNC");

/** "EB", "LIFE", "CWP" or "GI". Another tag comes back as it is. */
export function getProfileLob(tag?: string | null): string {
  if (!tag) return "";
  if (getIsEBProfile(tag)) return "EB";
  if (getIsLifeProfile(tag)) return "LIFE";
  if (getIsCwpProfile(tag)) return "CWP";
  return getIsPncProfile(tag) ? "GI" : tag;
}
