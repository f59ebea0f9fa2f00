import * as plainStore from "@/platform/storage/plainStore";
import { clearWebData } from "@/platform/webView/allWebViews";
import { isLoginNameKey } from "@/src/shared/identity/loginName";
import { isAppKey } from "@/src/shared/webPages/bridge/appKeys";

/** Deletes the values that pages have stored through the app. Keeps the login name, if the customer chose that. */
async function deletePageValues(): Promise<void> {
  const keys = (await plainStore.keys()).filter((key) => !isAppKey(key) && !isLoginNameKey(key));
  await Promise.all(keys.map(plainStore.remove));
}

/** Deletes what web pages have stored in the web views and in the app, apart from the remembered login name. */
export async function cleanUpWebViews(): Promise<void> {
  await Promise.all([clearWebData(), deletePageValues()]);
}
