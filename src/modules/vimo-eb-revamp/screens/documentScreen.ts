import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

const EBDocumentScreen = lateComponent(
  () => (require("./EBDocumentScreen") as typeof import("./EBDocumentScreen")).EBDocumentScreen,
);

export const documentScreen = bindScreenInfo(definition.moduleName, "downloadDocument")(EBDocumentScreen);
