import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { profileAuthScreen } from "@/src/shared/identity/lazyProfileAuthScreen";
import { definition } from "../definition";

/** Asks for the PIN again before a link opens. */
export const passcodeScreen = bindScreenInfo(definition.moduleName, "passcodeScreen", undefined, {
  hideBottomTabs: true,
})(profileAuthScreen, null);
