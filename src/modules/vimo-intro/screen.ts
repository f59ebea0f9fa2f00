import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "./definition";
import { IntroScreen } from "./screens/IntroScreen";

export const introScreen = bindScreenInfo(definition.moduleName, "carousel")(
  lateComponent(() => IntroScreen),
  null,
);
