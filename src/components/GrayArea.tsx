import { View } from "react-native";
import { t } from "@/framework/texts";
import { JovTouchableWithoutFeedback } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import "@/framework/spokenTexts";

interface Props {
  onPress(): void;
  gaEnabled?: boolean;
  gaText?: string;
  /** Where it closes nothing, or a button beside it does. */
  isSilent?: boolean;
}

/** Lies behind a pop-up's card. To screen readers it's the button that closes the pop-up. */
export function GrayArea({ isSilent = false, onPress, ...tag }: Props) {
  return (
    <JovTouchableWithoutFeedback
      {...tag}
      accessibilityLabel={t("UI_SPOKEN_CLOSE")}
      accessible={!isSilent}
      focusable={!isSilent}
      aria-hidden={isSilent}
      onPress={onPress}
    >
      {/* VoiceOver would press the middle of the screen, where the card lies. */}
      <View aria-hidden={isSilent} onAccessibilityTap={onPress} style={StyleSheet.absoluteFill} />
    </JovTouchableWithoutFeedback>
  );
}
