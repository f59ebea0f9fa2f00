/** A stronger shadow than that of `VimoShadow`. */
export const strongShadow = { boxShadow: "0 2px 4px rgba(0, 0, 0, 0.25)" };
