import { TextInput, View } from "react-native";
import { t } from "@/framework/texts";
import { decimalSign } from "@/platform/device/os";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { maxFontSizeMultiplier, StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { isAmount } from "../claim/amounts";
import { claimStyles } from "./claimStyles";

interface Props {
  value: string | undefined;
  currency: string;
  /** True to remove letters and other invalid characters from the input. By default, such input is ignored. */
  isLenient?: boolean;
  onChange(amount: string): void;
  "aria-label": string;
}

/** A field that only accepts amounts, with the currency in front. */
export function AmountField({ value = "", currency, isLenient, onChange, "aria-label": label }: Props) {
  const change = (text: string) => {
    // If the comma were just removed, "12,50" would become 1250.
    const typed = decimalSign() === "," ? text.replace(",", ".") : text;
    const amount = isLenient ? typed.replace(/[^\d.]/g, "") : typed;
    if (isAmount(amount)) onChange(amount);
  };
  return (
    <View>
      <TextInput
        aria-label={`${label}, ${currency}`}
        value={value}
        inputMode="decimal"
        inputAccessoryViewButtonLabel={t("UI_DONE")}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        onChangeText={change}
        style={[claimStyles.input, styles.amount]}
      />
      <View aria-hidden pointerEvents="none" style={styles.currency}>
        <JovText style={claimStyles.text}>{currency}</JovText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Leaves room for the currency, even in its largest font size. */
  amount: { paddingLeft: 62 },
  currency: { position: "absolute", top: 0, bottom: 0, left: 15, justifyContent: "center" },
});
