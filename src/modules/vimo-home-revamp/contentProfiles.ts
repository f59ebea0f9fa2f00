/** The content profile of customers who have none. */
export const CWP_PROFILES: readonly string[] = ["CWP"];
