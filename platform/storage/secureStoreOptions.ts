/** Where the app's secrets lie. An item that was stored under other options isn't found. */
export const secureStoreOptions = {
  sharedPreferencesName: "vxGajtcfBhhvu",
  keychainService: "xnAlddacuy",
};
