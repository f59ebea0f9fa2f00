// The third step of a claim: the customer checks all entries, and sends them.
import { View } from "react-native";
import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { type KeyAfter, t } from "@/framework/texts";
import { useScreenAnnouncement } from "@/platform/accessibility/useScreenAnnouncement";
import { KeyboardScrollView } from "@/platform/input/keyboard";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { isClaimComplete } from "../claim/claimRules";
import { documentName } from "../claim/documentTexts";
import { openClaimStep } from "../claim/openClaimStep";
import { type ReviewedDocuments, type ReviewSection, reviewedDocuments, reviewSections } from "../claim/reviewClaim";
import { sendClaim } from "../claim/sendClaim";
import { ClaimButton } from "../components/ClaimButton";
import { claimStyles } from "../components/claimStyles";
import { TermsSwitch } from "../components/TermsSwitch";
import { useClaim, withClaim } from "../components/withClaim";
import "../claim/texts";

const text = (name: KeyAfter<"UI_EB_MAKE_CLAIM_EXPANSION_">) => t(`UI_EB_MAKE_CLAIM_EXPANSION_${name}`);

const Title = ({ children }: { children: string }) => (
  <JovText role="heading" aria-level={2} style={styles.title}>
    {children}
  </JovText>
);

const Section = ({ title, rows }: ReviewSection) => (
  <View style={claimStyles.card}>
    <Title>{title}</Title>
    {rows.map(([label, value]) => (
      <View key={label} style={styles.row}>
        <JovText style={[claimStyles.text, styles.half]}>{label}</JovText>
        <JovText style={[claimStyles.text, styles.half, styles.value]}>{value}</JovText>
      </View>
    ))}
  </View>
);

const Documents = ({ label, documents }: ReviewedDocuments) => (
  <View>
    <JovText style={styles.category}>{label}</JovText>
    {documents.map(({ uri }, index) => (
      <JovText key={uri} style={claimStyles.text}>
        {`${index + 1}. ${documentName(index + 1)}`}
      </JovText>
    ))}
  </View>
);

export const ClaimReview = withClaim(({ componentId }) => {
  const claim = useClaim();
  const language = useSelector(getLanguage);
  const openTerms = () => openClaimStep(componentId, "makeNewClaimTermsConditions", { claimId: claim.id });
  const title = text("REVIEW_TITLE");
  useScreenAnnouncement(title);
  return (
    <KeyboardScrollView style={claimStyles.page} contentContainerStyle={claimStyles.content}>
      <JovText role="heading" aria-level={1} style={claimStyles.heading}>
        {title}
      </JovText>
      {reviewSections(claim, language).map((section) => (
        <Section key={section.title} {...section} />
      ))}
      <View style={claimStyles.card}>
        <Title>{text("REVIEW_UPLOADED_DOCS")}</Title>
        {reviewedDocuments(claim.form).map((documents) => (
          <Documents key={documents.category} {...documents} />
        ))}
      </View>
      <View style={claimStyles.card}>
        <TermsSwitch isLink onPress={openTerms} />
      </View>
      <ClaimButton label={text("REVIEW_SUBMIT")} isEnabled={isClaimComplete(claim)} onPress={() => sendClaim(claim)} />
    </KeyboardScrollView>
  );
});

const styles = StyleSheet.create({
  title: { color: "$vimoAppColor", fontSize: "$fontSizeBodyText2", lineHeight: 22, fontWeight: "600" },
  row: { flexDirection: "row", gap: 16 },
  half: { flex: 1 },
  value: { fontWeight: "600", textAlign: "right" },
  category: { color: "$textColor", fontSize: "$fontSizeBodyText1", lineHeight: 20, fontWeight: "600" },
});
