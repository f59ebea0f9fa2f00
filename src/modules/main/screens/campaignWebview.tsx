import { connect } from "react-redux";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { definition } from "../definition";

function connectWebView() {
  const { VimoWebViewScreen } =
    require("@/src/modules/vimo-webview/container/VimoWebViewScreen") as typeof import("@/src/modules/vimo-webview/container/VimoWebViewScreen");
  const { mapStateToProps, mapDispatchToProps } = VimoWebViewScreen;
  return connect(mapStateToProps, mapDispatchToProps)(VimoWebViewScreen);
}

let WebView: ReturnType<typeof connectWebView> | undefined;

/** The app starts without any page. What pages need is evaluated when the first one opens. */
function CampaignWebview(props: object) {
  WebView ??= connectWebView();
  return <WebView {...(props as React.ComponentProps<typeof WebView>)} />;
}

/** Shows a campaign's page before the web pages' own feature is loaded. */
export const campaignWebview = bindScreenInfo(definition.moduleName, "campaignWebview")(CampaignWebview);
