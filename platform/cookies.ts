// What web pages have remembered about the customer.
import CookieManager from "@preeternal/react-native-cookie-manager";
import { quiet } from "./quiet";

/** On iOS both the web views' own store and the one that requests share. */
export const clearCookies = (): Promise<void> => quiet(CookieManager.clearAllStores().then(() => undefined));
