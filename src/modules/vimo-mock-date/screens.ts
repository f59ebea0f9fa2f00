import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "./definition";
import { MockDateContainer } from "./MockDateContainer";
import { VimoMockDateSection } from "./VimoMockDateSection";

export const mockDateScreen = bindScreenInfo(definition.moduleName, "mockDate")(
  lateComponent(() => MockDateContainer),
  () => "Vimo API Mock Config",
);

export const vimoMockDateSection = lateComponent(() => VimoMockDateSection, "VimoMockDateSection");
