// Shows a page of the insurer's content site. The page decides how the top bar looks.
import { Component, type ReactNode } from "react";
import { connect } from "react-redux";
import type { Dispatch } from "redux";
import { mergeOptions, pop } from "@/framework/navigation/navigationService";
import { matchesAny } from "@/framework/patterns";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { isConnected } from "@/framework/system/systemSelectors";
import type { TopBarState } from "@/framework/wrappers/topBarOptions";
import { onBack } from "@/platform/input/back";
import { bindScreenEvents, isInFront } from "@/platform/navigation/navigation";
import type {
  LoadRequest,
  PageMessage as Posted,
  WebSource,
  WebViewEvent,
  WebViewHandle,
} from "@/platform/webView/WebView";
import { parse } from "@/src/shared/webPages/bridge/pageRequest";
import type { HostProps, HostState } from "@/src/shared/webPages/bridge/types";
import { WebViewHelper } from "@/src/shared/webPages/bridge/WebViewHelper";
import { FloatingBackButton } from "@/src/shared/webPages/container/FloatingBackButton";
import { FullScreen } from "@/src/shared/webPages/container/FullScreen";
import { LoadWatch } from "@/src/shared/webPages/container/LoadWatch";
import { PageColumn } from "@/src/shared/webPages/container/PageColumn";
import { PageView } from "@/src/shared/webPages/container/PageView";
import type { WebViewProps } from "@/src/shared/webPages/webViewProps";
import * as actions from "./actions";
import { getContentSource } from "./contentAddress";
import { getBaseUrl, getInitHideTopBarRegex, getMessageToCmsWebview } from "./selectors";
import { type BarState, barOptions, initialBar, isSameBar, readTopBarChange } from "./topBar";

export const mapStateToProps = (state: RootState) => ({
  ...WebViewHelper.mapStateToPros(state),
  baseUrl: getBaseUrl(state),
  lang: getLanguage(state),
  initHideTopBarRegex: getInitHideTopBarRegex(state),
  messageToCmsWebview: getMessageToCmsWebview(state),
});

export const mapDispatchToProps = (dispatch: Dispatch) => ({
  ...WebViewHelper.mapDispatchToProps(
    dispatch,
    actions.WEBVIEW_DID_APPEAR,
    actions.WEBVIEW_ON_URL_CHANGE,
    actions.WEBVIEW_CLOSING,
    actions.WEBVIEW_DID_DISAPPEAR,
  ),
  unsetMessageToCmsWebview: () => dispatch(actions.unsetMessageToCmsWebview()),
});

type Props = HostProps &
  WebViewProps &
  ReturnType<typeof mapStateToProps> &
  ReturnType<typeof mapDispatchToProps> & { topNavBarState?: TopBarState; showWithoutNetwork?(): void };

interface State extends HostState, BarState {
  loadEndOnce: boolean;
  canGoBack: boolean;
}

export class CMSWebView extends Component<Props, State> {
  private webview: WebViewHandle | null = null;
  private readonly bridge: WebViewHelper;
  /** Created only once. If it changed with each new token, the page would load again each time. */
  private readonly source: WebSource | undefined;
  private subscriptions: (() => void)[] = [];
  private endBack?: () => void;
  private fullScreen = new FullScreen(this);

  constructor(props: Props) {
    super(props);
    this.source = getContentSource(props.webViewUrl, props);
    const isHidden = matchesAny([props.initHideTopBarRegex], this.source?.uri ?? "");
    const loads = { loading: false, webLoading: false, webViewHeight: 0, loadEndOnce: false };
    this.state = { ...initialBar(isHidden), ...loads, canGoBack: false };
    this.bridge = new WebViewHelper(
      () => ({ ...this.props, onChangeFullScreen: this.fullScreen.report }),
      () => this.state,
      (patch) => this.setState(patch as State),
    );
  }

  override componentDidMount(): void {
    const events = { componentDidAppear: this.appeared, componentDidDisappear: this.disappeared };
    this.subscriptions = [bindScreenEvents(events, this.props.componentId)];
    this.mergeTopBar({ visible: this.state.topBarMode !== "hidden" });
  }

  override componentDidUpdate(before: Readonly<Props>, state: Readonly<State>): void {
    const { messageToCmsWebview } = this.props;
    if (!isSameBar(this.state, state)) this.mergeTopBar(barOptions(this.state));
    if (messageToCmsWebview && messageToCmsWebview !== before.messageToCmsWebview) {
      this.bridge.postMessage(JSON.stringify(messageToCmsWebview));
      this.props.unsetMessageToCmsWebview();
    }
  }

  override componentWillUnmount(): void {
    for (const end of this.subscriptions) end();
    this.fullScreen.end();
    this.endBack?.();
    this.loads.stop();
    this.props.onShowBottomTabs();
  }

  get isInView(): boolean {
    return isInFront(this.props.componentId);
  }

  private appeared = (): void => {
    this.fullScreen.comeBack();
    this.listenToBack();
  };

  private disappeared = (): void => {
    this.fullScreen.leave();
    this.endBack?.();
  };

  // ---- top bar and back ----

  private mergeTopBar(topBar: ReturnType<typeof barOptions>): void {
    mergeOptions(this.props, { topBar: { ...topBar, onPress: this.navigationButtonPressed } });
  }

  private navigationButtonPressed = ({ buttonId }: { buttonId: string }): void => {
    if (buttonId === "backBtn") this.onBackPressed();
    if (buttonId === "closeBtn") this.onClose();
  };

  private listenToBack(): void {
    this.endBack?.();
    this.endBack = onBack(() => {
      this.onBackPressed();
      return true;
    });
  }

  private onBackPressed = (): void => {
    if (this.webview?.hideError()) this.props.showWithoutNetwork?.();
    // Without a network, a message covers the page, so a step back in its history couldn't be seen.
    else if (this.state.canGoBack && isConnected(store.getState())) this.webview?.goBack();
    else this.onClose();
  };

  private onClose(): void {
    pop(this.props.componentId);
  }

  // ---- the page ----

  private loads = new LoadWatch({
    getState: () => this.state,
    setState: (patch, done) => this.setState(patch as State, done),
    onStart: () => this.fullScreen.end(),
  });

  private handleMessage = (posted: Posted): void => {
    if (this.bridge.handleWebViewMessage(posted)) return;
    const message = Object(parse(posted.data)) as { action?: unknown; payload?: unknown };
    if (message.action === "@VIMO_JS/NAV_CLOSE") this.onClose();
    const bar = message.action === "@VIMO_JS/SET_TOP_BAR" && readTopBarChange(message.payload);
    if (bar) this.setState(bar as State);
  };

  private events = {
    ...this.loads.events,
    onShouldStart: (request: LoadRequest) => this.bridge.onShouldStartLoadWithRequest(request),
    onNavigationState: (event: WebViewEvent) => {
      this.bridge.reportedUrl = event.url;
      this.loads.notice(event);
    },
    onMessage: this.handleMessage,
  };

  private takeWebview = (webview: WebViewHandle | null): void => {
    this.webview = webview;
    this.bridge.setWebview(webview);
  };

  override render(): ReactNode {
    const { componentId, topNavBarState } = this.props;
    const { loading, webLoading, topBarMode } = this.state;
    const isHidden = topBarMode === "hidden";
    return (
      <PageColumn componentId={componentId} topBar={topNavBarState}>
        {isHidden ? <FloatingBackButton topBar={topNavBarState} onPress={this.onBackPressed} /> : null}
        <PageView
          ref={this.takeWebview}
          componentId={componentId}
          source={this.source}
          isLoading={loading || webLoading}
          userAgent={this.bridge.getVimoUserAgent()}
          scrollEnabled
          events={this.events}
          topBar={topNavBarState}
          onBack={isHidden ? undefined : this.onBackPressed}
        />
      </PageColumn>
    );
  }
}

export const CMSWebViewScreen = connect(mapStateToProps, mapDispatchToProps)(CMSWebView);
