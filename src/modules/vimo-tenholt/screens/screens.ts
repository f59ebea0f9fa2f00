import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";
import { PolicyDetailsScreen } from "./PolicyDetailsScreen";
import { WebView } from "./WebView";

const { moduleName } = definition;

export const policyDetailsScreen = bindScreenInfo(moduleName, "policyDetails")(
  lateComponent(() => PolicyDetailsScreen),
  "UI_EB_POLICY_DETAILS_TITLE",
);
export const webViewScreen = bindScreenInfo(moduleName, "webView")(
  lateComponent(() => WebView),
  null,
);
