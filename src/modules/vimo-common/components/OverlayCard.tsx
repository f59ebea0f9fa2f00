// The card of the terms and of the hotlines. Its button closes it, and so do Android's back button and VoiceOver's
// gesture for going back.
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { dismissCustomOverlay } from "@/framework/navigation/navigationService";
import { homePagePopUpRegistry } from "@/framework/registries";
import { DialogView, hiddenFromReadersProps } from "@/platform/accessibility/DialogView";
import { useBackKey } from "@/src/utils/useBackKey";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

interface OverlayCardProps {
  /** The overlay's id, which is also the name of its pop-up on the home screen. */
  id: string;
  /**
   * Shown as the heading and also given to the dialog as its name. The visible heading is
   * therefore hidden from screen readers, which would otherwise read the title twice.
   */
  title: string;
  /**
   * An empty string leaves the line out, just as undefined does.
   */
  subTitle?: string;
  closeLabel: string;
  /**
   * Runs last, when the pop-up has been ended and the overlay dismissed.
   */
  onClosed(): void;
  /**
   * Comes after the card's own style and can override it. The hotlines use it to limit the height,
   * the terms to make the card grow.
   */
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Places the children between a fixed header and footer. The card can shrink to the space between
 * the insets, and it cuts off what exceeds it, so long children have to shrink and scroll by
 * themselves.
 */
export function OverlayCard(props: OverlayCardProps) {
  const { id, title, subTitle, closeLabel, onClosed, style, buttonStyle, children } = props;
  const { top, bottom } = useSafeAreaInsets();
  // The registry is told first that the pop-up has ended, because dismissing the overlay is a
  // separate step that only names the overlay's id.
  const close = () => {
    homePagePopUpRegistry.setJourneyEnded(id);
    dismissCustomOverlay(id);
    onClosed();
  };
  // Takes the same function as the button, so the registry and the caller's report are also served
  // when nobody presses the button.
  useBackKey(close);

  return (
    <View style={[styles.place, { paddingTop: top + MARGIN, paddingBottom: bottom + MARGIN }]}>
      <DialogView aria-label={title} style={[styles.card, style]}>
        <View style={styles.header}>
          <JovText {...hiddenFromReadersProps} style={styles.title}>
            {title}
          </JovText>
          {subTitle ? <JovText style={styles.subTitle}>{subTitle}</JovText> : null}
        </View>
        {children}
        <View style={styles.footer}>
          <JovTouchableOpacity gaEnabled gaText={closeLabel} onPress={close} style={[styles.button, buttonStyle]}>
            <JovText style={styles.buttonLabel}>{closeLabel.toUpperCase()}</JovText>
          </JovTouchableOpacity>
        </View>
      </DialogView>
    </View>
  );
}

/**
 * Has to stand above `styles`, which reads it while the module loads. It is added to the insets:
 * with a top inset of 47, the card starts at least 63 below the edge.
 */
const MARGIN = 16;

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: "center", paddingHorizontal: MARGIN },
  card: { flexShrink: 1, borderRadius: 16, overflow: "hidden", backgroundColor: "$white" },
  header: { gap: 4, padding: 20, borderBottomWidth: 1, borderBottomColor: "$borderColor" },
  title: { color: "$textColor", fontSize: "$fontSizeH3", fontWeight: "600", lineHeight: 27 },
  subTitle: { lineHeight: 23, color: "#4c4c4c" },
  footer: { alignItems: "center", padding: 16, borderTopWidth: 1, borderTopColor: "$borderColor" },
  button: {
    minWidth: 160,
    minHeight: 44,
    justifyContent: "center",
    paddingVertical: 8,
    paddingHorizontal: 24,
    borderRadius: 22,
    backgroundColor: "$vimoAppColor",
  },
  buttonLabel: { color: "$white", fontWeight: "600", lineHeight: 22, textAlign: "center" },
});
