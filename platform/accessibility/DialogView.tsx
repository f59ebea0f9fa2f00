// A dialog, which screen readers enter by its name.
import { type Ref, useContext } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";
import { DialogInitialFocus } from "../host/dialogInitialFocus";

export interface DialogViewProps extends ViewProps {
  "aria-label": string | undefined;
  /** Gets the view on which they begin. */
  ref?: Ref<View>;
}

/** For the text that shows the dialog's name, which is said already. */
export const hiddenFromReadersProps = { "aria-hidden": true } as const;

/** They can't stand on a view that holds others. So the name has an empty one of its own. */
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
