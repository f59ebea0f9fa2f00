import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";
import { ApiErrorScreen } from "./ApiErrorScreen";

export const apiErrorScreen = bindScreenInfo(definition.moduleName, "apiError")(
  lateComponent(() => ApiErrorScreen),
  null,
);
