import type { Dispatch } from "@reduxjs/toolkit";
import type { ReactNode } from "react";
import { View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { connect } from "react-redux";
import type { DeepLinkParts } from "@/framework/deepLinkParse";
import { dismiss, mergeOptions } from "@/framework/navigation/navigationService";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import type { RootState } from "@/framework/state";
import { isConnected } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { resolveMultiLangStringByState } from "@/net/multiLanguage";
import { os } from "@/platform/device/os";
import type { LoadRequest, PageMessage } from "@/platform/webView/WebView";
import { isRecord, parse, text } from "@/src/shared/webPages/bridge/pageRequest";
import type { ContainerProps, ContainerState } from "@/src/shared/webPages/container/types";
import { VimoWebViewScreen } from "@/src/shared/webPages/container/VimoWebViewScreen";
import { ScreenCovered } from "@/src/utils/useStatusBar";
import { sendChatbotInjectMessageToChatbotWebView } from "../actions/deepLinkActions";
import { ChatLinks } from "../ChatLinks";
import { chatAddress, encodeText } from "../chatAddress";
import { type ChatPageState, initialPageState, pageStateChanges } from "../chatPageState";
import { ChatHeader } from "../components/ChatHeader";
import { getChatbotUrl, getSendingChatbotInjectMessage } from "../selectors";
import type { ChatMessage } from "../types";

/** The delay before the page receives a message, and before a closed page loads again. */
const PAUSE_MS = 1000;

interface Props extends ContainerProps {
  chatbotUrl: string;
  /** If true, a message covers the chat and its header. */
  isOffline: boolean;
  /** The message to send as soon as the page is ready for it. */
  sendingChatbotInjectMessage?: ChatMessage | null;
  onResetSendChatbotInjectMessageToChatbotWebView(): void;
  /** True if the chat was pushed onto another screen, and isn't in its own tab. */
  isNewInstance?: boolean;
  /** Selects the previous tab. */
  selectPrevTab?(): void;
  source?: string;
  channel?: string;
  errorCode?: string;
}

interface State extends ContainerState, ChatPageState {
  /** True while the web page is rendered. The header always is. */
  active: boolean;
  /** Empty until the screen has appeared. Once set, it never changes. */
  chatbotUrl: string;
}

export class ChatbotWebViewScreen extends VimoWebViewScreen<Props, State> {
  static override mapStateToProps = (state: RootState) => ({
    ...VimoWebViewScreen.mapStateToProps(state),
    chatbotUrl: resolveMultiLangStringByState(getChatbotUrl, state),
    isOffline: !isConnected(state),
    sendingChatbotInjectMessage: getSendingChatbotInjectMessage(state),
  });
  static override mapDispatchToProps = (dispatch: Dispatch) => ({
    ...VimoWebViewScreen.mapDispatchToProps(dispatch),
    onResetSendChatbotInjectMessageToChatbotWebView: () => dispatch(sendChatbotInjectMessageToChatbotWebView(null)),
  });

  #links = new ChatLinks();
  #cameFrom = "";
  #sendTimer?: ReturnType<typeof setTimeout>;
  #openTimer?: ReturnType<typeof setTimeout>;

  constructor(props: Props) {
    super(props);
    this.state = { ...this.state, ...initialPageState, active: false, chatbotUrl: "" };
  }

  // ---- lifecycle ----

  /**
   * Calls `componentDidAppear` itself: the page is only mounted when its screen first appears, and misses that event.
   */
  override componentDidMount(): void {
    super.componentDidMount();
    if (this.props.isOffline) this.#changeTopBar();
    this.componentDidAppear();
  }

  override componentDidAppear(): void {
    super.componentDidAppear();
    // Read this before the page loads. A loaded page counts as a screen of its own, so the previous screen changes.
    this.#cameFrom = ScreenIdStack.getPreviousScreenId();
    const visit = { ...this.props, cameFrom: this.#cameFrom };
    this.setState(({ chatbotUrl }) => ({
      active: true,
      chatbotUrl: chatbotUrl || chatAddress(this.props.chatbotUrl, visit),
    }));
    if (this.hasFailed) this.tryAgain();
  }

  override componentWillUnmount(): void {
    super.componentWillUnmount();
    clearTimeout(this.#sendTimer);
    clearTimeout(this.#openTimer);
  }

  // ---- the page ----

  /** False while the customer is in another tab. The chat may load again then, but isn't the current screen. */
  override get isWhereCustomerIs(): boolean {
    return this.isInView;
  }

  override getUrl(): string {
    return this.state.chatbotUrl;
  }

  override forgetPage(): void {
    this.setState(initialPageState);
  }

  #close(): void {
    this.hasPage = false;
    this.setState({ ...initialPageState, active: false, loadEndOnce: false });
  }

  /** Closes the page, and loads it again after a pause. */
  #reopen(): void {
    this.#close();
    clearTimeout(this.#openTimer);
    this.#openTimer = setTimeout(() => this.setState({ active: true }), PAUSE_MS);
  }

  /** Updates the top bar. When the network is back, also loads the page if it failed or never began. */
  #networkChanged(): void {
    this.#changeTopBar();
    if (!this.props.isOffline && (this.hasFailed || !this.hasPage)) this.tryAgain();
  }

  override isBareError(): boolean {
    return true;
  }

  override injectOnLoadEndJavascript(): void {
    super.injectOnLoadEndJavascript();
    this.postPageIdToChatBot();
  }

  postPageIdToChatBot(): void {
    this.#post("@VIMO_JS/CHATBOT_PAGEID_UPDATE", { pageId: encodeText(this.#cameFrom) });
  }

  #post(action: string, payload?: object): boolean {
    return this.postMessage(JSON.stringify({ action, payload }));
  }

  // ---- links ----

  override isPDF(address: DeepLinkParts): boolean {
    return super.isPDF(address) || address.query.vimofileext === "pdf";
  }

  override onShouldStartLoadWithRequest(request: LoadRequest): boolean {
    // With `true`, the chat stays open when a document closes.
    if (!super.onShouldStartLoadWithRequest(request, true)) return false;
    const { url } = request;
    const route = this.#links.route(url);
    if (route === "webView") {
      const label = t("UI_HOME_TABS_ASK_VIMO");
      const query = { url, label, isHideChatbotIcon: true, isHideTopbarBackButton: true };
      this.webViewHelper.handleOpenDeepLink(deepLinkFormat({ host: "vimo-webview", query }));
    }
    return route === "page";
  }

  // ---- the message from a link ----

  override UNSAFE_componentWillReceiveProps(next: Readonly<Props>): void {
    super.UNSAFE_componentWillReceiveProps(next);
    if (next.sendingChatbotInjectMessage !== this.props.sendingChatbotInjectMessage) this.#sendLater();
  }

  /** Doesn't call `super`, which only updates the back button of the top bar. */
  override componentDidUpdate(props: Readonly<Props>, before: Readonly<State>): void {
    if (props.isOffline !== this.props.isOffline) this.#networkChanged();
    const { loading, webLoading, isBotConnectionReady } = this.state;
    const isSame =
      before.loading === loading &&
      before.webLoading === webLoading &&
      before.isBotConnectionReady === isBotConnectionReady;
    if (!isSame && !loading && !webLoading) this.#sendLater();
  }

  #sendLater(): void {
    if (!this.state.loadEndOnce || !this.state.isBotConnectionReady) return;
    clearTimeout(this.#sendTimer);
    this.#sendTimer = setTimeout(() => this.sendInjectMsg(), PAUSE_MS);
  }

  sendInjectMsg(): void {
    const { sendingChatbotInjectMessage: message, onResetSendChatbotInjectMessageToChatbotWebView } = this.props;
    const { loadEndOnce, loading, webLoading, isBotConnectionReady } = this.state;
    if (!message || !loadEndOnce || loading || webLoading || !isBotConnectionReady) return;
    const { text, value } = message;
    if (this.#post("@VIMO_JS/CHATBOT_INJECT_MESSAGE", { text, value })) {
      onResetSendChatbotInjectMessageToChatbotWebView();
    }
  }

  // ---- messages from the page ----

  override handleVimoJsMessage(event: PageMessage): boolean {
    const message = parse(event.data);
    const report = isRecord(message) && pageStateChanges.get(text(message.action));
    if (!report) return super.handleVimoJsMessage(event);
    this.setState(report(message.payload) as ChatPageState);
    return true;
  }

  // ---- back and close ----

  /** True if the page handles back and close itself. False without a network, since a message then covers the page. */
  get isTakenOver(): boolean {
    return this.state.shouldAllowMiddleFrameToHandleBack && !this.props.isOffline;
  }

  override handleBackPress(): boolean {
    if (this.isTakenOver) {
      this.#post("@CUST/BACK_WEBVIEW");
      return true;
    }
    // A pushed chat handles back like other web pages: it goes back in the page's history before it closes.
    if (this.props.isNewInstance) return super.handleBackPress();
    if (os() === "android") this.#reopen();
    this.props.selectPrevTab?.();
    return true;
  }

  override handleClosePress(): void {
    const { isModal, componentId } = this.props;
    if (this.isTakenOver) this.#post("@CUST/CLOSE_WEBVIEW", {});
    else if (isModal) dismiss(componentId);
    else this.handleBackPress();
  }

  // ---- top bar and layout ----

  /**
   * Without a network, a message covers the chat's header. So the app's own top bar appears, with the buttons to leave.
   */
  #changeTopBar(): void {
    const { isOffline, isNewInstance = false } = this.props;
    const topBar = {
      visible: isOffline || isNewInstance,
      title: { text: isOffline ? t("UI_HOME_TABS_ASK_VIMO") : "" },
      background: { visible: isOffline },
      drawBehind: !isOffline,
    };
    mergeOptions(this.props, { topBar: isNewInstance ? topBar : { ...topBar, leftButtons: [] } });
  }

  override get hasHeader(): boolean {
    return true;
  }

  renderHeader(): ReactNode {
    const { componentId, isNewInstance } = this.props;
    const { navTitle, showBackBtn } = this.state;
    return (
      <ChatHeader
        componentId={componentId}
        title={navTitle || t("UI_HOME_TABS_ASK_VIMO")}
        // A pushed chat has the app's own top bar over its header, with a back button.
        onBack={!isNewInstance && showBackBtn ? () => this.handleBackPress() : undefined}
        onClose={isNewInstance ? undefined : () => this.handleClosePress()}
      />
    );
  }

  override render(): ReactNode {
    return (
      <View style={{ flex: 1 }}>
        {this.renderHeader()}
        {/* The header is already below the status bar, so the page needs no space for it. */}
        <SafeAreaInsetsContext.Consumer>
          {(insets) => (
            <SafeAreaInsetsContext.Provider value={insets && { ...insets, top: 0 }}>
              <ScreenCovered.Provider value={true}>{this.state.active && super.render()}</ScreenCovered.Provider>
            </SafeAreaInsetsContext.Provider>
          )}
        </SafeAreaInsetsContext.Consumer>
      </View>
    );
  }
}

const { mapStateToProps, mapDispatchToProps } = ChatbotWebViewScreen;

export const ChatbotPage = connect(mapStateToProps, mapDispatchToProps)(ChatbotWebViewScreen);
