// A partner's card in the hub.
import { View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { trackPartnerAndChatbot } from "@/src/shared/analytics/actions/analyticsEvents";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { VimoIcon } from "@/vimo-mobile-stylesheet/VimoIcon";
import { EHubPicture } from "./EHubPicture";
import { getPartnerConfig } from "./selectors";

const ICON = 80;

interface Props {
  /** The partner's module name. */
  ehubDetailsId: string;
  isLocked?: boolean;
}

export function CardView({ ehubDetailsId, isLocked = false }: Props) {
  const dispatch = useDispatch();
  const language = useSelector(getLanguage);
  const partner = useSelector((state: RootState) => getPartnerConfig(state, ehubDetailsId));
  const title = partner.title?.[language] ?? "";
  const icon = isLocked ? partner.lockedIcon : partner.icon;

  const openDetailPage = () => {
    const eventLabel = "vimo-e-hub/ehub-container";
    const payload = { event: "trackEvent", eventCategory: "chatbot and partners", eventAction: title, eventLabel };
    dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
    trackPartnerAndChatbot(title);
    const details = { host: "vimo-e-hub", pathname: "details", query: { ehubDetailsId } };
    openIfPossible(deepLinkFormat(isLocked ? partner.deepLinkLock : details, language), "app");
  };
  return (
    <JovTouchableOpacity style={styles.card} gaEnabled gaText={title} onPress={openDetailPage}>
      <View style={styles.icon}>
        {partner.iconKey ? <VimoIcon iconKey={partner.iconKey} width={ICON} height={ICON} /> : null}
        {!partner.iconKey && icon ? <EHubPicture name={icon} style={styles.icon} /> : null}
      </View>
      <View style={styles.texts}>
        <JovText style={styles.title}>{title}</JovText>
        <JovText style={styles.subtitle}>{partner.subtitle?.[language]}</JovText>
        <JovText style={styles.shortDesc}>{partner.shortDesc?.[language]}</JovText>
      </View>
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    marginVertical: 5,
    padding: 16,
    backgroundColor: "$white",
    shadowColor: "#000000",
    shadowOpacity: 0.08,
    shadowRadius: 4,
    shadowOffset: { width: 0, height: 1 },
    elevation: 2,
  },
  icon: { width: ICON, height: ICON },
  texts: { flex: 1, marginLeft: 16 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: "600", color: "#333333" },
  subtitle: { marginTop: 2, fontSize: 14, lineHeight: 19, color: "$vimoAppColor" },
  shortDesc: { marginTop: 4, fontSize: 14, lineHeight: 19, color: "#757575" },
});
