import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { UrlChangePage } from "./UrlChangePage";

/** Shows a web page that asks the customer questions, and returns the answers to the app. */
export const urlChangeWebView = withTimeout(
  bindScreenInfo(definition.moduleName, "UrlChangeWebView")(
    lazyComponent(() => UrlChangePage),
    null,
  ),
);
