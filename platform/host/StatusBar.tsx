/** Phones draw their own status bar. */
export const StatusBar = (_: { isDark?: boolean }) => null;
