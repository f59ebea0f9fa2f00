import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { DetailsPage } from "./DetailsPage";

export const detailsScreen = bindScreenInfo(definition.moduleName, "details")(
  lazyComponent(() => DetailsPage),
  "UI_NOTIFICATIONS",
);
