// Trusted pages may keep values in the device's plain store, where the app keeps its own. Every key that the app writes
// there belongs into this list, or those pages can read and change what lies behind it. The exception: the keys by
// which the sign-in page and the app remember the customer's name together.

const APP_KEYS = [
  "pre-login",
  "post-login",
  "system-status",
  "prismic-api-client",
  "cache-images",
  "dismissed-reminder-message-list",
  "webinarList",
];
const APP_KEY = /^phone\/|(SupportInfo|EnqueueToken)$/;

export const isAppKey = (key: string): boolean => APP_KEYS.includes(key) || APP_KEY.test(key);
