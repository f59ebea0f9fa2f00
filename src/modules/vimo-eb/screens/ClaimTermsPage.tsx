// The terms of a claim. A press on the switch accepts them, or withdraws the consent, and returns to the review.
import { ScrollView, View } from "react-native";
import { useSelector } from "react-redux";
import { pop } from "@/framework/navigation/navigationService";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { changeClaim } from "../claim/changeClaim";
import { getClaimTerms } from "../claim/claimTerms";
import { claimStyles } from "../components/claimStyles";
import { TermsSwitch } from "../components/TermsSwitch";
import { useClaim, withClaim } from "../components/withClaim";
import "../claim/texts";

export const ClaimTermsPage = withClaim(({ componentId }) => {
  const claim = useClaim();
  const { title, description } = useSelector((state: RootState) => getClaimTerms(state, claim));
  const language = useSelector(getLanguage);
  const paragraphs = description?.[language];
  const toggle = () => {
    changeClaim(claim.id, ({ agreed }) => ({ agreed: !agreed }));
    pop(componentId);
  };
  return (
    <View style={styles.page}>
      <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={styles.content}>
        <JovText role="heading" style={claimStyles.heading}>
          {resolveMultiLangStringByLang(title, language)}
        </JovText>
        {Array.isArray(paragraphs) &&
          paragraphs.map(({ text }) => (
            <JovText key={text} style={claimStyles.text}>
              {text}
            </JovText>
          ))}
      </ScrollView>
      <View style={styles.footer}>
        <TermsSwitch onPress={toggle} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "$white" },
  content: { padding: 16, gap: 12 },
  /** Leaves room for the chat button, which floats over the lower edge. */
  footer: { padding: 16, paddingBottom: 56, borderTopWidth: 1, borderColor: "$grayBorderColor" },
});
