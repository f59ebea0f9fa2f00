import { View } from "react-native";
import { t } from "@/framework/texts";
import { ChoiceField } from "@/src/components/ChoiceField";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { choosePatient } from "../claim/changeClaim";
import { describePolicy } from "../claim/describePolicy";
import { claimStyles } from "./claimStyles";
import { LabelledField } from "./LabelledField";
import { useClaim } from "./withClaim";
import "../claim/texts";

/** Shows the policy and the patient. If several people are insured, the customer chooses who has seen the doctor. */
export function PatientSection() {
  const { id: claimId, policy, initForm, form } = useClaim();
  const insureds = initForm.policies?.[0]?.insureds ?? [];
  const hasChoice = insureds.length > 1;
  const label = t("UI_EB_MAKE_CLAIM_EXPANSION_PATIENT_NAME");
  return (
    <View style={claimStyles.card}>
      <JovText role="heading" style={claimStyles.heading}>
        {t("UI_EB_MAKE_CLAIM_EXPANSION_PATIENT_INFORMATION")}
      </JovText>
      <LabelledField isLabelReadable label={t("UI_EB_MAKE_CLAIM_EXPANSION_SELECTED_POLICY")}>
        <JovText style={claimStyles.text}>{describePolicy(policy)}</JovText>
      </LabelledField>
      <LabelledField isLabelReadable={!hasChoice} label={label}>
        {hasChoice ? (
          <ChoiceField
            aria-label={label}
            placeholder={t("UI_EB_MAKE_CLAIM_EXPANSION_PATIENT_NAME_PLACEHOLDER")}
            items={insureds.map(({ id, englishName }) => ({ value: id, label: englishName }))}
            value={form.patientId ?? ""}
            onChoose={(chosen) =>
              choosePatient(
                claimId,
                insureds.find(({ id }) => id === chosen),
              )
            }
          />
        ) : (
          <JovText style={claimStyles.text}>{insureds[0]?.englishName}</JovText>
        )}
      </LabelledField>
    </View>
  );
}
