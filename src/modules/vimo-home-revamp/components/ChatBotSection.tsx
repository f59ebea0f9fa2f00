// The home screen's chat button with its speech bubble.
import { useState } from "react";
import { View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { recordCloseSpeechBubble } from "@/framework/system/speechBubbleActions";
import { getAvators, getClosedSpeechBubble } from "@/framework/system/systemSelectors";
import { t } from "@/framework/texts";
import { dropShadow } from "@/platform/media/dropShadow";
import { ChatPicture } from "@/src/components/ChatPicture";
import { getChatbotServiceEnabled } from "@/src/modules/live-chat-button/selectors";
import { isClosedForToday } from "@/src/shared/speechBubble/closedBubbles";
import { SpeechPopUpDisplayHandler } from "@/src/shared/speechBubble/SpeechPopUpDisplayHandler";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import "@/src/modules/live-chat-button/texts";

const HEIGHT = 71;

function ChatbotAvator({ isDismissed }: { isDismissed: boolean }) {
  const { chatBotIcon, chatBotHomeIcon } = useSelector(getAvators) ?? {};
  return isDismissed ? (
    <ChatPicture name={chatBotHomeIcon} style={styles.home} />
  ) : (
    <ChatPicture name={chatBotIcon} style={styles.face} />
  );
}

interface Props {
  /** The height that is free for the speech bubble. */
  maxHeight: number;
  onPressOverlayButton(): void;
}

export function ChatBotSection({ maxHeight, onPressOverlayButton }: Props) {
  const dispatch = useDispatch();
  const isEnabled = useSelector(getChatbotServiceEnabled);
  /** True if the speech bubble has disappeared by itself, or the customer has closed it. */
  const [isDismissed, setDismissed] = useState(false);
  /** When the customer last closed a bubble here. Not every closed bubble is stored, but all must stay closed. */
  const [closeTime, setCloseTime] = useState<number>();
  const closedBefore = useSelector(getClosedSpeechBubble);
  if (!isEnabled) return null;
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <View pointerEvents="box-none" style={styles.bubble}>
        <SpeechPopUpDisplayHandler
          // Without this, the next bubble would replace a closed one at once.
          display={!isClosedForToday([...closedBefore, { closeTime }])}
          maxHeight={maxHeight}
          onAutoAppear={() => setDismissed(false)}
          onAutoDisappear={() => setDismissed(true)}
          onCloseSpeechBubble={(...closed) => {
            setDismissed(true);
            setCloseTime(Date.now());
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
