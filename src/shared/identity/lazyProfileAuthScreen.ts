import { lazyComponent } from "@/src/utils/lazyComponent";
import { ProfileAuthScreen } from "./ProfileAuthScreen";

/**
 * The screen that asks the signed-in customer for their PIN, and then opens a link. Each feature binds it under its own
 * screen name. Its code loads when it first opens.
 */
export const profileAuthScreen = lazyComponent(() => ProfileAuthScreen, "ProfileAuthScreen");
