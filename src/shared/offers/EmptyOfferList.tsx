import { type StyleProp, View, type ViewStyle } from "react-native";
import { t } from "@/framework/texts";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { VimoText } from "@/vimo-mobile-stylesheet/VimoText";
import "./texts";

interface Props {
  isOnDark?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shown in place of an empty list of events or offers. */
export const EmptyOfferList = ({ isOnDark = false, style }: Props) => (
  <View style={[styles.view, style]}>
    <VimoIcon iconKey="policyservice/enrol-event" width={56} height={56} />
    <VimoText name={`BodyTextL/short-paragraph-15em/Center/${isOnDark ? "White" : "MineShaft"}`}>
      {t("UI_PROMOTION_NOTHING_ON")}
    </VimoText>
  </View>
);

const styles = StyleSheet.create({
  view: { alignItems: "center", justifyContent: "center", gap: 16, paddingVertical: 48, paddingHorizontal: 32 },
});
