// Parts of overlay ids, for who registers an overlay and who shows it.

/** Behind the system module's name and "/". */
export const systemMessage = "system-message";
/** Behind the name of the module that registers the overlay. */
export const tncExt = "-tncModal";
export const telListExt = "-telListModal";
