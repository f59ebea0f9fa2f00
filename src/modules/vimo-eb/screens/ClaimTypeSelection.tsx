// Lets the customer choose between a claim for a visit to the doctor and one for a stay in hospital. Shown if the
// policy covers both.
import { Image, ScrollView, View } from "react-native";
import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { ClaimedPolicy } from "@/src/shared/policies/group/claimTypes";
import { getMakeAClaimLabels } from "@/src/shared/policies/group/selectors";
import { servicePicture } from "@/src/utils/assets/servicePictures";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { openInpatientClaim } from "../claim/openInpatientClaim";
import { openOutpatientClaim } from "../claim/openOutpatientClaim";
import { claimStyles } from "../components/claimStyles";
import { NoClaimView } from "../components/NoClaimView";

interface ChoiceProps {
  picture: string;
  title?: MultiLanguageText;
  description?: MultiLanguageText;
  onPress(): void;
}

function Choice({ picture, onPress, ...texts }: ChoiceProps) {
  const language = useSelector(getLanguage);
  const title = resolveMultiLangStringByLang(texts.title, language);
  return (
    <JovTouchableOpacity gaEnabled gaText={title} onPress={onPress} style={[claimStyles.card, styles.choice]}>
      <Image source={servicePicture(picture)} style={styles.picture} accessible={false} />
      <View style={styles.texts}>
        <JovText style={claimStyles.label}>{title}</JovText>
        <JovText style={claimStyles.hint}>{resolveMultiLangStringByLang(texts.description, language)}</JovText>
      </View>
    </JovTouchableOpacity>
  );
}

export function ClaimTypeSelection({ componentId, ...policy }: ClaimedPolicy & { componentId: string }) {
  const language = useSelector(getLanguage);
  const labels = useSelector(getMakeAClaimLabels);
  if (!policy.id) return <NoClaimView componentId={componentId} />;
  return (
    <ScrollView style={claimStyles.page} contentContainerStyle={claimStyles.content}>
      <JovText role="heading" style={claimStyles.heading}>
        {resolveMultiLangStringByLang(labels.typeSelectionTitle, language)}
      </JovText>
      <Choice
        picture="stethoscope"
        title={labels.typeSelectionOutpatientTitle}
        description={labels.typeSelectionOutpatientDesc}
        onPress={() => openOutpatientClaim(componentId, policy)}
      />
      <Choice
        picture="hospital"
        title={labels.typeSelectionInpatientTitle}
        description={labels.typeSelectionInpatientDesc}
        onPress={() => openInpatientClaim(policy, language)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: "row", alignItems: "center" },
  picture: { width: 48, height: 48 },
  texts: { flex: 1, gap: 4 },
});
