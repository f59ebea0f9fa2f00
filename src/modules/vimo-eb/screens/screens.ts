import { bindScreenInfo } from "@/framework/navigation/screenInfo";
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

export const policyDetailsScreen = bindScreenInfo(moduleName, "policyDetails")(PolicyDetailsScreen);
export const documentsScreen = bindScreenInfo(moduleName, "documents")(DocumentsScreen);
export const ebWebViewScreen = bindScreenInfo(moduleName, "EBWebView")(EBWebView);
