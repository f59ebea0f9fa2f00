import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

const { moduleName } = definition;

const PolicyDetailsScreen = lateComponent(
  () => (require("./PolicyDetailsScreen") as typeof import("./PolicyDetailsScreen")).PolicyDetailsScreen,
);
const EBWebView = lateComponent(() => (require("./EBWebView") as typeof import("./EBWebView")).EBWebViewScreen);

export const policyDetailsScreen = bindScreenInfo(moduleName, "policyDetails")(PolicyDetailsScreen);
export const ebWebViewScreen = bindScreenInfo(moduleName, "EBWebView")(EBWebView);
