import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { leafletsTitle } from "../listTitles";
import { LeafletList } from "./LeafletList";

export const leafletListScreen = bindScreenInfo(definition.moduleName, "viewLeaflet")(
  lazyComponent(() => LeafletList),
  leafletsTitle,
);
