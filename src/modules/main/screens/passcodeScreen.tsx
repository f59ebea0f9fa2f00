import type { ComponentProps } from "react";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { definition } from "../definition";

const load = () =>
  require("@/src/modules/vimo-login/screens/profileAuthScreen") as typeof import("@/src/modules/vimo-login/screens/profileAuthScreen");

/** The app starts without it: it's evaluated when it first opens. */
function PasscodeScreen(props: ComponentProps<ReturnType<typeof load>["ProfileAuthScreen"]>) {
  const { ProfileAuthScreen } = load();
  return <ProfileAuthScreen {...props} />;
}

const bound = bindScreenInfo(definition.moduleName, "passcodeScreen", undefined, { hideBottomTabs: true });

/** Asks the customer once more who he is, before a link opens. */
export const passcodeScreen = bound(PasscodeScreen);
