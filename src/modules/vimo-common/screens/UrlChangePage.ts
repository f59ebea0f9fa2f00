import { connect } from "react-redux";
import { store } from "@/framework/store/storeIndex";
import { getUUID } from "@/framework/system/deviceInfoSelectors";
import { isUntrusted } from "@/net/linkOrigins";
import type { LoadRequest } from "@/platform/webView/WebView";
import type { ContainerProps } from "@/src/shared/webPages/container/types";
import { VimoWebViewScreen } from "@/src/shared/webPages/container/VimoWebViewScreen";
import { fillAnswers, hasAllAnswers, type UrlChangeMonitor } from "../urlChangeMonitor";

interface Props extends ContainerProps {
  urlChangeMonitor?: UrlChangeMonitor;
}

export class UrlChangeWebViewScreen extends VimoWebViewScreen<Props> {
  override onShouldStartLoadWithRequest(request: LoadRequest, isDownload?: boolean): boolean {
    if (!super.onShouldStartLoadWithRequest(request, isDownload)) return false;
    const { urlChangeMonitor: monitor } = this.props;
    if (!monitor || !hasAllAnswers(request.url, monitor)) return true;
    if (monitor.isCloseWhenHitQuery) this.navigationButtonPressed({ buttonId: "closeBtn" });
    if (monitor.deepLink) this.#open(monitor.deepLink, request.url, monitor);
    return false;
  }

  #open(deepLink: string, address: string, { origin }: UrlChangeMonitor): void {
    const { label } = this.props;
    const link = fillAnswers(deepLink, address, { deviceId: getUUID(store.getState()), label });
    // `link` was part of the link that opened this page. If that one was untrusted, the address "" marks `link` as
    // untrusted, too.
    this.webViewHelper.handleOpenDeepLink(link, isUntrusted(origin) ? "" : undefined);
  }
}

const { mapStateToProps, mapDispatchToProps } = UrlChangeWebViewScreen;

export const UrlChangePage = connect(mapStateToProps, mapDispatchToProps)(UrlChangeWebViewScreen);
