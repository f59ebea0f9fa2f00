import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

const DetailsPage = lateComponent(() => (require("./DetailsPage") as typeof import("./DetailsPage")).DetailsPage);

export const detailsScreen = bindScreenInfo(definition.moduleName, "details")(DetailsPage, "UI_NOTIFICATIONS");
