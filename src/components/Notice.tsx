// Replaces missing content: a picture, the reason, and what the customer can do now.
import type { ReactNode } from "react";
import { Image, ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { assetsMapping } from "@/src/utils/assets/assetsMapping";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import type { PageButton } from "./PageButtons";

export interface NoticeProps {
  /** The key of a picture. By default, it's the picture for errors. */
  picture?: string;
  title?: string;
  message: string;
  button?: PageButton;
  /** Rendered below the button. */
  children?: ReactNode;
  /** Adds a light background, for notices on a coloured one. */
  isOnColour?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Notice(props: NoticeProps) {
  const { picture = "images/vimo-error-message-icon.png", title, message, button, children, isOnColour, style } = props;
  const source = assetsMapping.get(picture);
  return (
    <View style={[styles.notice, isOnColour && styles.card, style]}>
      {source && <Image source={source} resizeMode="contain" style={styles.picture} accessible={false} />}
      {title ? (
        <JovText role="heading" style={styles.title}>
          {title}
        </JovText>
      ) : null}
      <JovText style={styles.message}>{message}</JovText>
      {button && (
        <JovTouchableOpacity
          ref={button.ref}
          gaEnabled
          gaText={button.label}
          onPress={button.onPress}
          style={styles.button}
        >
          <JovText style={styles.label}>{button.label}</JovText>
        </JovTouchableOpacity>
      )}
      {children}
    </View>
  );
}

/** For a page with nothing but a notice. Scrolls, since a notice with large texts doesn't fit on a small phone. */
export const NoticePage = ({ children }: { children: ReactNode }) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content} alwaysBounceVertical={false}>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$white" },
  content: { flexGrow: 1 },
  notice: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 24 },
  card: { borderRadius: 10, backgroundColor: "rgba(255, 255, 255, 0.94)" },
  picture: { width: 88, height: 88 },
  title: { color: "$textColor", fontSize: "$fontSizeH3", fontWeight: "600", lineHeight: 28, textAlign: "center" },
  message: { maxWidth: 320, color: "$textColor", lineHeight: 24, textAlign: "center" },
  button: {
    minWidth: 160,
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    paddingVertical: 8,
    paddingHorizontal: 24,
    borderRadius: 22,
    backgroundColor: "$vimoAppColor",
  },
  label: { color: "$white", fontWeight: "600", lineHeight: 22, textAlign: "center" },
});
