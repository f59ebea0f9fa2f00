import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";
import { DetailsPage } from "./DetailsPage";

export const detailsScreen = bindScreenInfo(definition.moduleName, "details")(
  lateComponent(() => DetailsPage),
  "UI_NOTIFICATIONS",
);
