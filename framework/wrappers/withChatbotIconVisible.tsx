import { HIDE_CHATBOT_ICON, SHOW_CHATBOT_ICON } from "../actionTypes";
import { useScreenEvents } from "../navigation/useScreenEvents";
import { store } from "../store/storeIndex";
import { createWrapper } from "./wrapper";

interface Props {
  componentId: string;
  isHideChatbotIcon?: boolean;
}

/** Shows or hides the chat button when a screen appears, depending on the screen's option. */
export const withChatbotIconVisible = createWrapper("withChatbotIconVisible", (Screen) => {
  return function WithChatbotIconVisible(props: Props) {
    useScreenEvents(props.componentId, {
      componentDidAppear() {
        store.dispatch({ type: props.isHideChatbotIcon ? HIDE_CHATBOT_ICON : SHOW_CHATBOT_ICON });
      },
    });
    return <Screen {...props} />;
  };
});
