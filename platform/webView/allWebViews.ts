// Functions for all web views together: the user agent, cookies and stored data. The native code is in
// `modules/web-views`.
import { requireNativeModule } from "expo";
import { markHandled } from "../markHandled";

interface NativeWebViews {
  /** Android only. On iOS, Expo knows the user agent. */
  getUserAgent(): Promise<string>;
  clearCookies(): Promise<void>;
  clearData(): Promise<void>;
  /** iOS only. Android's web view saves files itself. */
  download(url: string, file: string, userAgent: string): Promise<number>;
}

const native = requireNativeModule<NativeWebViews>("WebViews");

export const getUserAgent = (): Promise<string> => markHandled(native.getUserAgent());
/** Signs the customer out of all websites. The app's own requests lose their cookies, too. */
export const clearCookies = (): Promise<void> => markHandled(native.clearCookies());
/** Deletes everything that pages have stored, including their cookies. */
export const clearWebData = (): Promise<void> => markHandled(native.clearData());
/**
 * Downloads into `file`, with the cookies of web pages. Resolves with the HTTP status. From 400 on, there is no file.
 */
export const downloadAsPage = (url: string, file: string, userAgent: string): Promise<number> =>
  markHandled(native.download(url, file, userAgent));
