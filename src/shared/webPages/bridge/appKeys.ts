// Keys that web pages can't use. Trusted pages may store values in the same plain store as the app. So add every key
// that the app writes there, or those pages can read and change its value. Exception: the keys that the sign-in page
// and the app share to remember the customer's name.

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
