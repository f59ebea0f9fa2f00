// The round button over the chat tab, with the speech bubble above it.
import { View } from "react-native";
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { recordCloseSpeechBubble } from "@/framework/system/speechBubbleActions";
import { getAvators } from "@/framework/system/systemSelectors";
import { ChatPicture } from "@/src/components/ChatPicture";
import { SpeechPopUpDisplayHandler } from "@/src/shared/speechBubble/SpeechPopUpDisplayHandler";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

const SIZE = 71;

const getPicture = (state: RootState) => getAvators(state)?.chatBotIcon;

const recordClose = (...closed: Parameters<typeof recordCloseSpeechBubble>) =>
  store.dispatch(recordCloseSpeechBubble(...closed));

interface Props {
  label: string | undefined;
  /** The position of the button's middle in the bar, from 0 (left) to 1. */
  centre: number;
  onPress(): void;
}

export function ChatButton({ label, centre, onPress }: Props) {
  const picture = useSelector(getPicture);
  return (
    <View pointerEvents="box-none" style={[styles.place, { left: `${centre * 100}%` }]}>
      <View pointerEvents="box-none" style={styles.bubble}>
        <SpeechPopUpDisplayHandler onCloseSpeechBubble={recordClose} />
      </View>
      <JovTouchableOpacity
        // Hidden from screen readers and keyboards, which use the tab below it.
        accessible={false}
        focusable={false}
        aria-hidden
        accessibilityLabel={label}
        gaEnabled
        gaText="Chatbot icon"
        style={styles.button}
        onPress={onPress}
      >
        <ChatPicture name={picture} style={styles.picture} />
      </JovTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  // The button's lower edge is where the tab's label begins.
  place: { position: "absolute", top: 34 - SIZE, width: SIZE, marginLeft: -SIZE / 2 },
  bubble: { position: "absolute", bottom: SIZE, width: SIZE },
  button: {
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: "$white",
    boxShadow: "0 3px 10px rgba(0, 0, 77, 0.25)",
  },
  picture: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
});
