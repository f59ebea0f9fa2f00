// The way to the chat from the home screen, with what Vimo has to say there.
import { useState } from "react";
import { View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { recordCloseSpeechBubble } from "@/framework/system/speechBubbleActions";
import { getAvators } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { dropShadow } from "@/platform/dropShadow";
import { ChatPicture } from "@/src/components/ChatPicture";
import { getChatbotServiceEnabled } from "@/src/modules/live-chat-button/selectors";
import { SpeechPopUpDisplayHandler } from "@/src/modules/main/speechBubble/SpeechPopUpDisplayHandler";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

const HEIGHT = 71;

function ChatbotAvator({ isDismissed }: { isDismissed: boolean }) {
  const { chatBotIcon, chatBotHomeIcon } = useSelector(getAvators) ?? {};
  return isDismissed ? (
    <ChatPicture name={chatBotHomeIcon} style={styles.home} />
  ) : (
    <ChatPicture name={chatBotIcon} style={styles.face} />
  );
}

export function ChatBotSection({ onPressOverlayButton }: { onPressOverlayButton(): void }) {
  const dispatch = useDispatch();
  const isEnabled = useSelector(getChatbotServiceEnabled);
  /** The speech bubble: it went by itself, or the customer has closed it. */
  const [isDismissed, setDismissed] = useState(false);
  if (!isEnabled) return null;
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <View pointerEvents="box-none" style={styles.bubble}>
        <SpeechPopUpDisplayHandler
          onAutoAppear={() => setDismissed(false)}
          onAutoDisappear={() => setDismissed(true)}
          onCloseSpeechBubble={(...closed) => {
            setDismissed(true);
            dispatch(recordCloseSpeechBubble(...closed));
          }}
        />
      </View>
      <JovTouchableOpacity
        accessibilityLabel={t("UI_HOME_TABS_ASK_VIMO")}
        gaEnabled
        gaText="Chatbot Icon"
        style={styles.button}
        onPress={onPressOverlayButton}
      >
        <ChatbotAvator isDismissed={isDismissed} />
      </JovTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute", right: 15, bottom: 15 },
  bubble: { position: "absolute", right: 0, bottom: 79 },
  button: dropShadow({ x: 0, y: 3, radius: 4, opacity: 0.25 }),
  face: { width: 71, height: HEIGHT },
  home: { width: 99, height: HEIGHT },
});
