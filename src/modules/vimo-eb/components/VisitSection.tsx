import { View } from "react-native";
import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { type KeyAfter, t } from "@/framework/texts";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { LiveRegion } from "@/platform/accessibility/LiveRegion";
import { ChoiceField } from "@/src/components/ChoiceField";
import { VimoSwitch } from "@/src/components/VimoSwitch";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { changeClaim } from "../claim/changeClaim";
import { needsReferral, parseAmount } from "../claim/claimRules";
import { currencyOf } from "../claim/currency";
import { chooseConsultationType } from "../claim/loadClaim";
import { AmountField } from "./AmountField";
import { claimStyles } from "./claimStyles";
import { DiagnosisField } from "./DiagnosisField";
import { LabelledField } from "./LabelledField";
import { VisitDateField } from "./VisitDateField";
import { useClaim } from "./withClaim";

const text = (key: KeyAfter<"UI_EB_MAKE_CLAIM_EXPANSION_">) => t(`UI_EB_MAKE_CLAIM_EXPANSION_${key}`);

function ConsultationTypeField() {
  const { id: claimId, initForm, form } = useClaim();
  const language = useSelector(getLanguage);
  const label = text("CONSULTATION_TYPE");
  return (
    <LabelledField
      label={label}
      hint={text("CONSULTATION_REMARKS")}
      error={needsReferral(form) && text("REFERRAL_REQUIRED")}
    >
      <ChoiceField
        aria-label={label}
        placeholder={text("CONSULTATION_PLACEHOLDER")}
        items={(initForm.consultationType ?? []).map(({ id, desc }) => ({
          value: id,
          label: resolveMultiLangStringByLang(desc, language),
        }))}
        value={form.consultationType ?? ""}
        onChoose={(id) => chooseConsultationType(claimId, id || undefined)}
      />
    </LabelledField>
  );
}

function billError(bill: string | undefined, limit: number | undefined): string | false {
  if (limit && parseAmount(bill) > limit) return text("AMOUNT_EXCEED_MESSAGE");
  return Boolean(bill) && parseAmount(bill) === 0 && text("AMOUNT_NEGATIVE_MESSAGE");
}

/** Asks when the patient saw the doctor, why, and what it cost. */
export function VisitSection() {
  const { id: claimId, initForm, form } = useClaim();
  const date = text("CONSULTATION_DATE");
  const bill = text("RECEIPT_AMOUNT");
  const maternity = text("MATERNITY_RELATED");
  return (
    <View style={claimStyles.card}>
      <View>
        <JovText role="heading" style={claimStyles.heading}>
          {text("DETAILS")}
        </JovText>
        <JovText style={claimStyles.hint}>{text("REQUIRED")}</JovText>
      </View>
      <LabelledField label={date}>
        <VisitDateField aria-label={date} />
      </LabelledField>
      <ConsultationTypeField />
      <DiagnosisField />
      <LabelledField label={bill} error={billError(form.receiptAmount, initForm.maxClaimAmount)}>
        <AmountField
          aria-label={bill}
          currency={currencyOf(form.companyCode)}
          isLenient
          value={form.receiptAmount}
          onChange={(receiptAmount) => changeClaim(claimId, { receiptAmount })}
        />
      </LabelledField>
      <View>
        <View style={styles.question}>
          <JovText aria-hidden style={[claimStyles.label, styles.grows]}>
            {maternity}
          </JovText>
          <VimoSwitch
            accessibilityLabel={maternity}
            value={form.maternity ?? false}
            onValueChange={(isRelated) => changeClaim(claimId, { maternity: isRelated })}
          />
        </View>
        {form.maternity && (
          <LiveRegion says={text("MATERNITY_RELATED_MESSAGE")}>
            <JovText style={claimStyles.error}>{text("MATERNITY_RELATED_MESSAGE")}</JovText>
          </LiveRegion>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  question: { flexDirection: "row", alignItems: "center", gap: 16, minHeight: 44 },
  grows: { flex: 1 },
});
