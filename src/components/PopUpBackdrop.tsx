import { View } from "react-native";
import { t } from "@/framework/texts";
import { JovTouchableWithoutFeedback } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import "@/framework/spokenTexts";

interface Props {
  onPress(): void;
  gaEnabled?: boolean;
  gaText?: string;
  /** Hides the area from screen readers. Set it if a press closes nothing, or if the card has a close button. */
  isHiddenFromReaders?: boolean;
}

/** The grey area behind a pop-up's card. Screen readers present it as the button that closes the pop-up. */
export function PopUpBackdrop({ isHiddenFromReaders = false, onPress, ...tag }: Props) {
  return (
    <JovTouchableWithoutFeedback
      {...tag}
      accessibilityLabel={t("UI_SPOKEN_CLOSE")}
      accessible={!isHiddenFromReaders}
      focusable={!isHiddenFromReaders}
      aria-hidden={isHiddenFromReaders}
      onPress={onPress}
    >
      {/* VoiceOver presses the middle of a view, which the card covers. So its press is handled here. */}
      <View aria-hidden={isHiddenFromReaders} onAccessibilityTap={onPress} style={StyleSheet.absoluteFill} />
    </JovTouchableWithoutFeedback>
  );
}
