import { useState } from "react";
import type { SelectItem } from "@/platform/dialogs/Select";
import { ChoiceField, type ChoiceFieldProps } from "./ChoiceField";

interface VimoDropdownProps extends Pick<ChoiceFieldProps, "aria-label" | "pickerStyle" | "containerStyle"> {
  itemList: readonly SelectItem[];
  /** Shown until the customer chooses, and reported instead of an empty choice. */
  defaultValue: string;
  /** Android: called at each choice. iOS: called when the customer closes the wheel. */
  callBack: (value: string) => void;
}

/** A `ChoiceField` that stores the choice itself. */
export function VimoDropdown({ itemList, defaultValue, callBack, ...rest }: VimoDropdownProps) {
  const [chosen, setChosen] = useState<string>();
  const choose = (value: string) => {
    setChosen(value);
    callBack(value || defaultValue);
  };
  return <ChoiceField {...rest} items={itemList} value={chosen ?? defaultValue} onChoose={choose} />;
}
