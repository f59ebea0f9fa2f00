import { lazyComponent } from "@/src/utils/lazyComponent";
import { ProfileAuthScreen } from "./ProfileAuthScreen";

/**
 * Asks the signed-in customer once more who he is, and then opens the link that it was given. Each feature binds it
 * under a name of its own. It's evaluated when it first opens.
 */
export const profileAuthScreen = lazyComponent(() => ProfileAuthScreen, "ProfileAuthScreen");
