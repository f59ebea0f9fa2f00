import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { resolveMultiLangStringByState } from "@/net/multiLanguage";
import { getFeatures } from "@/src/shared/policies/groupCards/selectors";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { EBDocumentScreen } from "./EBDocumentScreen";

export const policyDocumentsScreen = bindScreenInfo(definition.moduleName, "downloadDocument")(
  lazyComponent(() => EBDocumentScreen),
  (state) => resolveMultiLangStringByState(() => getFeatures(state).find(({ id }) => id === "documents")?.label, state),
);
