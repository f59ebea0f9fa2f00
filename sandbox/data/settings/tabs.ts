/** Makes these screens of the feature tabs. */
export const tabs = (...screens: string[]) => ({ ui: { bottomTab: { screens } } });
