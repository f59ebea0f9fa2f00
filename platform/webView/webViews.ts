// What the system keeps for all web views together. Its native part is the app's own, in `modules/web-views`.
import { requireNativeModule } from "expo";
import { markHandled } from "../markHandled";

interface NativeWebViews {
  /** On Android only: Expo knows that of iPhones. */
  getUserAgent(): Promise<string>;
  clearCookies(): Promise<void>;
  clearData(): Promise<void>;
  /** On iPhones only: Android's web view saves files itself. */
  download(url: string, file: string, userAgent: string): Promise<number>;
}

const native = requireNativeModule<NativeWebViews>("WebViews");

export const getUserAgent = (): Promise<string> => markHandled(native.getUserAgent());
/** Pages no longer know whom they have signed in. The app's own requests lose their cookies, too. */
export const clearCookies = (): Promise<void> => markHandled(native.clearCookies());
/** All that pages have kept goes, the cookies with it. */
export const clearWebData = (): Promise<void> => markHandled(native.clearData());
/** Into the file, with the cookies that pages have there. Gives the status, and from 400 on there is no file. */
export const downloadAsPage = (url: string, file: string, userAgent: string): Promise<number> =>
  markHandled(native.download(url, file, userAgent));
