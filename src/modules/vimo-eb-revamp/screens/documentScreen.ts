import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { resolveMultiLangStringByState } from "@/net/multiLanguage";
import { getFeatures } from "@/src/shared/policies/groupCards/selectors";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

const EBDocumentScreen = lateComponent(
  () => (require("./EBDocumentScreen") as typeof import("./EBDocumentScreen")).EBDocumentScreen,
);

export const documentScreen = bindScreenInfo(definition.moduleName, "downloadDocument")(EBDocumentScreen, (state) =>
  resolveMultiLangStringByState(() => getFeatures(state).find(({ id }) => id === "documents")?.label, state),
);
