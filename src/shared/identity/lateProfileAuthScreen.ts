import { lateComponent } from "@/src/utils/lateComponent";

/**
 * Asks the signed-in customer once more who he is, and then opens the link that it was given. Each feature binds it
 * under a name of its own. It's evaluated when it first opens.
 */
export const ProfileAuthScreen = lateComponent(
  () => (require("./ProfileAuthScreen") as typeof import("./ProfileAuthScreen")).ProfileAuthScreen,
  "ProfileAuthScreen",
);
