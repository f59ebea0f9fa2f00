import { TextInput } from "react-native";
import { maxFontSizeMultiplier } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import { isAmount } from "../claim/amounts";
import { claimStyles } from "./claimStyles";

interface Props {
  value: string | undefined;
  currency: string;
  /** Leaves out what is no part of an amount. Without it, such a text changes nothing. */
  isLenient?: boolean;
  onChange(amount: string): void;
  "aria-label": string;
}

/** Takes amounts only. */
export function AmountField({ value = "", currency, isLenient, onChange, "aria-label": label }: Props) {
  const change = (text: string) => {
    const amount = isLenient ? text.replace(/[^\d.]/g, "") : text;
    if (isAmount(amount)) onChange(amount);
  };
  return (
    <TextInput
      aria-label={label}
      value={value}
      placeholder={currency}
      placeholderTextColor="#696869"
      inputMode="decimal"
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      onChangeText={change}
      style={claimStyles.input}
    />
  );
}
