// The top of an offer's page: its picture, its texts and the button to take part.
import { LinearGradient } from "expo-linear-gradient";
import { View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { windowSize } from "@/platform/device/os";
import { Unavailable } from "@/src/components/Unavailable";
import { fetchReferralStateRequest } from "@/src/shared/offers/actions/myPrivilegesActions";
import type { OfferDetails } from "@/src/shared/offers/privilegesTypes";
import { getMyPrivilegesReferralEnrollmentState } from "@/src/shared/offers/selectors";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { PrivilegesPicture } from "../components/PrivilegesPicture";
import { privilegesImageMap } from "../privilegesImageMap";
import { getOfferButton } from "./offerButton";

const INSET = 16;
const RATIO = 165 / 375;

interface Props {
  offer: OfferDetails;
  isFormSubmitted: boolean;
}

function Picture({ offer: { privileges = {} }, language }: { offer: OfferDetails; language: string }) {
  const { image = "", imageLocale, imageGradient, imageTitle, imageDesc } = privileges;
  const { width } = windowSize();
  const name = privilegesImageMap.has(image) ? image : imageLocale?.[language] || image;
  return (
    <View style={[styles.headerImage, { width, minHeight: width * RATIO }]}>
      <PrivilegesPicture name={name} style={[styles.fill, { width }]} resizeMode="cover" />
      {imageGradient === false ? null : (
        <LinearGradient
          colors={["rgba(0, 0, 0, 0.5)", "rgba(0, 0, 0, 0)"]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.shade}
        />
      )}
      <JovText style={[styles.imageTitle, { maxWidth: width / 2 - 2 * INSET }]}>{imageTitle?.[language]}</JovText>
      <JovText style={styles.imageDesc}>{imageDesc?.[language]}</JovText>
    </View>
  );
}

export function OfferHeader({ offer, isFormSubmitted }: Props) {
  const dispatch = useDispatch();
  const language = useSelector(getLanguage);
  const referral = useSelector((state: RootState) => getMyPrivilegesReferralEnrollmentState(state, offer.featureId));
  const { title, desc, highlightText } = offer.privileges ?? {};
  const button = getOfferButton(offer, isFormSubmitted, referral, language);
  const { label, link, isEnabled, isSharing, isUnknown, note } = button;
  return (
    <View>
      <Picture offer={offer} language={language} />
      <JovText style={styles.title} accessibilityRole="header">
        {title?.[language]}
      </JovText>
      <JovText style={styles.desc}>{desc?.[language]}</JovText>
      {highlightText ? <JovText style={styles.highlightText}>{highlightText[language]}</JovText> : null}
      {isUnknown ? (
        <Unavailable onReload={() => dispatch(fetchReferralStateRequest(offer.featureId))} />
      ) : (
        <JovTouchableOpacity
          style={[styles.ctaButton, !isEnabled && styles.disabled]}
          disabled={!isEnabled}
          gaEnabled
          gaText={label}
          onPress={() => openIfPossible(link, "app")}
        >
          {isSharing ? <PrivilegesPicture name="/images/icon-whatsapp.png" style={styles.ctaButtonIcon} /> : null}
          <JovText style={styles.ctaButtonText}>{label}</JovText>
        </JovTouchableOpacity>
      )}
      {note ? <JovText style={styles.warning}>{note}</JovText> : null}
    </View>
  );
}

const shadow = {
  textShadowColor: "rgba(0, 0, 0, 0.73)",
  textShadowOffset: { width: 0, height: 2 },
  textShadowRadius: 2.62,
};

const styles = StyleSheet.create({
  headerImage: { marginLeft: -INSET, padding: INSET, justifyContent: "space-between", overflow: "hidden" },
  fill: { position: "absolute", top: 0, left: 0, height: "100%" },
  shade: { position: "absolute", top: 0, bottom: 0, left: 0, width: "60%" },
  imageTitle: { ...shadow, fontSize: 16, lineHeight: 20, fontWeight: "600", color: "$white" },
  imageDesc: { ...shadow, width: 151, marginTop: 8, fontSize: 12, lineHeight: 16, color: "$white" },
  title: { marginTop: 16, fontSize: 24, lineHeight: 30, fontWeight: "600", color: "#333333" },
  desc: { marginTop: 8, fontSize: 14, lineHeight: 21, color: "#333333" },
  highlightText: { marginTop: 8, fontSize: 14, lineHeight: 21, color: "#3b3fd8" },
  ctaButton: {
    flexDirection: "row",
    alignSelf: "flex-start",
    alignItems: "center",
    minHeight: 40,
    marginTop: 16,
    marginBottom: 24,
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 20,
    backgroundColor: "$vimoAppColor",
  },
  disabled: { backgroundColor: "#cccccc" },
  ctaButtonIcon: { width: 16, height: 16, marginRight: 5 },
  ctaButtonText: { fontSize: 12, lineHeight: 18, fontWeight: "600", color: "$white" },
  warning: { marginTop: -12, marginBottom: 12, fontSize: 14, lineHeight: 20, color: "#333333" },
});
