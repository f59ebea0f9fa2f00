import { View } from "react-native";
import { useSelector } from "react-redux";
import { getShowBackdrop } from "@/framework/system/navigationSelectors";
import { t } from "@/framework/texts";
import { JovTouchableHighlight } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { closeBackdrop } from "./closeBackdrop";
import "@/src/shared/speechBubble/spokenTexts";

const SHADE = "rgba(0, 0, 0, 0.5)";

/** Dims the screen below a banner. A press on it closes the banner. */
export function Backdrop() {
  if (!useSelector(getShowBackdrop)) return null;
  return (
    <JovTouchableHighlight
      gaEnabled
      gaText="Backdrop"
      accessibilityLabel={t("UI_SPOKEN_CLOSE")}
      underlayColor={SHADE}
      style={styles.backdrop}
      onPress={closeBackdrop}
    >
      <View />
    </JovTouchableHighlight>
  );
}

const styles = StyleSheet.create({ backdrop: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: SHADE } });
