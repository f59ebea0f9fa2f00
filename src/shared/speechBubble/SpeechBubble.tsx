// Renders a speech bubble, with a tail that points to the chat button below it.
import { Pressable, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import type { SpeechBubbleItem } from "@/framework/system/types";
import { t } from "@/framework/texts";
import { useScreenReader } from "@/platform/accessibility/accessibilitySettings";
import { fontScale } from "@/platform/device/os";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { maxFontSizeMultiplier, StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { VimoTheme } from "@/vimo-mobile-stylesheet/VimoTheme";
import "./spokenTexts";

const EDGE = "#d0d1fc";

const MAX_LINES = 5;
const LINE_HEIGHT = 22;
/** The height of the bubble without its text. */
const FRAME_HEIGHT = 89;

/**
 * Returns how many lines of text fit into a bubble of this height, up to `MAX_LINES`. Returns 0 for a single line,
 * which would say too little.
 */
export function countFittingLines(height: number): number {
  const lines = Math.floor((height - FRAME_HEIGHT) / (LINE_HEIGHT * Math.min(fontScale(), maxFontSizeMultiplier)));
  return lines < 2 ? 0 : Math.min(lines, MAX_LINES);
}

interface Props {
  title: string;
  /** The maximum number of text lines. */
  lines: number;
  bubble: SpeechBubbleItem;
  language: string;
  onFollow(link: string | undefined, text: string): void;
  /** `text` names the pressed button, for analytics. */
  onClose(text: string): void;
}

/** Keeps presses on the bubble from the chat button and the screen below it. */
const catchPress = () => undefined;

export function SpeechBubble({ title, lines, bubble, language, onFollow, onClose }: Props) {
  const { content, buttonText, buttonText2, closeText, shouldShowCloseIcon = true } = bubble;
  // VoiceOver activates an element by a touch on its middle, even if the bubble covers it. So the bubble lets touches
  // through.
  const letsTouchesThrough = useScreenReader();
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      pointerEvents={letsTouchesThrough ? "box-none" : "auto"}
      style={styles.bubble}
      onPress={catchPress}
    >
      <View pointerEvents="box-none" style={styles.card}>
        <View pointerEvents="box-none" style={styles.header}>
          <View style={styles.pill}>
            <JovText numberOfLines={1} ellipsizeMode="tail" style={styles.title}>
              {title}
            </JovText>
          </View>
          {shouldShowCloseIcon && (
            <JovTouchableOpacity
              accessibilityLabel={t("UI_SPOKEN_CLOSE", { locale: language })}
              style={styles.close}
              onPress={() => onClose("close icon")}
            >
              <VimoIcon iconKey="functional/close" color={VimoTheme.Palette.grey[600]} />
            </JovTouchableOpacity>
          )}
        </View>
        <JovText numberOfLines={lines} style={styles.content}>
          {content}
        </JovText>
        <View pointerEvents="box-none" style={styles.buttons}>
          <TextButton text={buttonText} onPress={(text) => onFollow(bubble.landingUrl, text)} />
          <TextButton text={buttonText2} onPress={(text) => onFollow(bubble.landingUrl2, text)} />
          <TextButton text={closeText} onPress={onClose} color={VimoTheme.Palette.grey[600]} />
        </View>
      </View>
      <Svg width={28} height={18} viewBox="0 0 28 18" style={styles.tail}>
        <Path d="M1 0C4 8 13 15 27 17C21 12 20 6 20 0" fill="white" stroke={EDGE} />
      </Svg>
    </Pressable>
  );
}

interface ButtonProps {
  text: string | undefined;
  color?: string;
  onPress(text: string): void;
}

function TextButton({ text, color, onPress }: ButtonProps) {
  if (!text) return null;
  return (
    <JovTouchableOpacity style={styles.button} onPress={() => onPress(text)}>
      <JovText style={[styles.buttonText, color ? { color } : null]}>{text}</JovText>
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bubble: { cursor: "auto", paddingBottom: 17 },
  card: {
    paddingTop: 4,
    paddingHorizontal: 16,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: EDGE,
    backgroundColor: "$white",
    boxShadow: "0 6px 20px rgba(0, 0, 77, 0.16)",
  },
  header: { minHeight: 32, flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  pill: {
    pointerEvents: "none",
    flexShrink: 1,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: "$vimoAppColor",
  },
  title: { color: "$white", fontSize: "$fontSizeCaption1", fontWeight: "600" },
  close: {
    width: 44,
    height: 44,
    marginVertical: -6,
    marginRight: -14,
    alignItems: "center",
    justifyContent: "center",
  },
  content: { pointerEvents: "none", marginBottom: 4, color: "$textColor", fontWeight: "600", lineHeight: LINE_HEIGHT },
  buttons: { marginBottom: -4, flexDirection: "row", flexWrap: "wrap", columnGap: 20 },
  button: { minHeight: 44, marginTop: -8, marginBottom: -2, justifyContent: "center" },
  buttonText: { color: "$vimoAppColor", fontWeight: "600" },
  tail: { position: "absolute", right: 20, bottom: 0 },
});
