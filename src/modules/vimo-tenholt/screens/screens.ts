import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

const { moduleName } = definition;

const PolicyDetailsScreen = lateComponent(
  () => (require("./PolicyDetailsScreen") as typeof import("./PolicyDetailsScreen")).PolicyDetailsScreen,
);
const WebView = lateComponent(() => (require("./WebView") as typeof import("./WebView")).WebView);

export const policyDetailsScreen = bindScreenInfo(moduleName, "policyDetails")(
  PolicyDetailsScreen,
  "UI_EB_POLICY_DETAILS_TITLE",
);
export const webViewScreen = bindScreenInfo(moduleName, "webView")(WebView, null);
