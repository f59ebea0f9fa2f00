import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

const ApiErrorScreen = lateComponent(
  () => (require("./ApiErrorScreen") as typeof import("./ApiErrorScreen")).ApiErrorScreen,
);

export const apiErrorScreen = bindScreenInfo(definition.moduleName, "apiError")(ApiErrorScreen, null);
