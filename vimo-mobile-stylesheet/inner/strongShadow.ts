/** A stronger shadow, for cards that lie over others. */
export const strongShadow = { boxShadow: "0 2px 4px rgba(0, 0, 0, 0.25)" };
