import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import type { RootState } from "@/framework/state";
import { resolveMultiLangStringByState } from "@/net/multiLanguage";
import { getFeatureList } from "@/src/shared/policies/group/selectors";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

const { moduleName } = definition;

const PolicyDetailsScreen = lateComponent(
  () => (require("./PolicyDetailsScreen") as typeof import("./PolicyDetailsScreen")).PolicyDetailsScreen,
);
const EBWebView = lateComponent(
  () =>
    (
      require("@/src/shared/webPages/container/SuccessWebView") as typeof import("@/src/shared/webPages/container/SuccessWebView")
    ).SuccessWebViewScreen,
);
const DocumentsScreen = lateComponent(
  () => (require("../documents/DocumentsScreen") as typeof import("../documents/DocumentsScreen")).DocumentsScreen,
);

/** The service that leads there. */
const getDocumentsTitle = (state: RootState) =>
  resolveMultiLangStringByState(() => getFeatureList(state).find(({ id }) => id === "documents")?.label, state);

export const policyDetailsScreen = bindScreenInfo(moduleName, "policyDetails")(
  PolicyDetailsScreen,
  "UI_EB_POLICY_DETAILS_TITLE",
);
export const documentsScreen = bindScreenInfo(moduleName, "documents")(DocumentsScreen, getDocumentsTitle);
export const ebWebViewScreen = bindScreenInfo(moduleName, "EBWebView")(EBWebView, null);
