import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "./definition";

export const mockDateScreen = bindScreenInfo(definition.moduleName, "mockDate")(
  lateComponent(() => (require("./MockDateContainer") as typeof import("./MockDateContainer")).MockDateContainer),
  () => "Vimo API Mock Config",
);

export const VimoMockDateSection = lateComponent(
  () => (require("./VimoMockDateSection") as typeof import("./VimoMockDateSection")).VimoMockDateSection,
  "VimoMockDateSection",
);
