import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "./definition";
import { MockDateContainer } from "./MockDateContainer";
import { VimoMockDateSection } from "./VimoMockDateSection";

export const mockDateScreen = bindScreenInfo(definition.moduleName, "mockDate")(
  lazyComponent(() => MockDateContainer),
  () => "Vimo API Mock Config",
);

export const vimoMockDateSection = lazyComponent(() => VimoMockDateSection, "VimoMockDateSection");
