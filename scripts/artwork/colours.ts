// The colours of the app's artwork.
export const ACCENT = "#494df4";
export const ACCENT_SHADE = "#3a3ddb";
export const ACCENT_SOFT = "#c8caf9";
export const TINT = "#ededfe";
export const NAVY = "#00008f";
export const GREEN = "#a5d8bf";
export const GREEN_SHADE = "#8cc9ab";
export const LEAF = "#5bae8c";
export const LEAF_LIGHT = "#7cc4a3";
export const CORAL = "#f07662";
export const CORAL_SHADE = "#dd6550";
export const WHITE = "#ffffff";
