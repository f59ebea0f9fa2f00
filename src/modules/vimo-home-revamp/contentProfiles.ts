/** The content profile for customers who have none of their own. */
export const CWP_PROFILES: readonly string[] = ["CWP"];
