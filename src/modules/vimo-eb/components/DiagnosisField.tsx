import { TextInput } from "react-native";
import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { APIErrorView } from "@/src/components/APIErrorView";
import { ChoiceField } from "@/src/components/ChoiceField";
import { maxFontSizeMultiplier } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { changeClaim, chooseDiagnosis } from "../claim/changeClaim";
import { OTHER_DIAGNOSIS } from "../claim/claimRules";
import { loadDiagnoses } from "../claim/loadClaim";
import { claimStyles } from "./claimStyles";
import { LabelledField } from "./LabelledField";
import { useClaim } from "./withClaim";
import "../claim/texts";

/**
 * The diagnoses of the chosen consultation type. If they couldn't be loaded, shows an error, and a press on it tries
 * again.
 */
function DiagnosisChoice({ "aria-label": label }: { "aria-label": string }) {
  const { id, form, diagnosisList, isDiagnosisLoading } = useClaim();
  const language = useSelector(getLanguage);
  if (form.consultationType && !isDiagnosisLoading && diagnosisList.length === 0) {
    return <APIErrorView onPress={() => loadDiagnoses(id)} />;
  }
  return (
    <ChoiceField
      aria-label={label}
      placeholder={t("UI_EB_MAKE_CLAIM_EXPANSION_DIAGNOSIS_PLACEHOLDER")}
      items={diagnosisList.map(({ code, desc }) => ({
        value: code,
        label: resolveMultiLangStringByLang(desc, language),
      }))}
      value={form.diagnosisCode ?? ""}
      disabled={diagnosisList.length === 0}
      onChoose={(chosen) =>
        chooseDiagnosis(
          id,
          diagnosisList.find(({ code }) => code === chosen),
        )
      }
    />
  );
}

export function DiagnosisField() {
  const { id, form, diagnosisList } = useClaim();
  const { diagnosisCode, otherDiagnosis = "" } = form;
  const label = t("UI_EB_MAKE_CLAIM_EXPANSION_DIAGNOSIS");
  const otherLabel = t("UI_EB_MAKE_CLAIM_EXPANSION_OTHER_DIAGNOSIS");
  return (
    <>
      <LabelledField isLabelReadable={diagnosisList.length === 0} label={label}>
        <DiagnosisChoice aria-label={label} />
      </LabelledField>
      {diagnosisCode === OTHER_DIAGNOSIS && (
        <LabelledField label={otherLabel}>
          <TextInput
            aria-label={otherLabel}
            value={otherDiagnosis}
            placeholder={t("UI_EB_MAKE_CLAIM_OTHER_DIAGNOSIS_PLACEHOLDER")}
            placeholderTextColor="#696869"
            maxFontSizeMultiplier={maxFontSizeMultiplier}
            onChangeText={(text) => changeClaim(id, { otherDiagnosis: text.replace(/\r\n|\r|\n/g, " ") })}
            style={claimStyles.input}
          />
        </LabelledField>
      )}
    </>
  );
}
