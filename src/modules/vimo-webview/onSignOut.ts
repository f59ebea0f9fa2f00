import * as plainStore from "@/platform/storage/plainStore";
import { clearWebData } from "@/platform/webView/webViews";
import { isOfLoginName } from "@/src/shared/identity/loginName";
import { isAppKey } from "@/src/shared/webPages/bridge/appKeys";

/** What pages have kept through the app. */
async function forgetPageValues(): Promise<void> {
  const keys = (await plainStore.keys()).filter((key) => !isAppKey(key) && !isOfLoginName(key));
  await Promise.all(keys.map(plainStore.remove));
}

/** Whatever pages know of the customer goes, in their own stores and in the app's. */
export async function cleanUpWebViews(): Promise<void> {
  await Promise.all([clearWebData(), forgetPageValues()]);
}
