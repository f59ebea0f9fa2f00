import { View } from "react-native";
import { type KeyAfter, t } from "@/framework/texts";
import { RadioButton } from "@/src/components/RadioButton";
import type { EBClaimForm } from "@/src/shared/policies/group/claimTypes";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { changeClaim, removeOtherInsurer } from "../claim/changeClaim";
import { parseAmount } from "../claim/claimRules";
import { currencyOf } from "../claim/currency";
import { AmountField } from "./AmountField";
import { ClaimDocuments } from "./ClaimDocuments";
import { claimStyles } from "./claimStyles";
import { LabelledField } from "./LabelledField";
import { useClaim } from "./withClaim";

const text = (key: KeyAfter<"UI_EB_MAKE_CLAIM_EXPANSION_">) => t(`UI_EB_MAKE_CLAIM_EXPANSION_${key}`);

interface AnswerProps {
  label: string;
  isChosen: boolean;
  onPress(): void;
}

const Answer = ({ label, isChosen, onPress }: AnswerProps) => (
  <JovTouchableOpacity role="radio" aria-checked={isChosen} debounceDisabled onPress={onPress} style={styles.answer}>
    <RadioButton checked={isChosen} size={24} />
    <JovText style={[claimStyles.text, styles.grows]}>{label}</JovText>
  </JovTouchableOpacity>
);

/** Returns true if the other insurer has already paid the whole bill. */
const paysTooMuch = ({ secondClaimAmount, receiptAmount }: EBClaimForm): boolean =>
  Boolean(secondClaimAmount && receiptAmount) && parseAmount(secondClaimAmount) >= parseAmount(receiptAmount);

/** The amount that another insurer has already paid, and photos of its letters. */
function Settlement() {
  const { id, form } = useClaim();
  const label = text("OTHER_INSURER_AMOUNT_MANDATORY");
  return (
    <>
      <ClaimDocuments category="settlementAdvice" label={text("RECEIPT_UPLOAD")} />
      <LabelledField label={label} error={paysTooMuch(form) && text("OTHER_AMOUNT_EXCEED_MESSAGE")}>
        <AmountField
          aria-label={label}
          currency={currencyOf(form.companyCode)}
          value={form.secondClaimAmount}
          onChange={(secondClaimAmount) => changeClaim(id, { secondClaimAmount })}
        />
      </LabelledField>
    </>
  );
}

export function OtherInsurerSection() {
  const { id, form } = useClaim();
  const question = text("OTHER_INSURER_LABEL");
  return (
    <View role="radiogroup" aria-label={question} style={claimStyles.card}>
      <JovText role="heading" style={claimStyles.heading}>
        {text("OTHER_INSURER")}
      </JovText>
      <JovText style={claimStyles.text}>{question}</JovText>
      <Answer
        label={text("OTHER_INSURER_AGREE")}
        isChosen={form.secondClaim === "true"}
        onPress={() => changeClaim(id, { secondClaim: "true" })}
      />
      {form.secondClaim === "true" && <Settlement />}
      <Answer
        label={text("OTHER_INSURER_DISAGREE")}
        isChosen={form.secondClaim === "false"}
        onPress={() => removeOtherInsurer(id)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  answer: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 44 },
  grows: { flex: 1 },
});
