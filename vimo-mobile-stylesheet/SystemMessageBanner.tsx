import { memo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { PlainTouchable } from "./inner/PlainTouchable";
import { spoken } from "./inner/spoken";
import { styles as palette } from "./styles";
import { VimoIcon, type VimoIconProps } from "./VimoIcon";
import { VimoTestId } from "./VimoTestId";
import { VimoText } from "./VimoText";
import { VimoTheme } from "./VimoTheme";

export interface SystemMessageBannerProps {
  title?: string;
  description?: string;
  iconKey?: VimoIconProps["iconKey"];
  dismissOnPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A message from the app itself, laid over the top of any screen. */
export const SystemMessageBanner = memo(function SystemMessageBanner(props: SystemMessageBannerProps) {
  const { title, description, iconKey = "functional/notification-important", dismissOnPress, style } = props;
  return (
    <View style={[styles.banner, style]} role="alert">
      <VimoIcon iconKey={iconKey} color={VimoTheme.white} />
      <View style={styles.texts}>
        <VimoText name="Title_XS/LooseContent/Left/White">{title}</VimoText>
        {description ? <VimoText name="Remarks-S/Left/White">{description}</VimoText> : null}
      </View>
      <PlainTouchable
        testID={VimoTestId.BUTTON_DISMISS}
        aria-label={spoken("UI_SPOKEN_CLOSE")}
        onPress={dismissOnPress}
        hitSlop={14}
        style={styles.close}
      >
        <VimoIcon iconKey="functional/close" color={VimoTheme.white} />
      </PlainTouchable>
    </View>
  );
});

const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-around",
    width: "100%",
    padding: 12,
    backgroundColor: palette.colors.gray[900],
  },
  texts: { flex: 1, marginHorizontal: 16 },
  close: { alignSelf: "flex-start" },
});
