import { ScrollView } from "react-native";
import { useSelector } from "react-redux";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { useAnnouncement } from "@/platform/accessibility/useAnnouncement";
import { getLeadFormConfig, type LeadForm } from "@/src/shared/offers/selectors";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { getThanksText } from "./leadForms";

interface Props {
  form: LeadForm;
  name?: string;
  preferredContactTime?: string;
}

/** Thanks the customer, and says when we'll call them. */
export function MeetOurConsultantSuccessView({ form, ...lead }: Props) {
  const language = useSelector(getLanguage);
  const ctaDeepLink = useSelector((state: RootState) => getLeadFormConfig(state, form).successPage?.ctaDeepLink);
  const confirm = t("UI_MEET_OUR_CONSULTANT_SUCCESS_CONFIRM_BUTTON_TEXT");
  const title = t("UI_MEET_OUR_CONSULTANT_SUCCESS_TITLE");
  useAnnouncement(title);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <JovText style={styles.title} accessibilityRole="header">
        {title}
      </JovText>
      <JovText style={styles.message}>{getThanksText(form, lead)}</JovText>
      <JovTouchableOpacity
        style={styles.button}
        gaEnabled
        gaText={confirm}
        onPress={() => openIfPossible(deepLinkFormat(ctaDeepLink, language), "app")}
      >
        <JovText style={styles.buttonText}>{confirm}</JovText>
      </JovTouchableOpacity>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$white" },
  content: { padding: 16, paddingTop: 32 },
  title: { fontSize: "$fontSizeH3", lineHeight: 26, fontWeight: "$fontWeightH3", color: "$textColor" },
  message: { marginTop: 12, fontSize: 16, lineHeight: 24, color: "#333333" },
  button: {
    minHeight: 48,
    justifyContent: "center",
    marginTop: 32,
    borderRadius: 24,
    backgroundColor: "$vimoAppColor",
  },
  buttonText: { fontWeight: "bold", textAlign: "center", color: "$white" },
});
