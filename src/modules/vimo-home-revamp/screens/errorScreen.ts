import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

export const API_ERROR_SCREEN_NAME = "apiError";

const ApiErrorScreen = lateComponent(
  () => (require("./ApiErrorScreen") as typeof import("./ApiErrorScreen")).ApiErrorScreen,
);

export const apiErrorScreen = bindScreenInfo(definition.moduleName, API_ERROR_SCREEN_NAME)(ApiErrorScreen, null);
