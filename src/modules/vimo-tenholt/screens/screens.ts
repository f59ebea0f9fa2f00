import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { PolicyDetailsScreen } from "./PolicyDetailsScreen";
import { WebView } from "./WebView";

const { moduleName } = definition;

export const policyDetailsScreen = bindScreenInfo(moduleName, "policyDetails")(
  lazyComponent(() => PolicyDetailsScreen),
  "UI_EB_POLICY_DETAILS_TITLE",
);
export const webViewScreen = bindScreenInfo(moduleName, "webView")(
  lazyComponent(() => WebView),
  null,
);
