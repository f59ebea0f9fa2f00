import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";
import { leafletsTitle } from "../listTitles";
import { LeafletList } from "./LeafletList";

export const leafletListScreen = bindScreenInfo(definition.moduleName, "viewLeaflet")(
  lateComponent(() => LeafletList),
  leafletsTitle,
);
