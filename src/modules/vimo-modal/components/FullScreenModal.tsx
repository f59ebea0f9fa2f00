import { useSafeAreaInsets } from "react-native-safe-area-context";
import { DialogView } from "@/platform/accessibility/DialogView";
import { isTrue } from "@/src/shared/messages/modals/modalTexts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { readButton } from "../messageContent";
import { MessageColumn } from "./MessageColumn";
import { pressButton } from "./presses";
import { type OverlayProps, useModal } from "./useModal";

/** A full page with a message and its buttons. It may have one more button at the top right. */
export function FullScreenModal(props: OverlayProps) {
  const { top, bottom } = useSafeAreaInsets();
  const close = useModal(props);
  const { texts, origin } = props;
  const button = readButton(texts, "topRightButton");
  const leave = () => {
    if (button) pressButton({ texts, origin, button });
    close();
  };
  return (
    <DialogView
      aria-label={texts.titleBoldText}
      style={[styles.page, { paddingTop: top + 56, paddingBottom: bottom + 24 }]}
    >
      <MessageColumn overlay={props} close={close} />
      {button && (
        <JovTouchableOpacity
          gaEnabled={isTrue(texts.gaEnabled)}
          gaText={button.gaText}
          onPress={leave}
          style={[styles.topRight, { top: top + 4 }]}
        >
          <JovText style={styles.label}>{button.text}</JovText>
        </JovTouchableOpacity>
      )}
    </DialogView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", paddingHorizontal: 24, backgroundColor: "$white" },
  topRight: { position: "absolute", right: 8, justifyContent: "center", minHeight: 44, paddingHorizontal: 16 },
  label: { color: "$vimoAppColor", fontWeight: "600" },
});
