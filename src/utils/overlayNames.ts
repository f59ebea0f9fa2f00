// Parts of overlay ids, for the features that register overlays and those that show them.

/** The end of the overlay's id, after "system/". */
export const systemMessage = "system-message";
/** The ends of overlay ids, after the name of the feature that registers the overlay. */
export const tncExt = "-tncModal";
export const telListExt = "-telListModal";
