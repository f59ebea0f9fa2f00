import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "./definition";
import { IntroScreen } from "./screens/IntroScreen";

export const introScreen = bindScreenInfo(definition.moduleName, "carousel")(
  lazyComponent(() => IntroScreen),
  null,
);
