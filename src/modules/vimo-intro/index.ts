import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { homePagePopUpRegistry, reducerRegistry, screenRegistry } from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { lateComponent } from "@/src/utils/lateComponent";
import { configReducer, definition } from "./definition";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const INTRO_SCREEN_NAME = "carousel";
const introScreen = bindScreenInfo(moduleName, INTRO_SCREEN_NAME)(
  lateComponent(() => (require("./screens/IntroScreen") as typeof import("./screens/IntroScreen")).IntroScreen),
  null,
);

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  screenRegistry.register(withTimeout(introScreen));
  homePagePopUpRegistry.register(moduleName, 5);
}
