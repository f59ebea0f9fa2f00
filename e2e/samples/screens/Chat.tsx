// Stands for the chat feature's screen. It has no tabs, so its arrow leads back to the tab before.
import { pop } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { t } from "@/framework/texts";
import { getIcon } from "@/vimo-mobile-stylesheet/app/getIcon";
import { Page, type ScreenProps, useTopBar } from "../components/Page";
import { tabIcons } from "../tabIcons";

const backIcon = () => getIcon({ name: { iosName: "chevron-back", androidName: "arrow-back-ios" } });

interface Props extends ScreenProps {
  /** Pushed, not the tab's own. */
  isNewInstance?: boolean;
  selectPrevTab(): void;
}

function Chat(props: Props) {
  const { componentId, isNewInstance, selectPrevTab } = props;
  const goBack = () => (isNewInstance ? pop(componentId) : selectPrevTab());
  useTopBar(props, t("SAMPLE_CHAT"), { leftButtons: [{ id: "backBtn", icon: backIcon() }], onPress: goBack });
  return <Page heading={t("SAMPLE_CHAT_HEADING")} text={t("SAMPLE_CHAT_TEXT")} />;
}

export const chatScreen = bindScreenInfo("live-chat-button", "webView", tabIcons.chat, {
  key: "UI_HOME_TABS_ASK_VIMO",
  hideChatbotIcon: true,
  hideBottomTabs: true,
})(Chat);
