import { clamp } from "es-toolkit/math/clamp";
import { memo, type ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { windowSize } from "@/platform/device/os";
import { Textlink } from "./Textlink";
import { VimoButton } from "./VimoButton";
import { VimoIcon, type VimoIconProps } from "./VimoIcon";

export interface FullScreenOverlayProps {
  topRightBtnLabel?: string;
  onPressTopRightBtn?: () => void;
  topIllustrationKey?: VimoIconProps["iconKey"];
  children?: ReactNode;
  bottomCtaBtnLabel?: string;
  onPressBottomBtn?: () => void;
  /** A second, less prominent button below the first. */
  secondaryBottomCtaBtnLabel?: string;
  onPressSecondaryBottomBtn?: () => void;
}

/** Leaves room for the text and the buttons in a small window. */
const illustrationSize = () => clamp(windowSize().height - 468, 80, 200);

/** A page with a single question. The illustration and the text scroll, the buttons stay at the bottom. */
export const FullScreenOverlay = memo(function FullScreenOverlay(props: FullScreenOverlayProps) {
  const { topRightBtnLabel, topIllustrationKey, children, bottomCtaBtnLabel, secondaryBottomCtaBtnLabel } = props;
  const size = illustrationSize();
  return (
    <SafeAreaView edges={["top", "bottom"]} style={styles.page}>
      {topRightBtnLabel ? (
        <Textlink title={topRightBtnLabel} onPress={props.onPressTopRightBtn} style={styles.topRight} />
      ) : null}
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        {/* The illustration scrolls with the text. If it didn't, large fonts would have no room on small phones. */}
        <View style={styles.illustration}>
          <VimoIcon iconKey={topIllustrationKey} width={size} height={size} />
        </View>
        {children}
      </ScrollView>
      <VimoButton fullWidth label={bottomCtaBtnLabel} onPress={props.onPressBottomBtn} />
      {secondaryBottomCtaBtnLabel ? (
        <Textlink
          title={secondaryBottomCtaBtnLabel}
          onPress={props.onPressSecondaryBottomBtn}
          style={styles.secondary}
        />
      ) : null}
      <View style={styles.foot} />
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, marginHorizontal: 16 },
  topRight: { alignSelf: "flex-end", marginTop: 16 },
  illustration: { alignItems: "center", marginTop: 32, marginBottom: 24 },
  scroll: { marginBottom: 16 },
  content: { flexGrow: 1, paddingBottom: 24 },
  secondary: { alignSelf: "center", marginTop: 12 },
  foot: { height: 16 },
});
