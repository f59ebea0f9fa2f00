/** Phones draw their own. */
export const StatusBar = (_: { isDark?: boolean }) => null;
