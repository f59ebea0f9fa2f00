import { Image, View } from "react-native";
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { resolveMultiLangStringByState } from "@/net/multiLanguage";
import { reportProfilePress } from "@/src/shared/analytics/reportProfilePress";
import { getCustomerIconGender, getCustomerName, UNKNOWN_GENDER } from "@/src/shared/customer/selectors";
import { getCustomersState } from "@/src/shared/webPages/selectors";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableWithoutFeedback } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { img } from "@/vimo-mobile-stylesheet/img";
import { getProfileLabels } from "../selectors";

const pictures = new Map([
  ["M", "male-avatar"],
  ["F", "female-avatar"],
  [UNKNOWN_GENDER, "unisex-avatar"],
]);

const getPicture = (state: RootState) =>
  pictures.get(getCustomerIconGender(getCustomersState(state)) || UNKNOWN_GENDER);

const getTitle = (state: RootState) =>
  getCustomerName(getCustomersState(state)) ||
  resolveMultiLangStringByState((root) => getProfileLabels(root).welcomeGuest, state);

/**
 * The customer's picture and name. A press opens nothing and is only reported to analytics, so screen readers must not
 * announce buttons.
 */
export function UserInfoSection() {
  const picture = useSelector(getPicture);
  const title = useSelector(getTitle);
  return (
    <View style={styles.row}>
      <JovTouchableWithoutFeedback
        accessible={false}
        focusable={false}
        accessibilityRole="none"
        gaEnabled
        gaText="Profile Avatar"
        onPress={() => reportProfilePress("avatar")}
      >
        <View style={styles.avatar}>{picture && <Image source={img(picture)} style={styles.picture} />}</View>
      </JovTouchableWithoutFeedback>
      <JovTouchableWithoutFeedback
        focusable={false}
        accessibilityRole="header"
        gaEnabled
        gaText="Profile Name"
        onPress={() => reportProfilePress("name")}
      >
        <View style={styles.name}>
          <JovText style={styles.title}>{title}</JovText>
        </View>
      </JovTouchableWithoutFeedback>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, marginBottom: 24 },
  avatar: { width: 48, height: 48 },
  picture: { width: 48, height: 48 },
  name: { flexShrink: 1 },
  title: { color: "$white", fontSize: 24, fontWeight: "600", lineHeight: 28, letterSpacing: 0.17 },
});
