// Parts of overlay ids, for the features that register overlays and those that show them.

/** Follows "system/". */
export const systemMessage = "system-message";
/** Follows the name of the feature that registers the overlay. */
export const tncExt = "-tncModal";
export const telListExt = "-telListModal";
