// The screen that shows a web page. Features derive their own screens from it, and override its public methods. Private
// members work the same in all of them.
import { once } from "es-toolkit/function/once";
import { Component, type ReactNode } from "react";
import { type DeepLinkParts, deepLinkParse } from "@/framework/deepLinkParse";
import { emptyList } from "@/framework/empty";
import { dismiss, mergeOptions, pop } from "@/framework/navigation/navigationService";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { store } from "@/framework/store/storeIndex";
import { isConnected } from "@/framework/system/systemSelectors";
import type { TopBarButton } from "@/framework/wrappers/topBarOptions";
import { CancelledError } from "@/net/stillUnlocked";
import { type AppState, onAppState } from "@/platform/device/appState";
import { os } from "@/platform/device/os";
import { requestPermission } from "@/platform/device/permissions";
import { onBack } from "@/platform/input/back";
import { onKeyboard } from "@/platform/input/keyboard";
import { openUrl } from "@/platform/links/links";
import { markHandled } from "@/platform/markHandled";
import { bindScreenEvents, isCovered, isInFront } from "@/platform/navigation/navigation";
import type { LoadRequest, PageMessage, WebViewEvent, WebViewHandle } from "@/platform/webView/WebView";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { showDocumentError } from "@/src/utils/showDocumentError";
import { hasCustomer } from "../bridge/hostProps";
import { MessageQueue } from "../bridge/MessageQueue";
import { checkIfGoingToDiffUrl, getPageId } from "../bridge/pageIds";
import { isRecord, parse } from "../bridge/pageRequest";
import type { Bridge } from "../bridge/types";
import { WebViewHelper } from "../bridge/WebViewHelper";
import { getCustomersState } from "../selectors";
import { FullScreen } from "./FullScreen";
import { initialState } from "./initialState";
import { LoadWatch } from "./LoadWatch";
import { isPDF, routeLink } from "./linkRouting";
import { mapDispatchToProps, mapStateToProps } from "./mapping";
import { openOtherApp } from "./openOtherApp";
import { PageColumn } from "./PageColumn";
import { PageNotifier } from "./PageNotifier";
import { PageSource } from "./PageSource";
import { PageView } from "./PageView";
import { type OpenDocument, openPageDocument } from "./pageDocument";
import { answerPageRequest } from "./pageRequests";
import { type DeviceMeta, loadEndScripts, viewportScript } from "./pageScripts";
import { policyPartOf } from "./policyPart";
import { leftButtons, topBarOptions } from "./topBar";
import { trackerRecord } from "./trackerRecord";
import type { ContainerProps, ContainerState } from "./types";

export class VimoWebViewScreen<
  Props extends ContainerProps = ContainerProps,
  State extends ContainerState = ContainerState,
> extends Component<Props, State> {
  static mapStateToProps = mapStateToProps;
  static mapDispatchToProps = mapDispatchToProps;

  webview: WebViewHandle | null = null;
  readonly webViewHelper: Bridge;
  /** True while the screen has a loaded page. Otherwise, it may have been opened for a document only. */
  hasPage = false;
  /** The last load has failed, or returned an HTTP error. */
  hasFailed = false;
  #hasKeyboard = false;
  /** The left buttons that the screen itself set last. */
  #leftButtons?: readonly TopBarButton[];

  #subscriptions: (() => void)[] = [];
  #endBack?: () => void;
  #policies = policyPartOf(this);
  #source = new PageSource((address) => this.#policies?.completeAddress(address) ?? address);
  #news = new PageNotifier(this);
  #fullScreen = new FullScreen(this);

  constructor(props: Props) {
    super(props);
    this.state = { ...initialState } as State;
    this.webViewHelper = new WebViewHelper(
      () => ({ ...this.props, onChangeFullScreen: this.#fullScreen.report }),
      () => this.state,
      (patch) => this.#update(patch),
    );
  }

  /** Calls `setState` with a cast: derived screens have more state, which the type parameter can't know. */
  #update = (patch: Partial<ContainerState>, done?: () => void): void => this.setState(patch as State, done);

  // ---- life ----

  override componentDidMount(): void {
    const { componentId } = this.props;
    const events = { componentDidAppear: this.#appeared, componentDidDisappear: this.#disappeared };
    this.#subscriptions = [
      bindScreenEvents(events, componentId),
      onAppState((state) => this.notifyAppStateToWebPage(state)),
      onKeyboard(this.#keyboardMoved),
    ];
    this.setTopBarButton();
  }

  /** Skips renders for a new token, which is only posted to the page. */
  override shouldComponentUpdate(next: Readonly<Props>, state: Readonly<State>): boolean {
    return next.token === this.props.token || state !== this.state;
  }

  override UNSAFE_componentWillReceiveProps(next: Readonly<Props>): void {
    const before = this.props;
    // These calls update other components, which React doesn't allow during a render.
    queueMicrotask(() => {
      this.#news.propsChanged(before, next);
      if (next.isFullScreen === before.isFullScreen) return;
      mergeOptions(next, { layout: { orientation: next.isFullScreen ? "landscape" : "portrait" } });
    });
  }

  override componentDidUpdate(_props: Readonly<Props>, before: Readonly<State>): void {
    if (before.canGoBack !== this.state.canGoBack) this.#updateBackButton();
  }

  override componentWillUnmount(): void {
    const { currentPageId } = this.webViewHelper;
    this.#fullScreen.end();
    // The keyboard closes after this screen has stopped listening. Without this report, the tab bar would stay hidden.
    if (this.#hasKeyboard) this.#keyboardMoved(0);
    this.props.onClose(currentPageId);
    ScreenIdStack.screenDisappear(currentPageId);
    for (const end of this.#subscriptions) end();
    this.#endBack?.();
    this.#load.stop();
    this.#messages.stop();
  }

  #keyboardMoved = (height: number): void => {
    this.#hasKeyboard = height > 0;
    this.props.onKeyboardShowed(this.#hasKeyboard);
  };

  /** False while another screen or tab is in front. The page keeps running there. */
  get isInView(): boolean {
    return isInFront(this.props.componentId);
  }

  /** True if a page that loads here counts as the current screen, for speech bubbles and analytics. */
  get isWhereCustomerIs(): boolean {
    return true;
  }

  #appeared = () => {
    this.#fullScreen.comeBack();
    this.componentDidAppear();
    this.#news.postQueued();
  };

  #disappeared = () => {
    this.#fullScreen.leave();
    this.componentDidDisappear();
  };

  componentDidAppear(): void {
    this.#endBack?.();
    this.#endBack = onBack(() => this.handleBackPress());
    this.#askPermissions();
    this.trackWebViewUrl(this.webViewHelper.currentUrl || this.props.webViewUrl);
  }

  componentDidDisappear(): void {
    this.props.onCheckForceLogout();
    this.#endBack?.();
  }

  /** Android: asks for the permissions before a page needs them. */
  #askPermissions = once(() => {
    if (os() === "android") markHandled(requestPermission("location").then(() => requestPermission("camera")));
  });

  // ---- top bar, back and close ----

  setTopBarButton(): void {
    this.#leftButtons = leftButtons(this.props, this.state.canGoBack);
    const { topBar, ...surroundings } = topBarOptions(this.props, this.#leftButtons);
    const onPress = (event: { buttonId: string }) => this.navigationButtonPressed(event);
    mergeOptions(this.props, { topBar: { ...topBar, onPress }, ...surroundings });
  }

  /**
   * Shows the back button only while the page can go back. Does nothing if the link doesn't set
   * `isAutoHideTopbarBackButton`, or if the page has changed the buttons itself.
   */
  #updateBackButton(): void {
    const { isAutoHideTopbarBackButton, topNavBarState } = this.props;
    if (!isAutoHideTopbarBackButton || topNavBarState.leftButtons !== this.#leftButtons) return;
    this.#leftButtons = leftButtons(this.props, this.state.canGoBack);
    mergeOptions(this.props, { topBar: { leftButtons: this.#leftButtons } });
  }

  navigationButtonPressed({ buttonId }: { buttonId: string }): void {
    if (buttonId === "backBtn" && !this.props.isHideTopbarBackButton) this.handleBackPress();
    if (buttonId === "closeBtn") this.handleClosePress();
    if (buttonId === "skipBtn") {
      this.postMessage(JSON.stringify({ action: "@CUST/SKIP_BUTTON_CLICKED", payload: {} }));
    }
  }

  /** Returns true to stop other back handlers. */
  handleBackPress(): boolean {
    // After an error, shows the page before it again, with all that the customer has entered. That needs no network.
    if (this.webview?.hideError()) {
      this.props.showWithoutNetwork?.();
      return true;
    }
    this.#update({ goingBack: true });
    // Without a network, a message covers the page, so a step back in its history couldn't be seen.
    if (this.state.canGoBack && isConnected(store.getState())) this.webview?.goBack();
    else this.onUnableToBack();
    return true;
  }

  handleClosePress(): void {
    this.onUnableToBack();
    this.onPopWebviewScreen();
    this.props.onPressCloseDisableSpeechBubble();
  }

  /**
   * Closes the screen, but not a modal with other screens on top: a page can ask for this at any time, and they would
   * close, too.
   */
  onUnableToBack(): void {
    const { isModal, componentId } = this.props;
    if (!isModal) pop(componentId);
    else if (!isCovered(componentId)) dismiss(componentId);
  }

  /** Called after `handleClosePress` has closed the screen. */
  onPopWebviewScreen(): void {}

  // ---- the page's address ----

  getUrl(): string | undefined {
    return this.props.webViewUrl;
  }

  // ---- links ----

  #shouldStart = (request: LoadRequest): boolean => {
    this.#load.notice(request);
    if (!this.onShouldStartLoadWithRequest(request)) return false;
    if (os() === "android") this.#load.begin(request.navigationType);
    this.#policies?.linkFollowed();
    return true;
  };

  /**
   * Returns true if the page may load the address. Opens other addresses elsewhere, or not at all. `isDownload`: the
   * page asks for a document, and stays open.
   */
  onShouldStartLoadWithRequest(request: LoadRequest, isDownload = false): boolean {
    const { url, title } = request;
    const route = routeLink(request, this.props, (address) => this.isPDF(address));
    if (route.to !== "page" && !this.webViewHelper.isInView) {
      // A screen that is there for the document alone has nothing else to show.
      if (route.to === "documentViewer" && !isDownload && !this.hasPage) this.handleClosePress();
      return false;
    }
    if (route.to === "system") openIfPossible(url, "foreign");
    if (route.to === "otherApp") openOtherApp(url);
    // "foreign", since anybody may have made the page with this link.
    if (route.to === "webView") openUrl(route.link, "foreign");
    if (route.to === "documentViewer") this.openPDF(url, title, !isDownload && !this.hasPage);
    return route.to === "page";
  }

  isPDF(address: DeepLinkParts): boolean {
    return isPDF(address);
  }

  async openPDF(address: string, title?: string, closeOnDismiss = !this.hasPage): Promise<void> {
    const encoded = this.#policies?.encodedDocuments() ?? emptyList;
    const open: OpenDocument = (viewer) => openPageDocument(address, { title, encoded, ...viewer });
    await this.showDocument(address, open, closeOnDismiss);
  }

  /**
   * Opens a document. `closeOnDismiss` is for screens that were opened for the document only: they close with it, or
   * when the customer cancels the download.
   */
  async showDocument(address: string, open: OpenDocument, closeOnDismiss = !this.hasPage): Promise<void> {
    const onClose = () => {
      if (closeOnDismiss) this.handleClosePress();
    };
    // The loading view may already be showing for this address. Hides it, since no page will load.
    this.#update({ loading: false });
    try {
      await open({ hasCustomer: hasCustomer(this.props), onClose });
      this.trackWebViewUrl(address);
    } catch (error) {
      if (error instanceof CancelledError) return onClose();
      if (closeOnDismiss) this.#update({ isPageMissing: true });
      else showDocumentError(error);
    }
  }

  /**
   * Loads the page again. If `isPageMissing` is true, there is no web view to reload: a new one appears, and loads the
   * page by itself.
   */
  tryAgain = (): void => {
    if (this.state.isPageMissing) this.#update({ isPageMissing: false });
    else this.webview?.reload();
  };

  trackWebViewUrl(address: string | undefined): void {
    const { pathname } = deepLinkParse(address);
    if (pathname) this.props.onGaTag(pathname);
  }

  // ---- loading ----

  /**
   * Called when another page begins to load, when a load fails, and when the system has ended the page's process.
   * Override it to reset what the last page has reported.
   */
  forgetPage(): void {}

  #load = new LoadWatch({
    getState: () => this.state,
    setState: this.#update,
    onStart: ({ url }) => {
      this.hasFailed = false;
      const pageId = getPageId(url);
      this.forgetPage();
      this.#fullScreen.end();
      if (!this.isWhereCustomerIs) return;
      this.props.onWebviewDidAppear(pageId);
      ScreenIdStack.screenAppear(pageId);
    },
    onFail: () => this.forgetPage(),
    onReport: () => this.runScript(viewportScript()),
    onEnd: () => {
      const { webViewUrl } = this.props;
      this.injectOnLoadEndJavascript();
      if (webViewUrl) this.#policies?.pageLoaded(webViewUrl);
      this.#news.postQueued();
    },
  });

  #failed = (event: WebViewEvent): void => {
    this.#load.events.onError(event);
    this.hasFailed = true;
    if (event.status && this.isBareError(event.status)) this.#update({ isPageMissing: true });
  };

  /** Override it to replace the server's error page for this status with the app's own message. */
  isBareError(_status: number): boolean {
    return false;
  }

  /** See `PageSource.renew`. */
  #renew = (): boolean => {
    const hasNewAddress = this.#source.renew(this.webViewHelper.reportedUrl, this.props);
    if (hasNewAddress) this.forceUpdate();
    return hasNewAddress;
  };

  /** Runs once for each page, when its load has ended. */
  injectOnLoadEndJavascript(): void {
    const { reportedUrl } = this.webViewHelper;
    const page = { url: reportedUrl, isTrusted: this.isVimoDomain(reportedUrl) };
    for (const script of loadEndScripts(page, this.props, this.getDeviceMeta())) this.runScript(script);
  }

  /** Runs a script in the page. Ignores its errors. */
  runScript(script: string): void {
    try {
      this.webview?.run(script);
    } catch {
      // There is no page any more.
    }
  }

  getDeviceMeta(): DeviceMeta {
    return { os: os(), model: this.props.model };
  }

  // ---- position of the page ----

  #navigated = (event: WebViewEvent): void => {
    this.webViewHelper.reportedUrl = event.url;
    this.onNavigationStateChange(event);
  };

  onNavigationStateChange(event: WebViewEvent): void {
    const { url, canGoBack } = event;
    if (this.isWhereCustomerIs) this.webViewHelper.recordIfUrlChange(event);
    this.onUrlChanged(url);
    this.#policies?.pageMoved(url);
    this.#update({ canGoBack, enableScroll: !this.isDisableScroll(url) });
  }

  onUrlChanged(url: string): void {
    if (this.state.goingBack) {
      // If the address is still the same, there was no earlier page to go back to.
      if (!checkIfGoingToDiffUrl(url, this.webViewHelper.currentUrl)) this.onUnableToBack();
      this.#update({ goingBack: false });
    }
    if (!url) return;
    this.webViewHelper.currentUrl = url;
    this.webViewHelper.currentPageId = getPageId(url);
  }

  isDisableScroll(url: string): boolean {
    if (this.props.enableScroll) return false;
    const isSurvey = url.includes("/aktivo-health-survey") && !url.includes("/aktivo-health-survey/home");
    return isSurvey || (url.includes("/payment") && url.includes("/terms-and-conditions"));
  }

  /** Returns true if the address may receive tokens and customers' data. */
  isVimoDomain(address: string): boolean {
    return this.webViewHelper.isTrustedPage(address);
  }

  // ---- messages ----

  #messages = new MessageQueue<PageMessage>((event) => {
    this.handleNonVimoJsMessage(event);
    this.handleVimoJsMessage(event);
  });

  handleNonVimoJsMessage({ data }: PageMessage): void {
    if (!data || data.includes("@VIMO_JS")) return;
    const message = parse(data);
    this.props.webviewOnMessage({ message: message === undefined ? data : message });
  }

  /** Returns false if the request is unknown. */
  handleVimoJsMessage(event: PageMessage): boolean {
    const message = parse(event.data);
    if (!isRecord(message)) return false;
    const state = getCustomersState(store.getState());
    const tracker = trackerRecord(state);
    if (this.webViewHelper.handleWebViewMessage(event, tracker)) return true;
    const asked = { screen: this, message, pageUrl: event.url, state, tracker };
    return answerPageRequest(asked, this.#policies?.answers);
  }

  postMessage(message: unknown): boolean {
    return this.webViewHelper.postMessage(message);
  }

  notifyAppStateToWebPage(appState: AppState): void {
    this.postMessage(JSON.stringify({ action: "@VIMO_JS/APP_STATE", payload: { appState } }));
  }

  // ---- looks ----

  /** Override it to render a header above the page. */
  renderCustomNavBar(): ReactNode {
    return null;
  }

  /** Override it with true if the screen draws its own header with a back button. */
  get hasHeader(): boolean {
    return false;
  }

  #takeWebview = (webview: WebViewHandle | null): void => {
    this.webview = webview;
    this.webViewHelper.setWebview(webview);
  };

  #events = {
    ...this.#load.events,
    onShouldStart: this.#shouldStart,
    onFormSent: () => this.#load.begin("formsubmit"),
    onLoad: (event: WebViewEvent) => {
      this.#load.notice(event);
      this.hasPage = true;
    },
    onError: this.#failed,
    onHttpError: this.#failed,
    onTerminated: (event: WebViewEvent) => {
      this.#load.events.onTerminated(event);
      this.hasPage = false;
    },
    onNavigationState: this.#navigated,
    onMessage: (event: PageMessage) => this.#messages.add(event),
  };

  /** Closes the screen, too, if it was opened for the file only. */
  #fileClosed = (): void => {
    if (!this.hasPage) this.handleClosePress();
  };

  override render(): ReactNode {
    const { componentId, topNavBarState } = this.props;
    const { loading, webLoading, enableScroll, isPageMissing } = this.state;
    return (
      <PageColumn componentId={componentId} topBar={topNavBarState}>
        {this.renderCustomNavBar()}
        <PageView
          ref={this.#takeWebview}
          componentId={componentId}
          source={isPageMissing ? undefined : this.#source.get(this.getUrl(), this.props)}
          isLoading={loading || webLoading}
          userAgent={this.webViewHelper.getVimoUserAgent()}
          scrollEnabled={enableScroll}
          events={this.#events}
          renew={this.#renew}
          topBar={topNavBarState}
          onBack={this.hasHeader ? undefined : () => this.handleBackPress()}
          onReload={isPageMissing ? this.tryAgain : undefined}
          onFileClose={this.#fileClosed}
        />
        {this.#policies?.draw()}
      </PageColumn>
    );
  }
}
