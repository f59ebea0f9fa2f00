// A dialog. Screen readers announce its name when it opens.
import { type Ref, useContext } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";
import { DialogInitialFocus } from "../host/dialogInitialFocus";

export interface DialogViewProps extends ViewProps {
  "aria-label": string | undefined;
  /** The view that screen readers focus first. */
  ref?: Ref<View>;
}

/** Props for the text with the dialog's name. Screen readers skip it, because they have announced the name already. */
export const hiddenFromReadersProps = { "aria-hidden": true } as const;

/**
 * Screen readers can't focus the dialog itself, because it contains other views. So they focus an empty view with the
 * dialog's name.
 */
export function DialogView({ "aria-label": name, ref, children, ...view }: DialogViewProps) {
  const start = useContext(DialogInitialFocus);
  return (
    <View role="dialog" {...view}>
      {name ? (
        <View
          ref={ref ?? start}
          accessible
          role="heading"
          aria-label={name}
          pointerEvents="none"
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      {children}
    </View>
  );
}
