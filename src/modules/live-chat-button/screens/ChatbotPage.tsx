import type { ReactNode } from "react";
import { connect } from "react-redux";
import { mergeOptions } from "@/framework/navigation/navigationService";
import type { RootState } from "@/framework/state";
import { t } from "@/framework/texts";
import { resolveMultiLangStringByState } from "@/net/multiLanguage";
import type { ContainerProps, ContainerState } from "@/src/modules/vimo-webview/container/types";
import { VimoWebViewScreen } from "@/src/modules/vimo-webview/container/VimoWebViewScreen";
import { getChatbotUrl } from "../selectors";

interface Props extends ContainerProps {
  chatbotUrl: string;
  /** Pushed onto another screen, not the tab's own. */
  isNewInstance?: boolean;
  /** Back to the tab from which the customer came. */
  selectPrevTab?(): void;
}

interface State extends ContainerState {
  /** The customer has opened the tab. Until then there's no need for the page. */
  active: boolean;
}

class ChatbotWebViewScreen extends VimoWebViewScreen<Props, State> {
  static override mapStateToProps = (state: RootState) => ({
    ...VimoWebViewScreen.mapStateToProps(state),
    chatbotUrl: resolveMultiLangStringByState(getChatbotUrl, state),
    initialTopBarTitle: t("UI_HOME_TABS_ASK_VIMO"),
  });

  constructor(props: Props) {
    super(props);
    this.state = { ...this.state, active: false };
  }

  override componentDidAppear(): void {
    super.componentDidAppear();
    this.setState({ active: true });
  }

  override getUrl(): string {
    return this.props.chatbotUrl;
  }

  /** A tab's screen starts without a bar. This one needs its close button: it has no tab bar either. */
  override setTopBarButton(): void {
    super.setTopBarButton();
    const own = this.props.isNewInstance ? {} : { leftButtons: [] };
    mergeOptions(this.props, { topBar: { visible: true, ...own } });
  }

  override handleBackPress(): boolean {
    if (this.props.isNewInstance) return super.handleBackPress();
    this.props.selectPrevTab?.();
    return true;
  }

  override handleClosePress(): void {
    if (this.props.isNewInstance) super.handleClosePress();
    else this.handleBackPress();
  }

  override render(): ReactNode {
    return this.state.active && super.render();
  }
}

const { mapStateToProps, mapDispatchToProps } = ChatbotWebViewScreen;

export const ChatbotPage = connect(mapStateToProps, mapDispatchToProps)(ChatbotWebViewScreen);
