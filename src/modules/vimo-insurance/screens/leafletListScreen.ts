import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";
import { leafletsTitle } from "../listTitles";

const LeafletList = lateComponent(() => (require("./LeafletList") as typeof import("./LeafletList")).LeafletList);

export const leafletListScreen = bindScreenInfo(definition.moduleName, "viewLeaflet")(LeafletList, leafletsTitle);
