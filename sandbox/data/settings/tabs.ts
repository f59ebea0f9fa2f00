/** Returns the settings that turn these screens of the feature into tabs. */
export const tabs = (...screens: string[]) => ({ ui: { bottomTab: { screens } } });
