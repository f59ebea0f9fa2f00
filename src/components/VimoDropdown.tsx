import { useState } from "react";
import type { SelectItem } from "@/platform/dialogs/Select";
import { ChoiceField, type ChoiceFieldProps } from "./ChoiceField";

interface VimoDropdownProps extends Pick<ChoiceFieldProps, "aria-label" | "pickerStyle" | "containerStyle"> {
  itemList: readonly SelectItem[];
  /** Shows until the customer chooses, and is reported in place of an empty choice. */
  defaultValue: string;
  /** On Android called with each choice, on iOS when the customer is done. */
  callBack: (value: string) => void;
}

/** A choice that keeps itself what was chosen. */
export function VimoDropdown({ itemList, defaultValue, callBack, ...rest }: VimoDropdownProps) {
  const [chosen, setChosen] = useState<string>();
  const choose = (value: string) => {
    setChosen(value);
    callBack(value || defaultValue);
  };
  return <ChoiceField {...rest} items={itemList} value={chosen ?? defaultValue} onChoose={choose} />;
}
