/** The place of the app's secrets. Items that were stored under other options aren't found. */
export const secureStoreOptions = {
  sharedPreferencesName: "vxGajtcfBhhvu",
  keychainService: "xnAlddacuy",
};
