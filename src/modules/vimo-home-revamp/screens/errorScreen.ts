/*
 * Registers the error page as "apiError" in this module, wrapped so that it's loaded lazily.
 */
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { ApiErrorScreen } from "./ApiErrorScreen";

export const apiErrorScreen = bindScreenInfo(definition.moduleName, "apiError")(
  lazyComponent(() => ApiErrorScreen),
  null,
);
