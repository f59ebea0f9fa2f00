/** The feature's screens that are tabs. */
export const tabs = (...screens: string[]) => ({ ui: { bottomTab: { screens } } });
