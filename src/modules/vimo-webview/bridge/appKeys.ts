// Pages may keep values in the device's plain store, where the app keeps its own. Every key that the app writes there
// belongs into this list, or any page can read and change what lies behind it.

const APP_KEYS = [
  "pre-login",
  "post-login",
  "system-status",
  "prismic-api-client",
  "cache-images",
  "dismissed-reminder-message-list",
];
const APP_KEY = /^phone\/|(SupportInfo|EnqueueToken)$/;

/** The sign-in page and the app remember the customer's name here together. */
const SIGN_IN_KEYS = ["REMEMBER_ME_IS_CHECKED", "REMEMBER_ME_PERSIST_LOGIN_ID"];

export const mayUseKey = (key: string, isTrusted: boolean): boolean =>
  !APP_KEYS.includes(key) && !APP_KEY.test(key) && (isTrusted || !SIGN_IN_KEYS.includes(key));
